/*
 * Draws a title bar with a back arrow, an icon that leads to the settings and, on request, a row
 * with the available balance. Background and shadow are handed on to that row, so that both parts
 * look like one surface.
 */
import { Box, HStack, Text, Header as TitleBar } from '@/vq-design-system/src';
import type { IconKey } from '@/vq-design-system/src/components/icons/icons';
import { useEverydayAccount } from '../../accounts/accountSelectors';
import { Line } from '../../components/controls/Line';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { getCopy } from '../../copy/copy';
import { formatBalance } from '../../format/cents';
import { useFsNavigation } from '../../navigation/useFsNavigation';

interface HeaderProps {
  title?: string;
  /**
   * Takes the place of going back: a handler that should also leave the page has to navigate
   * itself.
   */
  onBackPress?: () => void;
  showPrimaryLeftSlot?: boolean;
  /**
   * Changes the icon alone. A press opens the settings page whichever icon is shown.
   */
  primaryRightSlotVariant?: IconKey;
  showPrimaryRightSlot?: boolean;
  /** Shows the balance under the title. */
  isSecondaryHeaderVisible?: boolean;
  bgColor?: string;
  shadow?: boolean;
  disableSkeleton?: boolean;
}

/** Positioned over the content, so that nothing moves when it appears or disappears. */
function BalanceRow({ bgColor, shadow }: { bgColor: string; shadow?: '0' }) {
  // Without an account the row shows zero rather than disappearing.
  const available = useEverydayAccount()?.balances.available.valueCents ?? 0;
  return (
    <Box position="absolute" top="100%" width="100%" bgColor={bgColor} shadow={shadow}>
      <Line marginY="0" />
      <HStack px="4" py="3" justifyContent="space-between">
        <Text>{getCopy().everydayAccount.currentBalance}</Text>
        <Text variant="labelMd">{formatBalance(available)}</Text>
      </HStack>
    </Box>
  );
}

/**
 * The `zIndex` in here matters for the balance row, which hangs out below the box: what follows
 * the header would otherwise be drawn over it.
 */
export function Header({
  title,
  onBackPress,
  showPrimaryLeftSlot = true,
  primaryRightSlotVariant = 'Settings',
  showPrimaryRightSlot = true,
  isSecondaryHeaderVisible = false,
  bgColor = 'base.freshWhite',
  shadow = true,
  disableSkeleton,
}: HeaderProps) {
  const navigation = useFsNavigation();
  // '0' is the name of a shadow in the design system and not its absence. No shadow is undefined.
  const dropShadow = shadow ? '0' : undefined;
  return (
    <Box zIndex={1} bgColor={bgColor} shadow={dropShadow}>
      <TitleBar
        variant="standard"
        transparent
        title={title ?? getCopy().everydayAccount.title}
        disableSkeleton={disableSkeleton}
        leftSlot={
          showPrimaryLeftSlot && (
            <PressableIcon variant="ArrowLeft" onPress={() => (onBackPress ?? navigation.goBack)()} />
          )
        }
        primaryRightSlot={
          showPrimaryRightSlot && (
            <PressableIcon
              variant={primaryRightSlotVariant}
              onPress={() => navigation.navigate('cashAccountManagementScreen')}
            />
          )
        }
      />
      {isSecondaryHeaderVisible && <BalanceRow bgColor={bgColor} shadow={dropShadow} />}
    </Box>
  );
}
