import { useFetchCards } from '../accounts/useFetchCards';
import { useFetchCustomer } from '../accounts/useFetchCustomer';
import { useReadAccounts } from '../accounts/useReadAccounts';

/** Loads accounts, cards and customer for a guest whom a link takes past the home screen. */
export function usePreloadContexts() {
  const { readAccounts } = useReadAccounts();
  const { fetchAndSetAllCards } = useFetchCards();
  const { fetchCustomer } = useFetchCustomer();

  async function preloadContexts() {
    const accounts = await readAccounts();
    if (accounts.length > 0) {
      fetchAndSetAllCards(accounts);
      fetchCustomer();
    }
    return { accounts };
  }

  return { preloadContexts };
}
