/** The games studio's service, and the gateway's token for it. */
import {
  EVENT_OVER,
  type ProgressReply,
  type Reward,
  type UsedPowerUps,
} from '../../src/vq-word-challenge-app/src/api/wire.ts';
import levelCounts from '../../src/vq-word-challenge-app/src/levels/counts.json' with { type: 'json' };
import type { GatewayResolvers } from '../schema/resolverTypes.ts';
import { disturbed } from '../servers/disturbed.ts';
import { BadRequest, json, type Route, readRecord } from '../servers/httpServer.ts';
import { requireGuest } from '../servers/serverContext.ts';
import type { Player } from '../world/books/wordGame.ts';
import type { Guest } from '../world/guests.ts';
import { readToken, signToken } from '../world/sign-in/tokens.ts';
import type { World } from '../world/world.ts';
import {
  completeLevel,
  DAILY,
  dayOf,
  latestUnlocked,
  newPlayer,
  profileOf,
  stateOf,
  trackOf,
} from './play.ts';

const BASE = '/word-game/api';
/**
 * Also the route's path, so saveLevel can rely on a match. Levels have one to four digits.
 */
const PROGRESS = new RegExp(`^${BASE}/progress/(\\w+)/levels/(\\d{1,4})$`);
const POINTS_AFTER_MS = 60_000;

export const wordGameResolvers: GatewayResolvers = {
  Query: {
    // Signed with the same secret that visit checks, and naming the guest by id. The lifetime
    // counts from real time, in seconds.
    wordGameJwt(_root, _arguments, context) {
      const { secret, tokenSeconds } = context.world.books.wordGame;
      return signToken(
        { sub: requireGuest(context).id, exp: Math.floor(Date.now() / 1000) + tokenSeconds },
        secret,
      );
    },
  },
};

/**
 * Creates the player on first need and stores it, so that callers can change the returned object
 * directly.
 */
export function playerOf({ books }: World, guestId: string): Player {
  const { players } = books.wordGame;
  if (!players.has(guestId)) players.set(guestId, newPlayer());
  return players.get(guestId)!;
}

/** Robin has played the last two days, so that the next level brings a streak's points. */
export function seedWordGame(world: World) {
  const robin = world.guests.find(({ details }) => details.email === 'robin@example.com')!;
  const player = playerOf(world, robin.id);
  // Without a day, trackOf takes 7 as the progress at dawn, which opens levels 8 to 12 today.
  player.tracks[DAILY] = { progress: 7, progressAtDawn: 7 };
  player.streak = { current: 2, previous: 1, longest: 2, day: dayOf(world.clock.now()) - 1 };
}

/**
 * Turns a request into its guest, player and moment, or refuses it with 401. Every route of the
 * game begins here, so even a first look at the state creates the player.
 */
function visit(world: World, { headers }: Request) {
  const claims = readToken(
    headers.get('authorization')?.replace(/^Bearer /, '') ?? '',
    world.books.wordGame.secret,
  );
  const guest = world.guests.find(({ id }) => id === claims?.sub);
  if (!guest) throw new BadRequest('The token is missing, forged or out of date.', 401);
  // Testers move their phone's game clock; the world's clock may have been moved as well.
  const phoneAhead = Number(headers.get('x-game-clock-timestamp')) * 1000 - Date.now();
  // The header is in seconds. A gap of up to a minute counts as ordinary drift between clocks, and
  // one of 1e12 ms, some 31 years, or more is ignored. A value that isn't a number fails both
  // comparisons and is ignored too.
  const isMoved =
    headers.has('x-game-clock-timestamp') && Math.abs(phoneAhead) > 60_000 && Math.abs(phoneAhead) < 1e12;
  // The phone's offset is measured against real time and added to the world's clock, so both
  // shifts count: a world moved one day and a phone two days ahead give three days.
  return {
    guest,
    player: playerOf(world, guest.id),
    now: new Date(world.clock.now().getTime() + (isMoved ? phoneAhead : 0)),
  };
}

async function readUsed(request: Request): Promise<UsedPowerUps> {
  const body = await readRecord(request);
  // Missing, negative, fractional or non-numeric values are refused. Zero is fine, and more than
  // the player holds is capped later by completeLevel.
  const count = (name: keyof UsedPowerUps) => {
    const value = body[name];
    if (typeof value === 'number' && Number.isInteger(value) && value >= 0) return value;
    throw new BadRequest(`"${name}" must be a count.`);
  };
  return {
    powerupSingleLetterUsed: count('powerupSingleLetterUsed'),
    powerupMultiLetterUsed: count('powerupMultiLetterUsed'),
    powerupFullWordUsed: count('powerupFullWordUsed'),
  };
}

/** The points reach the card a little later, each grant with its line in the guest's history. */
function creditLater(world: World, guest: Guest, group: string, level: number, grant: Reward) {
  const levelTag = group === DAILY ? 'WORD_CHALLENGE_LEVEL' : 'WORD_CHALLENGE_EVENT';
  // Waits on the world's clock, so advancing that clock brings the points. The reply to the save
  // goes out before they are on the card.
  world.clock.after(POINTS_AFTER_MS, () => {
    guest.loyaltyCard.points += grant.quantity;
    // The newest goes first. The reward's source is part of the id because one level can bring two
    // grants: daily level 10 may earn level points and streak points together.
    guest.loyaltyCard.transactions.unshift({
      transactionId: `word-game-${group}-${level}-${grant.rewardSource}`,
      timestamp: world.clock.now().toISOString(),
      basketTotal: 0,
      discountAmount: 0,
      pointsEarned: 0,
      bonusPoints: grant.quantity,
      pointsUsed: 0,
      tag: grant.rewardSource === 'streak' ? 'WORD_CHALLENGE_DAILY_STREAK' : levelTag,
      rewardRedeemed: false,
      isVisit: false,
      isCustomerServiceVisit: false,
    });
  });
}

/** A level that is saved again answers as it did, and changes nothing. */
async function saveLevel(world: World, request: Request): Promise<ProgressReply> {
  const { guest, player, now } = visit(world, request);
  if (request.method !== 'PUT') throw new BadRequest('Progress is saved with PUT.', 405);
  // The last await before the booking. From here on everything runs without a pause, so two saves
  // of the same level can't both find it unbooked.
  const used = await readUsed(request);
  const [, group = '', number] = PROGRESS.exec(new URL(request.url).pathname)!;
  const level = Number(number);
  const { events } = world.books.wordGame;
  const event = events.find(({ key }) => key === group);
  // An unknown group gets the same status as an event that has ended.
  if (group !== DAILY && !event) throw new BadRequest('That event is not running.', EVENT_OVER);

  const track = trackOf(player, group, now);
  // Levels already completed skip all of this, so a repeated save is still answered after the
  // event's end or on a later day.
  if (level > track.progress) {
    if (event && event.endsAt <= now.getTime()) throw new BadRequest('That event has ended.', EVENT_OVER);
    // Both limits hold: the level must be the next one and within today's five. With 7 done at
    // dawn and now, only 8 passes; with 12 done since then, 13 is refused.
    if (level > Math.min(track.progress + 1, latestUnlocked(track)))
      throw new BadRequest('That level is locked.', 409);
    // A group without an entry in the counts gives undefined, so none of its levels is the last.
    const isLast = level === (levelCounts as Record<string, number>)[`events/en_CA/${group}`];
    // completeLevel runs once, before the loop. Hints are already in the inventory by then, so
    // only points remain to be credited.
    for (const reward of completeLevel(player, group, used, isLast, now))
      if (reward.type === 'kelmsRewardsPoints') creditLater(world, guest, group, level, reward);
  }
  // Levels that were seeded rather than saved have no stored rewards and answer with an empty
  // list.
  return {
    rewards: player.rewards.get(`${group}/${level}`) ?? [],
    userState: stateOf(player, events, now),
    userProfile: profileOf(player, now),
  };
}

export function wordGameRoutes(world: World): Route[] {
  // Awaiting the answer lets plain and asynchronous handlers share this wrapper. The operation's
  // name lets a disturbance single out one route.
  const route = (path: Route['path'], operation: string, answer: (request: Request) => unknown): Route => ({
    path,
    handle: disturbed(world, 'wordGame', async (request) => json(await answer(request)), operation),
  });
  return [
    route(`${BASE}/users/state`, 'state', (request) => {
      const { player, now } = visit(world, request);
      return stateOf(player, world.books.wordGame.events, now);
    }),
    route(`${BASE}/users/profile`, 'profile', (request) => {
      const { player, now } = visit(world, request);
      return profileOf(player, now);
    }),
    route(PROGRESS, 'progress', (request) => saveLevel(world, request)),
  ];
}
