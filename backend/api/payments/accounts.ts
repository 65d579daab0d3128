import { randomUUID } from 'node:crypto';
import type { FrontendIntegration } from '../../../src/api/gateway/generated/schema.ts';
import type {
  EncryptionDetails,
  PaymentAccount,
  PaymentProcessor,
  PrepaidBalance,
} from '../../../src/api/main/generated/schema.ts';
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { requireGuest } from '../../servers/serverContext.ts';
import type { KelmCard, StoredCard } from '../../world/wallets.ts';
import { badInput } from '../errors.ts';
import { toCardType } from './cardBrands.ts';
import { shuffleNumber } from './shuffledNumber.ts';
import {
  buyKelmCard,
  checkCard,
  findByNumber,
  findKelmCard,
  mergeKelmCards,
  reloadKelmCard,
  removeMethod,
} from './wallet.ts';

const PROCESSORS: Record<FrontendIntegration, PaymentProcessor> = {
  CHASE_ORBITAL: 'ORBITAL',
  FIRSTDATA: 'FIRSTDATA',
  WORLDPAY: 'WORLDPAY',
};

const fromCard = ({ id, brand, last4, ...card }: StoredCard): PaymentAccount => ({
  accountIdentifier: id,
  fdAccountId: id,
  credit: { ...card, alias: last4, cardType: toCardType(brand), panToken: `pan-${id}` },
});

const fromKelmCard = (card: KelmCard): PaymentAccount => ({
  accountIdentifier: card.id,
  fdAccountId: card.id,
  prepaid: {
    alias: card.number.slice(-4),
    cardNumber: card.number,
    currentBalance: card.balance,
    feFormattedCurrentBalance: `$${(card.balance / 100).toFixed(2)}`,
    shuffledCardNumber: shuffleNumber(card),
  },
});

const toBalance = ({ id, balance }: KelmCard): PrepaidBalance => ({
  currentBalance: balance,
  fdAccountId: id,
});

const KEY_SECONDS = 15 * 60;

/** Enough for the vault in miniature: the app sends the key along, and nobody opens what it encrypts. */
const newEncryptionDetails = (customerId: string | undefined): EncryptionDetails => ({
  fdPublicKey: Buffer.from(randomUUID()).toString('base64'),
  fdAccessToken: randomUUID(),
  fdPublicKeyExpiresInSeconds: KEY_SECONDS,
  fdApiKey: 'local',
  algorithm: 'RSA/NONE/PKCS1Padding',
  fdCustomerId: customerId,
});

export const accountPaymentResolvers: MainResolvers = {
  Query: {
    userAccounts(_root, _args, context) {
      const { wallet } = requireGuest(context);
      const accounts = [...wallet.kelmCards.map(fromKelmCard), ...wallet.cards.map(fromCard)];
      const paymentProcessor = PROCESSORS[context.world.books.payments.integration];
      return { accounts, count: accounts.length, paymentProcessor };
    },
  },
  Mutation: {
    encryptionDetails: (_root, _args, { guest }) => newEncryptionDetails(guest?.id),
    addCreditAccount(_root, { input }, context) {
      const guest = requireGuest(context);
      const { ccLast4, cardType, expiryMonth, expiryYear, accountToDelete } = input;
      const newCard = {
        last4: ccLast4,
        brandName: cardType,
        expiryMonth,
        expiryYear,
        billingAddress: input.billingAddress ?? undefined,
        replacedId: accountToDelete,
      };
      const card = checkCard(guest, newCard, context.world.clock.now());
      if (accountToDelete) removeMethod(guest, accountToDelete);
      guest.wallet.cards.push(card);
      return fromCard(card);
    },
    addGiftAccount(_root, { input }, context) {
      const { fundValue, fdAccountId, applePayDetails, googlePayDetails } = input;
      const paidOtherwise = Boolean(applePayDetails ?? googlePayDetails);
      const reload = { cents: fundValue, payingCardId: fdAccountId, paidOtherwise };
      return fromKelmCard(buyKelmCard(context.world, requireGuest(context), reload));
    },
    deleteAccount(_root, { input }, context) {
      const id = input.accountIdentifier ?? input.fdAccountId;
      if (!id) throw badInput('Missing account');
      return removeMethod(requireGuest(context), id);
    },
    prepaidsBalance: (_root, { cardNumber }, context) =>
      toBalance(findByNumber(context.world, requireGuest(context), cardNumber)),
    prepaidsMerge(_root, { input }, context) {
      const guest = requireGuest(context);
      const target = findKelmCard(guest, input.destinationFdAccountId);
      const { sourceCardNumber: sourceNumber, sourcePin: pin } = input;
      return toBalance(mergeKelmCards(context.world, guest, { sourceNumber, pin, target }));
    },
    prepaidsReload(_root, { input }, context) {
      const guest = requireGuest(context);
      const card = findKelmCard(guest, input.prepaidFdAccountId);
      const reload = {
        cents: input.fundValue,
        payingCardId: input.fdAccountId,
        paidOtherwise: Boolean(input.applePayDetails ?? input.googlePayDetails),
      };
      return toBalance(reloadKelmCard(context.world, guest, card, reload));
    },
  },
};
