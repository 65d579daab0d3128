/*
 * Works out under which key a menu object holds its vendor data for a store and service mode. The
 * store's vendor is first remapped, then written in camel case, with a suffix for delivery.
 */
import type { ServiceMode } from '@/core/constants/ordering';
import type { Restaurant } from './restaurant';
import { isDelivery } from './serviceModes';

export const POSVendor = {
  CONNECTOR: 'CONNECTOR',
  NCR: 'NCR',
  QST: 'QST',
  SICOM: 'SICOM',
  PRODUCT_NUMBER: 'PRODUCT_NUMBER',
  VENTRIX: 'VENTRIX',
  QDI: 'QDI',
  RPOS: 'RPOS',
  TABLET: 'tablet',
} as const;
export type POSVendor = (typeof POSVendor)[keyof typeof POSVendor];

/**
 * Lowercases first, so "PRODUCT_NUMBER" becomes "product_number" and then "productNumber".
 */
const camelCase = (text: string) =>
  text.toLowerCase().replace(/[_\s-]+(.)/g, (_, letter: string) => letter.toUpperCase());

/** Stores with QST or SICOM tills are priced by product numbers. */
export function remapStore<Store extends (Restaurant & { hasSelection?: boolean }) | null | undefined>(
  store: Store,
): Store {
  // Only an explicit false stops here; a store without hasSelection is remapped as usual.
  if (!store || store.hasSelection === false) return store;
  const vendor = store.pos?.vendor;
  // Returns a changed copy and leaves the caller's store as it was.
  return vendor === POSVendor.QST || vendor === POSVendor.SICOM
    ? { ...store, pos: { ...store.pos, vendor: POSVendor.PRODUCT_NUMBER } }
    : store;
}

/** The key of a menu object's `vendorConfigs` that holds at this store, such as "productNumberDelivery". */
export function getPosVendorFromStore(
  store: Pick<Restaurant, 'pos'> | null | undefined,
  serviceMode?: ServiceMode | null,
): string | null {
  const vendor = remapStore(store)?.pos?.vendor;
  if (!vendor) return null;
  return isDelivery(serviceMode) ? `${camelCase(vendor)}Delivery` : camelCase(vendor);
}
