import { seedFavorites } from '../api/favorites/favorites.ts';
import { seedLiftTheLid } from '../api/lift-the-lid/rolls.ts';
import { seedLoyalty } from '../api/loyalty/seedLoyalty.ts';
import { seedOrders } from '../api/orders/seedOrders.ts';
import type { Edit } from '../content/datasets.ts';
import { seedFinancial } from '../financial/financial.ts';
import { PasswordPool } from '../financial/members/passwordPool.ts';
import { APP_PORT } from '../ports.ts';
import { seedWordGame } from '../word-game/wordGame.ts';
import { type Books, newBooks } from './books.ts';
import { Collected } from './collected.ts';
import { Disturbances } from './disturbances.ts';
import { Flags } from './flags.ts';
import { type Guest, guestFromAccount, seedGuests } from './guests.ts';
import { type HarderPart, makeHarder } from './harder.ts';
import type { Order } from './orders.ts';
import { Outbox, type SentMessage } from './outbox.ts';
import { OneTimeCodes } from './sign-in/oneTimeCodes.ts';
import { UserPool } from './sign-in/userPool.ts';
import { WorldClock } from './time/clock.ts';

/** Each fills one part of a fresh world. They run in this order. */
const seeds: ((world: World) => void)[] = [
  seedGuests,
  seedOrders,
  seedFavorites,
  seedLoyalty,
  seedLiftTheLid,
  seedWordGame,
  seedFinancial,
];

/** The state that all servers of one back end share. Only the stores are fixed: see `stores.ts`. */
export interface World {
  clock: WorldClock;
  guests: Guest[];
  orders: Order[];
  books: Books;
  /** The numbers of the stores that take no mobile orders just now. */
  offlineStores: Set<string>;
  /** What the content's editors have changed, by the document's id. */
  edits: Map<string, Edit>;
  /** See `harder.ts`. */
  harder: Set<HarderPart>;
  outbox: Outbox;
  oneTimeCodes: OneTimeCodes;
  userPools: { host: UserPool; financial: PasswordPool };
  flags: Flags;
  /** What the app has reported to the outside services. */
  collected: Collected;
  disturbances: Disturbances;
  /** Address of the outside services, for links in e-mails. */
  servicesAddress: string;
  /** Address of the content system, for the pictures of offers. */
  contentAddress: string;
  /** Prefix of links that open the app. */
  appAddress: string;
  /** Back to the seeded guests and the real time, with no failure or delay waiting. */
  reset(): void;
}

export function createWorld(announce?: (message: SentMessage) => void): World {
  const clock = new WorldClock();
  const outbox = new Outbox(clock, announce);
  const oneTimeCodes = new OneTimeCodes(clock, outbox);
  const world: World = {
    clock,
    guests: [],
    orders: [],
    books: newBooks(),
    offlineStores: new Set(),
    edits: new Map(),
    harder: new Set(),
    outbox,
    oneTimeCodes,
    userPools: {
      host: new UserPool('host', (user) => world.guests.push(guestFromAccount(user, clock.now()))),
      financial: new PasswordPool('financial', clock, oneTimeCodes),
    },
    flags: new Flags(),
    collected: new Collected(),
    disturbances: new Disturbances(),
    servicesAddress: '',
    contentAddress: '',
    appAddress: `http://localhost:${APP_PORT}`,
    reset() {
      world.guests = [];
      world.orders = [];
      world.books = newBooks();
      for (const set of [world.offlineStores, world.edits, world.harder]) set.clear();
      const { userPools, flags, collected, disturbances } = world;
      for (const part of [clock, outbox, oneTimeCodes, flags, collected, disturbances]) part.reset();
      for (const pool of Object.values(userPools)) pool.reset();
      for (const seed of seeds) seed(world);
      if (process.env.HARDER_WORLD) makeHarder(world);
    },
  };
  world.reset();
  return world;
}
