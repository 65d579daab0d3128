/** One opening and one closing time a day, "HH:mm:ss"; equal times mean open all day, no times mean closed. */
export type WeeklyHours = Partial<Record<`${Weekday}${'Open' | 'Close'}`, string>>;

/** Indexed by the day of the week, Sunday first. Thursday is "thr". */
export const WEEKDAYS = ['sun', 'mon', 'tue', 'wed', 'thr', 'fri', 'sat'] as const;
/**
 * The union of the short names above, so a key of WeeklyHours must be one like `thrOpen`;
 * `thuOpen` does not compile.
 */
type Weekday = (typeof WEEKDAYS)[number];

/**
 * An entry takes the fields with a usual value from `usual` below. That object lacks number, id,
 * name, address, position and phone number, so the compiler demands these from each entry itself.
 */
export interface StoreSeed {
  /** The store number, by which the main API and the gateway know the store. */
  number: string;
  /** The id of the store's document in the content system. */
  id: string;
  name: string;
  address: {
    address1: string;
    address2?: string;
    city: string;
    stateProvince: string;
    postalCode: string;
    country: 'CAN' | 'USA';
  };
  latitude: number;
  longitude: number;
  phoneNumber: string;
  /**
   * Decides on both dine-in and take-out in `servicesOf`. As with the other three, an empty object
   * means that the store doesn't offer the service at all.
   */
  diningRoomHours: WeeklyHours;
  /**
   * The closing time can be the smaller one, as in 05:00:00 to 01:00:00, so whoever compares the
   * two can't assume that opening comes first.
   */
  driveThruHours: WeeklyHours;
  curbsideHours: WeeklyHours;
  deliveryHours: WeeklyHours;
  hasMobileOrdering: boolean;
  hasCatering: boolean;
  hasWifi: boolean;
  hasParking: boolean;
  isHalal: boolean;
  /** What the store charges in relation to the price list. */
  priceLevel: number;
  /** Ids of the menu items that it has run out of. */
  soldOut: readonly string[];
  /** Ids of what other stores charge for. */
  free?: readonly string[];
  takesKelmCards: boolean;
  posVendor: 'PRODUCT_NUMBER' | 'CONNECTOR';
  /** Without its till's prices a store can't be chosen. */
  hasPosData: boolean;
}

/**
 * Ties the presets below to the four hour fields of a store: one that leaves a field out does not
 * compile.
 */
type Hours = Pick<StoreSeed, 'diningRoomHours' | 'driveThruHours' | 'curbsideHours' | 'deliveryHours'>;

/**
 * Has no keys, which is what `opens` looks for. Entries share this one object, so it must not be
 * changed in place.
 */
const NEVER: WeeklyHours = {};

/**
 * Makes two pairs for each weekday, fourteen keys in all, and adds the seconds itself, so the
 * arguments must be "HH:mm": `daily('05:00', '23:00')` gives `sunOpen: '05:00:00'` up to
 * `satClose: '23:00:00'`. `Object.fromEntries` loses the names of the keys in its type, so the
 * compiler would not notice a wrong one here.
 */
function daily(open: string, close: string): WeeklyHours {
  return Object.fromEntries(
    WEEKDAYS.flatMap((day) => [
      [`${day}Open`, `${open}:00`],
      [`${day}Close`, `${close}:00`],
    ]),
  );
}

/**
 * Equal times stand for the whole day. Unlike NEVER it has keys, so `opens` counts it as a service
 * that exists.
 */
const ALWAYS = daily('00:00', '00:00');

/**
 * Works only when spread after `usual`, which brings the hours of `earlyToLate` with it; the other
 * way round those would win.
 */
const aroundTheClock: Hours = {
  diningRoomHours: ALWAYS,
  driveThruHours: ALWAYS,
  curbsideHours: ALWAYS,
  deliveryHours: ALWAYS,
};

/**
 * The dining room has shorter hours on Sunday: the two keys after the spread replace what `daily`
 * made for that day. They are written with seconds because `daily` has no part in them.
 */
const earlyToLate: Hours = {
  diningRoomHours: { ...daily('05:00', '23:00'), sunOpen: '06:00:00', sunClose: '22:00:00' },
  driveThruHours: daily('05:00', '01:00'),
  curbsideHours: daily('06:00', '22:00'),
  deliveryHours: daily('07:00', '22:00'),
};

/**
 * What an entry gets unless it says otherwise. `as const` keeps `posVendor` the literal
 * 'PRODUCT_NUMBER'; as a plain string it would not fit the union in StoreSeed. It also makes
 * `soldOut` a readonly list, which StoreSeed accepts.
 */
const usual = {
  ...earlyToLate,
  hasMobileOrdering: true,
  hasCatering: false,
  hasWifi: true,
  hasParking: true,
  isHalal: false,
  priceLevel: 1,
  soldOut: [],
  takesKelmCards: true,
  posVendor: 'PRODUCT_NUMBER',
  hasPosData: true,
} as const;

/**
 * In each entry the last mention of a field wins, so the order has to be `usual`, then
 * `aroundTheClock` where it applies, then the store's own values. Union Station, for one, starts
 * with the hours of `earlyToLate`, gets all four replaced by ALWAYS, and then sets drive-thru,
 * curbside and delivery to NEVER, so only its dining room stays open, day and night. Numbers must
 * be unique, since `findStore` stops at the first match.
 */
export const stores: readonly StoreSeed[] = [
  {
    ...usual,
    ...aroundTheClock,
    number: '101001',
    id: 'store-101001',
    name: 'King & Portland',
    address: {
      address1: '602 King Street West',
      city: 'Toronto',
      stateProvince: 'ON',
      postalCode: 'M5V 1M6',
      country: 'CAN',
    },
    latitude: 43.6444,
    longitude: -79.4018,
    phoneNumber: '416-555-0101',
    hasCatering: true,
  },
  {
    ...usual,
    number: '101002',
    id: 'store-101002',
    name: 'Queen & Spadina',
    address: {
      address1: '388 Queen Street West',
      city: 'Toronto',
      stateProvince: 'ON',
      postalCode: 'M5V 2A6',
      country: 'CAN',
    },
    latitude: 43.6488,
    longitude: -79.3966,
    phoneNumber: '416-555-0102',
    driveThruHours: NEVER,
    hasParking: false,
    free: ['milk-oat'],
  },
  {
    ...usual,
    ...aroundTheClock,
    number: '101003',
    id: 'store-101003',
    name: 'Union Station',
    address: {
      address1: '65 Front Street West',
      address2: 'York Concourse',
      city: 'Toronto',
      stateProvince: 'ON',
      postalCode: 'M5J 1E6',
      country: 'CAN',
    },
    latitude: 43.6453,
    longitude: -79.3806,
    phoneNumber: '416-555-0103',
    driveThruHours: NEVER,
    curbsideHours: NEVER,
    deliveryHours: NEVER,
    hasParking: false,
    soldOut: ['avocado-toast', 'tomato-soup'],
  },
  {
    ...usual,
    ...aroundTheClock,
    number: '101004',
    id: 'store-101004',
    name: 'Airport Road',
    address: {
      address1: '6200 Airport Road',
      city: 'Mississauga',
      stateProvince: 'ON',
      postalCode: 'L4V 1E1',
      country: 'CAN',
    },
    latitude: 43.6987,
    longitude: -79.6349,
    phoneNumber: '905-555-0104',
    priceLevel: 1.15,
    isHalal: true,
    takesKelmCards: false,
  },
  {
    ...usual,
    number: '101005',
    id: 'store-101005',
    name: 'ByWard Market',
    address: {
      address1: '55 ByWard Market Square',
      city: 'Ottawa',
      stateProvince: 'ON',
      postalCode: 'K1N 9C3',
      country: 'CAN',
    },
    latitude: 45.4276,
    longitude: -75.6922,
    phoneNumber: '613-555-0105',
    hasMobileOrdering: false,
    hasParking: false,
  },
  {
    ...usual,
    number: '101006',
    id: 'store-101006',
    name: 'Princess Street',
    address: {
      address1: '240 Princess Street',
      city: 'Kingston',
      stateProvince: 'ON',
      postalCode: 'K7L 1B2',
      country: 'CAN',
    },
    latitude: 44.2312,
    longitude: -76.4879,
    phoneNumber: '613-555-0106',
    diningRoomHours: NEVER,
    driveThruHours: NEVER,
    curbsideHours: NEVER,
    deliveryHours: NEVER,
  },
  {
    ...usual,
    ...aroundTheClock,
    number: '101007',
    id: 'store-101007',
    name: 'Bank Street',
    address: {
      address1: '240 Bank Street',
      city: 'Ottawa',
      stateProvince: 'ON',
      postalCode: 'K2P 1X4',
      country: 'CAN',
    },
    latitude: 45.4167,
    longitude: -75.6978,
    phoneNumber: '613-555-0112',
    deliveryHours: NEVER,
    hasPosData: false,
  },
  {
    ...usual,
    ...aroundTheClock,
    number: '101008',
    id: 'store-101008',
    name: 'Rideau Centre',
    address: {
      address1: '50 Rideau Street',
      city: 'Ottawa',
      stateProvince: 'ON',
      postalCode: 'K1N 9J7',
      country: 'CAN',
    },
    latitude: 45.4255,
    longitude: -75.6915,
    phoneNumber: '613-555-0113',
    deliveryHours: NEVER,
    posVendor: 'CONNECTOR',
  },
  {
    ...usual,
    ...aroundTheClock,
    number: '102001',
    id: 'store-102001',
    name: 'Sainte-Catherine Ouest',
    address: {
      address1: '1015 rue Sainte-Catherine Ouest',
      city: 'Montréal',
      stateProvince: 'QC',
      postalCode: 'H3B 1H2',
      country: 'CAN',
    },
    latitude: 45.5007,
    longitude: -73.5727,
    phoneNumber: '514-555-0107',
    driveThruHours: NEVER,
    hasCatering: true,
  },
  {
    ...usual,
    number: '102002',
    id: 'store-102002',
    name: 'Grande Allée',
    address: {
      address1: '620 Grande Allée Est',
      city: 'Québec',
      stateProvince: 'QC',
      postalCode: 'G1R 2K5',
      country: 'CAN',
    },
    latitude: 46.8054,
    longitude: -71.2174,
    phoneNumber: '418-555-0108',
  },
  {
    ...usual,
    ...aroundTheClock,
    number: '201001',
    id: 'store-201001',
    name: 'Delaware Avenue',
    address: {
      address1: '350 Delaware Avenue',
      city: 'Buffalo',
      stateProvince: 'NY',
      postalCode: '14202',
      country: 'USA',
    },
    latitude: 42.8955,
    longitude: -78.8748,
    phoneNumber: '716-555-0109',
    hasCatering: true,
  },
  {
    ...usual,
    number: '201002',
    id: 'store-201002',
    name: 'Woodward',
    address: {
      address1: '1440 Woodward Avenue',
      city: 'Detroit',
      stateProvince: 'MI',
      postalCode: '48226',
      country: 'USA',
    },
    latitude: 42.3345,
    longitude: -83.0489,
    phoneNumber: '313-555-0110',
  },
  {
    ...usual,
    number: '201003',
    id: 'store-201003',
    name: 'Euclid Avenue',
    address: {
      address1: '1111 Euclid Avenue',
      city: 'Cleveland',
      stateProvince: 'OH',
      postalCode: '44115',
      country: 'USA',
    },
    latitude: 41.5008,
    longitude: -81.6839,
    phoneNumber: '216-555-0111',
    deliveryHours: NEVER,
  },
];

/**
 * Compares strictly as text, so the number must be given exactly as in the list. Null and
 * undefined equal no store's number and give undefined, just as an unknown number does, so callers
 * need no check beforehand.
 */
export const findStore = (number: string | null | undefined): StoreSeed | undefined =>
  stores.find((store) => store.number === number);

/**
 * Counts keys and doesn't look at the times: ALWAYS has fourteen and gives true, NEVER has none
 * and gives false. A single day with hours would be enough. It tells whether a service exists, not
 * whether it is open now.
 */
const opens = (hours: WeeklyHours) => Object.keys(hours).length > 0;

/** The ways in which a guest can get an order there, opening hours aside. */
export const servicesOf = (store: StoreSeed) => ({
  hasDineIn: opens(store.diningRoomHours),
  hasTakeOut: opens(store.diningRoomHours),
  hasDriveThru: opens(store.driveThruHours),
  hasCurbside: opens(store.curbsideHours),
  hasDelivery: opens(store.deliveryHours),
});
