/*
 * Works out from an offer's rules which service modes it allows, and answers questions about
 * pickup, delivery and catering from that list. The rules are first reduced to a list of modes,
 * which the predicates then compare with fixed groups of modes. Sorting turns the chosen mode into
 * a category and uses the matching predicate, so it is coarser than the exact check for a single
 * mode.
 */
import { ServiceMode } from '@/core/constants/ordering';
import {
  CATERING_SERVICE_MODES,
  DELIVERY_SERVICE_MODES,
  determineServiceModeCategory,
  NON_CATERING_SERVICE_MODES,
  NON_PICKUP_SERVICE_MODES,
  PICKUP_SERVICE_MODES,
  SERVICE_MODES,
  ServiceModeCategory,
} from '@/restaurants/model/serviceModes';
import { type RuleSet, RuleType } from './offers/offerRules';
import { findAllRulesOfTypeThatApply, keepSatisfying } from './offers/ruleSets';

type Modes = readonly ServiceMode[];
export interface RuledOffer {
  ruleSet?: RuleSet;
}

export function getAllowedServiceModes(ruleSet: RuleSet): ServiceMode[] {
  // A rule may hold its key either under `params` or on itself. The `map` brings both shapes to
  // one, so that the filter can drop rules about other cart properties.
  const tests = findAllRulesOfTypeThatApply(RuleType.CartProperty, ruleSet)
    .map((rule) => (rule.params?.key === 'serviceMode' ? rule.params : rule))
    .filter(({ key }) => key === 'serviceMode');
  return keepSatisfying(SERVICE_MODES, tests);
}

/**
 * A null or undefined mode equals no allowed mode, so the answer is false even for an offer
 * without rules.
 */
export const offerIsAvailable = (offer: RuledOffer, serviceMode: ServiceMode | null | undefined) =>
  getAllowedServiceModes(offer.ruleSet).some((mode) => mode === serviceMode);

/** The allowed modes may be handed in, when the caller has worked them out already. */
const byAllowedModes = (test: (allowed: Modes) => boolean) => (offer: RuledOffer, allowed?: Modes | null) =>
  test(allowed ?? getAllowedServiceModes(offer.ruleSet));

const overlaps = (allowed: Modes, group: Modes) => allowed.some((mode) => group.includes(mode));

export const offerIsAvailableForPickup = byAllowedModes((modes) => overlaps(modes, PICKUP_SERVICE_MODES));
export const offerIsAvailableForDelivery = byAllowedModes((modes) => overlaps(modes, DELIVERY_SERVICE_MODES));
export const offerIsAvailableForCatering = byAllowedModes((modes) => overlaps(modes, CATERING_SERVICE_MODES));
/**
 * Tested by exclusion: no allowed mode may belong to the other kinds. The delivery check below
 * instead demands exactly one mode, DELIVERY itself.
 */
export const offerIsPickupOnly = byAllowedModes((modes) => !overlaps(modes, NON_PICKUP_SERVICE_MODES));
export const offerIsCateringOnly = byAllowedModes((modes) => !overlaps(modes, NON_CATERING_SERVICE_MODES));
export const offerIsDeliveryOnly = byAllowedModes(
  (modes) => modes.length === 1 && modes[0] === ServiceMode.DELIVERY,
);

export function checkOfferIsAvailableForServiceModeCategory(
  offer: RuledOffer,
  category: ServiceModeCategory,
) {
  switch (category) {
    case ServiceModeCategory.CATERING:
      return offerIsAvailableForCatering(offer);
    case ServiceModeCategory.DELIVERY:
      return offerIsAvailableForDelivery(offer);
    case ServiceModeCategory.PICKUP:
      return offerIsAvailableForPickup(offer);
    // A category outside the three puts no restriction on offers.
    default:
      return true;
  }
}

/** The offers that the mode allows come first. */
export function sortOffersForSelectedServiceMode<Offer extends RuledOffer>(
  offers: Offer[],
  serviceMode: ServiceMode | null | undefined,
  onlyAvailable = false,
): Offer[] {
  // Without a mode the input array itself comes back, unfiltered even if `onlyAvailable` is set.
  if (!serviceMode || offers.length === 0) return offers;
  const category = determineServiceModeCategory(serviceMode);
  const available = offers.filter((offer) => checkOfferIsAvailableForServiceModeCategory(offer, category));
  // Both parts keep their relative order. For DELIVERY, [takeout, delivery, catering, anywhere]
  // becomes [delivery, anywhere] followed by [takeout, catering]. `includes` compares by
  // reference.
  return onlyAvailable ? available : [...available, ...offers.filter((offer) => !available.includes(offer))];
}
