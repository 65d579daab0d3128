/*
 * Serves the card forms and does what they ask. The app gets a token for an account and opens a
 * form's address with it; a GET there draws the page, and a POST to the same address submits its
 * digits. The form's name in the path picks an entry of `FORMS`, which says what kind of token is
 * needed and which function acts on it. The token's subject is an account's id when cards are
 * created, and a card's id for the other forms.
 */
import { cardFormTable } from '../../../src/vq-fs-app/api/table/banking/cards.ts';
import { BadRequest, json, readRecord } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { ownAccount } from '../accounts/accounts.ts';
import { issueCard } from '../accounts/cards.ts';
import { bankOf } from '../frame/bank.ts';
import { found, requireOneOf } from '../frame/fields.ts';
import { type Flow, serve } from '../frame/flow.ts';
import { issueShortToken, readShortToken } from '../frame/shortTokens.ts';
import { defineSwitch } from '../frame/switches.ts';
import { formPage } from './formPage.ts';

/**
 * The second group must list just the keys of `FORMS`, because `answerForm` looks the name up
 * there without a further check.
 */
const PATH = /^\/v1\/forms\/card\/(en|fr)-CA\/(prepaid|credit|activation|pin|pin-reset)$/;

const formOutcome = defineSwitch('cardForms', 'The partner’s card forms', ['accept', 'refuse']);

const cardOf = (world: World, cardId: string) => bankOf(world).cards.find(({ id }) => id === cardId);

/** The PIN is only checked for its form: nothing in the miniature asks for it later. */
const isPin = (value: unknown) => typeof value === 'string' && /^\d{4}$/.test(value);

/** The account's first cards: a digital one for now, and the plastic one by mail. */
function createCards(world: World, accountId: string, pin: unknown) {
  const { accounts, cards } = bankOf(world);
  const account = accounts.find(({ id }) => id === accountId);
  if (!account || !isPin(pin)) return false;
  // A form sent twice succeeds twice but creates one pair of cards.
  if (cards.some((card) => card.accountId === accountId)) return true;
  account.status = 'OPEN';
  const { last4 } = issueCard(world, account, { status: 'ACTIVATED', isDigital: true });
  // Takes over the digital card's last digits, which `activate` later compares with what the
  // holder types.
  issueCard(world, account, { last4 });
  return true;
}

/** The plastic card takes the digital one's place. */
function activate(world: World, cardId: string, last4: unknown) {
  const card = cardOf(world, cardId);
  if (!card || card.status === 'DEACTIVATED' || card.last4 !== last4) return false;
  for (const other of bankOf(world).cards) {
    if (other.accountId !== card.accountId || other.status !== 'ACTIVATED') continue;
    // Carried over so that changing to the plastic card doesn't lift a freeze.
    card.isFrozen = other.isFrozen;
    other.status = 'DEACTIVATED';
  }
  // Has to follow the loop: a card that was active already is itself among those the loop
  // deactivates.
  card.status = 'ACTIVATED';
  return true;
}

/**
 * Changes nothing and only tells whether the PIN would be accepted, which takes an active card.
 */
const setPin = (world: World, cardId: string, pin: unknown) =>
  cardOf(world, cardId)?.status === 'ACTIVATED' && isPin(pin);

/** `purpose` is that of the form's token, `report` the type of its messages. */
const FORMS = {
  prepaid: { purpose: 'prepaid', report: 'CARD_CREATION', submit: createCards },
  credit: { purpose: 'credit', report: 'CARD_CREATION', submit: createCards },
  activation: { purpose: 'activation', report: 'CARD_ACTIVATION', submit: activate },
  pin: { purpose: 'pin', report: 'PIN_CHANGE', submit: setPin },
  'pin-reset': { purpose: 'pin', report: 'PIN_RESET', submit: setPin },
};

async function answerForm(world: World, request: Request) {
  const { pathname, searchParams } = new URL(request.url);
  const [, language, name] = found(PATH.exec(pathname) ?? undefined, 'form');
  const { purpose, report, submit } = FORMS[name as keyof typeof FORMS];
  // Both PIN forms share one purpose, so a token for either opens the other.
  const subject = readShortToken(world, purpose, searchParams.get('token'));
  if (request.method === 'POST') {
    const { digits } = await readRecord(request);
    // A bad token is reported as a failure here, not as an error, so the page can show its own
    // message. `submit` stands last: when the switch refuses, no card is touched.
    return json({
      success:
        subject !== undefined && formOutcome.read(world) === 'accept' && submit(world, subject, digits),
    });
  }
  if (subject === undefined) throw new BadRequest('The form’s token is not valid.', 401);
  const mailedLast4 = name === 'activation' ? cardOf(world, subject)?.last4 : undefined;
  return formPage({ language: language === 'fr' ? 'fr' : 'en', report, colors: searchParams, mailedLast4 });
}

/** The partner bank's hosted forms. */
export const cardFormFlow: Flow = {
  switches: [formOutcome],
  endpoints: serve(cardFormTable, {
    getCardCreationToken({ world, bank, user, params }) {
      const { id, type, status } = ownAccount(bank, user, params.accountId, params.accountType);
      // The account's type leaves one purpose to ask for, so a deposit account can't get a token
      // for the credit form.
      const purpose = requireOneOf(params.purpose, 'purpose', [type === 'credit' ? 'credit' : 'prepaid']);
      if (status !== 'OPEN' && status !== 'PENDING') throw new BadRequest('The account gets no card.', 409);
      return { token: issueShortToken(world, purpose, id) };
    },
  }),
  pages: (world) => [{ path: PATH, handle: (request) => answerForm(world, request) }],
};
