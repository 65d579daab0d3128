/*
 * Exercises the campaign's rules side by side: prize keys, roll counts, the cached list of shared
 * links, the skill-testing question, and the timeline's cards and texts. Mostly these are tables
 * of cases run against plain functions, with the time passed in where a rule depends on it. The
 * cache test works on a real `InMemoryCache`, and its steps must keep their order because they
 * build on what earlier ones wrote.
 */
import { InMemoryCache } from '@apollo/client';
import { enCA } from 'date-fns/locale/en-CA';
import { frCA } from 'date-fns/locale/fr-CA';
import { GetLoyaltyLiftTheLidTimelineEventSharedRollTokensDocument as query } from '@/api/main/generated/liftTheLid';
import { createTextBlock } from '@/loyalty/model/blockContent';
import { getClaimPrizeDetails, getLoyaltyPointsfromKey, isLoyaltyPointsPrize } from './prizes';
import { determineRemainingRollsCount, getSharedRollTokens, type TimelineEvent } from './rolls';
import { addCachedToken, dropCachedToken } from './sharedRollCache';
import { getSkillsTestStatus } from './skillsTest';
import { describeCard, timelineEventProxy, timelineReduceProxy } from './timelineCards';
import { TimelineTextProxy } from './timelineTextProxy';

// `details` names just the members that differ from `plain`. The two ballot keys differ only in
// the case of `USA`, and the lower-case one matches no group.
it.each([
  ['win-25-kelmcard', { isKelmDallowbyGiftCard: true, giftCardValueCents: 2500 }],
  ['win-wireless-earbuds', { isMajorPrize: true, contactIfWonPrizes: true }],
  ['win-daily-draw-ballot-USA', { isUnluckyPrize: true }],
  ['win-daily-draw-ballot-usa', {}],
  [undefined, {}],
])('knows what a claim of %s says', (key, details) => {
  const plain = {
    isMajorPrize: false,
    contactIfWonPrizes: false,
    isKelmDallowbyGiftCard: false,
    isUnluckyPrize: false,
    giftCardValueCents: 0,
  };
  expect(getClaimPrizeDetails(key)).toEqual({ ...plain, ...details });
});

// `win-points` has a single hyphen, so no amount is found and it falls back to 0, whereas `many`
// is found and turns into NaN.
it.each([
  ['win-50-points', true, 50],
  ['win-points', true, 0],
  ['win-many-points', true, Number.NaN],
  ['win-coffee', false, 0],
])('reads the points of %s', (key, isPoints, points) => {
  expect([isLoyaltyPointsPrize(key), getLoyaltyPointsfromKey(key)]).toEqual([isPoints, points]);
});

// The third row holds the asked id but gives 0, since a list is accepted only when its first id
// contains `LTLD`.
it.each([
  [['LTLD_US_24', 'LTLD_CAN_24'], 3],
  [['LTLD_US_24'], 0],
  [['OTHER', 'LTLD_CAN_24'], 0],
  [[], 0],
])('counts the rolls left in a summary of %j', (ids, count) => {
  const events = ids.map((eventId) => ({ eventId, count: 3 }));
  expect(
    determineRemainingRollsCount('LTLD_CAN_24', {
      getLoyaltyLiftTheLidTimelineEventSummary: { events },
    } as never),
  ).toBe(count);
});

it('keeps the cached links in step with sharing and accepting', () => {
  const cache = new InMemoryCache();
  const tokens = () => getSharedRollTokens(cache.readQuery({ query })).map(({ token }) => token);
  // With no list cached, an addition must leave the cache alone, or a list of one link would pass
  // for the full answer.
  addCachedToken(cache, 'before the list was fetched');
  expect(cache.readQuery({ query })).toBeNull();

  // Dropping writes a list even when none was cached, and that empty list is what lets the
  // additions below take effect.
  dropCachedToken(cache, 'unknown');
  for (const token of ['a', '', 'b', 'b']) addCachedToken(cache, token);
  expect(tokens()).toEqual(['a', 'b']);
  dropCachedToken(cache, 'a');
  expect(cache.readQuery({ query })?.getLoyaltyLiftTheLidTimelineEventSharedRollTokens).toMatchObject({
    count: 1,
    tokens: [{ token: 'b' }],
  });
});

describe('the skill-testing question', () => {
  const time = new Date('2026-03-10T12:00:00Z');
  // Gives milliseconds as text, which the function turns back into a number. 47 hours before this
  // time is 13:00 UTC on 8 March.
  const hoursAgo = (hours?: number) => (hours ? String(time.getTime() - hours * 3_600_000) : '');
  // A pass 500 hours old is nearly 21 days back, before the round began on 1 March, so it no
  // longer counts. A failure 47 hours old still blocks the guest, while one 49 hours old has
  // outlived the 48 hours.
  it.each([
    { facts: {}, status: 'asked' },
    { facts: { region: 'US' }, failed: 1, status: 'free' },
    { facts: { user: null }, status: 'free' },
    { facts: {}, passed: 2, failed: 1, status: 'free' },
    { facts: {}, passed: 500, failed: 47, status: 'blocked' },
    { facts: {}, passed: 500, failed: 49, status: 'asked' },
    { facts: { roundStart: '' }, passed: 2, status: 'asked' },
  ])('leaves the guest $status: %j', ({ facts, passed, failed, status }) => {
    const details = {
      ltldPassedSkillsTestTimestamp: hoursAgo(passed),
      ltldFailedSkillsTestTimestamp: hoursAgo(failed),
    };
    expect(
      getSkillsTestStatus({ region: 'CA', roundStart: '2026-03-01', user: { details }, ...facts }, time),
    ).toEqual({
      isBlocked: status === 'blocked',
      showSkillsTest: status === 'asked',
    });
  });
});

describe('the timeline', () => {
  // `createdAt` names no zone, so it is both parsed and written in local time, and the expected
  // hour doesn't depend on where the tests run.
  const card = (event: Partial<TimelineEvent>, dateFormat = enCA) =>
    timelineEventProxy({
      event: {
        type: 'roll',
        createdAt: '2026-03-09T08:05:00',
        redemptionCode: null,
        ...event,
      } as TimelineEvent,
      prizeMap: {
        roll: { buttonText: { locale: 'own' } },
        shared: { description: { locale: '{{rolls}} shared' } },
        prize: { buttonText: { locale: 'own' } },
        ballot: { state: 'claimed', description: { locale: 'Draw of {{date}}' } },
      } as never,
      dateFormat,
      ...{ detailsText: 'details', claimedText: 'claimed', sharedText: 'shared', viewText: 'view' },
      ...{ activatedText: 'activated', redeemedText: 'redeemed' },
    });
  const offer = (activated: boolean, used: boolean) => ({
    type: 'prize',
    offerStatus: { offerId: 'o', activated, used },
  });

  // The `ballot` row has no text because its content is in the state `claimed`, which is checked
  // before anything else. Its event type is what disables it.
  it.each([
    [{}, 'own', false],
    [{ type: 'prize' }, 'details', false],
    [{ type: 'claimed' }, 'claimed', true],
    [{ type: 'claimed', redemptionCode: 'X' }, 'view', true],
    [{ type: 'claimed', prizeId: 'ballot' }, undefined, true],
    [offer(false, false), 'own', false],
    [offer(true, false), 'activated', true],
    [offer(true, true), 'redeemed', true],
  ])('gives %j the button %s', (event, buttonText, disabled) => {
    const made = card(event as Partial<TimelineEvent>);
    expect([made.buttonText, made.disabled]).toEqual([buttonText, disabled]);
  });

  // Only the first two words of the card's date reach the description, hence `Mar 9` without the
  // time. `soon` can't be parsed, so the sentence stays and just the date is missing.
  it('writes the day first in French, and nothing for what is no date', () => {
    expect(describeCard(card({ type: 'ballot' }))).toBe('Draw of Mar 9');
    expect(card({}, frCA).createdAt).toBe('9 mars 08:05');
    expect(describeCard(card({ type: 'ballot', createdAt: 'soon' }))).toBe('Draw of ');
  });

  // Three shared rolls in a row collapse into the first card with the count 3. The plain rolls end
  // that run and stay separate, so the last shared roll counts from 1 again.
  it('joins each run of shared rolls in its first card', () => {
    const types = ['shared', 'shared', 'shared', 'roll', 'roll', 'shared'];
    const cards = types.map((type, place) => card({ type, timelineId: String(place) }));
    expect(timelineReduceProxy(cards).map(({ uid, description }) => `${uid}:${description}`)).toEqual([
      '0:3 shared',
      '3:',
      '4:',
      '5:1 shared',
    ]);
    expect(cards[0].description).toBe('{{rolls}} shared');
  });

  // Without a period the empty timeline shows its ended text, yet the header does not say that
  // anything has ended.
  it.each([
    [{ epochTimeStampStart: 0, epochTimeStampEnd: 100 }, 'earning', false],
    [{ epochTimeStampStart: 0, epochTimeStampEnd: 99 }, 'ended', true],
    [undefined, 'ended', false],
  ])('picks its texts at second 100 of the period %j', (rollEarningPeriod, buttonText, saysEnded) => {
    const block = (text: string) => ({ localeRaw: createTextBlock([{ text }]) });
    const source = {
      rollEarningPeriod,
      emptyTimelineButtonBlock: block('earning'),
      emptyTimelineEarningPeriodEndedButtonBlock: block('ended'),
      timelineTextBlockEarningPeriodEnded: block('ended'),
    };
    const texts = new TimelineTextProxy(source as never, new Date(100_400));
    expect([texts.noDataContent.buttonText, Boolean(texts.headerText.subHeaderEarningPeriodEnded)]).toEqual([
      buttonText,
      saysEnded,
    ]);
  });
});
