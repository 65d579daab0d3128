import { useCallback } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getCards } from '../api/banking/cards';
import type { Account, AccountType } from '../api/table/banking/accounts';
import type { Card } from '../api/table/banking/cards';
import { useCardsContext } from './cardSelectors';

export function useFetchCards() {
  const { setCards, updateAccountCards, setIsLoading } = useCardsContext();

  /** Replaces all cards once every account has answered; one failure leaves them as they were. */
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

  /** A failure gives no cards, and leaves the held ones as they were. */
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
