/*
 * Runs the store queries in two layers. StoreLocatorProvider sends a document and hands back its
 * data, letting errors through, and StoreLocator reduces that data to lists and turns a failure
 * into null. The delivery lookup is the exception: it passes through both layers unchanged, so its
 * caller must handle a rejection. The instance at the end joins the layers to the default client
 * and is the one that the search hook uses.
 */
import type { ApolloClient } from '@apollo/client';
import type { DeliveryWaypointInput, FilterRestaurantType, Platform } from '@/api/main/generated/schema';
import { defaultClient } from './defaultClient';
import {
  GetAllRestaurantsByLocationDocument,
  GetDeliveryRestaurantDocument,
  GetRestaurantsDocument,
  GetRestaurantsForListDocument,
  type LocationSearch,
  type RestaurantNode,
  type RestaurantSearch,
} from './documents';

/**
 * The searches that use this ask the server each time, though Apollo still writes the answers to
 * its cache.
 */
const fetchPolicy = 'network-only';

/** Runs the documents and gives their data. Failures reach the caller. */
export class StoreLocatorProvider {
  client: ApolloClient;

  constructor(client: ApolloClient) {
    this.client = client;
  }

  async getRestaurants(variables: RestaurantSearch) {
    return (await this.client.query({ query: GetRestaurantsDocument, variables, fetchPolicy })).data;
  }

  async getRestaurantsForList(variables: RestaurantSearch) {
    return (await this.client.query({ query: GetRestaurantsForListDocument, variables, fetchPolicy })).data;
  }

  async getAllRestaurantsByLocation(variables: LocationSearch) {
    return (await this.client.query({ query: GetAllRestaurantsByLocationDocument, variables, fetchPolicy }))
      .data;
  }

  async getDeliveryRestaurant(dropoff: DeliveryWaypointInput, searchRadius: number, platform: Platform) {
    return (
      await this.client.query({
        query: GetDeliveryRestaurantDocument,
        variables: { dropoff, platform, searchRadius },
      })
    ).data;
  }
}

/** Null after a failure, as opposed to a search that found nothing. */
export type NodeList = RestaurantNode[] | null | undefined;
export type StoresByLocation = Record<FilterRestaurantType, NodeList>;

/**
 * Waits for the request and reads the lists out of its data. The reading happens inside the try as
 * well, so an error thrown there also ends in a warning and the fallback.
 */
async function unwrap<Data, Result>(
  request: Promise<Data | undefined>,
  read: (data: Data) => Result,
  afterFailure: Result,
) {
  try {
    const data = await request;
    // A query can resolve without data. Throwing sends that case down the same path as a
    // rejection, so it isn't mistaken for an empty result.
    if (!data) throw new Error('The store search was answered without data');
    return read(data);
  } catch (error) {
    console.warn(error);
    return afterFailure;
  }
}

/** Gives the provider's answers as plain lists. Its three searches never reject. */
export class StoreLocator {
  storeLocatorProvider: StoreLocatorProvider;

  constructor(storeLocatorProvider: StoreLocatorProvider) {
    this.storeLocatorProvider = storeLocatorProvider;
  }

  /**
   * An answer whose restaurants field is null gives undefined, which stays distinct from the null
   * of a failure.
   */
  getRestaurants(search: RestaurantSearch): Promise<NodeList> {
    return unwrap(
      this.storeLocatorProvider.getRestaurants(search),
      (data): NodeList => data.restaurants?.nodes,
      null,
    );
  }

  getRestaurantsForList(search: RestaurantSearch): Promise<NodeList> {
    return unwrap(
      this.storeLocatorProvider.getRestaurantsForList(search),
      (data): NodeList => data.restaurants?.nodes,
      null,
    );
  }

  /**
   * The three lists share one request, so a failure makes all of them null at once. In an answer
   * that did arrive, a list that is missing is undefined and leaves the others intact.
   */
  getAllRestaurantsByLocation(search: LocationSearch): Promise<StoresByLocation> {
    return unwrap(
      this.storeLocatorProvider.getAllRestaurantsByLocation(search),
      ({ FAVORITE, NEARBY, RECENT }): StoresByLocation => ({
        FAVORITE: FAVORITE?.nodes,
        NEARBY: NEARBY?.nodes,
        RECENT: RECENT?.nodes,
      }),
      { FAVORITE: null, NEARBY: null, RECENT: null },
    );
  }

  getDeliveryRestaurant(dropoff: DeliveryWaypointInput, searchRadius: number, platform: Platform = 'app') {
    return this.storeLocatorProvider.getDeliveryRestaurant(dropoff, searchRadius, platform);
  }
}

export const storeLocator = new StoreLocator(new StoreLocatorProvider(defaultClient));
