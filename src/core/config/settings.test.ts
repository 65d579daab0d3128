/*
 * Checks how a build's settings are resolved: a release must bring its own servers, and a local
 * stage may lean on the local ones. Most cases call the resolver directly, while one loads the
 * modules afresh to see the addresses that they compute on import.
 */
import { resolveSettings } from './settings';

/**
 * Holds each value that the release check requires and little else, so dropping one is enough to
 * make a build fail.
 */
const release = {
  stage: 'prod',
  services: { content: 'https://content', images: 'https://images', userPool: 'https://pool' },
  config: {
    aws: { gqlApiUrl: 'https://main', gqlGatewayApiUrl: 'https://gateway', userPoolClientId: 'client' },
    sanityProjectId: 'p1',
    restaurants: { validMobileOrderingEnvs: ['live'] },
    urls: { webBaseUrl: 'https://web' },
  },
} as const;

it('gives a release nothing of the local servers', () => {
  const settings = resolveSettings(release, false);
  // The two GraphQL environments follow the stage, while the brand still comes from the shared
  // defaults.
  expect(settings).toMatchObject({ graphqlEnv: 'prod', graphqlGatewayEnv: 'prod', brand: 'vq' });
  // Searching the whole text also catches a local address in a field that nobody thought to list.
  expect(JSON.stringify(settings)).not.toMatch(/local|"dev"/);
});

// A missing stage ends the check at once, so it is the sole fault named. Otherwise the faults are
// gathered into one sentence, missing values first.
it.each([
  [{}, 'stage is missing.'],
  [{ config: release.config }, 'stage is missing.'],
  [
    { ...release, services: { content: 'http://content', images: 'https://images' } },
    'services.userPool is missing, services.content is not https.',
  ],
  [{ ...release, graphqlEnv: 'local' }, 'graphqlEnv names the local servers.'],
])('refuses a release with %j', (given, sentence) => {
  // Given a text, toThrow looks for it within the message, so the opening words needn't be
  // repeated.
  expect(() => resolveSettings(given, false)).toThrow(sentence);
});

it('finds the local servers where the development server is', () => {
  // The local address is computed when the settings module loads, so the module cache is emptied
  // and the mocks are set before the first require.
  jest.resetModules();
  jest.doMock('@/platform/build/buildSettings', () => ({ readBuildSettings: () => ({}) }));
  jest.doMock('@/platform/build/developmentHost', () => ({ getDevelopmentHost: () => '192.168.1.7' }));
  expect(require('./settings').getServiceAddress('flags')).toBe('http://192.168.1.7:3004/flags');
  expect(require('@/api/endpoints').getGraphqlApiUrl()).toBe('http://192.168.1.7:3001/graphql');
});

it('lets a local stage name other servers, and keeps the defaults beside them', () => {
  const aws = { gqlApiUrl: 'https://main' };
  // Only the main API is named, so only graphqlEnv takes the stage; the gateway stays 'local' and
  // the default client id survives beside the new address.
  expect(resolveSettings({ stage: 'dev', config: { aws } }, true)).toMatchObject({
    graphqlEnv: 'dev',
    graphqlGatewayEnv: 'local',
    config: { aws: { ...aws, userPoolClientId: 'hostclient' }, sanityProjectId: 'kelmlocal' },
  });
});
