/*
 * Checks the line shown while ordering is disabled, using the real English messages: an open store
 * is named by its street, and otherwise the guest is invited to select or choose a restaurant.
 */
import { createIntl } from 'react-intl';
import english from '@/core/locale/messages/en';
import { getOrderingDisabledStoreSelectionMessage } from './serviceModeMessages';

const { formatMessage } = createIntl({ locale: 'en-CA', messages: english });
const store = { physicalAddress: { address1: '602 King Street West' } };

it.each([
  [true, /602 King Street West/],
  [false, /^(Select|Choose) a restaurant/],
])('without ordering, names the store only if it is open: %s', (isStoreOpenAndAvailable, text) => {
  expect(getOrderingDisabledStoreSelectionMessage({ store, formatMessage, isStoreOpenAndAvailable })).toMatch(
    text,
  );
});
