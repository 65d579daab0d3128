/*
 * Runs the promo code section of the cart: it holds the form state, talks to the servers and
 * passes the results to CartPromoCodesView. A typed code is validated, its offer found or loaded
 * and checked against the day part, and only then is the code redeemed and the offer handed to
 * attemptOfferRedemption. A saved promotion skips the steps for codes. While a code is being
 * handled, the shared codesUnderway count is raised, which the payment step reads to know that a
 * discount is still open.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import {
  usePromotionRedeemPromoCodeMutation,
  usePromotionValidatePromoCodeMutation,
} from '@/api/gateway/generated/promotions.hooks';
import { EvaluateUserOffersDocument } from '@/api/main/generated/offers';
import { useLocale } from '@/core/locale/intlContext';
import type { MessageId } from '@/core/locale/messageId';
import { logFailure } from '@/core/logging/logFailure';
import { useAuthContext } from '@/identity/authContext';
import { blockContentToPlainText } from '@/loyalty/model/blockContent';
import { type EvaluatedOffer, UIPattern } from '@/loyalty/model/offers/evaluatedOffer';
import { redeemedOnTime } from '@/loyalty/model/offers/offerDates';
import { mapOfferDataToNewOffer } from '@/loyalty/model/offers/offerMapping';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useDayPartContext } from '@/menu/dayPartContext';
import { useOrderContext } from '../../orderContext';
import { CartPromoCodesView } from './CartPromoCodesView';
import { codesUnderway } from './codesUnderway';
import {
  makeOfferUnavailableMessage,
  useCartPromoCodeOfferRedemption,
} from './useCartPromoCodeOfferRedemption';

export const PromoCodeErrorMessageIds = {
  default: 'promoCodeOfferUnknownException',
  expiredCode: 'promoCodeOfferExpiredCode',
  invalidCode: 'promoCodeOfferInvalidCode',
  redeemedCode: 'promoCodeCartRedeemedCode',
  unknownException: 'promoCodeOfferUnknownException',
  required: 'promoCodeOfferRequired',
} as const;

/**
 * Partial, so that the type admits a reason with no entry; refusalFor depends on that for its
 * fallback.
 */
const idsByReason: Partial<Record<string, MessageId>> = {
  EXPIRED_CODE: PromoCodeErrorMessageIds.expiredCode,
  INVALID_CODE: PromoCodeErrorMessageIds.invalidCode,
  REDEEMED_CODE: PromoCodeErrorMessageIds.redeemedCode,
};

/**
 * Spread into the form state and from there into the view's props, so the field names must match
 * those props.
 */
type Refusal = { errorMessageId?: MessageId; errorMessage?: string };

/**
 * EXPIRED_CODE gives promoCodeOfferExpiredCode. A reason that is null, missing or not in the table
 * gives the default message.
 */
const refusalFor = (reason?: string | null): Refusal => ({
  errorMessageId: idsByReason[reason ?? ''] ?? PromoCodeErrorMessageIds.default,
});

/** Loads an offer that only a promo code gives, since the guest's lists don't hold it yet. */
function useReadOffer() {
  const client = useApolloClient();
  const { language } = useLocale();
  return async (id: string) => {
    // With no-cache, Apollo neither answers from its cache nor stores the result, so the
    // evaluation is as of this request.
    const { data } = await client.query({
      query: EvaluateUserOffersDocument,
      variables: { couponIds: [id], redeemedOn: redeemedOnTime() },
      fetchPolicy: 'no-cache',
    });
    // A single id was asked for, so the first feedback is the one wanted. If there is none, the
    // error thrown below ends in submit's catch and the guest sees the unknown-error message.
    const offerFeedback = data?.evaluateUserOffers?.offersFeedback?.[0];
    if (!offerFeedback) throw new Error(`Offer ${id} is unknown`);
    return mapOfferDataToNewOffer({ offerFeedback, language });
  };
}

export function CartPromoCodes() {
  const { formatMessage, formatTime } = useIntl();
  const cognitoId = useAuthContext().user?.cognitoId ?? '';
  const offers = useOffersContext();
  const { selectedOffer, cartPromoCodeOffers, offerValidationErrors, refetchOffersList, onCancelRedemption } =
    offers;
  const { isCartTotalNegative } = useOrderContext().calculateCartTotalWithDiscount();
  const { dayParts } = useDayPartContext();
  const { isAvailableNow, attemptOfferRedemption, ...switchDialog } = useCartPromoCodeOfferRedemption(offers);
  const readOffer = useReadOffer();
  const [validateCode] = usePromotionValidatePromoCodeMutation();
  const [redeemCode] = usePromotionRedeemPromoCodeMutation();

  // A selected offer of another kind isn't shown as applied here.
  const applied = selectedOffer?.uiPattern === UIPattern.CART_PROMO ? selectedOffer : undefined;
  // Opens the section at first if an offer is already applied. Later changes to the offer don't
  // open or close it.
  const [isExpanded, setIsExpanded] = useState(applied !== undefined);
  const [showsSaved, setShowsSaved] = useState(false);
  // Each update replaces the whole object, so leaving out the error fields is what clears an
  // earlier error.
  const [form, setForm] = useState<Refusal & { codeInput: string; isLoading?: boolean }>({ codeInput: '' });

  const refuseForDayPart = (offer: EvaluatedOffer): Refusal | undefined =>
    isAvailableNow(offer)
      ? undefined
      : { errorMessage: makeOfferUnavailableMessage({ dayParts, offer, formatMessage, formatTime }) };

  /** Checks the code and its offer first, and redeems it only if the offer can be used now. */
  async function applyCode(code: string) {
    // The code arrives trimmed, so input of spaces alone stops here without a request.
    if (!code) return { errorMessageId: PromoCodeErrorMessageIds.required };
    const offerIds = cartPromoCodeOffers.map(({ _id }) => _id);
    const check = (
      await validateCode({ variables: { code, cognitoId, shouldRedeem: false, offers: offerIds } })
    ).data?.validatePromoCode;
    // A valid code without an offer is refused as well, as there would be nothing to apply.
    if (!check?.isValid || !check.offerId) return refusalFor(check?.reason);

    // Offers the guest already has are used as they are; a request is made only for one that isn't
    // among them.
    const offer = offers.offers.find(({ _id }) => _id === check.offerId) ?? (await readOffer(check.offerId));
    const tooEarly = refuseForDayPart(offer);
    if (tooEarly) return tooEarly;

    // Redeeming can be refused although the check passed, so its answer is examined separately.
    // From here on the code may be used up, which is why the day part is checked earlier.
    const redemption = (await redeemCode({ variables: { code, cognitoId } })).data?.redeemPromoCode;
    if (!redemption?.isRedeemed) return refusalFor(redemption?.reason);
    await refetchOffersList();
    attemptOfferRedemption({ offer });
    return undefined;
  }

  async function submit(codeInput: string) {
    setForm({ codeInput, isLoading: true });
    // The count is read afresh for each change, so overlapping submissions add up: two take it to
    // 2, then 1, then 0. The catch turns a rejection into a refusal, so a failed request lowers
    // the count too.
    codesUnderway.set(codesUnderway.get() + 1);
    const refusal = await applyCode(codeInput.trim()).catch((error: unknown) => {
      logFailure('A promo code could not be applied', 'warn')(error);
      // The code may have been redeemed although the request failed. Its offer then appears among the saved
      // promotions.
      refetchOffersList();
      return { errorMessageId: PromoCodeErrorMessageIds.unknownException };
    });
    codesUnderway.set(codesUnderway.get() - 1);
    // A refused code stays in the field for the guest to correct, while an accepted one is
    // cleared.
    setForm({ codeInput: refusal ? codeInput : '', ...refusal });
  }

  // Sends no code, since the offer is already the guest's. Replacing the form drops any half-typed
  // code and its error.
  function applySavedPromotion(offer: EvaluatedOffer) {
    setShowsSaved(false);
    setForm({ codeInput: '', ...refuseForDayPart(offer) });
    attemptOfferRedemption({ offer });
  }

  // Typing drops the last error but keeps isLoading, so the button stays blocked while a code is
  // being handled. The fallback description matters because the view treats an offer without one
  // as not applied. onCancelRedemption is wrapped so that it doesn't receive the press event.
  return (
    <CartPromoCodesView
      {...form}
      {...switchDialog}
      appliedOfferDescription={
        applied &&
        (blockContentToPlainText(applied.description?.localeRaw) || formatMessage({ id: 'offerApplied' }))
      }
      appliedOfferError={offerValidationErrors.length > 0 || isCartTotalNegative}
      appliedOfferName={blockContentToPlainText(applied?.name?.localeRaw)}
      cartPromoCodeOffers={cartPromoCodeOffers}
      isExpanded={isExpanded}
      onChangeInput={({ target }) => setForm({ codeInput: target.value, isLoading: form.isLoading })}
      onSelectedSavedPromotion={applySavedPromotion}
      onSubmit={submit}
      removeAppliedOffer={() => onCancelRedemption()}
      setIsExpanded={setIsExpanded}
      showSavedPromotionsModal={showsSaved}
      updateSavedPromotionsModal={setShowsSaved}
    />
  );
}
