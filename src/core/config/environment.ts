/*
 * Answers questions about the running build: its stage, brand and platform, and its configuration
 * values and keys, optionally by region. Everything comes from the settings resolved at startup.
 * Functions read those settings at each call, whereas the plain flags are worked out once, when
 * the module loads. Configuration values and API keys share one lookup, which lets a regional
 * entry override the general one.
 */
import { Platform } from 'react-native';
import { isRecord } from '../utils/general';
import { settings } from './settings';

export const ORXEnv = { PROD: 'prod', DEV: 'dev', TEST: 'test' } as const;
export const ORXPlatform = { APP: 'app', KIOSK: 'kiosk', WEB: 'web' } as const;
export type ORXPlatform = (typeof ORXPlatform)[keyof typeof ORXPlatform];
export const ORXBrand = { VN: 'vn', YRP: 'yrp', ZMR: 'zmr', VQ: 'vq', JNV: 'jnv' } as const;
export const GraphQLEnv = { TEST: 'test', LOCAL: 'local' } as const;

export const env = () => settings.stage;
export const brand = () => settings.brand;
/**
 * The setting is a plain text and isn't checked here; with a value outside ORXPlatform, the three
 * platform flags are all false.
 */
export const platform = () => settings.platform as ORXPlatform;
export const fullBrandName = () => settings.fullBrandName;
export const welcomeEmailDomain = () => settings.welcomeEmailDomain;
export const sanityDataset = () => settings.contentDataset;
export const graphqlEnv = () => settings.graphqlEnv;
export const graphqlGatewayEnv = () => settings.graphqlGatewayEnv;

/**
 * Fixed at import: replacing the stage in the settings later changes env() but not these flags.
 */
export const isProduction = env() === ORXEnv.PROD;
export const isTest = env() === ORXEnv.TEST;
/**
 * The test stage is local for the settings' defaults but doesn't count as local development here.
 */
export const isLocalDev = env() === ORXEnv.DEV || env() === 'localdev';
export const isNative = platform() === ORXPlatform.APP;
export const isWeb = platform() === ORXPlatform.WEB;
export const isKiosk = platform() === ORXPlatform.KIOSK;

/** Asks for the web product, which doesn't exist: false in every build, also in Chromium. */
export const isWebPlatform = () => isWeb;
export const isIOS = () => Platform.OS === 'ios';
/**
 * Needs both: the system alone doesn't say that this build is the app.
 */
export const isNativeIOS = () => isNative && isIOS();
export const isMobile = () => isNative;

/** The content system's dataset, which each region has of its own. */
export const getDatasetName = (region?: string) =>
  region ? `${sanityDataset()}_${region.toLowerCase()}` : sanityDataset().toLowerCase();

interface ConfigQuery<T> {
  key: string;
  region?: string | undefined;
  defaultValue?: T;
}

/**
 * The region is upper-cased, so 'ca' finds the entry 'CA'; an unknown region simply leaves the
 * general value.
 */
function lookUp<T>(
  everywhere: Record<string, unknown>,
  byRegion: Record<string, Record<string, unknown> | undefined>,
  { key, region, defaultValue }: ConfigQuery<T>,
): T {
  const general = everywhere[key];
  const regional = region ? byRegion[region.toUpperCase()]?.[key] : undefined;
  // General { search: 'wide', unit: 'mi' } with regional { unit: 'km' } gives { search: 'wide',
  // unit: 'km' }, a new object at each call. The merge is one level deep, and if either side isn't
  // a record the regional value replaces the general one whole.
  const value = isRecord(general) && isRecord(regional) ? { ...general, ...regional } : (regional ?? general);
  // The default steps in only for null or undefined, so a configured false, 0 or empty text
  // stands.
  return (value ?? defaultValue) as T;
}

/** A value of the configuration. For a record, the region's fields are merged over the general ones. */
export const getConfigValue = <T>(query: ConfigQuery<T> & { defaultValue: T }): T =>
  lookUp(settings.config, settings.regionalConfig, query);

/**
 * Unlike getConfigValue it doesn't require a default, so the result can be undefined.
 */
export const getApiKey = (query: ConfigQuery<string>): string | undefined =>
  lookUp<string | undefined>(settings.apiKeys, settings.regionalApiKeys, query);
