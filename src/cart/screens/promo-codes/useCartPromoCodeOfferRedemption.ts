/*
 * Decides whether an offer can be used in the active day parts and puts it on the order. The two
 * plain functions judge availability and word the refusal; the hook adds the day-part context and
 * a feature flag, and holds one offer back while a dialog asks about switching. An attempt ends in
 * a logged warning, in a pending offer, or in selection followed by the redemption callback.
 * Confirming the dialog runs the same attempt again, without the check for another offer.
 */
import { useState } from 'react';
import type { IntlShape } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { EvaluatedOffer } from '@/loyalty/model/offers/evaluatedOffer';
import type { OffersContextValue } from '@/loyalty/offers/offersContext';
import { useDayPartContext } from '@/menu/dayPartContext';
import {
  findDawnStackDayPart,
  getMenuItemDayParts,
  isAvailableForActiveDayParts,
} from '@/menu/model/availability/dayParts';
import { type ActiveDayPart, type DayPart, timeToString } from '@/menu/model/availability/dayPartWindows';

interface DayPartQuestion {
  offer: EvaluatedOffer;
  activeDayParts?: readonly ActiveDayPart[] | null;
  showDawnStack?: boolean;
}

export function isOfferAvailableForDayParts({
  offer,
  activeDayParts,
  showDawnStack = false,
}: DayPartQuestion) {
  // With no active day parts, null or an empty list, nothing restricts the offer.
  if (!activeDayParts?.length) return true;
  const dawnStack = findDawnStackDayPart(activeDayParts);
  // While the Dawn Stack part is active, `showDawnStack` alone settles an offer that belongs to
  // it; the general check below is not reached.
  if (dawnStack && getMenuItemDayParts(offer).includes(dawnStack.key.toLowerCase())) return showDawnStack;
  return isAvailableForActiveDayParts(activeDayParts, offer);
}

interface UnavailableOffer extends Pick<IntlShape, 'formatMessage' | 'formatTime'> {
  dayParts: readonly DayPart[];
  offer: EvaluatedOffer;
}

export function makeOfferUnavailableMessage({
  dayParts,
  offer,
  formatMessage,
  formatTime,
}: UnavailableOffer) {
  // The first matching part in list order supplies the time. A part with an empty key is passed
  // over and cannot match.
  const part = dayParts.find(({ key }) => key && offer.daypart?.includes(key));
  return part
    ? formatMessage({ id: 'nonAvailableOfferUntil' }, { time: timeToString(part.startTime, formatTime) })
    : formatMessage({ id: 'offerNotAvailable' });
}

type Offers = Pick<
  OffersContextValue,
  'selectedOffer' | 'selectOfferById' | 'clearSelectedOffer' | 'onSelectMobileRedemption'
>;

/** Selects an offer for the order. An order carries one, so a second asks first. */
export function useCartPromoCodeOfferRedemption({
  selectedOffer,
  selectOfferById,
  clearSelectedOffer,
  onSelectMobileRedemption,
}: Offers) {
  const { activeDayParts } = useDayPartContext();
  const hasConnectorHours = useFlag(LaunchDarklyFlag.ENABLE_MENU_DAY_PART_VIA_CONNECTOR);
  // The offer to select once the guest has confirmed the dialog.
  const [pendingOffer, setPendingOffer] = useState<EvaluatedOffer>();
  // With the connector flag on, day parts are not consulted at all. Otherwise `showDawnStack`
  // keeps its default of false.
  const isAvailableNow = (offer: EvaluatedOffer) =>
    Boolean(hasConnectorHours) || isOfferAvailableForDayParts({ offer, activeDayParts });

  const attemptOfferRedemption = useStableCallback(
    ({
      offer,
      bypassCheckForAnotherOffer = false,
    }: {
      offer: EvaluatedOffer;
      bypassCheckForAnotherOffer?: boolean;
    }) => {
      // Forgets an offer left waiting by an earlier attempt, so the dialog stays open only if this
      // attempt sets one again.
      setPendingOffer(undefined);
      if (!isAvailableNow(offer)) {
        defaultLogger.warn(`Attempting to redeem offer that is not available: offer ${offer._id}`);
      } else if (!bypassCheckForAnotherOffer && selectedOffer && selectedOffer._id !== offer._id) {
        setPendingOffer(offer);
      } else {
        selectOfferById(offer._id);
        onSelectMobileRedemption();
      }
    },
  );

  return {
    isAvailableNow,
    attemptOfferRedemption,
    showConfirmSwitchOffersDialog: pendingOffer !== undefined,
    onCancelSwitchOffers: () => setPendingOffer(undefined),
    onConfirmSwitchOffers() {
      if (!pendingOffer) return;
      // The bypass is needed because `selectedOffer` still holds the old offer in this render, and
      // the check would ask a second time.
      clearSelectedOffer();
      attemptOfferRedemption({ offer: pendingOffer, bypassCheckForAnotherOffer: true });
    },
  };
}
