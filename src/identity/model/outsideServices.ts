import type { AuthUser, UserInfoChanges } from './authUser';

// How analytics and marketing services identify a guest.

/** Guests from the time of the former identity pool keep the id that they had there. */
export const getCustomerId = ({ cognitoId, vqLegacyCognitoId }: AuthUser) =>
  vqLegacyCognitoId ? `us-east-1:${vqLegacyCognitoId}` : cognitoId;

/** Favourite stores go out as the text of their numbers. */
export const describeForAnalytics = <Details extends Pick<UserInfoChanges, 'favoriteStores'>>(
  details: Details,
) => ({
  ...details,
  favoriteStores:
    details.favoriteStores && JSON.stringify(details.favoriteStores.map(({ storeNumber }) => storeNumber)),
});
