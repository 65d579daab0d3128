/*
 * Builds an everyday account, its cards and its activity. Each call returns a new record, so one
 * test's changes don't reach another's.
 */
import { type Account, cad } from '../api/table/banking/accounts';
import type { Card } from '../api/table/banking/cards';
import type { Transfer } from '../api/table/banking/p2p';

/**
 * The amount is in cents: the default of 100_000 is $1,000.00, all of it available.
 */
export const everydayAccount = (cents = 100_000): Account => ({
  id: 'everyday',
  type: 'deposit',
  status: 'OPEN',
  balance: cad(cents),
  balances: { available: cad(cents), pending: cad(0) },
  accountNumber: '100204817',
  institutionNumber: '621',
  transitNumber: '16001',
});

/**
 * `accountId` must equal the account's id, which is also the key under which `holding` files the
 * cards.
 */
export const everydayCard = (fields: Partial<Card> = {}): Card => ({
  id: 'card',
  accountId: 'everyday',
  cardProduct: 'PREPAID',
  status: 'ACTIVATED',
  isFrozen: false,
  isDigital: false,
  last4: '4821',
  ...fields,
});

/** For `renderInFs`: an everyday account with these cards. */
export const holding = (...cards: Card[]) => ({ accounts: [everydayAccount()], cards: { everyday: cards } });

/**
 * Id 'a' gives the description 'Shop a'.
 */
export const activityRow = (transactionId: string, fields: Partial<Transfer> = {}): Transfer => ({
  transactionId,
  type: 'spend',
  description: `Shop ${transactionId}`,
  status: 'settled',
  amount: cad(-500),
  createdAt: '2025-03-04T12:00:00Z',
  updatedAt: '2025-03-04T12:00:00Z',
  ...fields,
});
