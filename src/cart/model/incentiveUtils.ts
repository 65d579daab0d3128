import type { IntlShape } from 'react-intl';
import type { Incentive } from '@/loyalty/model/incentives';
import { findDawnStackDayPart, getMenuItemDayParts } from '@/menu/model/availability/dayParts';
import { type DayPart, timeToString } from '@/menu/model/availability/dayPartWindows';

type Keyed = { key: string };

/** The keys in lower case. Offers and rewards of the loyalty engine have their own member for them. */
const dayPartsOf = (incentive: Incentive) =>
  incentive.daypart?.map((key) => key.toLowerCase()) ?? getMenuItemDayParts(incentive);

interface DayPartQuestion {
  incentive: Incentive;
  activeDayParts: readonly Keyed[];
  /** True if the store serves the early day part. */
  dawnStackEnabled?: boolean;
}

/** One that names no day part may be used all day. */
export function checkIncentiveAvailableForDayPart({
  incentive,
  activeDayParts,
  dawnStackEnabled,
}: DayPartQuestion) {
  const wanted = dayPartsOf(incentive);
  if (wanted.length === 0 || activeDayParts.length === 0) return true;
  const closed = dawnStackEnabled ? undefined : findDawnStackDayPart(activeDayParts);
  return activeDayParts.some((part) => part !== closed && wanted.includes(part.key.toLowerCase()));
}

interface IncentiveState extends Pick<IntlShape, 'formatMessage' | 'formatTime'> {
  incentive: Incentive;
  isIncentiveAvailable: boolean;
  isAvailableForDayPart: boolean;
  dayParts: readonly DayPart[];
  dawnStackEnabled?: boolean;
  locked?: boolean | null;
  pointCost?: number | null;
  /** What is left of the guest's points after the rewards in the cart. */
  stagedCartPoints?: number | null;
}

/** Why the incentive can't be used now; nothing when it can. */
export function makeIncentiveUnavailableMessage(state: IncentiveState) {
  const { incentive, dayParts, formatMessage, formatTime } = state;
  if (!state.isIncentiveAvailable) return formatMessage({ id: 'incentiveNotAtRestaurant' });
  if (!state.isAvailableForDayPart) {
    const wanted = dayPartsOf(incentive);
    const closed = state.dawnStackEnabled ? undefined : findDawnStackDayPart(dayParts);
    const part = dayParts.find((each) => each !== closed && wanted.includes(each.key.toLowerCase()));
    if (!part) return formatMessage({ id: 'incentiveNotAtRestaurant' });
    const [from, to] = [part.startTime, part.endTime].map((time) => timeToString(time, formatTime));
    return formatMessage({ id: 'incentiveOnlyBetween' }, { from, to });
  }
  const points = (state.pointCost ?? 0) - (state.stagedCartPoints ?? 0);
  if (points > 0) return formatMessage({ id: 'incentiveNeedsPoints' }, { points });
  return state.locked ? formatMessage({ id: 'incentiveLocked' }) : undefined;
}
