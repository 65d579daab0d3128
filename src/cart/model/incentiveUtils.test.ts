/*
 * Checks when a reward can be used by day part, and which reason is given when it can't. The
 * messages come from the real English texts, so a new wording there can fail these cases.
 */
import { createIntl } from 'react-intl';
import english from '@/core/locale/messages/en';
import { DAY_PART_SELECTIONS } from '@/menu/model/availability/dayParts';
import { checkIncentiveAvailableForDayPart, makeIncentiveUnavailableMessage } from './incentiveUtils';

const { formatMessage, formatTime } = createIntl({ locale: 'en-US', messages: english });
const dawn = { key: DAY_PART_SELECTIONS.DAWN_STACK, startTime: '04:00', endTime: '06:00' };
const lunch = { key: 'Lunch', startTime: '11:00', endTime: '14:00' };
const servedAt = (...daypart: string[]) => ({ _id: 'tea', _type: 'reward', daypart });

// An empty list on either side permits use. The last two rows differ only in the early menu:
// without it, the early part doesn't count even while it is active.
test.each([
  [[], [lunch], false, true],
  [['lunch'], [], false, true],
  [['LUNCH'], [lunch], false, true],
  [['lunch'], [dawn], true, false],
  [[dawn.key], [dawn], true, true],
  [[dawn.key], [dawn], false, false],
])(
  'one for %j, during %j, with an early menu %s, can be used: %s',
  (parts, activeDayParts, dawnStackEnabled, isUsable) => {
    expect(
      checkIncentiveAvailableForDayPart({ incentive: servedAt(...parts), activeDayParts, dawnStackEnabled }),
    ).toBe(isUsable);
  },
);

// Some rows carry a later reason too, to fix the order: restaurant, day part, points, lock. With
// 400 needed and 250 left, 150 are missing, and that is said before the lock. An empty text means
// no reason.
test.each([
  [{ isIncentiveAvailable: false, locked: true }, /^Not available at this restaurant/],
  [{ isAvailableForDayPart: false }, /^Available from 11:00\sAM to 2:00\sPM/],
  [{ isAvailableForDayPart: false, incentive: servedAt(dawn.key) }, /^Not available at this restaurant/],
  [{ pointCost: 400, stagedCartPoints: 250, locked: true }, /150 more points/],
  [{ locked: true }, /isn’t unlocked/],
  [{ pointCost: 400, stagedCartPoints: 400 }, /^$/],
])('gives the first reason against %j', (state, reason) => {
  const usable = { incentive: servedAt('lunch'), isIncentiveAvailable: true, isAvailableForDayPart: true };
  const dayParts = [dawn, lunch] as never;
  expect(
    makeIncentiveUnavailableMessage({ ...usable, dayParts, formatMessage, formatTime, ...state }) ?? '',
  ).toMatch(reason);
});
