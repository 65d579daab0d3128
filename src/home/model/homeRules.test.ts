import type { OfferModuleEntry } from '@/loyalty/offers-module/offerModuleEntry';
import { getDeliveryStage, getPillText, getTileKind, type RecentOrder } from './orderTile';
import { chooseOfferGroup, getRandomOffer, HOUR_IN_MS, sortActionsByRank } from './quickActions';
import { getRewardsProgress } from './shortcuts';

const time = new Date(2026, 0, 5, 14, 5);
const secondsAgo = (seconds: number) => new Date(time.getTime() - seconds * 1000).toISOString();

describe('the order tile', () => {
  const delivery = (status: NonNullable<RecentOrder['delivery']>['status']) => ({ delivery: { status } });

  it.each<[string, Partial<RecentOrder>, string | undefined]>([
    ['a pickup at 9:59', { updatedAt: secondsAgo(599) }, 'pickup'],
    ['a pickup at 10:00', { updatedAt: secondsAgo(600) }, undefined],
    ['a timed pickup within its 35 minutes', { updatedAt: secondsAgo(2099), fireOrderIn: 1200 }, 'pickup'],
    ['a timed pickup after them', { updatedAt: secondsAgo(2100), fireOrderIn: 1200 }, undefined],
    ['a refund', { status: 'REFUND_SUCCESSFUL' }, undefined],
    ['catering', { cart: { serviceMode: 'CATERING_DELIVERY' }, ...delivery('ORDER_PICKED_UP') }, undefined],
    ['a slow delivery', { updatedAt: secondsAgo(9000), ...delivery('ORDER_PICKED_UP') }, 'delivery'],
    ['a cancelled one at 10:59', { updatedAt: secondsAgo(659), ...delivery('ORDER_CANCELLED') }, 'delivery'],
    ['a finished one at 11:00', { updatedAt: secondsAgo(660), ...delivery('ORDER_DROPPED_OFF') }, undefined],
  ])('for %s', (_, changes, kind) => {
    const order = {
      status: 'INSERT_SUCCESSFUL',
      updatedAt: secondsAgo(0),
      cart: { serviceMode: 'TAKEOUT' },
      ...changes,
    };
    expect(getTileKind(order, 300, time)).toBe(kind);
  });

  it.each([
    ['ORDER_CREATED', '30 secondes', 'orderPlaced | eta30 sec'],
    ['DRIVER_AT_STORE', '1 minute', 'preparingOrder | eta1 minute'],
    ['ORDER_PICKED_UP', '12 minutes', 'enRoute | eta12 min'],
    ['ORDER_DROPPED_OFF', 'Livrée', 'delivered | 02:05 pm'],
    ['ORDER_ABANDONED', '12 minutes', 'orderCancelled'],
  ] as const)('words %s', (status, estimate, text) => {
    expect(getPillText(estimate, getDeliveryStage(status).pill, time.toISOString(), (id) => id)).toBe(text);
  });

  it('writes the time of a delivery as French does', () => {
    const text = getPillText('Livrée', 'delivered', time.toISOString(), () => 'Livrée', 'fr');
    expect(text).toBe('Livrée | 14\u00a0h\u00a005');
  });
});

describe('the offer card', () => {
  const offer = (id: string, hoursLeft: number, isActivated = false) =>
    ({
      data: {
        sanityId: id,
        tokenId: id,
        isActivated,
        expiresOn: new Date(time.getTime() + hoursLeft * HOUR_IN_MS),
      },
    }) as OfferModuleEntry;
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
    const group = chooseOfferGroup(all.slice(0, count), 'birthday', time);
    expect([group.type, ...group.offers.map(({ data }) => data.tokenId)]).toEqual([type, id]);
  });

  it('changes its pick where it can, and has none without offers', () => {
    const previous = { offer: all[0], type: 'quickActionActivated' } as const;
    const picks = [2, 1, 0].map(
      (count) => getRandomOffer(all.slice(0, count), previous.type, previous)?.offer,
    );
    expect(picks).toEqual([all[1], all[0], undefined]);
  });
});

it('puts ranked cards first and keeps the order of the others', () => {
  const cards = [{ id: 'a' }, { id: 'b', rank: 2 }, { id: 'c' }, { id: 'd', rank: 0 }];
  expect(cards.sort(sortActionsByRank).map(({ id }) => id)).toEqual(['d', 'b', 'a', 'c']);
});

it.each([
  [0, false, 'rewardsWidgetZeroPoints', 0],
  [390, false, 'rewardsWidgetTenAway', 0],
  [390, true, 'rewardsWidgetBankingBuildUp', 0],
  [850, false, 'rewardsWidgetRedeemable', 2],
])('describes %i points (banked: %s)', (currentPointsCount, isBankingPoints, message, rewardsCount) => {
  const summary = { currentPointsCount, isBankingPoints, currentTierPointsCost: 400, isLoading: false };
  expect(getRewardsProgress(summary)).toMatchObject({ message, rewardsCount });
});
