import type { ServiceMode } from '@/core/constants/ordering';
import type { MessageId } from '@/core/locale/messageId';
import { routes } from '@/core/navigation/routes';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { getUSState } from '@/restaurants/model/usStates';

const ADDRESS_LINES: Record<ServiceMode, MessageId> = {
  CATERING_DELIVERY: 'storeConfirmationCateringDelivery',
  CATERING_PICKUP: 'storeConfirmationCateringPickup',
  CURBSIDE: 'storeConfirmationCurbside',
  DELIVERY: 'storeConfirmationDelivery',
  DRIVE_THRU: 'storeConfirmationDriveThru',
  EAT_IN: 'storeConfirmationEatIn',
  TAKEOUT: 'storeConfirmationPickup',
};

export const getAddressLineId = (mode: ServiceMode | null): MessageId =>
  mode ? ADDRESS_LINES[mode] : 'defaultOrderConfirmation';

export const getCityLine = (address: Restaurant['physicalAddress']) =>
  [
    address?.city ?? '',
    getUSState(address?.stateProvince ?? ''),
    address?.postalCode?.split('-')[0] ?? '',
  ].join(' ');

export const isSwitchingStoresWithinCart = (pathname: string) => pathname.includes(routes.cart);
