import { useCallback } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getCards } from '../api/banking/cards';
import { ReadOrder } from '../api/readOrder';
import type { Account, AccountType } from '../api/table/banking/accounts';
import type { Card } from '../api/table/banking/cards';
import { isBeingFrozen } from '../cards/model/freezeQueue';
import type { CardsByAccount } from '../contexts/cardsContext';
import { useCardsContext } from './cardSelectors';

const order = new ReadOrder();

/** How often each account's cards were renewed. A list that was requested before that may contain a dead card. */
const renewals = new Map<string, number>();

/**
 * Call this when cards are requested. The function it returns gives what to show of an account after a late answer: that
 * replaces nothing, but it fills a gap, unless a new card has left that since.
 */
function beginGapCheck() {
  const before = new Map(renewals);
  return (id: string, held: CardsByAccount | undefined, late: Card[]) =>
    held?.[id] ?? (renewals.get(id) === before.get(id) ? late : undefined);
}

/** Call this when the guest changes a card. Lists that were requested earlier may not show the change. */
export const outdateCards = (accountId: string) => order.outdate(accountId);

/** Loads cards into the context. A late answer never replaces a newer one. */
export function useFetchCards() {
  const { setCards, updateAccountCards, setIsLoading } = useCardsContext();

  /** Replaces all cards at once. If the cards of one account can't be loaded, none are replaced. */
  const fetchAndSetAllCards = useCallback(
    (accounts: Pick<Account, 'id' | 'type'>[] = []): void => {
      const findOutdated = order.beginList();
      const afterLateAnswer = beginGapCheck();
      setIsLoading(true);
      Promise.all(accounts.map(async ({ id, type }) => [id, await accepted(getCards(type, id))] as const))
        .then((entries) => {
          const outdated = findOutdated(entries.map(([id]) => id));
          if (!outdated) return;
          setCards((held) =>
            Object.fromEntries(
              entries.map(([id, cards]) => [
                id,
                outdated.includes(id) || cards.some(isBeingFrozen) ? afterLateAnswer(id, held, cards) : cards,
              ]),
            ),
          );
        })
        .catch(logFsFailure('The cards could not be loaded'))
        .finally(() => setIsLoading(false));
    },
    [setCards, setIsLoading],
  );

  /** Returns an empty list after a failure, and keeps the cards that are known. */
  const fetchAndSetAccountCards = useCallback(
    (type: AccountType, accountId: string): Promise<Card[]> => {
      const isNews = order.begin();
      const afterLateAnswer = beginGapCheck();
      setIsLoading(true);
      return accepted(getCards(type, accountId))
        .then((cards) => {
          const isLate = !isNews(accountId) || cards.some(isBeingFrozen);
          setCards((held) => ({
            ...held,
            [accountId]: isLate ? afterLateAnswer(accountId, held, cards) : cards,
          }));
          return cards;
        })
        .catch(() => [])
        .finally(() => setIsLoading(false));
    },
    [setCards, setIsLoading],
  );

  /**
   * For an account whose card was made, replaced or activated. What was known of its cards is forgotten at once, so that
   * nobody goes on with a dead card if the new ones can't be loaded.
   */
  const renewAccountCards = useCallback(
    (type: AccountType, accountId: string) => {
      outdateCards(accountId);
      renewals.set(accountId, (renewals.get(accountId) ?? 0) + 1);
      updateAccountCards(accountId, undefined);
      return fetchAndSetAccountCards(type, accountId);
    },
    [updateAccountCards, fetchAndSetAccountCards],
  );

  return { fetchAndSetAllCards, fetchAndSetAccountCards, renewAccountCards };
}
