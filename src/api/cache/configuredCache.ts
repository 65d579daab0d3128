import { type FieldReadFunction, InMemoryCache } from '@apollo/client/cache';
import type { DocumentNode } from 'graphql';
import { possibleTypes as contentTypes } from '../content/generated/schemaTables';
import { addTypenames } from '../documents/addTypenames';
import { possibleTypes as gatewayTypes } from '../gateway/generated/schemaTables';
import { readCmsOffers } from './readCmsOffers';

/** The gateway's schema includes the main API's, so one table covers both. */
const possibleTypes = { ...gatewayTypes, ...contentTypes };

const readOffers =
  (typename: 'ConfigOffer' | 'OfferTemplate'): FieldReadFunction =>
  (_stored, { args, toReference, canRead }) =>
    readCmsOffers({ toReference, canRead, typename, offerEngineIds: args?.where?.loyaltyEngineId_in });

const merged = { merge: true };
const replaced = { merge: false };

class Cache extends InMemoryCache {
  override transformDocument(document: DocumentNode) {
    return addTypenames(document);
  }
}

export const getConfiguredCache = () =>
  new Cache({
    possibleTypes,
    typePolicies: {
      CouponUserOffersFeedbackEntry: { keyFields: ['tokenId', 'couponId', 'cartEntry'] },
      CartEntries: { keyFields: ['lineId'] },
      // Lists of orders ask for fewer fields of these than an order's page, so answers are merged.
      Order: { keyFields: ['orxOrderId'], fields: { cart: merged, delivery: merged } },
      LoyaltyCard: { keyFields: ['cardId'] },
      Favorite: { keyFields: ['favoriteId'], fields: { entries: replaced } },
      Item: { fields: { name: merged, description: merged } },
      // The only user is the signed-in guest, so every `User` is one cache entry.
      User: { keyFields: [] },
      VendorConfigs: { keyFields: false, merge: true },
      ConfigOffer: { keyFields: ['loyaltyEngineId'] },
      OfferTemplate: { keyFields: ['loyaltyEngineId'] },
      Query: {
        fields: {
          userFavorites: replaced,
          allConfigOffers: { read: readOffers('ConfigOffer') },
          allOfferTemplates: { read: readOffers('OfferTemplate') },
        },
      },
    },
  });
