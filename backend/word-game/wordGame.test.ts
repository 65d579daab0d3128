/*
 * Plays the word game over HTTP against a real backend on free ports, signing its own tokens with
 * the game's secret. All tests share that one backend, and the world is reset before each, so they
 * start from Robin's seeded state: daily level 7 done and a streak of two days. Time passes by
 * advancing the world's clock, which also sets off the delayed points.
 */
import { after, beforeEach, test } from 'node:test';
import { expect } from 'expect';
import { startBackend } from '../start.ts';
import { signToken } from '../world/sign-in/tokens.ts';
import { DAY_MS } from '../world/time/durations.ts';

const { addresses, world, stop } = await startBackend();
after(stop);
beforeEach(() => world.reset());

/**
 * Looked up at each call, so that a test reads the guest the world holds at that moment.
 */
const robin = () => world.guests.find(({ details }) => details.email === 'robin@example.com')!;

async function ask(path: string, body?: object, secret = world.books.wordGame.secret) {
  // The expiry is in seconds of real time, not of the world's clock.
  const token = signToken({ sub: robin().id, exp: Date.now() / 1000 + 60 }, secret);
  const answer = await fetch(`${addresses.services}/word-game/api/${path}`, {
    method: body ? 'PUT' : 'GET',
    headers: { authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  return { status: answer.status, ...(await answer.json()) };
}

const save = (level: number, group = 'daily') =>
  ask(`progress/${group}/levels/${level}`, {
    powerupSingleLetterUsed: 2,
    powerupMultiLetterUsed: 0,
    powerupFullWordUsed: 0,
  });

test('a level that is saved twice counts once', async () => {
  const points = robin().loyaltyCard.points;
  // The awaits run in order, so the second save starts after the first has been answered.
  const [first, again] = [await save(8), await save(8)];
  expect(again.rewards).toEqual(first.rewards);
  // One hint won and two spent turn 3 into 2; booking the level twice would show here.
  expect(again.userState).toMatchObject({
    levelGroupsProgress: { daily: 8 },
    currentDailyStreak: 3,
    inventory: { powerupSingleLetter: 2 },
  });
  // Well past the minute that points take to arrive. Level 8 itself brings only a hint, so the 25
  // are the streak's.
  world.clock.advance(120_000);
  expect(robin().loyaltyCard.points).toBe(points + 25);
  expect(robin().loyaltyCard.transactions[0]).toMatchObject({
    tag: 'WORD_CHALLENGE_DAILY_STREAK',
    bonusPoints: 25,
  });
});

test('five levels a day, and a day without one ends the streak', async () => {
  for (let level = 8; level <= 12; level++) expect((await save(level)).status).toBe(200);
  // Level 13 is next in line, but 7 at dawn opens no more than 12.
  expect((await save(13)).status).toBe(409);
  world.clock.advance(3 * DAY_MS);
  expect(await ask('users/state')).toMatchObject({ currentDailyStreak: 0, previousDailyStreak: 3 });
  expect((await save(13)).userState.currentDailyStreak).toBe(1);
});

test('runs two events at once, and lists no daily progress for a new player', async () => {
  world.books.wordGame.players.clear();
  world.books.wordGame.events.push({ key: 'xmas_2023', endsAt: Date.now() + DAY_MS });
  // The empty objects match any entry, yet the list must hold exactly three: daily and the two
  // events.
  expect(await ask('users/state')).toMatchObject({
    levelGroupsProgress: { halloween_2023: 0, xmas_2023: 0 },
    levelGroupsMetadata: [{ levelGroupId: 'daily', latestLevelUnlocked: 5 }, {}, {}],
  });
  // An exact comparison, so a daily entry would fail it.
  expect((await save(1, 'xmas_2023')).userState.levelGroupsProgress).toEqual({
    halloween_2023: 0,
    xmas_2023: 1,
  });
});

test('refuses a forged token, a skipped level and an event that is over', async () => {
  expect((await ask('users/state', undefined, Buffer.from('another secret'))).status).toBe(401);
  expect((await save(9)).status).toBe(409);
  // The seeded event ends after five days.
  world.clock.advance(6 * DAY_MS);
  expect((await save(1, 'halloween_2023')).status).toBe(410);
});
