import { useAccounts } from '../accounts/accountSelectors';
import { useFetchCards } from '../accounts/useFetchCards';
import { useFetchCustomer } from '../accounts/useFetchCustomer';
import { getAccountsNoFilter } from '../api/accounts';
import { accepted } from '../api/answers';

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
