/*
 * Holds the French names, where `typeof en` makes a missing key a type error.
 */
import type { en } from './en';

export const fr: typeof en = {
  cardProduct: { kelmsCreditCard: 'Carte de crédit Kelms', everyDayAccount: 'Compte courant' },
};
