import { convertCentsToDollars, convertDollarsToCents } from '../../../format/money';
import { type ComposerStore, ModalEnum } from '../composer/composerStore';
import { typedCents } from '../composer/typedAmount';
import type { ContactData } from '../people/contactData';
import { getReceiverInfo } from '../people/recipients';

// Shares are kept in dollars, but every sum is taken in cents.

export const shareCents = ({ portion }: Pick<ContactData, 'portion'>) => convertDollarsToCents(portion ?? 0);

const allocatedCents = (people: Pick<ContactData, 'portion'>[]) =>
  people.reduce((sum, person) => sum + shareCents(person), 0);

export const hasTotal = (amount: string) => typedCents(amount) > 0;

export const remainingDollars = (amount: string, recipients: ContactData[]) =>
  convertCentsToDollars(typedCents(amount) - allocatedCents(recipients));

/** Equal shares that add up to the total: the cents left over go to the first participants, one each. */
export function distributeAmountEqually(total: number, count: number) {
  const cents = convertDollarsToCents(total);
  return Array.from({ length: count }, (_, index) =>
    convertCentsToDollars(Math.floor(cents / count) + (index < cents % count ? 1 : 0)),
  );
}

export function withEvenShares(amount: string, recipients: ContactData[]) {
  const shares = distributeAmountEqually(convertCentsToDollars(typedCents(amount)), recipients.length);
  return recipients.map((person, index) => ({ ...person, portion: shares[index] }));
}

export const withoutShares = (recipients: ContactData[]): ContactData[] =>
  recipients.map(({ portion: _, ...person }) => person);

export const areSamePeople = (some: ContactData[], others: ContactData[]) =>
  some.length === others.length && some.every(({ id }) => others.some((other) => other.id === id));

/** What a share's field shows after a keystroke: never more than the participant has plus what is left. */
export function limitTypedShare(typed: string, portion: number | undefined, remaining: number) {
  const most = shareCents({ portion }) + convertDollarsToCents(remaining);
  return typedCents(typed) > most ? String(convertCentsToDollars(most)) : typed;
}

/** The first thing that a split still lacks, or else its shares. */
export function nextStepOf({ amount, recipients }: ComposerStore) {
  if (!hasTotal(amount)) return ModalEnum.totalBill;
  return recipients.length === 0 ? ModalEnum.participents : ModalEnum.allocation;
}

export const isAllocationComplete = ({ amount, recipients, remainingBalance }: ComposerStore) =>
  remainingBalance === 0 && recipients.length > 0 && hasTotal(amount);

export interface ConfirmationLine {
  id: string;
  name: string;
  portion: number;
}

/** Who is asked for how much, the guest's own share, and what the others pay in all. */
export function summarizeSplit(recipients: ContactData[], kelmpayId: string | undefined) {
  const lines = recipients.flatMap((person): ConfirmationLine[] =>
    person.portion
      ? [{ id: person.id, name: getReceiverInfo(person).contactName, portion: person.portion }]
      : [],
  );
  const participants = lines.filter(({ id }) => id !== kelmpayId);
  return {
    participants,
    mySelf: lines.filter(({ id }) => id === kelmpayId),
    depositCents: allocatedCents(participants),
  };
}
