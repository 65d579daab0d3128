/*
 * Turns an offer as the server sends it, with its content as JSON text, into the offer that the
 * app works with. The text is parsed, its variables are filled in, the rules get their kinds, and
 * then one language is picked for each text and the price codes are cut down to known vendors. The
 * end of the offer depends on the rules, so they are prepared before it is worked out. Separately,
 * the guest's tokens are counted by coupon id and the counts joined to a list of offers.
 */
import { PosVendors } from '@/menu/model/pricing/vendorConfig';
import { parseSanityObject } from '../blockContent';
import type { LocaleImages } from '../incentives';
import type { CouponUserOffersFeedbackEntry, EvaluatedOffer, UpsellOption } from './evaluatedOffer';
import { getExpirationDateFromRuleset } from './offerDates';
import type { OfferRule } from './offerRules';
import { getEndDateVariable, variablesAsTexts } from './offerVariables';
import { withRuleSetTypes } from './ruleSets';

/**
 * Handed to parseSanityObject with the offer. A dotted entry is a path to a field inside
 * `lockedOffersPanel`, so renaming a field in OfferDocument means changing its entry here too.
 */
export const LOCALE_BLOCK_KEYS = [
  'description',
  'howToRedeem',
  'moreInfo',
  'name',
  'lockedOffersPanel.completedChallengeHeader',
  'lockedOffersPanel.completedChallengeDescription',
];

type ByLanguage<Value = unknown> = Partial<Record<string, Value>> | null;
type Images = ByLanguage<NonNullable<LocaleImages>['locale']>;
type Pack = { quantity?: number; plu?: string; qualifier?: string };

interface DocumentVendorConfig {
  pluType?: string;
  parentSanityId?: string;
  pullUpLevels?: number;
  constantPlu?: string;
  quantityBasedPlu?: Pack | Pack[];
  multiConstantPlus?: Pack[];
  parentChildPlu?: { plu?: string; childPlu?: string };
  sizeBasedPlu?: { comboPlu?: string; comboSize?: string };
}

/** The parsed `offerDetails`, as far as the mapping reads them. */
export interface OfferDocument {
  _id: string;
  name?: ByLanguage;
  description?: ByLanguage;
  moreInfo?: ByLanguage;
  howToRedeem?: ByLanguage;
  headerSuperText?: ByLanguage<string>;
  offerCTA?: { actionText?: ByLanguage<string>; route?: string };
  localizedImage?: Images;
  lockedOffersPanel?: { completedChallengeHeader?: ByLanguage; completedChallengeDescription?: ByLanguage };
  promoCodePanel?: { promoCodeDescription?: ByLanguage; promoCodeLabel?: ByLanguage; promoCodeLink?: string };
  upsellOptions?: { _id: string; name?: ByLanguage; description?: ByLanguage; localizedImage?: Images }[];
  vendorConfigs?: Record<string, DocumentVendorConfig | null>;
  ruleSet?: OfferRule[];
}

/**
 * Null, undefined and the empty text give an object without members, so even `_id` is then absent.
 * Text that isn't valid JSON throws, and the error passes through mapOfferDataToNewOffer to its
 * caller.
 */
export const parseOfferDetails = (details: string | null | undefined): OfferDocument =>
  JSON.parse(details || '{}');

/**
 * Copies just these members, so others that the document stores with a pack, such as `_key`, don't
 * reach the pricing.
 */
const toPack = ({ quantity, plu, qualifier }: Pack) => ({ quantity, plu, qualifier });

function toVendorConfig(config: DocumentVendorConfig) {
  const { quantityBasedPlu: packs, parentChildPlu: pair, sizeBasedPlu: sized } = config;
  // With `||`, an empty code and a `pullUpLevels` of 0 become null, just like missing ones. An
  // empty `multiConstantPlus` list stays a list; only a missing one becomes null.
  return {
    pluType: config.pluType || null,
    parentSanityId: config.parentSanityId || null,
    pullUpLevels: config.pullUpLevels || null,
    constantPlu: config.constantPlu || null,
    // The menu and the pricing expect a list here.
    quantityBasedPlu: packs ? [packs].flat().map(toPack) : null,
    multiConstantPlus: config.multiConstantPlus?.map(toPack) ?? null,
    parentChildPlu: pair ? { plu: pair.plu, childPlu: pair.childPlu } : null,
    sizeBasedPlu: sized ? { comboPlu: sized.comboPlu, comboSize: sized.comboSize } : null,
  };
}

export function mapOfferDataToVendorConfigs({ vendorConfigs = {} }: Pick<OfferDocument, 'vendorConfigs'>) {
  const vendors: readonly string[] = Object.values(PosVendors);
  // The document's record can also hold members that aren't vendors, such as `_type`, and these
  // are dropped. A known vendor whose config is null keeps its entry, with null in each field.
  return Object.fromEntries(
    Object.entries(vendorConfigs ?? {})
      .filter(([vendor]) => vendors.includes(vendor))
      .map(([vendor, config]) => [vendor, toVendorConfig(config ?? {})]),
  );
}

/**
 * Picks one language for each text and image. Without upsell options the result is an empty list,
 * not undefined.
 */
export const buildUpsellOptions = ({ upsellOptions }: OfferDocument, language: string): UpsellOption[] =>
  (upsellOptions ?? []).map(({ _id, description, localizedImage, name }) => ({
    _id,
    description: { localeRaw: description?.[language] },
    localizedImage: { locale: localizedImage?.[language] },
    name: { localeRaw: name?.[language] },
  }));

interface OfferData {
  offerFeedback: CouponUserOffersFeedbackEntry;
  language: string;
}

export function mapOfferDataToNewOffer({ offerFeedback, language }: OfferData): EvaluatedOffer {
  const { offerDetails, offerVariables: variables, tokenId, rank, redemptionEligibility } = offerFeedback;
  // The variables go in as texts, in which zero and unreadable numbers are already empty.
  const offer = parseSanityObject({
    doc: parseOfferDetails(offerDetails),
    localeBlockKeys: LOCALE_BLOCK_KEYS,
    variables: variablesAsTexts({ variables }),
  });
  // The rules come with their kind in `_type`, while the rule functions look for `ruleSetType`.
  // The date below must therefore be read from this converted list, not from `offer.ruleSet`.
  const ruleSet = withRuleSetTypes(offer.ruleSet ?? []);
  // There is no fallback to another language: a missing field or translation gives an undefined
  // `localeRaw`.
  const blocks = (field?: ByLanguage) => ({ localeRaw: field?.[language] });
  const { offerCTA, lockedOffersPanel, promoCodePanel } = offer;
  // The spread has to come first, because the members after it replace the values in all languages
  // with those in one. For the expiry, an end date among the variables wins over the one from the
  // rules.
  return {
    ...offer,
    ruleSet,
    expiresOnDatetime: getEndDateVariable(variables) ?? getExpirationDateFromRuleset(ruleSet),
    tokenId,
    isRedeemable: redemptionEligibility?.isRedeemable,
    rank,
    name: blocks(offer.name),
    headerSuperText: { locale: offer.headerSuperText?.[language] },
    description: blocks(offer.description),
    moreInfo: blocks(offer.moreInfo),
    howToRedeem: blocks(offer.howToRedeem),
    offerCTA: { actionText: { locale: offerCTA?.actionText?.[language] }, route: offerCTA?.route ?? null },
    localizedImage: { locale: offer.localizedImage?.[language] },
    lockedOffersPanel: {
      completedChallengeHeader: blocks(lockedOffersPanel?.completedChallengeHeader),
      completedChallengeDescription: blocks(lockedOffersPanel?.completedChallengeDescription),
    },
    promoCodePanel: {
      promoCodeDescription: blocks(promoCodePanel?.promoCodeDescription),
      promoCodeLabel: blocks(promoCodePanel?.promoCodeLabel),
      promoCodeLink: promoCodePanel?.promoCodeLink ?? null,
    },
    upsellOptions: buildUpsellOptions(offer, language),
    vendorConfigs: mapOfferDataToVendorConfigs(offer),
  };
}

interface CouponTokens {
  listUserCouponTokens?: { tokens?: readonly { couponId?: string | null }[] | null } | null;
}

/** How many tokens the guest holds for each offer. */
export function countAvailableOffersByCouponId(answer: CouponTokens | null | undefined) {
  const tokens = answer?.listUserCouponTokens?.tokens;
  // Undefined means that there is no token list yet, whereas an empty list gives an empty record:
  // the guest holds nothing.
  if (!tokens) return undefined;
  const counts: Partial<Record<string, number>> = {};
  // Tokens without a coupon id are skipped. The ids tea, null, tea, bagel give tea 2 and bagel 1.
  for (const { couponId } of tokens) if (couponId) counts[couponId] = (counts[couponId] ?? 0) + 1;
  return counts;
}

/**
 * An offer whose id has no count gets undefined rather than 0, and one without an id counts as
 * available once.
 */
export const combineSortedOffersWithAvailableOfferCounts = <Offer extends { _id?: string }>(
  offers: readonly Offer[],
  counts: Partial<Record<string, number>>,
) => offers.map((offer) => ({ ...offer, numberAvailable: offer._id ? counts[offer._id] : 1 }));
