export { ISOsToRegions as IsoToRegionMap } from '@/core/locale/countryCodes';
export { getUsersCurrentPosition } from '@/platform/device/position';
export {
  getNativeLocationPermissions,
  requestNativeLocationPermission,
} from '@/platform/permissions/locationPermission';
export { parsePlaceAddress as parseAddress } from '@/restaurants/location/parsePlaceAddress';
