import type { Reference, StoreObject } from '@apollo/client';

interface OfferRequest {
  toReference: (offer: StoreObject) => Reference | undefined;
  canRead: (reference: Reference | undefined) => boolean;
  offerEngineIds: readonly string[] | undefined;
  typename: 'ConfigOffer' | 'OfferTemplate';
}

/** The offers with these ids, when the cache has every one of them; else nothing, and the server is asked. */
export function readCmsOffers({ toReference, canRead, offerEngineIds, typename }: OfferRequest) {
  const offers = offerEngineIds?.map((loyaltyEngineId) =>
    toReference({ __typename: typename, loyaltyEngineId }),
  );
  return offers?.every(canRead) ? offers : undefined;
}
