import type { ApolloClient } from '@apollo/client';
import { PosDataDocument, type PosDataQuery } from '@/api/content/generated/restaurants';
import { PlusDataDocument } from '@/api/gateway/generated/storeMenu';
import { parseStringifiedJSON } from '@/core/utils/encoding';
import { haveSameValues } from '@/core/utils/general';
import { createObservable } from '@/core/utils/observable';
import { transformPlus } from '@/menu/model/pricing/plu';
import type { PriceMap } from '../storeContext';

/**
 * The prices are loaded when the guest presses a store's card, and needed again a moment later when the store is
 * selected.
 */
const FRESH_FOR_MS = 30_000;

export interface PosData {
  posData: PriceMap | null;
}

export interface PriceRequest {
  restaurantPosDataId: string;
  storeNumber: string;
  isDelivery: boolean;
  /** Whether the gateway answers, not the content system. */
  isFromGateway: boolean;
  contentUri: string;
}

interface PriceList {
  data?: PosData;
  loadedAt?: number;
  hasFailed?: boolean;
}

export const priceListKey = ({ restaurantPosDataId, storeNumber, isDelivery }: PriceRequest) =>
  `${storeNumber} ${restaurantPosDataId} ${isDelivery ? 'delivery' : 'pickup'}`;

export const getRestaurantPosDataPlus = (reply: PosDataQuery | undefined, isDelivery: boolean) =>
  (isDelivery && reply?.RestaurantPosData?.deliveryPLUs) || reply?.RestaurantPosData?.plus;

async function askGateway(client: ApolloClient, { storeNumber, isDelivery }: PriceRequest): Promise<PosData> {
  const { data } = await client.query({
    query: PlusDataDocument,
    variables: { storeId: storeNumber, serviceMode: isDelivery ? 'DELIVERY' : 'PICKUP' },
    fetchPolicy: 'no-cache',
  });
  return { posData: Object.fromEntries((data?.plus ?? []).map(({ plu, price }) => [plu, Number(price)])) };
}

async function askContentSystem(client: ApolloClient, request: PriceRequest): Promise<PosData> {
  const { data } = await client.query({
    query: PosDataDocument,
    variables: { id: request.restaurantPosDataId },
    context: { uri: request.contentUri },
    fetchPolicy: 'no-cache',
  });
  const value = getRestaurantPosDataPlus(data, request.isDelivery);
  if (!value) return { posData: null };
  return { posData: transformPlus(parseStringifiedJSON<PriceMap>({ value, defaultValue: {} }) ?? {}) };
}

/** Stores the lists by store and mode, so that a late answer can't replace another store's prices. */
function createPriceLists(client: ApolloClient) {
  const { get, set, subscribe } = createObservable(new Map<string, PriceList>());
  const update = (key: string, changes: PriceList) =>
    set(new Map(get()).set(key, { ...get().get(key), ...changes }));

  /** Quietly, an earlier failure stays on show until there is an answer. */
  async function load(request: PriceRequest, isQuiet = false): Promise<PosData> {
    const key = priceListKey(request);
    if (!isQuiet && get().get(key)?.hasFailed) update(key, { hasFailed: false });
    try {
      const answer = await (request.isFromGateway ? askGateway : askContentSystem)(client, request);
      // Keeps the old record if the prices are the same, because a new one would filter the whole menu again.
      const known = get().get(key)?.data;
      const data = known && haveSameValues(known, answer) ? known : answer;
      update(key, { data, loadedAt: Date.now(), hasFailed: false });
      return data;
    } catch (error) {
      update(key, { hasFailed: true });
      throw error;
    }
  }

  return {
    load,
    subscribe,
    read: (key: string) => get().get(key),
    readFresh(key: string) {
      const list = get().get(key);
      return Date.now() - (list?.loadedAt ?? 0) < FRESH_FOR_MS ? list?.data : undefined;
    },
  };
}

const byClient = new WeakMap<ApolloClient, ReturnType<typeof createPriceLists>>();

export function getPriceLists(client: ApolloClient) {
  const lists = byClient.get(client) ?? createPriceLists(client);
  byClient.set(client, lists);
  return lists;
}
