/*
 * Holds the rules for debit cards: when one expires, which one is preselected and which typed
 * fields are faulty. The functions are pure and take the current time as an argument, so screens
 * and tests decide what "now" is.
 */
import { capitalize } from '@/core/utils/general';
import type { EnteredCard } from '@/platform/services/cardPayments';
import type { SavedDebitCard } from '../../api/table/banking/funding';

type Expiry = Pick<SavedDebitCard, 'expiryMonth' | 'expiryYear'>;

export const expiryText = ({ expiryMonth, expiryYear }: Expiry) => `${expiryMonth}/${expiryYear}`;

export const brandName = ({ brand }: SavedDebitCard) => capitalize(brand);

/** A card is good until the end of its month. */
export const isExpired = ({ expiryMonth, expiryYear }: Expiry, now: Date) =>
  now >= new Date(2000 + expiryYear, expiryMonth);

/** The card asked for, else the first; never one that has expired. */
export function preselectCard(cards: SavedDebitCard[], wantedId: string | undefined, now: Date) {
  const usable = cards.filter((card) => !isExpired(card, now));
  return (usable.find(({ id }) => id === wantedId) ?? usable[0])?.id ?? '';
}

export interface CardFields {
  number: string;
  /** "MM/YY". */
  expiry: string;
  cvc: string;
}

/**
 * Doesn't check its input. An empty expiry gives month 0 and no year, so the result is fit for
 * sending only if `findFaultyFields` finds nothing.
 */
export function toEnteredCard({ number, expiry, cvc }: CardFields): EnteredCard {
  const [expiryMonth, expiryYear] = expiry.split('/').map(Number);
  return { number: number.replaceAll(' ', ''), expiryMonth, expiryYear, cvc };
}

/**
 * Doubles every second digit from the right and takes 9 off results above 9, so 8 becomes 16 and
 * counts as 7. An empty number would pass with sum 0, hence the separate test of the length.
 */
function hasRightCheckDigit(number: string) {
  const doubled = [...number].reverse().map((digit, index) => Number(digit) * (index % 2 ? 2 : 1));
  return doubled.reduce((sum, value) => sum + (value > 9 ? value - 9 : value), 0) % 10 === 0;
}

export function findFaultyFields(fields: CardFields, now: Date): Record<keyof CardFields, boolean> {
  const card = toEnteredCard(fields);
  return {
    number: card.number.length !== 16 || !hasRightCheckDigit(card.number),
    expiry: !/^(0[1-9]|1[0-2])\/\d\d$/.test(fields.expiry) || isExpired(card, now),
    cvc: !/^\d{3}$/.test(card.cvc),
  };
}
