import { SplitTransactionEnum, updateSplitRecipients } from '../model/composer/composerStore';
import { typedCents } from '../model/composer/typedAmount';
import type { ContactData } from '../model/people/contactData';
import { areSamePeople, hasTotal, remainingDollars, withoutShares } from '../model/split/shares';
import { useTransactionHook } from '../transactionContext';

/** Shares were given for one total and one set of people. When either changes, all is to be allocated again. */
export function useAmountAllocationReset() {
  const { store, dispatch } = useTransactionHook();
  const hasAllocation = store.remainingBalance !== null;

  function clearShares(total: string, people: ContactData[]) {
    // Null instead of 0, since a remainder of 0 means that everything is allocated.
    const remainingBalance = hasTotal(total) ? remainingDollars(total, []) : null;
    dispatch(updateSplitRecipients(withoutShares(people)));
    dispatch({ type: SplitTransactionEnum.REMAINING_BALANCE, payload: { remainingBalance } });
  }

  return {
    resetAllocationForAmountChange(total: string) {
      if (hasAllocation && typedCents(total) !== typedCents(store.amount))
        clearShares(total, store.recipients);
    },
    /** Writes the participants. The same people keep their shares. */
    resetAllocationParticipantChange(people: ContactData[]) {
      if (!hasAllocation) dispatch(updateSplitRecipients(people));
      else if (!areSamePeople(people, store.recipients)) clearShares(store.amount, people);
    },
  };
}
