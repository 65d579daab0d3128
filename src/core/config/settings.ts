/*
 * Resolves the settings that the whole app runs with, once, when the module loads. What the build
 * supplies is checked first and then laid over one of two bases: the full local defaults for a
 * local stage, or the same defaults emptied of servers, configuration and keys for the others. The
 * result is a shared object that other modules read directly or through small accessors.
 */
import { readBuildSettings } from '@/platform/build/buildSettings';
import { getDevelopmentHost } from '@/platform/build/developmentHost';
import { localApplicationServices } from './localApplicationSettings';
import { localFinancialConfig } from './localFinancialSettings';
import { localHomeConfig, localHomeServices } from './localHomeSettings';
import { localPaymentConfig, localPaymentUrls } from './localPaymentSettings';
import { checkReleaseSettings, isLocalStage } from './releaseSettings';
import type { Stage } from './stages';

/** Values that a region may replace, field by field. */
type ConfigRecord = Record<string, unknown>;

/**
 * The build may supply any part of this; resolveSettings fills in the rest.
 */
export interface Settings {
  stage: Stage;
  brand: string;
  platform: string;
  fullBrandName: string;
  welcomeEmailDomain: string;
  contentDataset: string;
  graphqlEnv: string;
  graphqlGatewayEnv: string;
  /** Addresses of outside services, by name. Without an address a service stays silent. */
  services: Record<string, string | undefined>;
  config: ConfigRecord;
  /**
   * Keys are regions in upper case, because the lookup upper-cases the region before it searches.
   */
  regionalConfig: Record<string, ConfigRecord | undefined>;
  apiKeys: ConfigRecord;
  regionalApiKeys: Record<string, ConfigRecord | undefined>;
}

/** Where the local servers run, without a port. */
export const LOCAL = `http://${getDevelopmentHost() ?? 'localhost'}`;

/** What the local stages run with, unless the build says otherwise. */
const localSettings: Settings = {
  stage: 'dev',
  brand: 'vq',
  platform: 'app',
  fullBrandName: 'Kelm Dallowby',
  welcomeEmailDomain: 'dev',
  contentDataset: 'kelm',
  graphqlEnv: 'local',
  graphqlGatewayEnv: 'local',
  services: {
    content: `${LOCAL}:3003`,
    images: `${LOCAL}:3003/images`,
    userPool: `${LOCAL}:3004/user-pool`,
    flags: `${LOCAL}:3004/flags`,
    analytics: `${LOCAL}:3004/collect/analytics`,
    mobileAnalytics: `${LOCAL}:3004/collect/mobileAnalytics`,
    marketing: `${LOCAL}:3004/collect/marketing`,
    maps: `${LOCAL}:3004`,
    tracking: `${LOCAL}:3004/tracking`,
    couriers: `${LOCAL}:3004/couriers`,
    wordGame: `${LOCAL}:3004/word-game/api`,
    ...localApplicationServices(`${LOCAL}:3004`),
    shortLinks: `${LOCAL}:3004/short-links`,
    supportChat: `${LOCAL}:3004/support-chat`,
    ...localHomeServices(`${LOCAL}:3004`),
    logs: `${LOCAL}:3004/collect/logs`,
    traces: `${LOCAL}:3004/collect/traces`,
  },
  config: {
    aws: {
      gqlApiUrl: `${LOCAL}:3001/graphql`,
      gqlGatewayApiUrl: `${LOCAL}:3002/graphql`,
      userPoolClientId: 'hostclient',
    },
    sanityProjectId: 'kelmlocal',
    shortLinkHosts: ['go.kelmdallowby.example'],
    bringg: { region: 'local' },
    restaurants: { validMobileOrderingEnvs: ['dev'] },
    urls: { webBaseUrl: `${LOCAL}:8081`, ...localPaymentUrls(`${LOCAL}:3004`) },
    ...localPaymentConfig(`${LOCAL}:3004`),
    ...localHomeConfig(`${LOCAL}:3004`),
    ...localFinancialConfig(`${LOCAL}:3004`),
    datadog: { rum: {} },
  },
  regionalConfig: {
    CA: { timeFormat: 'h:mm aaaa' },
    US: { timeFormat: 'h:mm aaaa' },
  },
  apiKeys: {
    launchDarklyMobileKey: 'local',
    googleMaps: 'local',
    googleMapsIOS: 'local',
    radar: 'local',
    bringg: 'local',
  },
  regionalApiKeys: {},
};

/**
 * Lays a build's values over the local ones. Apart from config, a field that the build gives
 * replaces the default whole: naming one service drops the other local services.
 */
function overLocalDefaults(given: Partial<Settings>): Settings {
  // Taken out first because aws is merged one level deeper than the rest of config. With only
  // gqlApiUrl given, the local gateway address and client id remain, whereas a given urls record
  // would replace the local one entirely.
  const aws = (given.config?.aws ?? {}) as ConfigRecord;
  // The order matters: naming an API's address moves its environment from 'local' to the build's
  // stage, and an environment that the build states itself comes later and wins.
  return {
    ...localSettings,
    ...(aws.gqlApiUrl !== undefined && { graphqlEnv: given.stage }),
    ...(aws.gqlGatewayApiUrl !== undefined && { graphqlGatewayEnv: given.stage }),
    ...given,
    config: {
      ...localSettings.config,
      ...given.config,
      aws: { ...(localSettings.config.aws as object), ...aws },
    },
  };
}

/**
 * Fails if a build lacks settings. Only development bundles may run without any, and only the local stages fall back
 * on the local servers.
 */
export function resolveSettings(given: Partial<Settings>, isDevelopmentBundle: boolean): Settings {
  // An empty object passes unchecked in a development bundle and then runs as stage 'dev'. As soon
  // as one value is given the check runs, and it insists on a stage.
  if (!isDevelopmentBundle || Object.keys(given).length > 0) checkReleaseSettings(given);
  const { stage = localSettings.stage } = given;
  // The local defaults are returned whole only here; anything below is a stage that needs servers
  // of its own.
  if (isLocalStage(stage)) return overLocalDefaults(given);
  // Defaults derived from the stage: 'qa' gives 'qa' for all three, unless the build sets them.
  const byStage = { welcomeEmailDomain: stage, graphqlEnv: stage, graphqlGatewayEnv: stage };
  // The empty records wipe the local addresses and keys before the given values are applied, so a
  // service that the build leaves out has no address instead of a local one. The regional
  // configuration isn't emptied, so its time formats hold here too unless the build replaces them.
  return {
    ...localSettings,
    ...byStage,
    services: {},
    config: {},
    apiKeys: {},
    regionalApiKeys: {},
    ...given,
  };
}

/**
 * Runs on import, so settings that fail the check throw before any importing module can use them.
 */
export const settings = resolveSettings(readBuildSettings<Settings>(), __DEV__);

/** The address of an outside service, or nothing when this build has none. */
export const getServiceAddress = (name: string): string | undefined => settings.services[name];
