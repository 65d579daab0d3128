/*
 * Shows the tiles for splitting a bill and opens the sheet for the step that is asked for. A tile
 * doesn't open its sheet itself: it dispatches an entry point, and `useSplitSheets` reacts to that
 * change in the store.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Section } from '../../components/content/Section';
import { getEntryPointAction, ModalEnum } from '../model/composer/composerStore';
import { nextStepOf } from '../model/split/shares';
import { HAND_OVER_MS } from '../sheets/useHandOver';
import { useTransactionHook } from '../transactionContext';
import { useAmountAllocationScreen } from './allocation/useAmountAllocationScreen';
import { useAmountSheet } from './amount/useAmountSheet';
import { useParticipants } from './participants/useParticipants';
import { AllocationTile, AmountActionTile, SplitMessage, SplitParticipants } from './tiles';

/** Opens the sheet that the store's entry point names. The sheets only write that, and so needn't know each other. */
function useSplitSheets() {
  const { entryPoint } = useTransactionHook().store;
  // An entry point that was in the store at mount is remembered, so that returning to this screen
  // doesn't open a sheet by itself. The comparison is by identity, so a new object for the same
  // step does open it.
  const [leftFromBefore] = useState(entryPoint);
  const { openAmountKeypad } = useAmountSheet();
  const { openParticipantSheet } = useParticipants();
  const { openAmountAllocationScreen } = useAmountAllocationScreen();

  // An effect event, so the timer calls the openers of the latest render and their changes don't
  // restart the effect.
  const open = useEffectEvent((step: ModalEnum) => {
    if (step === ModalEnum.totalBill) openAmountKeypad();
    if (step === ModalEnum.participents) openParticipantSheet();
    if (step === ModalEnum.allocation) openAmountAllocationScreen();
  });

  useEffect(() => {
    if (!entryPoint || entryPoint === leftFromBefore) return;
    // A step entered from a tile has no sheet to wait for and opens at once. A step reached from
    // another sheet waits 400 ms, and a newer entry point or an unmount cancels that wait.
    if (entryPoint.entryModal === ModalEnum.composer) return open(entryPoint.modal);
    const timer = setTimeout(() => open(entryPoint.modal), HAND_OVER_MS);
    return () => clearTimeout(timer);
  }, [entryPoint, leftFromBefore]);
}

export function SplitTheBillScreen() {
  const { store, dispatch } = useTransactionHook();
  useSplitSheets();
  // Naming the composer as the origin is what makes the sheet open without delay.
  const enter = (step: ModalEnum) => dispatch(getEntryPointAction(ModalEnum.composer, step));
  return (
    <Section>
      <AmountActionTile onPress={() => enter(ModalEnum.totalBill)} />
      <SplitParticipants onRecipientPress={() => enter(ModalEnum.participents)} />
      <AllocationTile onPress={() => enter(nextStepOf(store))} />
      <SplitMessage />
    </Section>
  );
}
