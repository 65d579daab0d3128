/*
 * Turns the store seeds into restaurant documents and, for stores that have point-of-sale data, a
 * second document with their prices. The two are tied by an id made from the store's own, so
 * toRestaurant and toPriceLists must build it alike and test the same flag.
 */
import { getPriceList, type SaleTerms } from '../../world/menuSeed.ts';
import { type StoreSeed, servicesOf, stores, type WeeklyHours } from '../../world/stores.ts';
import { type ContentDocument, picture, refTo } from '../documents.ts';

const hours = (week: WeeklyHours) => ({ _type: 'hoursOfOperation', ...week });

/**
 * The prices are stored as a JSON string, not as an object. Each key gets the prefix plu_, so an
 * entry 1001 with the value 250 would become {"plu_1001":250}.
 */
const priceText = (terms: SaleTerms) => {
  const prices = Object.entries(getPriceList(terms));
  return JSON.stringify(Object.fromEntries(prices.map(([plu, price]) => [`plu_${plu}`, price])));
};

/**
 * The time zone follows from the country alone: CAN gives Toronto, anything else New York. Fields
 * written after the spread of servicesOf win over equal names in it, so their order matters.
 */
const toRestaurant = (store: StoreSeed): ContentDocument => ({
  _id: store.id,
  _type: 'restaurant',
  number: store.number,
  name: store.name,
  physicalAddress: store.address,
  latitude: store.latitude,
  longitude: store.longitude,
  timezone: store.address.country === 'CAN' ? 'America/Toronto' : 'America/New_York',
  phoneNumber: store.phoneNumber,
  email: [`restaurant${store.number}@kelmdallowby.example`],
  status: 'Open',
  diningRoomHours: hours(store.diningRoomHours),
  driveThruHours: hours(store.driveThruHours),
  curbsideHours: hours(store.curbsideHours),
  deliveryHours: hours(store.deliveryHours),
  ...servicesOf(store),
  hasMobileOrdering: store.hasMobileOrdering,
  mobileOrderingStatus: 'dev',
  hasCatering: store.hasCatering,
  hasWifi: store.hasWifi,
  hasParking: store.hasParking,
  isHalal: store.isHalal,
  hasBreakfast: true,
  hasDawnStack: false,
  hasLoyalty: true,
  hasPlayground: false,
  isDarkKitchen: false,
  frontCounterClosed: false,
  pos: { vendor: store.posVendor },
  posRestaurantId: store.number,
  ...(store.hasPosData && { restaurantPosData: refTo(`${store.id}-prices`) }),
  restaurantImage: picture('restaurant'),
});

/**
 * Writes two lists from the same price level, the second with isDelivery set, so counter and
 * delivery prices can differ.
 */
const toPriceLists = ({ id, priceLevel, free }: StoreSeed): ContentDocument => ({
  _id: `${id}-prices`,
  _type: 'restaurantPosData',
  disableChickenSandwich: false,
  plus: priceText({ priceLevel, free }),
  deliveryPLUs: priceText({ priceLevel, free, isDelivery: true }),
});

/** The restaurants of one country, or of all. */
export const restaurantDocuments = (country?: 'CAN' | 'USA'): ContentDocument[] =>
  stores
    .filter((store) => !country || store.address.country === country)
    .flatMap((store) => [toRestaurant(store), ...(store.hasPosData ? [toPriceLists(store)] : [])]);
