/*
 * Converts user details between the server's shape and the app's. Reading goes through
 * configUserDetails, which fills gaps so that forms needn't deal with missing texts; writing goes
 * through toUpdateInput, which drops or renames members for the update mutation. Preferences are
 * merged separately, into a whole new list. The functions keep no state and leave their arguments
 * unchanged.
 */
import type { UpdateUserDetailsInput } from '@/api/main/generated/schema';
import type { UserDetailsFragment } from '@/api/main/generated/user';
import type { CommunicationPreference, UserDetails, UserInfoChanges } from './authUser';

/** The texts of yes-or-no preferences. */
export const BooleanAsString = { True: 'true', False: 'false' } as const;

/**
 * An empty list counts as missing too: its length of 0 gives null, so a reader can't tell the two
 * apart.
 */
const listOrNull = <Entry>(list: Entry[] | null | undefined) => (list?.length ? list : null);

/** Replaces missing texts by empty ones, which forms rely on, and missing lists by null. */
export const configUserDetails = (details: Partial<UserDetailsFragment>): UserDetails => ({
  dob: details.dob || '',
  email: details.email || '',
  name: details.name || '',
  phoneNumber: details.phoneNumber || '',
  isoCountryCode: details.isoCountryCode || '',
  zipcode: details.zipcode || '',
  defaultAccountIdentifier: details.defaultAccountIdentifier || '',
  defaultFdAccountId: details.defaultFdAccountId || '',
  defaultPaymentAccountId: details.defaultPaymentAccountId || '',
  defaultScanAndPayAccountIdentifier: details.defaultScanAndPayAccountIdentifier || '',
  ltldPassedSkillsTestTimestamp: details.ltldPassedSkillsTestTimestamp || '',
  ltldFailedSkillsTestTimestamp: details.ltldFailedSkillsTestTimestamp || '',
  communicationPreferences: listOrNull(details.communicationPreferences),
  favoriteStores: listOrNull(details.favoriteStores),
  deliveryAddresses: listOrNull(details.deliveryAddresses),
  emailVerified: details.emailVerified,
  phoneVerified: details.phoneVerified,
  promotionalEmails: details.promotionalEmails,
  defaultReloadAmt: details.defaultReloadAmt,
  autoReloadEnabled: details.autoReloadEnabled,
  autoReloadThreshold: details.autoReloadThreshold,
  loyaltyTier: details.loyaltyTier,
  showVqLoyaltyOnboarding: details.showVqLoyaltyOnboarding,
});

/** Picks what the server's update accepts. The other changes have mutations of their own. */
export function toUpdateInput(changes: UserInfoChanges): UpdateUserDetailsInput {
  // The members named here are taken out so that they stay behind; whatever isn't named flows into
  // the input. A new kind of change that the update doesn't accept has to be named here as well.
  const {
    agreesToTermsOfService,
    defaultCheckoutPaymentMethodId,
    defaultReloadPaymentMethodId,
    email,
    emailVerified,
    phoneVerified,
    deliveryAddresses,
    ...input
  } = changes;
  // The test is for undefined and not for emptiness: a key is left out when the change isn't
  // there, while null or an empty text would still be sent as a value.
  return {
    ...input,
    ...(defaultCheckoutPaymentMethodId !== undefined && {
      defaultAccountIdentifier: defaultCheckoutPaymentMethodId,
    }),
    ...(defaultReloadPaymentMethodId !== undefined && {
      defaultPaymentAccountId: defaultReloadPaymentMethodId,
    }),
  };
}

/** Changes some preferences and keeps the others. */
export const mergePreferences = (
  current: readonly CommunicationPreference[] | null | undefined,
  changes: readonly CommunicationPreference[],
): CommunicationPreference[] => [
  ...(current ?? []).filter(({ id }) => !changes.some((change) => change.id === id)),
  ...changes,
];
