/*
 * Checks what the app derives from the selected store: its status flags, the proxy view, the
 * vendor key, the address line and the distance text. The shared store has dining room hours on
 * Thursday and no delivery hours, so at one and the same time it is open for some modes and closed
 * for others. The viewed store is a selection for viewing only.
 */
import { createIntl } from 'react-intl';
import type { ServiceMode } from '@/core/constants/ordering';
import english from '@/core/locale/messages/en';
import { milesBetweenCoordinates, readableDistanceFromStore } from './distance';
import { getPosVendorFromStore } from './posVendor';
import {
  createStoreProxyFromStore,
  initialStoreState,
  type SelectedStore,
  toViewOnlySelection,
} from './selectedStore';
import { getAddressMessage } from './serviceModeMessages';
import { getServiceModeStatuses } from './serviceModeStatus';
import { toStoreStatusFlags } from './storeStatus';

const { formatMessage } = createIntl({ locale: 'en-CA', messages: english });
const store: SelectedStore = {
  hasMobileOrdering: true,
  hasTakeOut: true,
  hasDelivery: true,
  hasCatering: true,
  diningRoomHours: { thrOpen: '08:00:00', thrClose: '20:00:00' },
  physicalAddress: { address1: '1 Mill Road' },
};
const viewed = toViewOnlySelection({ name: 'Mill', number: '7' });

// The last column names the flag that is set, or is undefined where none is. Delivery is offered
// but has no hours, which sets no flag, while dine-in isn't offered at all and counts as
// unavailable. Catering stays available even without dining room hours.
it.each<[string, SelectedStore | null, ServiceMode | null, string | undefined]>([
  ['no store', null, 'TAKEOUT', 'noStoreSelected'],
  ['no mode', store, null, 'noStoreSelected'],
  ['an open mode', store, 'TAKEOUT', 'isStoreOpenAndAvailable'],
  ['a closed mode', store, 'DELIVERY', undefined],
  ['a mode that is not offered', store, 'EAT_IN', 'isStoreOpenAndUnavailable'],
  [
    'catering at a closed store',
    { ...store, diningRoomHours: null },
    'CATERING_PICKUP',
    'isStoreOpenAndAvailable',
  ],
  ['the older empty selection', initialStoreState, 'TAKEOUT', 'noStoreSelected'],
  ['a store for viewing only', viewed, 'TAKEOUT', 'isStoreOpenAndUnavailable'],
  ['the older shape in an open mode', { ...store, hasSelection: true }, 'TAKEOUT', 'isStoreOpenAndAvailable'],
])('knows the status of %s', (_, selection, selectedServiceMode, expected) => {
  const rules = { allowsDeliveryOutsideHours: false };
  // A Thursday at noon, inside the store's hours from 08:00 to 20:00.
  const serviceModeStatuses = getServiceModeStatuses(selection, rules, new Date('2031-05-15T12:00:00'));
  const flags = toStoreStatusFlags({ store: selection, serviceModeStatuses, selectedServiceMode });
  // Gives the name of the first flag that is set.
  expect(Object.entries(flags).find(([, isSet]) => isSet)?.[0]).toBe(expected);
});

it('shows each shape of selection through the proxy', () => {
  // A selection without hasSelection must come back as the very same object, not as a copy.
  expect(createStoreProxyFromStore(store)).toBe(store);
  expect(createStoreProxyFromStore(viewed)).toMatchObject({
    name: 'Mill',
    number: '7',
    physicalAddress: null,
  });
  // The older shape is filled up instead: fields the store lacks, such as number, become null, and
  // hasSelection itself is dropped.
  const proxy = createStoreProxyFromStore({ ...store, hasSelection: true });
  expect(proxy).toMatchObject({ ...store, number: null, amenities: [] });
  expect(proxy).not.toHaveProperty('hasSelection');
});

// QST and SICOM end in the same product number key. Catering delivery gets the plain key, without
// the suffix of ordinary delivery.
it.each<[string | null, ServiceMode | null, string | null]>([
  ['NCR', null, 'ncr'],
  ['tablet', 'DELIVERY', 'tabletDelivery'],
  ['QST', 'DELIVERY', 'productNumberDelivery'],
  ['SICOM', 'CATERING_DELIVERY', 'productNumber'],
  [null, 'DELIVERY', null],
])('gives a %s store in mode %s the vendor key %s', (vendor, mode, key) => {
  expect(getPosVendorFromStore({ pos: { vendor } }, mode)).toBe(key);
});

// Each row overrides the defaults set in the call below. Without a store, the text still depends
// on whether a mode is chosen.
it.each<[Partial<Parameters<typeof getAddressMessage>[0]>, string]>([
  [{ serviceMode: 'EAT_IN' }, 'Dine in at 1 Mill Road'],
  [{ serviceMode: 'DELIVERY', userAddress: '2 Quay Street, Toronto' }, 'Deliver to 2 Quay Street'],
  [{ serviceMode: 'CATERING_PICKUP', isMobile: true }, 'Catering pickup at  1 Mill Road'],
  [{ serviceMode: 'CATERING_PICKUP', noStoreSelected: true }, english.pickUpAtSelectALocation],
  [{ noStoreSelected: true }, english.howWouldYouLikeToReceiveThisOrder],
  [{ isStoreOpenAndUnavailable: true }, 'Your restaurant is 1 Mill Road'],
  [{}, 'Ordering from 1 Mill Road'],
])('says where the order goes for %j', (order, text) => {
  expect(
    getAddressMessage({ store, noStoreSelected: false, serviceMode: null, formatMessage, ...order }),
  ).toBe(text);
});

it('tells distances in the units of the region', () => {
  // The points are about 1.06 miles apart, which is 1.71 km. A quarter of that is about 427 m and
  // is shown in tens as 430.
  const miles = milesBetweenCoordinates({ lat: 43.6444, lng: -79.4018 }, { lat: 43.6453, lng: -79.3806 });
  expect(readableDistanceFromStore(miles, 'CA', formatMessage)).toBe('1.7 km');
  expect(readableDistanceFromStore(miles, 'US', formatMessage)).toBe('1.1 mi');
  expect(readableDistanceFromStore(miles / 4, 'CA', formatMessage)).toBe('430 m');
});
