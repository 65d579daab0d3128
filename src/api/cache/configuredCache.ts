import { type FieldReadFunction, InMemoryCache } from '@apollo/client/cache';
import type { DocumentNode } from 'graphql';
import { possibleTypes as contentTypes } from '../content/generated/schemaTables';
import { addTypenames } from '../documents/addTypenames';
import { possibleTypes as gatewayTypes } from '../gateway/generated/schemaTables';
import { readCmsOffers } from './readCmsOffers';

/** The gateway answers all that the main API does, so that its table covers both. */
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
      // Lists of orders ask for less of both than an order's own page.
      Order: { keyFields: ['orxOrderId'], fields: { cart: merged, delivery: merged } },
      Favorite: { keyFields: ['favoriteId'], fields: { entries: replaced } },
      Item: { fields: { name: merged, description: merged } },
      // There is one guest: whatever names them, it is the same entry.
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
