/*
 * Updates the offers whenever the screen comes into sight and the guest is known, then settles on
 * one offer to show. The answer passes through chooseOfferGroup, and the pick from that group is
 * either the same offer as before or another from getRandomOffer. Which of the two it is depends
 * on a ref that gaining focus sets and a successful answer clears. A failed update is logged and
 * leaves the shown offers as they were.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { emitEvent } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import { useLocalization } from '@/core/locale/localizationContext';
import { ERRORS } from '@/core/logging/catalogues/logMessages';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { now } from '@/core/time/clock';
import { useAuthContext } from '@/identity/authContext';
import type { OfferModuleEntry } from '@/loyalty/offers-module/offerModuleEntry';
import { useOffers } from '@/loyalty/offers-module/useOffers';
import {
  BIRTHDAY_OFFER_IDS_FALLBACK,
  chooseOfferGroup,
  getRandomOffer,
  type OfferPick,
} from '../model/quickActions';

/**
 * A region without an entry in the table gives an empty string, so callers get a string in any
 * case.
 */
export function useBirthdayOffer() {
  const { getCurrentRegion } = useLocalization();
  return { getBirthdayOfferId: () => BIRTHDAY_OFFER_IDS_FALLBACK[getCurrentRegion()] ?? '' };
}

interface State {
  isLoadingOffers: boolean;
  /**
   * Set for updates after the first answer, while isLoadingOffers covers the time before it; the
   * effect keeps the two from being true together.
   */
  isRefreshingOffers: boolean;
  shownOffers: readonly OfferModuleEntry[];
  currentOffer?: OfferPick;
}

const settled = { isLoadingOffers: false, isRefreshingOffers: false };

/**
 * One of the guest's offers, and another each time that they come back from another screen. After a look at another
 * app they find the same one, if it is still there.
 */
export function useQuickActionOffers() {
  const offersModule = useOffers();
  const isInSight = useIsInSight();
  const { loading: isGuestUnknown } = useAuthContext();
  const birthdayOfferId = useBirthdayOffer().getBirthdayOfferId();
  const [state, setState] = useState<State>({ ...settled, isLoadingOffers: true, shownOffers: [] });
  // Signing out drops the offers and the current pick. The loading flag is kept, because a first
  // load that is still running hasn't been answered by this.
  useSignOutTask(() => setState(({ isLoadingOffers }) => ({ ...settled, isLoadingOffers, shownOffers: [] })));

  // A ref, as changing it must not render again. It starts true, and a failed update leaves it
  // true, so the next success still brings another offer.
  const wantsAnother = useRef(true);
  useFocusEffect(
    useCallback(() => {
      // Focus changes with the app's own screens and not when the app goes to the background,
      // which is what tells the two kinds of return apart. The empty dependency list matters: a
      // new callback on each render would set this again every time.
      wantsAnother.current = true;
    }, []),
  );

  const wasReported = useRef(false);
  useEffect(() => {
    if (!isInSight || isGuestUnknown) return;
    let isWanted = true;
    setState((old) => ({ ...old, isRefreshingOffers: !old.isLoadingOffers }));
    void offersModule.updateOffers().then((outcome) => {
      // Also if the guest has gone to another tab meanwhile, or their time there would count as loading.
      if (!wasReported.current) emitEvent(EventName.QUICK_ACTION_OFFERS_LOADED);
      wasReported.current = true;
      // The effect has been cleaned up since, so this answer belongs to an earlier run and must
      // not overwrite the state of a later one.
      if (!isWanted) return;
      if (outcome instanceof Error) {
        defaultLogger.error({ message: ERRORS.OFFER_QUICK_ACTION_FETCH_ERROR, error: outcome });
        setState((old) => ({ ...old, ...settled }));
        return;
      }
      const { offers, type } = chooseOfferGroup(offersModule.getOffers(), birthdayOfferId, now());
      // Read before the updater is handed over, since React may run an updater later or twice,
      // when the ref has already been cleared.
      const isAnother = wantsAnother.current;
      wantsAnother.current = false;
      setState(({ currentOffer: last }) => {
        // With 'summer' shown and summer and autumn on offer, a return to the app finds summer and
        // takes its new entry. After another screen nothing matches, and getRandomOffer is told
        // the last pick. The same happens if summer has gone.
        const same = offers.find(({ data }) => !isAnother && data.tokenId === last?.offer.data.tokenId);
        const currentOffer = same ? { offer: same, type } : getRandomOffer(offers, type, last);
        return { ...settled, shownOffers: offers, currentOffer };
      });
    });
    return () => {
      isWanted = false;
    };
  }, [isInSight, isGuestUnknown, offersModule, birthdayOfferId]);

  return state;
}
