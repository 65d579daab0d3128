import { createObservable } from '@/core/utils/observable';

// Values that one payment screen passes to the next. They are kept in memory, because route parameters get into logs
// and links.

let transferredCardNumber = '';

export const getTransferredCardNumber = () => transferredCardNumber;

/** The gift card whose balance has been looked up, for the screen that moves it. That one takes it away. */
export function setTransferredCardNumber(cardNumber: string) {
  transferredCardNumber = cardNumber;
}

/** Counted by the screens that add a card, for the list beneath them. */
export const cardsAdded = createObservable(0);

export const countAddedCard = () => cardsAdded.set(cardsAdded.get() + 1);

/** The card that was stored last in a form over another page, for that page. */
export const addedCardId = createObservable<string | undefined>(undefined);
