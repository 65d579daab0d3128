/*
 * Opens the sheet in which the bill is divided among the participants. The fields and the two
 * buttons write shares to the store, and the header works out from them what is left. The guest
 * can confirm once nothing is left, which clears the entry point and closes the sheet.
 */
import { useEffect } from 'react';
import { Button, HStack, Text, VStack } from '@/vq-design-system/src';
import { Line } from '../../../components/controls/Line';
import { getCopy } from '../../../copy/copy';
import { useSheet } from '../../../sheets/sheetContext';
import { useFooterButton } from '../../../sheets/useFooterButton';
import { ModalEnum, SplitTransactionEnum, updateSplitRecipients } from '../../model/composer/composerStore';
import { dollarsText } from '../../model/composer/typedAmount';
import { remainingDollars, withEvenShares, withoutShares } from '../../model/split/shares';
import { useStepHeader } from '../../sheets/sheetControls';
import { useTransactionHook } from '../../transactionContext';
import { useSplitStep } from '../useSplitStep';
import { UserSliderField } from './UserSliderField';

function AllocationsHeader() {
  const { store, dispatch } = useTransactionHook();
  const { amount, recipients } = store;
  const { closeSheet } = useSheet();
  // Derived on each render from the amount and the shares, so it can't lag behind them. A bill of
  // 30 dollars with shares of 10 and 15 leaves 5, and the confirm button stays disabled.
  const remainingBalance = remainingDollars(amount, recipients);

  // Copies the remainder to the store for readers outside this sheet. It runs at mount and then
  // when the number changes, so the dispatch doesn't loop.
  useEffect(() => {
    dispatch({ type: SplitTransactionEnum.REMAINING_BALANCE, payload: { remainingBalance } });
  }, [remainingBalance, dispatch]);

  useFooterButton({
    label: getCopy().p2pSplit.confirm,
    isDisabled: remainingBalance !== 0,
    onPress() {
      // `SplitTheBillScreen` ignores a null entry point, so confirming leads to no further sheet.
      dispatch({ type: SplitTransactionEnum.ENTRY_POINT, payload: { entryPoint: null } });
      closeSheet();
    },
  });

  // The reset button is disabled while nobody has a share, which is also so for an empty list.
  return (
    <VStack space="2">
      <HStack alignItems="center" justifyContent="space-between">
        <Text accessibilityLiveRegion="polite">
          <Text variant="headingMd">{dollarsText(remainingBalance)}</Text> {getCopy().p2pSplit.remaining}
        </Text>
        <Button
          variant="tertiary"
          size="small"
          px="0"
          isDisabled={recipients.every(({ portion }) => !portion)}
          onPress={() => dispatch(updateSplitRecipients(withoutShares(recipients)))}
        >
          {getCopy().p2pSplit.reset}
        </Button>
      </HStack>
      <Line marginY="1" />
      <Button
        variant="secondary"
        onPress={() => dispatch(updateSplitRecipients(withEvenShares(amount, recipients)))}
      >
        {getCopy().p2pSplit.evenly}
      </Button>
    </VStack>
  );
}

function AllocationsBody() {
  const { recipients } = useTransactionHook().store;
  const { onBackPress, onClosePress } = useSplitStep(ModalEnum.allocation);
  // Replaces the plain header from the opening with one that has back and close icons. Their
  // handlers come from `useSplitStep`, which needs the store and so is called inside the content.
  useStepHeader({ title: getCopy().p2pSplit.allocate, onBack: onBackPress, onClose: onClosePress });
  // An empty name falls back to the username as a missing one does, hence `||` and not `??`.
  return (
    <VStack space="4.5">
      <AllocationsHeader />
      <VStack space="2">
        {recipients.map(({ id, name, kelmPayUsername, avatar }) => (
          <UserSliderField key={id} id={id} name={name || (kelmPayUsername ?? '')} avatar={avatar} />
        ))}
      </VStack>
    </VStack>
  );
}

export function useAmountAllocationScreen() {
  const { openSheet } = useSheet();
  // The title is given here too, so the sheet has one before its content sets the full header.
  const openAmountAllocationScreen = () =>
    openSheet({
      sheetProps: { headerProps: { title: getCopy().p2pSplit.allocate } },
      sheetContent: { bodyContent: <AllocationsBody /> },
    });
  return { openAmountAllocationScreen };
}
