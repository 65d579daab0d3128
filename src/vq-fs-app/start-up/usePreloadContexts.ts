import { useAccounts } from '../accounts/accountSelectors';
import { useFetchCards } from '../accounts/useFetchCards';
import { useFetchCustomer } from '../accounts/useFetchCustomer';
import { accepted } from '../api/answers';
import { getAccountsNoFilter } from '../api/banking/accounts';

/** Loads accounts, cards and customer for a guest whom a link takes past the home screen. */
export function usePreloadContexts() {
  const { setAccounts } = useAccounts();
  const { fetchAndSetAllCards } = useFetchCards();
  const { fetchCustomer } = useFetchCustomer();

  async function preloadContexts() {
    const accounts = await accepted(getAccountsNoFilter());
    setAccounts(accounts);
    if (accounts.length > 0) {
      fetchAndSetAllCards(accounts);
      fetchCustomer();
    }
    return { accounts };
  }

  return { preloadContexts };
}
