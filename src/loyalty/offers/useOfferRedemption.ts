/*
 * Tracks how a selected offer is being redeemed: the chosen method, the redeemed offer, and the
 * reasons the server gives against it. The method starts from local storage and is written back on
 * change, so it outlives the app's run. Validation keeps its own state and numbers its requests,
 * and the main hook spreads that state into its result. Confirming logs the event, clears the
 * method and the errors, and then takes one of three paths: a redemption without sign-in, a server
 * redemption followed by a new evaluation, or the new evaluation alone.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { EvaluateUserOffersDocument, RedeemOfferDocument } from '@/api/main/generated/offers';
import { useRetries } from '@/api/network/useRetries';
import { buildCartInput } from '@/cart/model/pricing/orderInputs';
import { type AnalyticsContextValue, CustomEventNames, EventTypes } from '@/core/analytics/analyticsContext';
import { isRefusal } from '@/core/errors/graphQLErrors';
import { useOnRegionChange } from '@/core/locale/useOnRegionChange';
import { logFailure } from '@/core/logging/logFailure';
import { addLoggingContext } from '@/core/logging/loggingContext';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { getFirstStringInLocaleBlockContent } from '../model/blockContent';
import type { EvaluatedOffer, EvaluationFeedbackEntry } from '../model/offers/evaluatedOffer';
import { redeemedOnTime } from '../model/offers/offerDates';
import { allowsUnauthenticatedRedemption } from '../model/offers/ruleSets';
import { type OffersContextValue, type OfferToValidate, RedemptionMethod } from './offersContext';

const methods = {
  mobile: { orderType: 'Mobile Order', event: CustomEventNames.OFFER_SELECTED_MOBILE },
  restaurant: { orderType: 'Restaurant Order', event: CustomEventNames.OFFER_SELECTED_RESTAURANT },
};

/**
 * Gives null both for an empty storage and for a stored null, so callers have one value for "no
 * method chosen".
 */
const readMethod = () =>
  WebLocalStorage.getItem<{ redemptionMethod?: RedemptionMethod | null }>(StorageKeys.OFFER_REDEMPTION)
    ?.redemptionMethod ?? null;

/**
 * The price is divided by 100, so 499 is logged as 4.99 and a missing price as 0. Without a method
 * the order type is undefined, and several tags become one comma-separated text.
 */
const describeOffer = (offer: EvaluatedOffer, method: RedemptionMethod | null, upsellOfferId?: string) => ({
  'Sanity ID': offer._id,
  'Offer Order Type': method ? methods[method].orderType : undefined,
  'Short Code': offer.shortCode,
  'Offer Price': (offer.offerPrice ?? 0) / 100,
  'Offer Name': getFirstStringInLocaleBlockContent(offer.name),
  'UI Pattern': offer.uiPattern,
  Tags: (offer.offerTags ?? []).map(({ value }) => value).join(','),
  'Is Upsell': offer._id === upsellOfferId,
});

/** What keeps the offer from being redeemed. */
async function findErrors(client: ApolloClient, { cart, orxOrderId, selectedOffer }: OfferToValidate) {
  // An order id wins over the cart: when both are given, only the id is sent.
  const order = orxOrderId ? { orxOrderId } : { cart: cart && buildCartInput(cart) };
  // An order can be checked without a selected offer, and then the list of coupons is empty.
  const couponIds = selectedOffer ? [selectedOffer._id] : [];
  // Not through the cache, where the result for this cart would overwrite that of the offers list.
  const { data } = await client.query({
    query: EvaluateUserOffersDocument,
    variables: { ...order, couponIds, redeemedOn: redeemedOnTime() },
    fetchPolicy: 'no-cache',
  });
  // A redeemable entry adds nothing, even if it carries feedback, and null entries and null
  // verdicts are dropped. One redeemable entry and one refused with [a, null] give [a]. An empty
  // result therefore means that nothing is known to stand in the way.
  return (data?.evaluateUserOffers?.offersFeedback ?? [])
    .flatMap((entry) =>
      entry?.redemptionEligibility.isRedeemable
        ? []
        : (entry?.redemptionEligibility.evaluationFeedback ?? []),
    )
    .filter((verdict) => verdict !== null);
}

function useOfferValidation() {
  const client = useApolloClient();
  const [offerValidationErrors, setErrors] = useState<EvaluationFeedbackEntry[]>([]);
  const [unansweredCheck, setUnansweredCheck] = useState<OfferToValidate>();
  // Number of the newest request. It is a ref because running checks must read the current value
  // after their await, and a change of it needs no render.
  const requests = useRef(0);

  // Raising the number makes each check still under way outdated, so a late answer can't bring
  // back errors that were just replaced or cleared. If the old and the new list are both empty,
  // the old array is kept and React has no changed state to render.
  const setOfferValidationErrors = useStableCallback((errors: EvaluationFeedbackEntry[]) => {
    requests.current += 1;
    setUnansweredCheck(undefined);
    setErrors((last) => (last.length + errors.length === 0 ? last : errors));
  });

  // Only the newest check may change the state. If check 1 is still running when check 2 starts,
  // the number is 2, and the answer or failure of check 1 is ignored.
  const validateOfferRedeemable = useStableCallback(async (check: OfferToValidate) => {
    // With neither an offer nor an order there is nothing to ask. The number isn't raised, so a
    // check under way still counts.
    if (!check.selectedOffer && !check.orxOrderId) return;
    requests.current += 1;
    const number = requests.current;
    // What is repeated is always the newest check.
    setUnansweredCheck((failed) => failed && check);
    await findErrors(client, check).then(
      (errors) => {
        if (number === requests.current) setOfferValidationErrors(errors);
      },
      // The client has logged the failure. What was known of the offer stays until the check is answered.
      (error) => {
        // A refusal counts as an answer and isn't repeated. After another failure the check is
        // stored, which switches on the retries below.
        if (number === requests.current) setUnansweredCheck(isRefusal(error) ? undefined : check);
      },
    );
  });
  // An answered retry ends in setOfferValidationErrors, which empties unansweredCheck and so stops
  // the retries.
  useRetries(unansweredCheck !== undefined, async () => {
    if (unansweredCheck) await validateOfferRedeemable(unansweredCheck);
  });

  return { offerValidationErrors, setOfferValidationErrors, validateOfferRedeemable };
}

interface RedemptionOptions {
  clearSelectedOffer: OffersContextValue['clearSelectedOffer'];
  mParticle: Pick<AnalyticsContextValue, 'logEvent'>;
  queryRedeemableOffers: () => void;
  redeemUnauthenticatedOffer: (offerId: string) => void;
  /**
   * Only its presence matters here: without a user, a confirmed offer may take the path without
   * sign-in.
   */
  user?: object | null;
  upsellOfferId?: string;
}

/** How the selected offer is being redeemed, from the choice of the method to the confirmation. */
export function useOfferRedemption(options: RedemptionOptions) {
  const {
    clearSelectedOffer,
    mParticle,
    queryRedeemableOffers,
    redeemUnauthenticatedOffer,
    user,
    upsellOfferId,
  } = options;
  const client = useApolloClient();
  // The function is passed uncalled, so the storage is read for the first render and not for later
  // ones.
  const [redemptionMethod, setRedemptionMethod] = useState(readMethod);
  const [redeemedOffer, setRedeemedOffer] = useState<object | null>(null);
  const validation = useOfferValidation();
  const { setOfferValidationErrors } = validation;

  useEffect(() => {
    WebLocalStorage.setItem(StorageKeys.OFFER_REDEMPTION, { redemptionMethod });
    addLoggingContext({ selectedOfferRedemptionMethod: redemptionMethod });
  }, [redemptionMethod]);

  // Leaves the selected offer alone, since useSelectedOffer registers its own clearing for
  // sign-out and region change.
  function forget() {
    setRedemptionMethod(null);
    setOfferValidationErrors([]);
  }
  useSignOutTask(forget);
  useOnRegionChange(forget);

  function choose(method: RedemptionMethod) {
    setRedemptionMethod(method);
    mParticle.logEvent(methods[method].event, EventTypes.Other);
  }

  // With keepSelectedOffer the offer and its errors stay, and only the method is dropped, so the
  // guest can choose another one for the same offer.
  function cancel(keepSelectedOffer = false) {
    if (!keepSelectedOffer) {
      clearSelectedOffer();
      setOfferValidationErrors([]);
    }
    setRedemptionMethod(null);
    mParticle.logEvent(CustomEventNames.OFFER_REDEMPTION_CANCELLED, EventTypes.Other);
  }

  async function confirm(offer: EvaluatedOffer, keepSelectedOffer = false) {
    const attributes = describeOffer(offer, redemptionMethod, upsellOfferId);
    mParticle.logEvent(CustomEventNames.OFFER_REDEMPTION_CONFIRMED, EventTypes.Other, attributes);
    // The removal belongs to a successful confirmation here, so clearSelectedOffer is told not to
    // log it.
    if (!keepSelectedOffer) clearSelectedOffer({ doLog: false });
    // This changes the state for the next render only. The redemptionMethod of this call keeps its
    // value, which the comparison with the restaurant method below relies on.
    setRedemptionMethod(null);
    setOfferValidationErrors([]);
    // This path ends here: it neither sends the mutation nor asks for a new evaluation.
    if (allowsUnauthenticatedRedemption(offer.ruleSet) && !user) return redeemUnauthenticatedOffer(offer._id);
    if (redemptionMethod === RedemptionMethod.restaurant) {
      // Awaited, so that the evaluation requested below starts after the server has answered. A
      // mobile order sends no mutation at this point.
      await client
        .mutate({ mutation: RedeemOfferDocument, variables: { couponId: offer._id } })
        .catch(logFailure('Add Redeemed Offer error'));
    }
    queryRedeemableOffers();
  }

  return {
    ...validation,
    redemptionMethod,
    setRedemptionMethod,
    redeemedOffer,
    setRedeemedOffer,
    onSelectMobileRedemption: useStableCallback(() => choose(RedemptionMethod.mobile)),
    onSelectRestaurantRedemption: useStableCallback(() => choose(RedemptionMethod.restaurant)),
    onCancelRedemption: useStableCallback(cancel),
    onConfirmRedemption: useStableCallback(confirm),
  };
}
