/*
 * Defines the home screen's default icon tiles for the United States and Canada, along with a few
 * layout numbers. Tiles that both countries share are written once and spread into each list,
 * where they get a test id of their own. The entries are plain data: captions are message ids, and
 * flags and sign-in are conditions for the reader of the list to apply. The order of a list is the
 * order in which its tiles are handed on.
 */
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import type { MessageId } from '@/core/locale/messageId';
import type { Route } from '@/core/navigation/destination';
import { EXTERNAL_ROUTES, ROUTES } from '@/core/navigation/routes';
import type { PictorialIconKey } from '@/vq-design-system/src/components/pictorial-icons/pictorialIcons';

/** Steps of the spacing scale. */
export const DEFAULT_SPACING = 4;
export const DEFAULT_V_SPACING = 4.5;

export const HOME_PAGE_ITEMS_PER_ROW = 4;

export interface IconTileEntry {
  name: PictorialIconKey;
  /**
   * An id, not the caption itself, which depends on the guest's language and is looked up when the
   * tiles are built.
   */
  label: MessageId;
  /** Empty for a tile that opens an outside page. */
  route: Route | '';
  /**
   * Differs between the countries even for shared tiles, so a test can tell which list is shown.
   */
  testID: string;
  /** The tile is listed only while this flag is on. */
  featureFlag?: LaunchDarklyFlag;
  /**
   * Leaving this out means that guests who aren't signed in get the tile too.
   */
  requireAuth?: boolean;
  /** For analytics, in place of the caption. */
  eventName?: string;
  /**
   * Both languages are required, and the type accepts only addresses written with https.
   */
  externalUrl?: { EN: `https://${string}`; FR: `https://${string}` };
}

/**
 * The const assertion keeps 'Offers' and 'offers' as literals. Widened to string, they would no
 * longer fit the icon and message types of an entry.
 */
const offers = { name: 'Offers', label: 'offers', route: ROUTES.OFFERS } as const;
const delivery = { name: 'Delivery', label: 'delivery', route: ROUTES.STORE_LOCATOR.DELIVERY } as const;
const give = { name: 'Gifts', label: 'give', route: ROUTES.GIVE } as const;
const community = { name: 'Community', label: 'community', route: ROUTES.COMMUNITY } as const;
/**
 * The event name differs from the caption's id, so a change of one leaves the other alone.
 */
const storeLocator = {
  name: 'StoreLocator',
  label: 'storeLocator',
  route: ROUTES.STORE_LOCATOR.ROOT,
  eventName: 'restaurant_locator',
} as const;
/**
 * The flag is part of the shared entry and so governs the tile in both countries.
 */
const prizeCampaign = {
  name: 'Lltw',
  label: 'lltw',
  route: ROUTES.LLTW,
  featureFlag: LaunchDarklyFlag.ENABLE_LTLD,
} as const;
const shop = {
  name: 'Shop',
  label: 'kelmShop',
  route: ROUTES.KELM_SHOP,
  featureFlag: LaunchDarklyFlag.ENABLE_KELM_SHOP,
} as const;
const wordGame = {
  name: 'KelmsWordGame',
  label: 'kelmsWordChallenge',
  route: ROUTES.KELMS_WORD_CHALLENGE,
  featureFlag: LaunchDarklyFlag.KELMS_WORD_CHALLENGE_ENABLED,
  eventName: 'kelms_word_challenge',
} as const;

/**
 * With all three flagged tiles off, a signed-in guest gets seven of the ten tiles and others get
 * six, since the payment methods need an account.
 */
export const defaultIconTileRowsUS: readonly IconTileEntry[] = [
  { ...offers, testID: 'offers-tile-icon-us' },
  { ...delivery, testID: 'delivery-tile-icon-us' },
  { ...give, testID: 'give-tile-icon-us' },
  { ...community, testID: 'community-tile-icon-us' },
  {
    name: 'Payments',
    label: 'paymentMethods',
    route: ROUTES.ACCOUNT.PAYMENT.ROOT,
    testID: 'payment-tile-icon-us',
    requireAuth: true,
  },
  { ...storeLocator, testID: 'location-tile-icon-us' },
  { name: 'Support', label: 'support', route: ROUTES.SUPPORT.ROOT, testID: 'support-tile-icon-us' },
  { ...prizeCampaign, testID: 'lltw-tile-icon-us' },
  { ...shop, testID: 'kelm-shop-us' },
  { ...wordGame, testID: 'kelms-word-challenge-us' },
];

/**
 * No entry here asks for sign-in, so flags alone decide. With all of them off, five tiles remain:
 * offers, delivery, give, community and the store locator.
 */
export const defaultIconTileRowsCA: readonly IconTileEntry[] = [
  // The same flag gives the order widget's place to the financial services.
  {
    name: 'Order',
    label: 'order',
    route: ROUTES.MENU.MAIN,
    testID: 'order-tile-icon-ca',
    featureFlag: LaunchDarklyFlag.ENABLE_FS,
  },
  { ...offers, testID: 'offers-tile-icon-ca' },
  { ...delivery, testID: 'delivery-tile-icon-ca' },
  { ...give, testID: 'give-tile-icon-ca' },
  { ...community, testID: 'community-tile-icon-ca' },
  { ...wordGame, testID: 'kelms-word-challenge-ca' },
  {
    name: 'Games',
    label: 'hockey',
    route: ROUTES.HOCKEY_CHALLENGE,
    testID: 'hockey-icon-ca',
    featureFlag: LaunchDarklyFlag.ENABLE_VQ_HOCKEY_CHALLENGE,
    eventName: 'zkp_hockey_challenge',
  },
  { ...prizeCampaign, testID: 'lltw-tile-icon-ca' },
  { ...shop, testID: 'kelm-shop-ca' },
  { ...storeLocator, testID: 'location-tile-icon-ca' },
  {
    name: 'Gifts',
    label: 'kelmsGiftCard',
    route: ROUTES.KELMSGIFTCARD,
    testID: 'kelms-gift-card',
    featureFlag: LaunchDarklyFlag.ENABLE_KELMS_GIFT_CARD,
  },
  {
    name: 'JoinOurTeam',
    label: 'joinOurTeam',
    route: '',
    testID: 'join-our-team',
    featureFlag: LaunchDarklyFlag.JOIN_OUR_TEAM_TILE_ENABLED,
    externalUrl: EXTERNAL_ROUTES.JOIN_THE_TEAM,
  },
];
