import type { CardBrand } from '../../../src/api/gateway/generated/schema.ts';
import { badInput } from '../errors.ts';

const BRANDS: readonly CardBrand[] = ['AMEX', 'DINERS_CLUB', 'DISCOVER', 'JCB', 'MC', 'VISA'];

/** The app's forms know Mastercard by its full name, the gateway as MC. */
export function readBrand(name: string): CardBrand {
  const upper = name.toUpperCase().replace(' ', '_');
  const brand = BRANDS.find((known) => known === (upper === 'MASTERCARD' ? 'MC' : upper));
  if (!brand) throw badInput(`Unknown card brand "${name}"`);
  return brand;
}

export const toCardType = (brand: CardBrand) => (brand === 'MC' ? 'MASTERCARD' : brand);
