import type { IsoCountryCode } from '@/api/main/generated/schema';
import type { GetMeQuery } from '@/api/main/generated/user';

export interface SavedDeliveryAddress {
  addressLine1?: string | null;
  addressLine2?: string | null;
  city?: string | null;
  country?: string | null;
  phoneNumber?: string | null;
  route?: string | null;
  state?: string | null;
  streetNumber?: string | null;
  zip?: string | null;
  latitude?: number | null;
  longitude?: number | null;
}

export interface CommunicationPreference {
  id: string;
  /** "true" or "false" where the question is yes or no. */
  value: string;
}

export interface FavoriteStore {
  storeId: string;
  storeNumber: string;
}

export interface UserDetails {
  name: string;
  dob: string;
  phoneNumber: string;
  phoneVerified?: boolean | null;
  email: string;
  emailVerified?: boolean | null;
  promotionalEmails?: boolean | null;
  isoCountryCode: string;
  zipcode: string;
  /** The payment method for orders. */
  defaultAccountIdentifier: string;
  defaultFdAccountId: string;
  /** The payment method that reloads the KelmCard. */
  defaultPaymentAccountId?: string | null;
  defaultScanAndPayAccountIdentifier: string;
  /** Cents. */
  defaultReloadAmt?: number | null;
  autoReloadEnabled?: boolean | null;
  autoReloadThreshold?: number | null;
  deliveryAddresses: SavedDeliveryAddress[] | null;
  communicationPreferences: CommunicationPreference[] | null;
  favoriteStores: FavoriteStore[] | null;
  loyaltyTier?: string | null;
  /** Milliseconds since 1970, as text. */
  ltldPassedSkillsTestTimestamp: string;
  ltldFailedSkillsTestTimestamp: string;
  showVqLoyaltyOnboarding?: boolean | null;
}

type PurchasedItem = GetMeQuery['me']['uniquePurchasedItems'][number];

export interface AuthUser {
  cognitoId: string;
  /** The guest's id in the chain's former identity pool. */
  vqLegacyCognitoId?: string | null;
  details: UserDetails;
  /** In the servers' form, newest first. */
  uniquePurchasedItems: PurchasedItem[];
}

/** What forms hand over to be saved. */
export type UserInfoChanges = Partial<Omit<UserDetails, 'isoCountryCode'>> & {
  isoCountryCode?: IsoCountryCode;
  agreesToTermsOfService?: boolean;
  /** The ids of the payment methods that become the default ones. */
  defaultCheckoutPaymentMethodId?: string;
  defaultReloadPaymentMethodId?: string;
};

export const NUM_RECENT_PURCHASED_ITEMS = 10;

/**
 * The variables of the query for the user record. Use these for every refetch: other variables would fill another
 * cache entry, and the auth provider wouldn't see the answer.
 */
export const getMeVariables = (shouldUniqueByModifiers: boolean | undefined) => ({
  customInput: { shouldUniqueByModifiers },
  numUniquePurchasedItems: NUM_RECENT_PURCHASED_ITEMS,
});
