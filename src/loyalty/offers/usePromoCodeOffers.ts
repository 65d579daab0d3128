import { useCallback, useMemo, useState } from 'react';
import { type LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type {
  CouponUserOffersFeedbackEntry,
  EvaluatedOffer,
  OffersFeedback,
  UIPattern,
} from '../model/offers/evaluatedOffer';
import { getUniqIdForOffer } from '../model/offers/offerHelpers';
import { RuleType } from '../model/offers/offerRules';

interface PromoCodeOptions {
  sortedOffers: readonly EvaluatedOffer[];
  offersFeedback: OffersFeedback;
  launchDarklyFlag: LaunchDarklyFlag;
  uiPattern: UIPattern;
}

/** True if all other rules are satisfied. The rule "requires assignment" is satisfied by entering the code. */
const lacksOnlyItsCode = (entry?: CouponUserOffersFeedbackEntry) =>
  (entry?.redemptionEligibility?.evaluationFeedback ?? []).every(
    (verdict) => !verdict || verdict.condition || verdict.ruleSetType === RuleType.RequiresAssignment,
  );

/** The offers of one pattern, while its flag is on. */
export function usePromoCodeOffers({
  sortedOffers,
  offersFeedback,
  launchDarklyFlag,
  uiPattern,
}: PromoCodeOptions) {
  const isEnabled = Boolean(useFlag(launchDarklyFlag));
  const [usedIds, setUsedIds] = useState<string[]>([]);

  const promoCodeOffers = useMemo(
    () =>
      sortedOffers.flatMap((offer) => {
        const id = getUniqIdForOffer(offer);
        const entry: CouponUserOffersFeedbackEntry | undefined = offersFeedback[id];
        if (!isEnabled || offer.uiPattern !== uiPattern || !lacksOnlyItsCode(entry)) return [];
        return {
          ...offer,
          isRedeemable: entry?.redemptionEligibility?.isRedeemable === true && !usedIds.includes(id),
        };
      }),
    [isEnabled, offersFeedback, usedIds, sortedOffers, uiPattern],
  );
  /** Marks an offer as no longer redeemable, for as long as the app runs. */
  const togglePromoCodeOfferRedeemable = useCallback((id: string) => setUsedIds((ids) => [...ids, id]), []);

  return { promoCodeOffers, togglePromoCodeOfferRedeemable };
}
