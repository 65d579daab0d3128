import { getDatasetName } from '../../config/environment';
import type { SelectedStore, SignedInUser } from '../flagContext';
import type { FlagUser } from './flagUser';

// What the flag service's user record holds of the app's state. Rules in the service read these names.

type Update = Partial<FlagUser>;

interface SignInDetails {
  email?: string | null;
  phoneNumber?: string | null;
}

export function describeSignedInUser({ cognitoId, vqLegacyCognitoId, details }: SignedInUser): Update {
  const { email, phoneNumber }: SignInDetails = details ?? {};
  return {
    ...(cognitoId && { key: cognitoId }),
    ...(email && { email }),
    anonymous: false,
    custom: { legacyId: vqLegacyCognitoId ?? undefined, phoneNumber: phoneNumber ?? undefined },
  };
}

export const describeStore = (store: SelectedStore | null): Update => ({
  custom: { storeId: store?._id ?? null, storeNumber: store?.number ?? null },
});

/** Rounded to about a kilometre. That is enough for regional flags, and a short walk causes no update. */
export const describeLocation = ({ lat, lng }: { lat: number; lng: number }): Update => ({
  custom: { latitude: Number(lat.toFixed(2)), longitude: Number(lng.toFixed(2)) },
});

export const describeLocale = ({ language, region }: { language: string; region: string }): Update => ({
  country: region,
  custom: { language, sanityDataset: getDatasetName(region) },
});

/** `key` and `email` are fields of the user record. Everything else is a custom attribute. */
export function describeAttributes(attributes: object): Update {
  const { key, email, ...custom } = attributes as Update;
  return { ...(key && { key }), ...(email && { email }), custom };
}
