/*
 * Holds the places for upsells on the mobile cart and the heading for each service mode.
 */
import type { IntlShape } from 'react-intl';
import { ServiceMode } from '@/core/constants/ordering';

export const MobileCartUpsellLocation = {
  AboveYourCart: 'aboveYourCart',
  AbovePaymentDetails: 'abovePaymentDetails',
} as const;
export type MobileCartUpsellLocation =
  (typeof MobileCartUpsellLocation)[keyof typeof MobileCartUpsellLocation];

/**
 * Formats all the headings at each call, in the locale of the `formatMessage` it is given. The
 * `Record` type makes a service mode without a heading a compile error.
 */
export const getServiceModeHeaderText = (
  formatMessage: IntlShape['formatMessage'],
): Record<ServiceMode, string> => ({
  [ServiceMode.DELIVERY]: formatMessage({ id: 'deliveryOrder' }),
  [ServiceMode.EAT_IN]: formatMessage({ id: 'dineInOrder' }),
  [ServiceMode.DRIVE_THRU]: formatMessage({ id: 'driveThruOrder' }),
  [ServiceMode.TAKEOUT]: formatMessage({ id: 'pickUpOrder' }),
  [ServiceMode.CATERING_PICKUP]: formatMessage({ id: 'cateringOrder' }),
  [ServiceMode.CATERING_DELIVERY]: formatMessage({ id: 'cateringOrder' }),
  [ServiceMode.CURBSIDE]: formatMessage({ id: 'curbsideOrder' }),
});
