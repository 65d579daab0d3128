/*
 * Supplies accounts, cards and purchases for tests about credit. The cards point to the open
 * credit account by its id, and `cardholder` files them under the same id. These objects are
 * shared, so vary them by copying, as `mailedCard` does.
 */
import { cad } from '../api/table/banking/accounts';
import type { Card } from '../api/table/banking/cards';
import type { CreditTransaction } from '../api/table/banking/creditTransactions';
import { creditAccountStubOpen, depositAccountStubOpen } from '../credit/model/placeholders';

export const creditAccount = creditAccountStubOpen;
export const everydayAccount = { ...depositAccountStubOpen, accountNumber: '100204817' };

export const creditCard: Card = {
  id: 'card-1',
  accountId: creditAccount.id,
  cardProduct: 'CREDIT',
  status: 'ACTIVATED',
  isFrozen: false,
  isDigital: false,
  last4: '2424',
};
export const mailedCard: Card = { ...creditCard, id: 'card-2', status: 'PENDING_ACTIVATION' };

/** For `renderInFs`. */
export const cardholder = {
  accounts: [everydayAccount, creditAccount],
  cards: { [creditAccount.id]: [creditCard] },
};

/**
 * The merchant's name doubles as the id, so two purchases at one merchant need a different
 * `transactionId` in `changes`.
 */
export const purchase = (
  merchantName: string,
  changes: Partial<CreditTransaction> = {},
): CreditTransaction => ({
  transactionId: merchantName,
  authorizedAt: '2024-03-05T12:00:00Z',
  status: 'COMPLETED',
  amount: cad(1000),
  merchantName,
  rewardsMerchantCategory: 'OTHER',
  ...changes,
});
