/*
 * Checks which main server address `apiConfig` gives for a named stage and which for a local one.
 */
import { apiConfig } from './apiConfig';
import { getGraphqlApiUrl } from './endpoints';

it('sends the light clients to their stage’s main server, and from a local stage to the local one', () => {
  const { wl } = apiConfig.endpoints.graphql;

  expect(wl({ env: 'staging', brand: 'vq' })).toBe('https://staging-vq.api.kelmdallowby.example/graphql');
  expect(wl({ env: 'test', brand: 'vq' })).toBe(getGraphqlApiUrl());
});
