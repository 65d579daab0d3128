import type { Page } from '@playwright/test';
import type { Backend } from '../../../backend/start.ts';
import { localApplicationServices } from '../../../src/core/config/localApplicationSettings.ts';
import { localFinancialConfig } from '../../../src/core/config/localFinancialSettings.ts';
import { localHomeConfig, localHomeServices } from '../../../src/core/config/localHomeSettings.ts';
import { localPaymentConfig, localPaymentUrls } from '../../../src/core/config/localPaymentSettings.ts';

/** Lets the exported app speak to the given servers in place of the ones on the usual ports. */
export const getAppSettings = ({ main, gateway, content, services }: Backend['addresses']) => ({
  graphqlEnv: 'journey',
  graphqlGatewayEnv: 'journey',
  services: {
    content,
    images: `${content}/images`,
    userPool: `${services}/user-pool`,
    flags: `${services}/flags`,
    analytics: `${services}/collect/analytics`,
    marketing: `${services}/collect/marketing`,
    maps: services,
    tracking: `${services}/tracking`,
    couriers: `${services}/couriers`,
    wordGame: `${services}/word-game/api`,
    shortLinks: `${services}/short-links`,
    updates: `${services}/updates`,
    ...localApplicationServices(services),
    supportChat: `${services}/support-chat`,
    ...localHomeServices(services),
    logs: `${services}/collect/logs`,
    traces: `${services}/collect/traces`,
  },
  config: {
    aws: { gqlApiUrl: `${main}/graphql`, gqlGatewayApiUrl: `${gateway}/graphql` },
    sanityProjectId: 'kelmlocal',
    restaurants: { validMobileOrderingEnvs: ['dev'] },
    urls: { webBaseUrl: 'http://localhost', ...localPaymentUrls(services) },
    ...localPaymentConfig(services),
    ...localHomeConfig(services),
    ...localFinancialConfig(services),
    datadog: { rum: {} },
  },
});

/** Adds settings to those with which the app is served. Call it before `goto`. */
export const addSettings = (page: Page, settings: object) =>
  page.addInitScript((added) => {
    const before = Reflect.get(globalThis, 'appSettings');
    let served: object | undefined;
    Object.defineProperty(globalThis, 'appSettings', {
      configurable: true,
      get: () => ({ ...served, ...before, ...added }),
      set: (value: object) => {
        served = value;
      },
    });
  }, settings);
