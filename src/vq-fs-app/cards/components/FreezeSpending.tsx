/*
 * Shows a row with a switch for freezing a credit card. It holds no state: the switch follows
 * `isCardFrozen`, and a toggle is only passed to the parent.
 */
import { Box, HStack, Icons, Switch, Text } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { LearnMoreLink } from '../learn-more/LearnMoreLink';

interface FreezeSpendingProps {
  isCardFrozen: boolean;
  onToggleFreeze: (isFrozen: boolean) => void;
}

/**
 * The visible title names the next action, while the switch keeps one label, so that on and off
 * refer to the same words.
 */
export function FreezeSpending({ isCardFrozen, onToggleFreeze }: FreezeSpendingProps) {
  const { creditCardFreeze, ...copy } = getCopy().creditCardSettings;
  return (
    <HStack alignItems="center" space="3" pt="3">
      <Icons.Snowflake />
      <Box flex={1} alignItems="flex-start">
        <Text variant="labelMd">{isCardFrozen ? copy.unfreezeCardTitle : copy.freezeCardTitle}</Text>
        <Text variant="bodyS" color="secondary_1">
          {isCardFrozen ? creditCardFreeze.frozenAllSpendingText : creditCardFreeze.freezeCardInstantlyText}
        </Text>
        <LearnMoreLink text={copy.learnMoreText} />
      </Box>
      <Switch isChecked={isCardFrozen} onToggle={onToggleFreeze} accessibilityLabel={copy.freezeCardTitle} />
    </HStack>
  );
}
