/*
 * Changes the running world on request, through a page of forms or through plain POSTs. The last
 * segment of the path picks a verb, the body is read into one record whether it came as JSON or as
 * a form, and the verb checks what it needs and acts on the world. Input that a verb can't use is
 * thrown as a `BadRequest`, which skips the answer that would follow. A form gets sent back to its
 * page, which then shows the new state.
 */
import { prizeKeys } from '../api/lift-the-lid/prizes.ts';
import { giveRolls } from '../api/lift-the-lid/rolls.ts';
import { giveSurprise } from '../api/loyalty/collectPoints.ts';
import { claimAtTill, scanAtTill } from '../api/loyalty/counter.ts';
import { giveUpsize } from '../api/loyalty/upsizes.ts';
import { financialSwitchRows, setFinancialSwitches } from '../financial/financial.ts';
import { BadRequest, isRecord, json, parseJson, type Route } from '../servers/httpServer.ts';
import { ORDER_FAILURES } from '../world/books/orders.ts';
import { SERVERS, type ServerName } from '../world/disturbances.ts';
import { findGuestByEmail } from '../world/guests.ts';
import { HARDER_PARTS, type HarderPart, isHarderPart, makeHarder } from '../world/harder.ts';
import { findStore, stores } from '../world/stores.ts';
import { TOWN_TIME_ZONE } from '../world/time/townTime.ts';
import type { World } from '../world/world.ts';
import { html, page } from './pages/page.ts';

type Input = Record<string, unknown>;

/** Form fields are texts: numbers, true and false among them are read as such, empty ones as not given. */
function readField(text: string): unknown {
  if (text === '') return undefined;
  // `450` becomes a number and `false` a boolean, but `007` stays a text, since a leading zero
  // would get lost. Whole numbers have 15 digits at most, which a JavaScript number holds exactly,
  // so `readText` can turn them back into the same text.
  return /^(true|false|-?(0|[1-9]\d{0,14})(\.\d+)?)$/.test(text) ? JSON.parse(text) : text;
}

async function readInput(request: Request): Promise<Input> {
  const text = await request.text();
  // JSON values keep their types, so `"5"` in JSON is no number to `readNumber`, while 5 in a form
  // is. An empty body gives an empty record, and of a form field that is sent twice the last one
  // counts.
  if (text.startsWith('{')) return parseJson(text) as Input;
  const fields = [...new URLSearchParams(text)].map(([name, value]) => [name, readField(value)]);
  return Object.fromEntries(fields);
}

function readNumber(input: Input, name: string): number | undefined {
  const value = input[name];
  // A missing field is fine here, and each verb decides what that means. `null` is refused,
  // although `readText` takes it as not given.
  if (value === undefined || (typeof value === 'number' && Math.abs(value) < 1e9)) return value;
  throw new BadRequest(`"${name}" must be a number of nine digits at most.`);
}

/**
 * Form fields that look like numbers have become numbers by now, so codes and store numbers need
 * turning back into text.
 */
function readText(input: Input, name: string): string | undefined {
  const value = input[name];
  return value === undefined || value === null ? undefined : String(value);
}

/**
 * The choice "Every server" sends an empty value, which arrives as not given and leaves `server`
 * undefined. A name that is given must be a known one, so that a typing error doesn't pass as a
 * wish for every server.
 */
function readTarget(input: Input): { server?: ServerName; operation?: string; about?: string } {
  const name = readText(input, 'server');
  const server = SERVERS.find((known) => known === name);
  if (name && !server) throw new BadRequest(`"server" must be one of ${SERVERS.join(', ')}.`);
  return { server, operation: readText(input, 'operation'), about: readText(input, 'about') };
}

function readGuest(world: World, input: Input) {
  const guest = findGuestByEmail(world, readText(input, 'email') ?? '');
  if (!guest) throw new BadRequest('"email" names the guest.');
  return guest;
}

/**
 * The names are the last segments of the paths under `/control`, and the page's forms post to
 * them, so renaming one means changing its form too.
 */
const verbs: Record<string, (world: World, input: Input) => void> = {
  reset: (world) => world.reset(),

  failure: ({ disturbances }, input) =>
    disturbances.failNext({
      ...readTarget(input),
      code: readText(input, 'code'),
      status: readNumber(input, 'status'),
      message: readText(input, 'message'),
      times: readNumber(input, 'times'),
    }),

  delay: ({ disturbances }, input) =>
    disturbances.delay({ ...readTarget(input), ms: readNumber(input, 'ms') ?? 0 }),

  clock({ clock }, input) {
    const hour = readNumber(input, 'hour');
    const minutes = readNumber(input, 'advanceMinutes');
    // Both numbers have been read by now, so a bad one changes nothing. The hour is set first, and
    // the minutes count on from there.
    if (hour !== undefined) clock.setHour(hour);
    if (minutes !== undefined) clock.advance(minutes * 60 * 1000);
  },

  store({ offlineStores }, input) {
    const number = readText(input, 'number');
    if (!number || !findStore(number)) throw new BadRequest(`There is no store "${number}".`);
    // Only a real `false` brings a store back. Without the field the store goes offline, so naming
    // it is enough for that.
    if (input.offline === false) offlineStores.delete(number);
    else offlineStores.add(number);
  },

  order({ books }, input) {
    const name = readText(input, 'failure') ?? '';
    // `hasOwn` keeps out names that every object inherits, such as `constructor`.
    const failure = Object.hasOwn(ORDER_FAILURES, name) && ORDER_FAILURES[name];
    if (!failure) throw new BadRequest(`"failure" must be one of ${Object.keys(ORDER_FAILURES).join(', ')}.`);
    // The failure is copied, so that `isLate` belongs to this one entry and the shared table stays
    // as it is.
    books.orders.failures.push({ ...failure, isLate: input.isLate === true });
  },

  harder(world, input) {
    const part = readText(input, 'part');
    // No part means all of them, which is what the page's last button in that section sends.
    if (!part) makeHarder(world);
    else if (isHarderPart(part)) makeHarder(world, [part]);
    else throw new BadRequest(`"part" must be one of ${Object.keys(HARDER_PARTS).join(', ')}.`);
  },

  edit({ edits }, input) {
    const { id, changes } = input;
    if (typeof id !== 'string' || !(changes === null || isRecord(changes)))
      throw new BadRequest('"id" names a document, and "changes" its new members.');
    // Changes add up: `{a: 1}` and then `{b: 2}` leave `{a: 1, b: 2}`. `null` is stored as such
    // and replaces what was there, and later changes start afresh from it. Form fields never
    // become records or `null`, so this verb needs a JSON body.
    edits.set(id, changes && { ...edits.get(id), ...changes });
  },

  surprise: (world, input) => giveSurprise(readGuest(world, input)),

  upsize: (world, input) => giveUpsize(readGuest(world, input)),

  scan: (world, input) => scanAtTill(world, readText(input, 'code') ?? '', readNumber(input, 'cents') ?? 0),

  claim: (world, input) => claimAtTill(world, readText(input, 'code') ?? ''),

  prize({ books }, input) {
    const key = readText(input, 'key') ?? '';
    if (!prizeKeys.includes(key)) throw new BadRequest(`"key" must be one of ${prizeKeys.join(', ')}.`);
    books.liftTheLid.nextPrizes.push(key);
  },

  roll: (world, input) => giveRolls(world, readGuest(world, input)),

  // Sets when an event ends: 60 `secondsLeft` put the end 60,000 milliseconds after the world's
  // clock, and without the field it is a day. The event's old entry is dropped and the new one
  // goes to the end of the list, so a key stays unique, but the first event, which is the default,
  // may be another one next time.
  wordGame({ books, clock }, input) {
    const { events } = books.wordGame;
    const key = readText(input, 'event') ?? events[0].key;
    const endsAt = clock.now().getTime() + (readNumber(input, 'secondsLeft') ?? 86_400) * 1000;
    books.wordGame.events = [...events.filter((event) => event.key !== key), { key, endsAt }];
  },

  financial: setFinancialSwitches,

  flag({ flags }, input) {
    const key = readText(input, 'key');
    if (!key) throw new BadRequest('"key" names the flag.');
    flags.switch(key, input.value);
  },

  tokens({ userPools }, input) {
    const seconds = readNumber(input, 'seconds');
    // Zero is refused along with a missing value.
    if (!seconds) throw new BadRequest('"seconds" says how long tokens last.');
    for (const pool of Object.values(userPools)) pool.tokenSeconds = seconds;
  },
};

async function obey(world: World, request: Request): Promise<Response> {
  const name = new URL(request.url).pathname.split('/').at(-1) ?? '';
  // As with the order failures, an inherited name must not count as a verb.
  const verb = Object.hasOwn(verbs, name) && verbs[name];
  if (!verb) return json({ message: `There is only ${Object.keys(verbs).join(', ')}.` }, 404);
  verb(world, await readInput(request));
  // A form on one of the pages gets its page back.
  const cameFrom = URL.parse(request.headers.get('referer') ?? '');
  // Browsers name `text/html` in `Accept` when they submit a form, which tells them from scripts.
  // Status 303 makes them fetch the page with GET, so reloading it doesn't repeat the verb.
  // Without a usable `Referer` the answer is an empty 204.
  const isForm = request.headers.get('accept')?.includes('text/html');
  return isForm && cameFrom
    ? new Response(null, { status: 303, headers: { location: cameFrom.pathname } })
    : new Response(null, { status: 204 });
}

/**
 * The forms for failures and for delays share these fields, whose names are those that
 * `readTarget` reads.
 */
const serverChoice = html`
  <select name="server" aria-label="Server">
    <option value="">Every server</option>
    ${SERVERS.map((name) => html`<option>${name}</option>`)}
  </select>
  <input name="operation" placeholder="Any operation" aria-label="Operation" />
`;

/**
 * Everything shown is read from the world on each request. A store's button sends the opposite of
 * its present state: for an offline store the hidden field says `false`, which `readField` turns
 * into the boolean that the `store` verb looks for. A harder part that is on already has its
 * button disabled, as no verb but the reset is offered here to undo it.
 */
function controlPage(world: World) {
  const { clock, offlineStores } = world;
  return page({
    path: '/control',
    body: html`
      <h2>Clock</h2>
      <p>The servers think it is ${clock.now().toLocaleString('en-CA', { timeZone: TOWN_TIME_ZONE })} in Toronto.</p>
      <form method="post" action="/control/clock">
        <input name="hour" type="number" min="0" max="23" placeholder="Hour" aria-label="Hour" />
        <input name="advanceMinutes" type="number" placeholder="Minutes on" aria-label="Minutes on" />
        <button>Set</button>
      </form>
      <h2>Next failure</h2>
      <form method="post" action="/control/failure">
        ${serverChoice}
        <input name="code" placeholder="Error code" aria-label="Error code" />
        <input name="status" type="number" placeholder="Status" aria-label="Status" />
        <button>Fail once</button>
      </form>
      <h2>Slow answers</h2>
      <form method="post" action="/control/delay">
        ${serverChoice}
        <input name="ms" type="number" placeholder="Milliseconds, 0 for none" aria-label="Milliseconds" />
        <button>Set</button>
      </form>
      <h2>The till</h2>
      <form method="post" action="/control/scan">
        <input name="code" placeholder="Text of the code" aria-label="Text of the code" required />
        <input name="cents" type="number" min="0" value="450" aria-label="Cents" />
        <button>Scan</button>
      </form>
      <form method="post" action="/control/claim">
        <input name="code" placeholder="Short code" aria-label="Short code" required />
        <button>Claim</button>
      </form>
      <h2>Lift the Lid</h2>
      <form method="post" action="/control/prize">
        <select name="key" aria-label="Prize">
          ${prizeKeys.map((key) => html`<option>${key}</option>`)}
        </select>
        <button>Win this next</button>
      </form>
      <form method="post" action="/control/roll">
        <input name="email" value="robin@example.com" aria-label="Guest’s e-mail address" required />
        <button>Give a roll</button>
      </form>
      <h2>Stores</h2>
      ${stores.map(({ number, name }) => {
        const isOffline = offlineStores.has(number);
        return html`<div class="row">
          <span>${name} <small>${number}</small></span>
          <form method="post" action="/control/store">
            <input type="hidden" name="number" value="${number}" />
            <input type="hidden" name="offline" value="${String(!isOffline)}" />
            <button class="${isOffline && 'quiet'}">${isOffline ? 'Offline' : 'Online'}</button>
          </form>
        </div>`;
      })}
      <h2>Financial services</h2>
      ${financialSwitchRows(world)}
      <h2>A harder world</h2>
      ${Object.entries(HARDER_PARTS).map(
        ([part, label]) => html`<div class="row">
          <span>${label}</span>
          <form method="post" action="/control/harder">
            <input type="hidden" name="part" value="${part}" />
            <button ${world.harder.has(part as HarderPart) && 'disabled'}>Switch on</button>
          </form>
        </div>`,
      )}
      <form method="post" action="/control/harder"><button>All of it</button></form>
      <h2>Start again</h2>
      <p>Forgets all guests, orders, messages and switches.</p>
      <form method="post" action="/control/reset"><button>Reset everything</button></form>
    `,
  });
}

/** What tests and developers ask of the world: a page, and a POST for each verb. */
export const controlRoutes = (world: World): Route[] => [
  {
    path: '/control',
    // `obey` finds its verb in the path, so this route has to receive the paths below `/control`
    // too. Any method but POST shows the page.
    handle: (request) => (request.method === 'POST' ? obey(world, request) : controlPage(world)),
  },
];
