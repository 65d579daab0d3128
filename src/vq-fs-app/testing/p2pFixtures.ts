/*
 * Supplies people, an account and a transfer for tests about payments between guests. Ids are
 * derived from the alias, so `profileOf('bob')` has the id 'id-bob', which is the receiver in
 * `transferOf`; the sender, 'id-me', is the guest in `signedIn`.
 */
import { type Account, cad } from '../api/table/banking/accounts';
import type { Transfer } from '../api/table/banking/p2p';
import type { ContactData } from '../p2p/model/people/contactData';
import { memberOf } from '../p2p/model/people/contactMatching';

export const profileOf = (alias: string) => ({ kelmpayId: `id-${alias}`, alias, name: `${alias} Smith` });

/**
 * Built with the app's own `memberOf`, so a test contact has the same shape as a matched one.
 * `fields` come last and win.
 */
export const member = (alias: string, fields?: Partial<ContactData>) => ({
  ...memberOf(profileOf(alias)),
  ...fields,
});

export const everydayAccount: Account = {
  id: 'everyday',
  type: 'deposit',
  status: 'OPEN',
  accountNumber: '100204817',
  balance: cad(5000),
  balances: { available: cad(5000), pending: cad(0) },
};

export const signedIn = {
  user: { fsProfileUser: { kelmpayId: 'id-me', alias: 'me', userName: 'Robin Ames' } },
  accounts: [everydayAccount],
};

/** Bob asks the signed-in guest for $12.50, unless the fields say otherwise. */
export const transferOf = (fields?: Partial<Transfer>): Transfer => ({
  transactionId: 'first',
  type: 'p2p',
  senderId: 'id-me',
  receiverId: 'id-bob',
  amount: cad(-1250),
  status: 'pending',
  requestStatus: 'opened',
  createdAt: '2026-03-03T15:00:00Z',
  updatedAt: '2026-03-03T15:00:00Z',
  ...fields,
});
