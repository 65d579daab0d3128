/*
 * Writes the bill's total to the store together with what depends on it: the shares, the chosen
 * purchase and the message. Both ways of setting a total go through `setTotal`, so a typed amount
 * can't keep an old purchase.
 */
import { type ChosenTransaction, SplitTransactionEnum } from '../../model/composer/composerStore';
import { defaultMemoOf } from '../../model/split/billTotal';
import { useTransactionHook } from '../../transactionContext';
import { useAmountAllocationReset } from '../useAmountAllocationReset';

/** Sets the bill's total, typed or from a purchase. */
export function useBillTotal() {
  const { store, dispatch } = useTransactionHook();
  const { resetAllocationForAmountChange } = useAmountAllocationReset();
  const setMemo = (memo: string) => dispatch({ type: SplitTransactionEnum.UPDATE_MEMO, payload: { memo } });

  function setTotal(amount: string, everydayTransactions: ChosenTransaction[]) {
    // Gets the new amount as an argument, since the store still holds the old one at this point.
    resetAllocationForAmountChange(amount);
    dispatch({ type: SplitTransactionEnum.UPDATE_AMOUNT, payload: { amount } });
    dispatch({ type: SplitTransactionEnum.EVERYDAY_TRANSACTIONS, payload: { everydayTransactions } });
  }

  return {
    /** A purchase that was picked before goes, and the message that named it. */
    typeTotal(amount: string) {
      const [purchase] = store.everydayTransactions;
      // Only a message that still equals the purchase's default is cleared; one that the guest has
      // written stays.
      if (purchase && store.memo === defaultMemoOf(purchase)) setMemo('');
      setTotal(amount, []);
    },
    pickPurchase(purchase: ChosenTransaction) {
      // Picking the same purchase again changes nothing, so shares already given out and an edited
      // message survive.
      if (purchase.transactionId === store.everydayTransactions.at(0)?.transactionId) return;
      // The purchase is in cents and the store's amount is text in dollars: 1250 becomes "12.50"
      // and 500 becomes "5.00".
      setTotal((purchase.amount / 100).toFixed(2), [purchase]);
      setMemo(defaultMemoOf(purchase));
    },
  };
}
