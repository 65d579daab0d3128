/*
 * Maps account types to card products and back. The Record types demand an entry for each member,
 * and the two maps must stay inverse.
 */
import { AccountType } from '../../api/table/banking/accounts';
import { CardProduct } from '../../api/table/banking/cards';

export const accountType2CardProduct: Record<AccountType, CardProduct> = {
  [AccountType.credit]: CardProduct.CREDIT,
  [AccountType.deposit]: CardProduct.PREPAID,
};

export const cardProduct2AccountType: Record<CardProduct, AccountType> = {
  [CardProduct.CREDIT]: AccountType.credit,
  [CardProduct.PREPAID]: AccountType.deposit,
};
