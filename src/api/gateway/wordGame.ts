/*
 * Fetches the word game's token from the gateway through a light client, which takes the guest's
 * token from the current session.
 */
import { brand, env } from '@/core/config/environment';
import { loadRegion } from '@/core/locale/localeInference';
import { getCurrentSession } from '@/core/session/session';
import { apiConfig } from '../apiConfig';
import { Header } from '../headers';
import { createLightClient, getExchanges } from '../lightClient';
import { GetWordGameJwtDocument } from './generated/wordGameToken';

export const wordGame = {
  /** The signed-in guest's token for the game's own service. */
  async getGameJwt() {
    // Built anew for each call, so address and region are those of the moment.
    const client = createLightClient({
      url: apiConfig.endpoints.graphql.gateway({ env: env(), brand: brand() }),
      headers: { [Header.REGION]: loadRegion() },
      exchanges: getExchanges(async () => (await getCurrentSession())?.idToken),
    });
    const { data, error } = await client.send(GetWordGameJwtDocument);
    // `send` reports failures as a value, so this turns them into a rejection.
    if (error) throw error;
    return { wordGameJwt: data?.wordGameJwt };
  },
};
