/*
 * Lays out the quick actions that the guest's accounts bring and runs the one that is pressed. The
 * model groups the actions into rows, each tile reports its own action, and a single record maps
 * that action to what it does. Adding funds comes from the parent, which passes a function tied to
 * its refresh; the others navigate from here.
 */
import { Box, Card, HStack, PictorialIcons, Pressable, Text } from '@/vq-design-system/src';
import { useAccounts } from '../../accounts/accountSelectors';
import { AccountType } from '../../api/table/banking/accounts';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { getQuickActionRows, type QuickAction, TILES_PER_ROW } from '../model/quickActions';

const ICONS = {
  kelmPay: { Icon: PictorialIcons.SendOrRequest, testID: 'KelmPay Icon' },
  splitBill: { Icon: PictorialIcons.SplitTheBill, testID: 'Split the Bill Icon' },
  addFunds: { Icon: PictorialIcons.AddFunds, testID: 'Add Funds Icon' },
  creditCard: { Icon: PictorialIcons.PayBill, testID: 'Credit Card Icon' },
};

export function QuickActionIcon({ action }: { action: QuickAction }) {
  // The fallback lets an action without an entry render no icon instead of failing on the
  // destructuring.
  const { Icon, testID } = ICONS[action] ?? {};
  return Icon ? <Icon testID={getTestID(testID)} /> : null;
}

interface QuickActionTileProps {
  quickAction: QuickAction;
  onPress: (quickAction: QuickAction) => void;
}

/**
 * With four tiles to a row each is 25% wide, so a row of three leaves the last quarter free and
 * keeps its tiles the same size. The test ID is built from the English copy even when the label is
 * French, so it doesn't vary with the language.
 */
export const QuickActionTile = ({ quickAction, onPress }: QuickActionTileProps) => (
  <Pressable
    width={`${100 / TILES_PER_ROW}%`}
    alignItems="center"
    rowGap="2"
    accessibilityRole="button"
    _pressed={{ opacity: 0.7 }}
    testID={getTestID(`Quick Action Tile ${getCopy('en').homeScreen.quickActions[quickAction]}`)}
    onPress={() => onPress(quickAction)}
  >
    <Box width="70%">
      <Card aspectRatio={1} alignItems="center" justifyContent="center">
        <QuickActionIcon action={quickAction} />
      </Card>
    </Box>
    {/* A quarter of a narrow screen has no room for a larger word. */}
    <Text variant="labelS" textAlign="center" maxFontSizeMultiplier={1.1}>
      {getCopy().homeScreen.quickActions[quickAction]}
    </Text>
  </Pressable>
);

export function QuickActionTiles({ onPressAddFunds }: { onPressAddFunds: () => void }) {
  const navigation = useFsNavigation();
  const { accounts } = useAccounts();
  // Typed as a full record, so a new quick action doesn't compile until it has a handler here.
  const actions: Record<QuickAction, () => void> = {
    kelmPay: () => navigation.navigate('send'),
    splitBill: () => navigation.navigate('splitTheBill'),
    addFunds: onPressAddFunds,
    // Opens the credit account only if the guest has one; otherwise the press does nothing.
    creditCard: () => {
      if (accounts?.some(({ type }) => type === AccountType.credit)) navigation.navigate('creditAccount');
    },
  };
  // The first tile can serve as the key because a row is never empty and an action appears in one
  // row only. Row test IDs count from 1.
  return getQuickActionRows(accounts).map((tiles, index) => (
    <HStack key={tiles[0]} mx="-3" testID={`Quick Action Tile Row ${index + 1}`}>
      {tiles.map((tile) => (
        <QuickActionTile key={tile} quickAction={tile} onPress={(pressed) => actions[pressed]()} />
      ))}
    </HStack>
  ));
}
