import type {
  defaultItemNutritionInfoToHide,
  defaultMyAccountFieldsVariation,
  defaultPaymentFieldVariation,
  defaultPrepaidPaymentMethodsVariation,
  defaultSignUpFieldsVariation,
  EnablePremiumComboSlotsVariations,
} from './flagVariations';
import type { LaunchDarklyFlag } from './launchDarklyFlag';

/** What the flag service gives for the current user: a value for each flag key. */
export type FlagRecord = Record<string, unknown>;

interface DeliveryFeeTier {
  fee: number;
  discount: number;
  serviceFeePercent: number;
  smallCartFee: number;
}

/** By the subtotal in cents from which a tier holds, then by platform. */
export type TieredDeliveryFees = Record<string, Record<string, DeliveryFeeTier>>;

interface DefaultWeatherLocation {
  city: string;
  region: string;
  lat: number;
  long: number;
}

/** An app older than `latest` is offered the update; one older than `minimum` needs it. */
export interface AppVersions {
  minimum?: string;
  latest?: string;
}

/** The flags that are more than a switch. */
interface ValueByFlag {
  [LaunchDarklyFlag.AB_TESTING_HOME_PAGE]: string;
  [LaunchDarklyFlag.APP_VERSIONS]: AppVersions;
  [LaunchDarklyFlag.CART_VERSION]: number;
  [LaunchDarklyFlag.CHECKOUT_CATERING_PRICE_LIMIT]: number;
  [LaunchDarklyFlag.CHECKOUT_CATERING_PRICE_MINIMUM]: number;
  [LaunchDarklyFlag.CHECKOUT_DELIVERY_PRICE_MINIMUM]: number;
  [LaunchDarklyFlag.CHECKOUT_PRICE_LIMIT]: number;
  [LaunchDarklyFlag.CHEF_CART_UPSELL_ITEM_COUNT]: number;
  [LaunchDarklyFlag.CHEF_RECOMMENDATION_ENGINE_2]: string;
  [LaunchDarklyFlag.CURBSIDE_VEHICLE_DESCRIPTION_MAX_LENGTH]: number;
  [LaunchDarklyFlag.DATADOG_LOG_SAMPLE_RATE]: number;
  [LaunchDarklyFlag.DATADOG_RUM_SAMPLE_RATE]: number;
  [LaunchDarklyFlag.DEFAULT_SERVICE_MODE_IN_STORE]: string;
  [LaunchDarklyFlag.DELIVERY_RADIUS_MILES]: number;
  [LaunchDarklyFlag.DISCOUNTED_DELIVERY_THRESHOLD_CENTS]: number;
  [LaunchDarklyFlag.ENABLE_LLTW_COUNTDOWN]: { isTurnedOn: boolean; endDate: string };
  [LaunchDarklyFlag.ENABLE_ONE_TIME_PASSWORD]: string;
  [LaunchDarklyFlag.ENABLE_PREMIUM_COMBO_SLOTS]: EnablePremiumComboSlotsVariations;
  [LaunchDarklyFlag.ENABLE_PREPAID_PAYMENT_METHODS]: Partial<typeof defaultPrepaidPaymentMethodsVariation>;
  [LaunchDarklyFlag.ENABLE_TEST_LLTW_SPECIFIC_PRIZE]: string;
  [LaunchDarklyFlag.FIRE_ORDER_AHEAD]: number;
  [LaunchDarklyFlag.HIDE_ITEMS_FROM_NUTRITION_INFO]: Partial<typeof defaultItemNutritionInfoToHide>;
  [LaunchDarklyFlag.LLTW_EARNING_PERIOD]: { epochTimeStampStart: number; epochTimeStampEnd: number };
  [LaunchDarklyFlag.LLTW_ROUND_START_TIMESTAMP]: string;
  [LaunchDarklyFlag.MY_ACCOUNT_FIELDS_VARIATIONS]: Partial<typeof defaultMyAccountFieldsVariation>;
  /** The tabs, first to last; texts outside `OrderLocatorTab` may be among them. */
  [LaunchDarklyFlag.ORDER_LOCATOR_TABS]: Record<string, string>;
  [LaunchDarklyFlag.PAYMENT_FIELD_VARIATIONS]: Partial<typeof defaultPaymentFieldVariation>;
  [LaunchDarklyFlag.RADIUS_FOR_STORE_LOCATOR]: number;
  [LaunchDarklyFlag.RESET_CART_TIMEOUT_HRS]: number | string;
  [LaunchDarklyFlag.SIGN_UP_FIELDS_VARIATIONS]: Partial<typeof defaultSignUpFieldsVariation>;
  /** The buttons, first to last; texts outside `StoreCardButtonOptions` may be among them. */
  [LaunchDarklyFlag.STORE_CARD_BUTTON_OPTIONS]: Record<string, string>;
  [LaunchDarklyFlag.SUPPORTED_CARD_BRANDS_VARIATIONS]: string[];
  [LaunchDarklyFlag.TIERED_CATERING_DELIVERY_FEES]: TieredDeliveryFees;
  [LaunchDarklyFlag.TIERED_DELIVERY_FEES]: TieredDeliveryFees;
  [LaunchDarklyFlag.TIP_PERCENT_THRESHOLD_CENTS]: number;
  [LaunchDarklyFlag.WEATHER_DEFAULT_LOCATION]: Record<string, DefaultWeatherLocation>;
}

export type FlagValue<Flag extends LaunchDarklyFlag> = Flag extends keyof ValueByFlag
  ? ValueByFlag[Flag]
  : boolean;
