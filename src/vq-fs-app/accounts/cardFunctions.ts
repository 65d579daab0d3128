/*
 * Maps a card's product to the screen with its settings and to the name of its account. Both
 * functions throw on any other product, because the types can't vouch for values at run time.
 */
import { type Card, CardProduct } from '../api/table/banking/cards';
import { getCopy } from '../copy/copy';

export function accountSettingsScreenType({ cardProduct }: Pick<Card, 'cardProduct'>) {
  if (cardProduct === CardProduct.CREDIT) return 'creditAccountSettings';
  if (cardProduct === CardProduct.PREPAID) return 'cashAccountManagementScreen';
  throw new Error(`Unrecognized product ${cardProduct} passed to accountSettingsScreenType`);
}

/**
 * Reads the copy on each call, not once on import.
 */
export function accountTypeNameText({ cardProduct }: Pick<Card, 'cardProduct'>) {
  if (cardProduct === CardProduct.CREDIT) return getCopy().cardProduct.kelmsCreditCard;
  if (cardProduct === CardProduct.PREPAID) return getCopy().cardProduct.everyDayAccount;
  throw new Error(`Unrecognized product ${cardProduct} passed to accountTypeNameText`);
}
