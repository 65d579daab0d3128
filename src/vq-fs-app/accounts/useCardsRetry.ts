import type { AccountType } from '../api/table/banking/accounts';
import { useAccount } from './accountSelectors';
import { useCardsContext } from './cardSelectors';
import { useFetchCards } from './useFetchCards';

/** Returns a function that loads the account's cards again, or undefined if they haven't failed to load. */
export function useCardsRetry(accountType: AccountType) {
  const account = useAccount(accountType);
  const { cards, isLoading } = useCardsContext();
  const { fetchAndSetAccountCards } = useFetchCards();
  if (!account || cards?.[account.id] || isLoading) return undefined;
  return () => fetchAndSetAccountCards(accountType, account.id);
}
