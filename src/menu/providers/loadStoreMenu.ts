/*
 * Asks for one store's menu in one service mode and indexes the entries for lookup. The query
 * documents are imported on demand.
 */
import type { ApolloClient } from '@apollo/client';
import { indexStoreMenu } from '../model/availability/storeMenu';

export interface StoreMenuQuestion {
  region: string;
  storeId: string;
  serviceMode: 'DELIVERY' | 'PICKUP';
  /**
   * Chooses between the two queries and isn't sent as a variable.
   */
  withHours: boolean;
}

/** Past the normalised cache, where one store's prices would overwrite another's. */
export async function loadStoreMenu(client: ApolloClient, { withHours, ...where }: StoreMenuQuestion) {
  const documents = await import('@/api/gateway/generated/storeMenu');
  const request = { variables: { ...where, channel: 'MOBILE' }, fetchPolicy: 'no-cache' } as const;
  const entries = withHours
    ? (await client.query({ ...request, query: documents.StoreMenuWithConnectorHoursDocument })).data
        ?.storeMenuWithConnectorHours
    : (await client.query({ ...request, query: documents.StoreMenuDocument })).data?.storeMenu;
  // A missing list gives an index without entries, so callers needn't tell it from an empty menu.
  return indexStoreMenu(entries ?? []);
}
