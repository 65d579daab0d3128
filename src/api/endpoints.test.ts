/*
 * Checks which address is chosen for each API from the shared `settings` object. The tests
 * overwrite its entries, and the saved copy is put back after each one.
 */
import { settings } from '@/core/config/settings';
import { getSanityEndpoints, inRegion } from './content-system/sanityEndpoints';
import { getGraphqlApiUrl, getGraphqlGatewayApiUrl } from './endpoints';

describe('addresses', () => {
  // A deep copy, so later changes to nested settings can't reach it.
  const original = structuredClone(settings);
  afterEach(() => Object.assign(settings, original));

  it.each([
    [
      'test',
      'test',
      'http://localhost:3001/graphql',
      'https://dev-vn-gateway.api.kelmdallowby.example/graphql',
    ],
    ['local', 'local', 'http://localhost:3001/graphql', 'http://localhost:3002/graphql'],
    ['prod', 'dev', 'http://main', 'https://prod-vq-gateway.api.kelmdallowby.example/graphql'],
  ])('of the main API in "%s" and of the gateway in "%s"', (graphqlEnv, graphqlGatewayEnv, main, gateway) => {
    // The empty gateway address forces the fallback: the last row gets its main address from here
    // but a built one for the gateway, with the main API's stage `prod` rather than `dev`.
    const aws = { gqlApiUrl: 'http://main', gqlGatewayApiUrl: '' };
    Object.assign(settings, { graphqlEnv, graphqlGatewayEnv, config: { aws } });
    expect([getGraphqlApiUrl(), getGraphqlGatewayApiUrl()]).toEqual([main, gateway]);
  });

  it('of the content system, by region and cache', () => {
    Object.assign(settings, {
      contentDataset: 'Content',
      services: { content: 'https://{projectId}.live', contentCdn: 'https://{projectId}.cdn' },
    });
    const source = { region: 'CA', useCdn: true, sanityProjectId: 'p1' };
    expect(getSanityEndpoints(source)).toEqual({
      graphql: 'https://p1.cdn/v1/graphql/Content_ca/default',
      graphqlV2: 'https://p1.cdn/v1/graphql/Content_ca/gen2',
      groq: 'https://p1.cdn/v1/data/query/Content_ca',
    });
    // With no region the dataset is plain `content`; `inRegion` then has to yield `Content_us`,
    // with the capital restored.
    const elsewhere = getSanityEndpoints({ ...source, region: undefined, useCdn: false });
    expect(elsewhere.graphql).toBe('https://p1.live/v1/graphql/content/default');
    expect(inRegion(elsewhere.graphql, 'US')).toBe('https://p1.live/v1/graphql/Content_us/default');
  });
});
