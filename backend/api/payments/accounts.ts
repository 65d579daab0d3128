/*
 * Answers the main API's queries and mutations on a guest's cards: listing, adding, deleting,
 * merging and reloading. Resolvers that touch the wallet require a guest, translate the input,
 * leave the rules on limits, refusals and balances to wallet.ts, and shape card answers with
 * fromCard, fromKelmCard or toBalance. The wallet is shared state that both the resolvers and
 * those helpers change, so checks have to be finished before anything in it is replaced. Refusals
 * travel as thrown errors, not as results.
 */
import type { FrontendIntegration } from '../../../src/api/gateway/generated/schema.ts';
import type {
  AddCreditAccountInput,
  PaymentAccount,
  PaymentProcessor,
  PrepaidBalance,
} from '../../../src/api/main/generated/schema.ts';
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { apiError, requireGuest } from '../../servers/serverContext.ts';
import { openVaultVisit, spendNonce } from '../../services/cards/cardVault.ts';
import { openPageResult } from '../../services/cards/pageEncryption.ts';
import { formatDollars } from '../../world/numbers.ts';
import { type KelmCard, type StoredCard, toVaultId } from '../../world/wallets.ts';
import type { World } from '../../world/world.ts';
import { badInput } from '../errors.ts';
import { toCardType } from './cardBrands.ts';
import { requireNoIssuerCheck } from './issuerChecks.ts';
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

/** The API takes either id of a card. */
const vaultIdOf = ({ harder }: World, id: string) => (harder.has('accountIds') ? toVaultId(id) : id);

/**
 * Fields that aren't picked out by name, such as the expiry date, go into credit unchanged, so a
 * field added to StoredCard would reach the API too.
 */
const fromCard = (world: World, { id, brand, last4, isInOneVault, ...card }: StoredCard): PaymentAccount => ({
  accountIdentifier: id,
  fdAccountId: vaultIdOf(world, id),
  chaseProfileId: isInOneVault ? null : `profile-${id}`,
  credit: { ...card, alias: last4, cardType: toCardType(brand), panToken: `pan-${id}` },
});

/**
 * The shuffled number is drawn anew on each call, so two answers about the same card can differ in
 * it.
 */
const fromKelmCard = (world: World, card: KelmCard): PaymentAccount => ({
  accountIdentifier: card.id,
  fdAccountId: vaultIdOf(world, card.id),
  prepaid: {
    alias: card.number.slice(-4),
    cardNumber: card.number,
    currentBalance: card.balance,
    feFormattedCurrentBalance: formatDollars(card.balance),
    shuffledCardNumber: shuffleNumber(card),
  },
});

const toBalance = (world: World, { id, balance }: KelmCard): PrepaidBalance => ({
  currentBalance: balance,
  fdAccountId: vaultIdOf(world, id),
});

/** The last digits of the card, as its processor read them. They must be those that the app names. */
function readLast4(world: World, { orbitalCard, fdNonce, fdAccessToken, ccLast4 }: AddCreditAccountInput) {
  // A card encrypted by the page goes first; the nonce is spent only when there is none.
  const card = orbitalCard ? openPageResult(orbitalCard) : spendNonce(world, fdNonce, fdAccessToken);
  if (!card || card.last4 !== ccLast4) throw apiError('PAYMENTS_DETAILS_ERROR', 400, 'Unknown card');
  return card.last4;
}

export const accountPaymentResolvers: MainResolvers = {
  Query: {
    userAccounts(_root, _args, context) {
      const { wallet } = requireGuest(context);
      const { world } = context;
      const accounts = [
        ...wallet.kelmCards.map((card) => fromKelmCard(world, card)),
        ...wallet.cards.map((card) => fromCard(world, card)),
      ];
      const paymentProcessor = PROCESSORS[world.books.payments.integration];
      return { accounts, count: accounts.length, paymentProcessor };
    },
  },
  Mutation: {
    // A visit can be opened without a signed-in guest, so the id may be undefined.
    encryptionDetails: (_root, _args, { world, guest }) => openVaultVisit(world, guest?.id),
    addCreditAccount(_root, { input }, context) {
      const guest = requireGuest(context);
      const { cardType, expiryMonth, expiryYear, accountToDelete } = input;
      // An unknown card throws while this object is built, before the wallet is looked at.
      const newCard = {
        last4: readLast4(context.world, input),
        brandName: cardType,
        expiryMonth: expiryMonth ?? '',
        expiryYear: expiryYear ?? '',
        billingAddress: input.billingAddress ?? undefined,
        replacedId: accountToDelete,
      };
      // The card to be replaced doesn't count towards the limit, so a full wallet can still swap
      // one.
      const card = checkCard(guest, newCard, context.world.clock.now());
      // Throws for 0044 and 0051. Nothing has been removed or added by then, so the guest still
      // has the old card.
      requireNoIssuerCheck(context.world, card.last4);
      // Removal waits until the new card has passed. An id that isn't in the wallet removes
      // nothing, and the new card is added all the same.
      if (accountToDelete) removeMethod(guest, accountToDelete);
      guest.wallet.cards.push(card);
      return fromCard(context.world, card);
    },
    addGiftAccount(_root, { input }, context) {
      const { fundValue, fdAccountId, applePayDetails, googlePayDetails } = input;
      // Only the presence of the details counts, so even an empty object means that no stored card
      // is needed.
      const paidOtherwise = Boolean(applePayDetails ?? googlePayDetails);
      const reload = { cents: fundValue, payingCardId: fdAccountId, paidOtherwise };
      return fromKelmCard(context.world, buyKelmCard(context.world, requireGuest(context), reload));
    },
    deleteAccount(_root, { input }, context) {
      // An empty accountIdentifier doesn't fall back to fdAccountId, as ?? passes over null and
      // undefined only; it ends in the error below.
      const id = input.accountIdentifier ?? input.fdAccountId;
      if (!id) throw badInput('Missing account');
      // False means that the wallet had no such id; that isn't an error.
      return removeMethod(requireGuest(context), id);
    },
    prepaidsBalance: (_root, { cardNumber }, context) =>
      toBalance(context.world, findByNumber(context.world, requireGuest(context), cardNumber)),
    prepaidsMerge(_root, { input }, context) {
      const guest = requireGuest(context);
      const { destinationFdAccountId } = input;
      // Without a destination the first KelmCard receives the balance. If the guest has none, the
      // target is undefined and mergeKelmCards puts the source card itself into the wallet.
      const target = destinationFdAccountId
        ? findKelmCard(guest, destinationFdAccountId)
        : guest.wallet.kelmCards[0];
      const { sourceCardNumber: sourceNumber, sourcePin: pin } = input;
      return toBalance(context.world, mergeKelmCards(context.world, guest, { sourceNumber, pin, target }));
    },
    prepaidsReload(_root, { input }, context) {
      const guest = requireGuest(context);
      // An unknown KelmCard throws here, before the payment is checked.
      const card = findKelmCard(guest, input.prepaidFdAccountId);
      const reload = {
        cents: input.fundValue,
        payingCardId: input.fdAccountId,
        paidOtherwise: Boolean(input.applePayDetails ?? input.googlePayDetails),
      };
      return toBalance(context.world, reloadKelmCard(context.world, guest, card, reload));
    },
  },
};
