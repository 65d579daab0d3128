/*
 * Turns store nodes into flat records, so that the cards need no knowledge of timetables,
 * coordinates or regions. The hook gathers the clock, the locale and the message formatter, and
 * createCards then maps each node without a request of its own. A store counts as open when any of
 * its three timetables says so; only a closed one goes on to the search for its next opening.
 */
import { useIntl } from 'react-intl';
import { type Localization, useLocalization } from '@/core/locale/localizationContext';
import { useNow } from '@/core/time/clock';
import {
  type Coordinates,
  milesBetweenCoordinates,
  readableDistanceFromStore,
} from '@/restaurants/model/distance';
import { getNextOpening, isRestaurantOpen } from '@/restaurants/model/openingHours';
import type { OperatingHours } from '@/restaurants/model/restaurant';
import { getStorePosition } from '../../model/storePlace';
import type { RestaurantNode } from '../data/documents';

export interface StoreCardRecord {
  id: string;
  name: string;
  distance: string | null;
  open: boolean;
  /** Stands in place of the word for open or closed. */
  openSoon: string | null;
  serviceTypes: string[];
  favourite: boolean;
  /** The store takes no mobile orders. */
  noMobileTime: boolean;
  /** Chooses the note that says so. */
  noMobile: boolean;
}

const serviceLabels = [
  ['hasDriveThru', 'Drive Thru'],
  ['hasTakeOut', 'Take Out'],
  ['hasDineIn', 'Eat In'],
  ['hasCurbside', 'Curbside'],
] as const;

const HOUR_MS = 3_600_000;

/** When a closed store opens, if that is within the hour. */
function getPrefferedTime(
  timetables: (OperatingHours | null | undefined)[],
  localization: Localization,
  now: Date,
) {
  // A timetable without a coming opening counts as infinitely far off, so it never wins the
  // minimum. If none has one, the result is Infinity, which fails the test for the hour.
  const opening = Math.min(
    ...timetables.map((hours) => getNextOpening(hours, now)?.getTime() ?? Number.POSITIVE_INFINITY),
  );
  // An opening exactly an hour away still counts. At 05:30 with openings at 07:00 and 06:00, the
  // nearer one is 1,800,000 ms off and passes; 07:00 alone would be 5,400,000 ms off and give
  // null.
  if (opening - now.getTime() > HOUR_MS) return null;
  const time = new Date(opening).toLocaleTimeString(localization.getCurrentLocale(), {
    hour: 'numeric',
    minute: '2-digit',
  });
  return localization.getLocalizedStringByIdWithValues('storeOpensAt', { time });
}

export function useCreateCards() {
  const { formatMessage } = useIntl();
  const localization = useLocalization();
  const now = useNow();

  const getDistance = (from: Coordinates | null | undefined, node: RestaurantNode) => {
    const to = getStorePosition(node);
    // Without both ends there is no distance, and null lets the card leave it out instead of
    // showing zero.
    return from && to
      ? readableDistanceFromStore(
          milesBetweenCoordinates(from, to),
          localization.getCurrentRegion(),
          formatMessage,
        )
      : null;
  };

  const createCards = (position: Coordinates | null | undefined, nodes: readonly RestaurantNode[]) =>
    nodes.map((node): StoreCardRecord => {
      const timetables = [node.driveThruHours, node.diningRoomHours, node.curbsideHours];
      const open = timetables.some((hours) => isRestaurantOpen(hours, now));
      // An absent field counts as false, so a node without hasMobileOrdering gets a card with a
      // note about it. The service labels keep the order of serviceLabels.
      return {
        id: node._id,
        name: node.physicalAddress?.address1 ?? '',
        distance: getDistance(position, node),
        open,
        openSoon: open ? null : getPrefferedTime(timetables, localization, now),
        serviceTypes: serviceLabels.filter(([field]) => node[field]).map(([, label]) => label),
        favourite: Boolean(node.isFavorite),
        noMobileTime: !node.hasMobileOrdering,
        noMobile: Boolean(node.isAvailable),
      };
    });
  return { createCards };
}
