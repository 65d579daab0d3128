import { randomUUID } from 'node:crypto';
import type { CardBrand } from '../../src/api/gateway/generated/schema.ts';
import type { BillingAddress } from '../../src/api/main/generated/schema.ts';
import { randomDigits } from './numbers.ts';

export type Currency = 'CAD' | 'USD';

/** A credit card. The chain never keeps its number. */
export interface StoredCard {
  id: string;
  brand: CardBrand;
  last4: string;
  /** Two digits, as the year. */
  expiryMonth: string;
  expiryYear: string;
  billingAddress?: BillingAddress;
  /** Stored before the chain kept cards at Chase Orbital too. */
  isInOneVault?: boolean;
}

/** The chain's reloadable card, as plastic or in an account. */
export interface KelmCard {
  id: string;
  /** Sixteen digits. */
  number: string;
  pin: string;
  /** In cents. */
  balance: number;
  currency: Currency;
}

export interface Wallet {
  /** In the order in which they were added. */
  cards: StoredCard[];
  kelmCards: KelmCard[];
}

const VAULT = 'vault-';

/** By which the card vault knows a card. */
export const toVaultId = (id: string) => VAULT + id;

/** The chain's own id of a card, from either. */
export const toOwnId = (id: string) => id.replace(VAULT, '');

export const MAX_CREDIT_CARDS = 5;
export const MAX_KELM_CARDS = 3;
export const MAX_KELM_CARD_BALANCE = 10_000;

export const newKelmCard = (balance: number, currency: Currency): KelmCard => ({
  id: randomUUID(),
  number: `6006${randomDigits(12)}`,
  pin: randomDigits(4),
  balance,
  currency,
});

/** Plastic cards that nobody has in an account yet. */
export const seedGiftCards = (): KelmCard[] => [
  { id: 'gift-card-1', number: '6006000000000013', pin: '1234', balance: 2500, currency: 'CAD' },
  { id: 'gift-card-2', number: '6006000000000021', pin: '1234', balance: 1000, currency: 'CAD' },
  { id: 'gift-card-3', number: '6006000000000039', pin: '1234', balance: 9900, currency: 'CAD' },
  { id: 'gift-card-4', number: '6006000000000047', pin: '1234', balance: 5000, currency: 'USD' },
];
