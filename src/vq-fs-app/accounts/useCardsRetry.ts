import type { AccountType } from '../api/table/banking/accounts';
import { useAccount } from './accountSelectors';
import { useCardsContext } from './cardSelectors';
import { useFetchCards } from './useFetchCards';

/** Loads the account's cards again. There is none unless they have failed to load. */
export function useCardsRetry(accountType: AccountType) {
  const account = useAccount(accountType);
  const { cards, isLoading } = useCardsContext();
  const { fetchAndSetAccountCards } = useFetchCards();
  if (!account || cards?.[account.id] || isLoading) return undefined;
  return () => fetchAndSetAccountCards(accountType, account.id);
}
