/*
 * Answers the gateway's queries and mutations on stored payment methods. A new card goes from JSON
 * text through readNewCard, which asks its processor, to checkCard, and then either straight into
 * the wallet or, when its issuer wants a check first, into pendingCards under a transaction id.
 * From there resume fetches it and ends in keepCard, just as the direct path does. Merges and
 * reloads leave the balances to wallet.ts, which the main API's resolvers use as well.
 */
import { randomUUID } from 'node:crypto';
import type {
  AddPaymentMethodInput,
  AddPaymentMethodResult,
  PaymentConfig,
  PrepaidStoredPaymentMethod,
  ReloadPrepaidInput,
  ResumeAddPaymentMethodInput,
  SchemeStoredPaymentMethod,
} from '../../../src/api/gateway/generated/schema.ts';
import type { GatewayResolvers } from '../../schema/resolverTypes.ts';
import { apiError, requireGuest } from '../../servers/serverContext.ts';
import type { Guest } from '../../world/guests.ts';
import type { KelmCard, StoredCard } from '../../world/wallets.ts';
import type { World } from '../../world/world.ts';
import { badInput, notFound } from '../errors.ts';
import { CHALLENGE, FRICTIONLESS } from './issuerChecks.ts';
import { askProcessor } from './processors.ts';
import { shuffleNumber } from './shuffledNumber.ts';
import { refusalOfCard } from './tender.ts';
import {
  checkCard,
  findKelmCard,
  mergeKelmCards,
  type NewCard,
  reloadKelmCard,
  removeMethod,
} from './wallet.ts';

const fromCard = ({ id, brand, last4, expiryMonth, expiryYear }: StoredCard): SchemeStoredPaymentMethod => ({
  __typename: 'SchemeStoredPaymentMethod',
  id,
  type: 'SCHEME',
  brand,
  last4,
  expiryMonth,
  expiryYear,
  panToken: `pan-${id}`,
});

/**
 * Only the last four digits are given in the clear; the full number goes out shuffled, with a new
 * shift each time.
 */
const fromKelmCard = (card: KelmCard): PrepaidStoredPaymentMethod => ({
  __typename: 'PrepaidStoredPaymentMethod',
  id: card.id,
  type: 'PREPAID',
  balance: card.balance,
  currency: card.currency,
  last4: card.number.slice(-4),
  shuffledCardNumber: shuffleNumber(card),
});

const merchants = { schemeMerchantId: 'kelm-dallowby-orders', prepaidMerchantId: 'kelm-dallowby-cards' };

const paymentConfig = ({ books }: World): PaymentConfig => ({
  allowedPaymentMethods: ['SCHEME', 'PREPAID', 'APPLE_PAY', 'GOOGLE_PAY'],
  frontendIntegration: books.payments.integration,
  applePay: merchants,
  googlePay: merchants,
});

/**
 * Null needs its own test because its typeof is 'object' too. Arrays pass, and their indexes then
 * serve as names.
 */
function toRecord(value: unknown): Record<string, unknown> {
  if (typeof value === 'object' && value !== null) return value as Record<string, unknown>;
  throw badInput('Not a JSON object');
}

/**
 * Text that can't be parsed leaves the value undefined, so toRecord rejects it with the same error
 * as valid JSON that is no object, such as 5 or null.
 */
function readJson(text: string): Record<string, unknown> {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {}
  return toRecord(value);
}

const unknownCard = () => apiError('PAYMENTS_DETAILS_ERROR', 400, 'Unknown card');

/** The card lies under the name of its payment processor. */
function readNewCard(world: World, { paymentMethods, billingAddress }: AddPaymentMethodInput): NewCard {
  // Only the first entry is read: {"WORLDPAY": {"token": "t"}} gives the processor WORLDPAY and
  // its fields. For {} the default leaves both undefined, and toRecord throws.
  const [[processor, method] = []] = Object.entries(readJson(paymentMethods));
  const fields = toRecord(method);
  const text = (name: string) => String(fields[name] ?? '');
  // An unknown processor or card gives undefined, which never equals a string, so it fails even
  // when last4 is missing from the fields. The token is used up by asking, whatever comes of the
  // comparison.
  if (askProcessor(world, processor ?? '', fields)?.last4 !== text('last4')) throw unknownCard();
  return {
    brandName: text('cardBrand'),
    last4: text('last4'),
    expiryMonth: text('expiryMonth'),
    expiryYear: text('expiryYear'),
    billingAddress: {
      postalCode: billingAddress.postalCode,
      locality: billingAddress.locality,
      region: billingAddress.regionCode,
      streetAddress: billingAddress.streetNumber,
    },
  };
}

function keepCard(guest: Guest, card: StoredCard): AddPaymentMethodResult {
  guest.wallet.cards.push(card);
  return { __typename: 'AddPaymentMethodSuccess', storedPaymentMethod: fromCard(card) };
}

function addCard(world: World, guest: Guest, input: AddPaymentMethodInput): AddPaymentMethodResult {
  // The limit, the expiry date and the refused digits are checked before a card can become
  // pending, so resume doesn't check them again.
  const card = checkCard(guest, readNewCard(world, input), world.clock.now());
  const needsChallenge = card.last4 === CHALLENGE;
  // 4242 is kept at once; 0044 and 0051 have to wait for resumeAddPaymentMethod.
  if (!needsChallenge && card.last4 !== FRICTIONLESS) return keepCard(guest, card);
  const transactionId = randomUUID();
  // The card is held outside the wallet until then, with its guest's id, so that nobody else can
  // resume it.
  world.books.payments.pendingCards.set(transactionId, { guestId: guest.id, card, needsChallenge });
  return needsChallenge
    ? {
        __typename: 'ThreeDsChallenge',
        acsUrl: `${world.servicesAddress}/card-issuer`,
        challengeRequestToken: Buffer.from(JSON.stringify({ transactionId })).toString('base64url'),
        transactionId,
      }
    : {
        __typename: 'ThreeDsFrictionless',
        iFrameContent: '<!doctype html><title>Card check</title>',
        transactionId,
      };
}

function resume(world: World, guest: Guest, input: ResumeAddPaymentMethodInput): AddPaymentMethodResult {
  const { pendingCards } = world.books.payments;
  const pending = pendingCards.get(input.transactionId);
  // A transaction that doesn't exist and one of another guest get the same answer. Past this line
  // pending is known to be defined.
  if (pending?.guestId !== guest.id) throw notFound('Transaction');
  // Deleted before the response is looked at, so a transaction works once: after a missing
  // challenge response the guest has to add the card anew.
  pendingCards.delete(input.transactionId);
  if (pending.needsChallenge && !input.challengeResponse) throw apiError('PAYMENTS_DECLINED_ERROR', 400);
  return keepCard(guest, pending.card);
}

/** A stored card by its id; a phone wallet and a card typed once carry a token instead. */
function reload(world: World, guest: Guest, input: ReloadPrepaidInput): KelmCard {
  const method = readJson(input.paymentMethod);
  const { storedPaymentMethodId, token } = method;
  // A Google Pay token skips the processor; any other token is taken for a card typed once and is
  // spent there.
  if (token && method.type !== 'googlepay') {
    const card = askProcessor(world, 'FIRSTDATA', method);
    const refusal = card && refusalOfCard(card.last4);
    // A card that the processor doesn't know is reported as unknown, a known one with the code of
    // its refusal.
    if (!card || refusal) throw refusal ? apiError(refusal, 400) : unknownCard();
  }
  // With a token, paidOtherwise makes takePayment pass over the stored card. Without one, an id
  // that isn't a string becomes undefined and is refused there as a missing card.
  return reloadKelmCard(world, guest, findKelmCard(guest, input.destinationPaymentMethodId), {
    cents: input.amount,
    payingCardId: typeof storedPaymentMethodId === 'string' ? storedPaymentMethodId : undefined,
    paidOtherwise: Boolean(token),
  });
}

const toChange = ({ balance }: KelmCard) => ({ prepaidDetails: { balance } });

export const storedMethodResolvers: GatewayResolvers = {
  Query: {
    paymentConfig: (_root, _args, { world }) => paymentConfig(world),
    storedPaymentMethods(_root, _args, context) {
      const { wallet } = requireGuest(context);
      // Credit cards come first here, while userAccounts of the main API starts with the
      // KelmCards.
      return [...wallet.cards.map(fromCard), ...wallet.kelmCards.map(fromKelmCard)];
    },
    paymentPreferences(_root, _args, context) {
      const { details } = requireGuest(context);
      return {
        storedPaymentMethodId: details.defaultAccountIdentifier,
        scanAndPayStoredPaymentMethodId: details.defaultScanAndPayAccountIdentifier,
        reloadAmount: details.defaultReloadAmt,
        autoReload: details.autoReloadEnabled,
        autoReloadThreshold: details.autoReloadThreshold,
      };
    },
  },
  Mutation: {
    addPaymentMethod: (_root, { input }, context) => addCard(context.world, requireGuest(context), input),
    resumeAddPaymentMethod: (_root, { input }, context) =>
      resume(context.world, requireGuest(context), input),
    updateDefaultPaymentMethod(_root, { input }, context) {
      const { wallet, details } = requireGuest(context);
      const methods = [...wallet.cards, ...wallet.kelmCards];
      // A default has to be in the wallet when it is set; removeMethod clears it again once the
      // method goes.
      if (!methods.some(({ id }) => id === input.storedPaymentMethodId)) throw notFound('Payment method');
      details.defaultAccountIdentifier = input.storedPaymentMethodId;
      return { defaultPaymentMethodId: input.storedPaymentMethodId };
    },
    // An id that isn't in the wallet gives success: false instead of an error.
    deletePaymentMethod: (_root, { input }, context) => ({
      success: removeMethod(requireGuest(context), input.storedPaymentMethodId),
    }),
    mergePrepaid(_root, { input }, context) {
      const guest = requireGuest(context);
      // The first KelmCard receives the balance. With none, target is undefined and the source
      // card itself joins the wallet.
      const [target] = guest.wallet.kelmCards;
      const sourceNumber = input.sourceCardNumber;
      return toChange(mergeKelmCards(context.world, guest, { sourceNumber, target }));
    },
    reloadPrepaid: (_root, { input }, context) =>
      toChange(reload(context.world, requireGuest(context), input)),
  },
};
