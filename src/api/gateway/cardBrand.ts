import { findMember } from '../enums/enumTable';
import { CardBrand } from './enums';

/** Reads a brand as flags, forms and phone wallets write it. "MASTERCARD" and "MC" are the same one. */
export function findCardBrand(name: string): CardBrand | undefined {
  const member = name.trim().toUpperCase().replace(/\s/g, '_');
  return findMember(CardBrand, member === 'MASTERCARD' ? 'MC' : member);
}
