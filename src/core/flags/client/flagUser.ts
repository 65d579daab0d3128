import { randomUUID } from 'expo-crypto';
import { getRuntimeVersion, getUpdateId } from '@/platform/build/buildInfo';
import { getAppVersion, getSystemName } from '@/platform/device/deviceInfo';
import { getDatasetName, platform } from '../../config/environment';
import { loadLanguage, loadRegion } from '../../locale/localeInference';
import { isRecord } from '../../utils/general';

/** The user as the flag service knows it. Rules for who sees what read these fields. */
export interface FlagUser {
  key: string;
  anonymous?: boolean;
  /** Attributes that the service uses but doesn't keep. */
  privateAttributeNames?: string[];
  custom?: Record<string, unknown>;
  country?: string;
  email?: string;
  [attribute: string]: unknown;
}

type Attributes = Record<string, unknown>;

/** Merges nested records field by field; later values win, and missing ones count for nothing. */
export function mergeAttributes<Merged extends object>(...records: object[]): Merged {
  const merged: Attributes = {};
  for (const record of records) {
    for (const [name, value] of Object.entries(record)) {
      const earlier = merged[name];
      if (value === undefined) continue;
      merged[name] = isRecord(value) ? mergeAttributes(isRecord(earlier) ? earlier : {}, value) : value;
    }
  }
  return merged as Merged;
}

function trimTexts(value: unknown): unknown {
  if (typeof value === 'string') return value.trim();
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, trimTexts(field)]));
}

/** Trims every text, lists turning into records by position. An empty e-mail is left out. */
export function normalizeUserAttributes(attributes: object): Partial<FlagUser> {
  const { email, ...others } = trimTexts(attributes) as Partial<FlagUser>;
  return email ? { ...others, email: email.toLowerCase() } : others;
}

export const createAnonymousUser = (): FlagUser => ({ key: randomUUID(), anonymous: true });

/** What the app itself tells of the device and the build. */
export function createAppAttributes(deviceId: string): Partial<FlagUser> {
  const mobileOS = getSystemName();
  const appShellVersion = getAppVersion();
  const country = loadRegion();
  return {
    privateAttributeNames: ['email', 'firstName', 'lastName', 'name', 'dateOfBirth', 'phoneNumber'],
    custom: {
      host: 'NATIVE_APP',
      platform: platform(),
      device_id: deviceId,
      // The service's rules were written for this text; Android phones send it too.
      userClient: 'IOS',
      appVersion: getRuntimeVersion(),
      appFlowBuildId: getUpdateId() ?? '',
      language: loadLanguage(),
      sanityDataset: getDatasetName(country),
      mobileOS,
      appShellVersion,
    },
    country,
  };
}
