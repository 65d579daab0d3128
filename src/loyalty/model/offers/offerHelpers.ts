/*
 * Gives offers one identity, token first and document id second, and uses it to find, index and
 * order them. It also derives an offer's activation status, its menu link and whether it has a
 * disclaimer.
 */
import { CartOfferState } from '@/api/main/enums';
import { getFirstStringInLocaleBlockContent } from '../blockContent';
import type { LegacyOffer } from '../incentives';
import type { CouponUserOffersFeedbackEntry, OffersFeedback } from './evaluatedOffer';

/**
 * `reduceOffersFeedback` prefers the token regardless of this flag, so the two must be changed
 * together or lookups by id will miss.
 */
export const USE_TOKEN_ID_AS_OFFER_ID = true;

export interface IdentifiedOffer {
  _id?: string | null;
  tokenId?: string | null;
}

/** A guest may hold one offer several times, under a token each. */
export const getUniqIdForOffer = ({ _id, tokenId }: IdentifiedOffer) =>
  (USE_TOKEN_ID_AS_OFFER_ID && tokenId) || _id || '';

export const offerMatchesUniqID = (id: string, offer: IdentifiedOffer) => getUniqIdForOffer(offer) === id;

export const findOfferByUniqId = <Offer extends IdentifiedOffer>(id: string, offers: readonly Offer[] = []) =>
  offers.find((offer) => offerMatchesUniqID(id, offer));

/**
 * Gives -1 if no offer matches.
 */
export const findOfferIndexByUniqId = (id: string, offers: readonly IdentifiedOffer[] = []) =>
  offers.findIndex((offer) => offerMatchesUniqID(id, offer));

/**
 * If two entries share an id, the later one replaces the earlier.
 */
export const reduceOffersFeedback = (entries: readonly CouponUserOffersFeedbackEntry[]): OffersFeedback =>
  Object.fromEntries(entries.map((entry) => [entry.tokenId || entry.couponId, entry]));

/** Puts the offers into the order of `ordering`. Each is taken from `primary`, or else from `fallback`. */
export const sortOffersToDisplay = <Offer extends IdentifiedOffer>(
  ordering: readonly IdentifiedOffer[],
  primary: readonly Offer[],
  fallback: readonly Offer[],
) =>
  ordering
    .map(getUniqIdForOffer)
    .flatMap((id) => findOfferByUniqId(id, primary) ?? findOfferByUniqId(id, fallback) ?? []);

export const OfferActivationStatus = {
  CAN_ACTIVATE: 'CAN_ACTIVATE',
  IN_PROGRESS: 'IN_PROGRESS',
  FAILED: 'FAILED',
  ACTIVATED: 'ACTIVATED',
} as const;

/**
 * Any state but ACTIVE, null and undefined included, counts as ready to activate. The other two
 * statuses don't come from here.
 */
export const activationStatusFromOfferState = (offerState: CartOfferState | null | undefined) =>
  offerState === CartOfferState.ACTIVE ? OfferActivationStatus.ACTIVATED : OfferActivationStatus.CAN_ACTIVATE;

/**
 * An option of type "item" with id "12" gives "/menu/item-12". Null means there is no page to link
 * to: the option or vendor configuration is missing, or the option is a mere discount.
 */
export function makeUrlForOffer({ option, vendorConfigs }: Pick<LegacyOffer, 'option' | 'vendorConfigs'>) {
  if (!option || !vendorConfigs || option._type === 'offerDiscount') return null;
  return `/menu/${option._type}-${option._id}`;
}

export const isMoreInfoDisclaimerAvailable = (offer: Pick<LegacyOffer, 'moreInfo'> | null | undefined) =>
  getFirstStringInLocaleBlockContent(offer?.moreInfo) !== '';
