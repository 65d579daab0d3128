/*
 * Checks the home screen's pure rules together: the order tile's wording, the choice of an offer,
 * the sorting of cards and the progress towards a reward. Times are fixed and translations are
 * replaced by simple functions, so the results don't depend on the clock or the language files.
 */
import type { OfferModuleEntry } from '@/loyalty/offers-module/offerModuleEntry';
import { getDeliveryStage, getPillText } from './orderTile';
import { chooseOfferGroup, getRandomOffer, HOUR_IN_MS, sortActionsByRank } from './quickActions';
import { getRewardsProgress } from './shortcuts';

/**
 * Built from local parts, 5 January at 14:05. The code under test reads local hours as well, so
 * the time zone of the machine doesn't matter.
 */
const time = new Date(2026, 0, 5, 14, 5);

describe('the order tile', () => {
  it.each([
    ['ORDER_CREATED', '30 secondes', 'orderPlaced | eta30 sec'],
    ['DRIVER_AT_STORE', '1 minute', 'preparingOrder | eta1 minute'],
    ['ORDER_PICKED_UP', '12 minutes', 'enRoute | eta12 min'],
    ['ORDER_DROPPED_OFF', 'Livrée', 'delivered | 02:05 pm'],
    ['ORDER_ABANDONED', '12 minutes', 'orderCancelled'],
  ] as const)('words %s', (status, estimate, text) => {
    // The translation returns the id itself, so the expected texts show which messages were
    // chosen. The estimate follows 'eta' without a space, as in 'eta30 sec'.
    expect(getPillText(estimate, getDeliveryStage(status).pill, time.toISOString(), (id) => id)).toBe(text);
  });

  it('writes the time of a delivery as French does', () => {
    const text = getPillText('Livrée', 'delivered', time.toISOString(), () => 'Livrée', 'fr');
    // The spaces around the h are no-break spaces, which look like plain ones when a comparison
    // fails.
    expect(text).toBe('Livrée | 14\u00a0h\u00a005');
  });
});

describe('the offer card', () => {
  // Holds just the fields that the rules read, hence the cast.
  const offer = (id: string, hoursLeft: number, isActivated = false) =>
    ({
      data: {
        sanityId: id,
        tokenId: id,
        isActivated,
        expiresOn: new Date(time.getTime() + hoursLeft * HOUR_IN_MS),
      },
    }) as OfferModuleEntry;
  // The order matters: each case takes the first few offers, so every step down removes the group
  // that won before.
  const all = [
    offer('active', 90, true),
    offer('new', 72),
    offer('ending', 48, true),
    offer('birthday', 200),
  ];

  it.each([
    [4, 'quickActionBirthday', 'birthday'],
    [3, 'quickActionExpiring', 'ending'],
    [2, 'quickActionUnactivated', 'new'],
    [1, 'quickActionActivated', 'active'],
  ])('of %i offers shows %s', (count, type, id) => {
    // The offer with 48 hours left sits exactly on the threshold and still counts as expiring,
    // while those with 72 and 90 don't.
    const group = chooseOfferGroup(all.slice(0, count), 'birthday', time);
    expect([group.type, ...group.offers.map(({ data }) => data.tokenId)]).toEqual([type, id]);
  });

  it('changes its pick where it can, and has none without offers', () => {
    const previous = { offer: all[0], type: 'quickActionActivated' } as const;
    // With two offers the previous one is excluded, which leaves one candidate despite the random
    // pick. With one offer it has to be repeated, and with none the result is undefined.
    const picks = [2, 1, 0].map(
      (count) => getRandomOffer(all.slice(0, count), previous.type, previous)?.offer,
    );
    expect(picks).toEqual([all[1], all[0], undefined]);
  });
});

it('puts ranked cards first and keeps the order of the others', () => {
  // Rank 0 is a real rank and comes first. A plain truth test would mistake it for a missing one.
  const cards = [{ id: 'a' }, { id: 'b', rank: 2 }, { id: 'c' }, { id: 'd', rank: 0 }];
  expect(cards.sort(sortActionsByRank).map(({ id }) => id)).toEqual(['d', 'b', 'a', 'c']);
});

it.each([
  [0, false, 'rewardsWidgetZeroPoints', 0],
  [390, false, 'rewardsWidgetTenAway', 0],
  [390, true, 'rewardsWidgetBankingBuildUp', 0],
  [850, false, 'rewardsWidgetRedeemable', 2],
])('describes %i points (banked: %s)', (currentPointsCount, isBankingPoints, message, rewardsCount) => {
  // At a cost of 400, 390 points are exactly ten short, and 850 points make 2.125 rewards, which
  // are rounded down to 2. Banking replaces the ten-away message.
  const summary = { currentPointsCount, isBankingPoints, currentTierPointsCost: 400, isLoading: false };
  expect(getRewardsProgress(summary)).toMatchObject({ message, rewardsCount });
});
