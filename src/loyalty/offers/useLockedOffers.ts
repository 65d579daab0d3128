/*
 * Derives the guest's challenges from the evaluated offers and announces those that become
 * complete. The memo builds the lists, and the effect compares the completed ones with the ids it
 * kept in a ref from its previous run. New ones go to `announce`, which logs an event and shows a
 * toast.
 */
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { announceToast } from '@/core/events/toastChannel';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { getFirstStringInLocaleBlockContent } from '../model/blockContent';
import type { EvaluatedOffer, LockedOffer, OffersFeedback } from '../model/offers/evaluatedOffer';
import { filterSortedLockedOffer } from '../model/offers/lockedOffers';
import { getUniqIdForOffer } from '../model/offers/offerHelpers';

interface Evaluation {
  sortedOffers: readonly EvaluatedOffer[];
  offersFeedback: OffersFeedback;
}

/** The guest's challenges. One that is completed while the app runs is announced. */
export function useLockedOffers({ sortedOffers, offersFeedback }: Evaluation) {
  const { formatCurrencyForLocale: currencyFormatter } = useUIContext();
  const { logEvent } = useMParticleContext();
  const lists = useMemo(() => {
    const lockedOffers = filterSortedLockedOffer({ sortedOffers, offersFeedback, currencyFormatter });
    return {
      lockedOffers,
      redeemableOffers: lockedOffers.filter(({ allGoalsCompleted }) => allGoalsCompleted),
    };
  }, [sortedOffers, offersFeedback, currencyFormatter]);

  // An effect event sees the current `logEvent` without being a dependency, so a new `logEvent`
  // doesn't run the comparison again.
  const announce = useEffectEvent(({ _id, name, type }: LockedOffer) => {
    logEvent(CustomEventNames.CHALLENGE_COMPLETE, EventTypes.Other, {
      'Sanity ID': _id,
      'Offer Name': getFirstStringInLocaleBlockContent(name),
      'Offer Type': type,
    });
    announceToast({ variant: 'success', messageId: 'rewardUnlocked' });
  });

  // Waits for the first answer. Compared with the empty list before it, every completed challenge would look new.
  const hasAnswer = Object.keys(offersFeedback).length > 0;
  const completedBefore = useRef<string[]>(undefined);
  useEffect(() => {
    const before = completedBefore.current;
    // If the first answer has `a` completed, `before` is undefined and nothing is announced. When
    // the next has `a` and `b`, only `b` is. Empty feedback resets the ref, so the answer after it
    // is again just a starting point.
    completedBefore.current = hasAnswer ? lists.redeemableOffers.map(getUniqIdForOffer) : undefined;
    for (const offer of lists.redeemableOffers) {
      if (before && !before.includes(getUniqIdForOffer(offer)) && offer.name?.localeRaw) announce(offer);
    }
  }, [lists, hasAnswer]);

  return lists;
}
