import type { AuthUser, UserInfoChanges } from './authUser';

// How analytics, marketing and their like know a guest.

/** Older guests keep the name that they had in the former identity pool. */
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
