import { LaunchDarklyFlag, useFlag } from './flagContext';

/** The flags that analytics tells with every event. */
export const useFlagsForUniversalAttributes = () => ({
  enableRecentItemsWithModifiers: useFlag(LaunchDarklyFlag.ENABLE_RECENT_ITEMS_WITH_MODIFIERS),
  chefUpsellItemCount: useFlag(LaunchDarklyFlag.CHEF_CART_UPSELL_ITEM_COUNT),
  enableCheckoutUpsellItems2: useFlag(LaunchDarklyFlag.ENABLE_CHECKOUT_UPSELL_ITEMS_2),
  chefRecommendationEngine2: useFlag(LaunchDarklyFlag.CHEF_RECOMMENDATION_ENGINE_2),
  enableStoreConfirmationModal: useFlag(LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL),
  enableServiceModeCartSelection: useFlag(LaunchDarklyFlag.ENABLE_SERVICE_MODE_CART_SELECTION),
  enableOffersRefresh: useFlag(LaunchDarklyFlag.ENABLE_OFFERS_REFRESH),
  enableFeatureHomePage: useFlag(LaunchDarklyFlag.ENABLE_FEATURE_HOME_PAGE),
  enableHomePageRecentItems: useFlag(LaunchDarklyFlag.ENABLE_HOME_PAGE_RECENT_ITEMS),
  enableRecentItemsAddToCart: useFlag(LaunchDarklyFlag.ENABLE_RECENT_ITEMS_ADD_TO_CART),
  enableRecentlyOrderedItems: useFlag(LaunchDarklyFlag.ENABLE_RECENTLY_ORDERED_ITEMS),
  enableUserSavedDeliveryAddressPhone: useFlag(LaunchDarklyFlag.ENABLE_USER_SAVED_DELIVERY_ADDRESS_PHONE),
  enableCognitoSignupInBE: useFlag(LaunchDarklyFlag.ENABLE_COGNITO_SIGNUP_IN_BE),
});
