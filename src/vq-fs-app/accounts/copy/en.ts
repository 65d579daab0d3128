/**
 * Holds the English names of the card products and sets the keys for the French ones.
 */
export const en = {
  cardProduct: { kelmsCreditCard: 'Kelms Credit Card', everyDayAccount: 'Everyday Account' },
};
