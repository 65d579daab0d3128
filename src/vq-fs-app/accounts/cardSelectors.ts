import { use } from 'react';
import type { AccountType } from '../api/table/banking/accounts';
import { type Card, CardStatus } from '../api/table/banking/cards';
import { CardsContext } from '../contexts/cardsContext';
import { useAccount } from './accountSelectors';

const isWaiting = ({ status }: Card) => status === CardStatus.PENDING_ACTIVATION;

export const useCardsContext = () => use(CardsContext);

export const useCards = () => useCardsContext().cards;

function useCardsOf(type: AccountType): Card[] | undefined {
  const accountId = useAccount(type)?.id;
  const cards = useCards();
  return accountId ? cards?.[accountId] : undefined;
}

export const useActivatedCard = (type: AccountType) =>
  useCardsOf(type)?.find(({ status }) => status === CardStatus.ACTIVATED);

/** True while the cards are loading, and false if none has been activated yet. */
export function useHasCardToFreeze(type: AccountType) {
  const cards = useCardsOf(type);
  return !cards || cards.some(({ status }) => status === CardStatus.ACTIVATED);
}

/** True while the cards are loading. An everyday account is open before its first card is ordered. */
export function useHasCard(type: AccountType) {
  const cards = useCardsOf(type);
  return !cards || cards.some(({ status }) => status !== CardStatus.DEACTIVATED);
}

export const usePendingActivationCard = (type: AccountType) => useCardsOf(type)?.find(isWaiting);

/** Undefined until the account's cards are known. */
export const usePendingActivatedCard = (type: AccountType) => useCardsOf(type)?.some(isWaiting);
