/*
 * Answers for the ways to put money into an account: the methods used so far, the debit cards on
 * file, and deposits by card or from a linked bank. Both kinds of deposit first check that the
 * account is the user's and open, then that the amount is within the method's limit. A card
 * deposit then opens a payment intent to be confirmed through the card payment routes, while a
 * bank deposit goes straight to `collect`.
 */
import {
  FundingTitleEnum,
  fundingTable,
  MAX_BANK_DEPOSIT_CENTS,
  MAX_DEBIT_DEPOSIT_CENTS,
} from '../../../src/vq-fs-app/api/table/banking/funding.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import { accountsOf } from '../accounts/accounts.ts';
import { ownLinkedAccount } from '../bank-link/bankLinkFlow.ts';
import { found } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';
import { debitCardsOf, openPaymentIntent, openSetupIntent } from './cardPayments.ts';
import { collect, requireCents, requireOpenAccount } from './deposits.ts';

export const fundingEndpoints = serve(fundingTable, {
  getPaymentMethods({ bank, user }) {
    // Past use is read from the method recorded in the ledger movements of all the user's
    // accounts, so no separate record has to be kept.
    const used = accountsOf(bank, user).flatMap(({ id }) =>
      bank.ledger.movementsOf(id).map(({ details }) => details.method),
    );
    return Object.fromEntries(
      Object.values(FundingTitleEnum).map((method) => [method, { isUsedBefore: used.includes(method) }]),
    );
  },

  getDebitCards: ({ world, user }) => debitCardsOf(world, user),

  postSetupIntentRequest: ({ world, user }) => openSetupIntent(world, user),

  postPaymentIntentRequest({ world, bank, user, params, body }) {
    const accountId = requireOpenAccount(bank, user, params.accountId);
    const cents = requireCents(body.amount, MAX_DEBIT_DEPOSIT_CENTS);
    const { last4, expiryMonth, expiryYear } = found(
      debitCardsOf(world, user).find(({ id }) => id === body.cardId),
      'debit card',
    );
    // `Date` counts months from 0, so a card's month from 1 to 12 points at the first day of the
    // next month. A card for 9/28 works until 1 October 2028 begins, and month 12 rolls over into
    // January.
    if (world.clock.now() >= new Date(2000 + expiryYear, expiryMonth)) {
      throw new BadRequest('The card has expired.', 422);
    }
    return openPaymentIntent(world, {
      accountId,
      cents,
      method: 'debit',
      description: `Debit card ${last4}`,
    });
  },

  // The arguments are worked out before `collect` runs, so a bad account, amount or link is
  // refused before any deposit starts.
  postBankDeposit: ({ world, bank, user, params, body }) =>
    collect(world, {
      accountId: requireOpenAccount(bank, user, params.accountId),
      cents: requireCents(body.amount, MAX_BANK_DEPOSIT_CENTS),
      method: 'eft',
      description: ownLinkedAccount(world, user, body.externalAccountId).institutionName,
    }),
});
