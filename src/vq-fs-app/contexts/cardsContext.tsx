/*
 * Holds the cards of each account in a map keyed by account ID. One function replaces an account's
 * whole list and the other changes a single card in it; both start from the latest queued state,
 * so calls in a row don't overwrite each other. `isLoading` is separate and is set by the caller.
 */
import {
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type SetStateAction,
  useCallback,
  useState,
} from 'react';
import noop from '@/core/utils/noop';
import type { Card } from '../api/table/banking/cards';

/** An account that is missing or undefined has cards that aren't known. */
export type CardsByAccount = Partial<Record<string, Card[]>>;

interface CardsValue {
  /** Undefined until they have been loaded. */
  cards?: CardsByAccount;
  setCards: Dispatch<SetStateAction<CardsByAccount | undefined>>;
  updateAccountCards: (accountId: string, cards: Card[] | undefined) => void;
  updateAccountCard: (accountId: string | undefined, cardId: string, changes: Partial<Card>) => void;
  isLoading: boolean;
  setIsLoading: (isLoading: boolean) => void;
}

export const CardsContext = createContext<CardsValue>({
  setCards: noop,
  updateAccountCards: noop,
  updateAccountCard: noop,
  isLoading: false,
  setIsLoading: noop,
});

export function CardProvider({ children }: PropsWithChildren) {
  const [cards, setCards] = useState<CardsByAccount>();
  const [isLoading, setIsLoading] = useState(false);
  // Also works before anything is loaded: spreading undefined gives an empty map, so `cards` is
  // then defined but knows just this account. An undefined list marks the account's cards as not
  // known, whereas `[]` says that it has none.
  const updateAccountCards = useCallback(
    (accountId: string, list: Card[] | undefined) => setCards((latest) => ({ ...latest, [accountId]: list })),
    [],
  );
  const updateAccountCard = useCallback(
    (accountId: string | undefined, cardId: string, changes: Partial<Card>) =>
      setCards((latest) => {
        // Returning the same object leaves the state as it is. Without this check an account whose
        // cards aren't known would make `map` fail.
        if (!accountId || !latest?.[accountId]) return latest;
        const list = latest[accountId].map((card) => (card.id === cardId ? { ...card, ...changes } : card));
        return { ...latest, [accountId]: list };
      }),
    [],
  );

  const value = { cards, setCards, updateAccountCards, updateAccountCard, isLoading, setIsLoading };
  return <CardsContext value={value}>{children}</CardsContext>;
}
