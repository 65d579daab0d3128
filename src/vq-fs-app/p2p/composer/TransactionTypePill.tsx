/*
 * Shows the three transfer modes as a row of pills and reports a press through the callback of
 * that mode.
 */
import { HStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { ChoicePill } from '../components/ChoicePill';
import type { P2PTransactionType } from '../model/transfers/transferKinds';

interface TransactionTypePillProps {
  /**
   * The mode to highlight. The component keeps no state, so a press changes the highlighted pill
   * only once the parent passes a new value, and a value matching none of the three highlights
   * nothing.
   */
  select: P2PTransactionType;
  onPressedSend: () => void;
  onPressedRequest: () => void;
  onPressedSplit: () => void;
}

export const TransactionTypePill = ({
  select,
  onPressedSend,
  onPressedRequest,
  onPressedSplit,
}: TransactionTypePillProps) => (
  <HStack accessibilityRole="tablist" columnGap="2" flexWrap="wrap">
    <ChoicePill
      label={getCopy().p2pComposer.modes.Send}
      isSelected={select === 'Send'}
      onPress={onPressedSend}
    />
    <ChoicePill
      label={getCopy().p2pComposer.modes.Request}
      isSelected={select === 'Request'}
      onPress={onPressedRequest}
    />
    <ChoicePill
      label={getCopy().p2pComposer.modes.Split}
      isSelected={select === 'Split'}
      onPress={onPressedSplit}
    />
  </HStack>
);
