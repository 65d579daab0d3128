import { useCallback } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getCards } from '../api/banking/cards';
import type { Account, AccountType } from '../api/table/banking/accounts';
import type { Card } from '../api/table/banking/cards';
import { useCardsContext } from './cardSelectors';

export function useFetchCards() {
  const { setCards, updateAccountCards, setIsLoading } = useCardsContext();

  /** Replaces all cards at once. If the cards of one account can't be loaded, none are replaced. */
  const fetchAndSetAllCards = useCallback(
    (accounts: Pick<Account, 'id' | 'type'>[] = []): void => {
      setIsLoading(true);
      Promise.all(accounts.map(async ({ id, type }) => [id, await accepted(getCards(type, id))] as const))
        .then((entries) => setCards(Object.fromEntries(entries)))
        .catch(logFsFailure('The cards could not be loaded'))
        .finally(() => setIsLoading(false));
    },
    [setCards, setIsLoading],
  );

  /** Returns an empty list after a failure, and keeps the cards that are known. */
  const fetchAndSetAccountCards = useCallback(
    (type: AccountType, accountId: string): Promise<Card[]> => {
      setIsLoading(true);
      return accepted(getCards(type, accountId))
        .then((cards) => {
          updateAccountCards(accountId, cards);
          return cards;
        })
        .catch(() => [])
        .finally(() => setIsLoading(false));
    },
    [updateAccountCards, setIsLoading],
  );

  return { fetchAndSetAllCards, fetchAndSetAccountCards };
}
