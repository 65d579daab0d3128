/*
 * Leaves a split sheet by recording in the store which step was left and which comes next, and
 * then closing the sheet. Opening the next sheet is not done here; it is up to whoever reads that
 * record.
 */
import { useSheet } from '../../sheets/sheetContext';
import { getEntryPointAction, ModalEnum } from '../model/composer/composerStore';
import { useTransactionHook } from '../transactionContext';

/** The ways out of one of the split's sheets. */
export function useSplitStep(step: ModalEnum) {
  const { store, dispatch } = useTransactionHook();
  const { closeSheet } = useSheet();
  const moveTo = (next: ModalEnum) => {
    dispatch(getEntryPointAction(step, next));
    closeSheet();
  };
  return {
    moveTo,
    // Back goes to the step stored as the entry point, or to the composer when there is none.
    onBackPress: () => moveTo(store.entryPoint?.entryModal ?? ModalEnum.composer),
    onClosePress: () => moveTo(ModalEnum.composer),
  };
}
