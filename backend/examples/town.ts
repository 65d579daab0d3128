import type { World } from '../world/world.ts';

export type Values = Record<string, unknown>;

/** A freshly seeded world in which Robin is signed in. */
export interface Town {
  world: World;
  /** Sends one of the app's operations. Variables that aren't given have their usual values. */
  ask(server: 'main' | 'gateway', operation: string, values?: Values): Promise<Values>;
}

/** By operation: the variables that it needs beyond the usual ones, after whatever must happen first. */
export interface Examples {
  /** Of the main API and the gateway. */
  api?: Record<string, (town: Town) => Values | Promise<Values>>;
  /** The store is one of the dataset that is asked. */
  content?: Record<string, (place: { storeId: string }) => Values>;
  /** Root fields of the content system that the seed has no document for. */
  unwritten?: string[];
}

export const email = 'robin@example.com';
export const visa = 'robin-visa';
export const giftCard = '6006000000000013';
export const dropoff = {
  addressLine1: '25 Portland Street',
  city: 'Toronto',
  zip: 'M5V 2M9',
  phoneNumber: '4165550123',
};
export const doughnutForPoints = {
  incentive: { id: 'engine-tier-doughnut', type: 'REWARD' },
  quantity: 1,
  productId: 'tier-doughnut',
  referenceId: 'first',
} as const;
export const latte = { sanityId: 'latte-medium', quantity: 1 };

export const lastCode = ({ outbox }: World) => outbox.messages[0]?.code;

const getRobin = ({ guests }: World) => guests.find(({ details }) => details.email === email);

/** What most operations of the main API and the gateway are happy with, by the variable's name. */
export const usualValues = (world: World): Values => ({
  brazeId: getRobin(world)?.id,
  cardId: getRobin(world)?.loyaltyCard.cardId,
  barcode: getRobin(world)?.loyaltyCard.barcode,
  cardNumber: giftCard,
  channel: 'MOBILE',
  code: 'WELCOME10',
  cognitoId: getRobin(world)?.id,
  donationUpcharge: true,
  dropoff,
  email,
  existingCardId: '473000000015',
  feCountryCode: 'CAN',
  inRestaurantOrder: [doughnutForPoints],
  loyaltyId: getRobin(world)?.id,
  offers: [],
  orxOrderId: world.orders[0]?.orxOrderId,
  id: world.orders[0]?.orxOrderId,
  ostType: 'OTP',
  pickup: { addressLine1: '602 King Street West', city: 'Toronto', zip: 'M5V 1M6' },
  productDetails: [{ id: 'latte-medium', quantity: 1 }],
  products: [{ id: 'latte-medium', quantity: 1 }],
  region: 'CA',
  rewardsTier: 'tier-coffee',
  scanAndPay: true,
  scanAndPayPaymentMethodId: visa,
  searchRadius: 5000,
  serviceMode: 'DELIVERY',
  showVqLoyaltyOnboarding: true,
  storeId: '101001',
  type: 'CART',
});

/** The same for the content system. */
export const usualContentValues: Values = {
  alertId: 'alert-allergies',
  featureAccountDeletePageId: 'feature-account-delete-page',
  featureAccountFormId: 'feature-account-form',
  featureAccountId: 'feature-account',
  featureAccountRequestInfoPageId: 'feature-account-request-info-page',
  featureBeeperId: 'feature-beeper',
  featureDisclaimersId: 'feature-disclaimers',
  featureFoodwareId: 'feature-foodware',
  featureFooterId: 'feature-footer',
  featureGeolocationMapMarkersId: 'feature-geolocation-map-markers',
  featureGeolocationModalId: 'feature-geolocation-modal',
  featureGiftId: 'feature-gift',
  featureHomePageId: 'feature-home-page-singleton',
  featureLayoutId: 'feature-layout',
  featureMenuId: 'feature-menu',
  featureNutritionId: 'feature-nutrition',
  featureStaticMenuId: 'feature-static-menu',
  heroId: 'hero-soup-season',
  isUserAuthenticated: true,
  loyaltyContentId: 'loyalty-content',
  mainHeroId: 'hero-morning',
  supportDataId: 'support-data',
};
