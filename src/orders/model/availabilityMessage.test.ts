/*
 * Checks which message each availability status leads to, with and without the connector's hours.
 */
import type { FormatMessage } from '@/core/locale/messageId';
import { getAvailabilityStatusMessage } from './availabilityMessage';

/**
 * Stands in for the real formatter by joining the id and the values. Without day parts the value
 * is empty, and `trim` removes the space left after the id.
 */
const formatMessage: FormatMessage = ({ id }, values) =>
  [id, ...Object.values(values ?? {})].join(' ').trim();

test.each([
  ['AVAILABLE', [], true, 'available'],
  ['OUT_OF_DAYPART', [], true, 'notAvailableAtStore'],
  ['UNAVAILABLE', [], true, 'itemNotAvailable'],
  ['OUT_OF_DAYPART', ['breakfast', 'main menu'], false, 'outOfDayparts breakfast, daytime'],
  ['OUT_OF_DAYPART', [], false, 'notAvailableAtStore'],
  ['CART_EXTRA', [], false, 'addFromCheckout'],
] as const)(
  'words %s in %j, hours from the tills: %s',
  (availabilityStatus, dayParts, viaConnector, text) => {
    const availability = { availabilityStatus, dayParts, enableMenuDayPartViaConnector: viaConnector };
    expect(getAvailabilityStatusMessage({ ...availability, formatMessage })).toBe(text);
  },
);
