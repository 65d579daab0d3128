/*
 * Plays the part of an outside card processor that saves debit cards and charges them. The bank
 * first opens an intent and gets a client secret; the secret is then confirmed through one of the
 * two routes below. A setup intent remembers whose card may be saved, and a payment intent
 * remembers the deposit to collect. The secret alone links the confirmation to that customer or
 * deposit, since the routes know no signed-in user.
 */
import { randomUUID } from 'node:crypto';
import type {
  DepositOutcome,
  Intent,
  SavedDebitCard,
} from '../../../src/vq-fs-app/api/table/banking/funding.ts';
import { disturbed } from '../../servers/disturbed.ts';
import { BadRequest, isRecord, json, type Route, readRecord } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { defineBook, type User } from '../frame/bank.ts';
import { found, requireText } from '../frame/fields.ts';
import { collect, type Deposit, fundingOutcome } from './deposits.ts';

const PUBLISHABLE_KEY = 'pk_test_local';

/** By a number's last four digits. Every other card is a good debit card. */
const REFUSALS: Record<string, string> = { '0002': 'card_declined', '4242': 'not_debit' };

/** The outside service that keeps debit cards and charges them. */
const bookOf = defineBook(() => ({
  cards: [] as { userId: string; card: SavedDebitCard }[],
  /** Whose card each secret may save. */
  setupIntents: new Map<string, string>(),
  paymentIntents: new Map<string, { deposit: Deposit; outcome?: DepositOutcome | 'declined' }>(),
}));

/**
 * flatMap filters by owner and unwraps the card in one pass, so the owner's id isn't handed out.
 */
export const debitCardsOf = (world: World, user: User) =>
  bookOf(world).cards.flatMap(({ userId, card }) => (userId === user.id ? card : []));

export const keepDebitCard = (world: World, userId: string, card: SavedDebitCard) =>
  bookOf(world).cards.push({ userId, card });

export function openSetupIntent(world: World, user: User): Intent {
  const clientSecret = randomUUID();
  bookOf(world).setupIntents.set(clientSecret, user.id);
  return { clientSecret };
}

/**
 * No outcome is stored yet; its absence is what lets the first confirmation charge the card.
 */
export function openPaymentIntent(world: World, deposit: Deposit): Intent {
  const clientSecret = randomUUID();
  bookOf(world).paymentIntents.set(clientSecret, { deposit });
  return { clientSecret };
}

const refuse = (code: string) => json({ code }, 402);

function confirmSetup(world: World, clientSecret: string, entered: unknown) {
  const userId = found(bookOf(world).setupIntents.get(clientSecret), 'setup intent');
  // Anything but a record is treated as empty, so it fails at the number check that follows.
  const { number: given, expiryMonth, expiryYear } = isRecord(entered) ? entered : {};
  const number = requireText(given, 'number', /^\d{16}$/);
  const last4 = number.slice(-4);
  // Refused before the secret is deleted, so the customer can try another card with the same one.
  // A number ending in 4242 answers not_debit, for example.
  if (REFUSALS[last4]) return refuse(REFUSALS[last4]);
  // From here the secret is used up, and confirming it again can't save a second card.
  bookOf(world).setupIntents.delete(clientSecret);
  const id = randomUUID();
  const brand = number.startsWith('4') ? 'visa' : 'mastercard';
  keepDebitCard(world, userId, {
    id,
    brand,
    last4,
    expiryMonth: Number(expiryMonth),
    expiryYear: Number(expiryYear),
  });
  return json({ cardId: id });
}

/** Charges once; asked again, it tells how that ended. */
function confirmPayment(world: World, clientSecret: string) {
  const intent = found(bookOf(world).paymentIntents.get(clientSecret), 'payment intent');
  // The stored outcome makes a repeat harmless: collect runs at most once per successful intent,
  // and a decline stays a decline even if the switch changes later. Failed is handled here because
  // collect would throw for it, and nothing would then be remembered.
  intent.outcome ??= fundingOutcome.read(world) === 'Failed' ? 'declined' : collect(world, intent.deposit);
  return intent.outcome === 'declined' ? refuse('card_declined') : json(intent.outcome);
}

/**
 * Builds both routes from one table, so they share the key check and the parsing of the body. The
 * card is passed to either handler, but confirmPayment ignores it. The function's name is handed
 * to disturbed, so renaming a handler changes that value too.
 */
export const cardPaymentRoutes = (world: World): Route[] =>
  Object.entries({ setup_intents: confirmSetup, payment_intents: confirmPayment }).map(
    ([intents, confirm]) => ({
      path: `/card-payments/v1/${intents}/confirm`,
      handle: disturbed(
        world,
        'financial',
        async (request) => {
          // Checked before the body is read, so a request with the wrong key gets 401 whatever it
          // contains.
          if (request.headers.get('authorization') !== `Bearer ${PUBLISHABLE_KEY}`) {
            throw new BadRequest('The key is not known.', 401);
          }
          const { clientSecret, card } = await readRecord(request);
          return confirm(world, requireText(clientSecret, 'clientSecret'), card);
        },
        confirm.name,
      ),
    }),
  );
