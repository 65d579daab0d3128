/*
 * Asks the server to evaluate all offers and turns the one answer into the feedback by offer, the
 * displayable offers and the standard offers. The time of evaluation is state and a query
 * variable, so setting a new time is what starts a new evaluation. Redemptions by signed-out
 * guests are kept apart, in state and in local storage, and filter the offers on the device
 * without another request.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useMemo, useState } from 'react';
import { EvaluateAllUserOffersDocument } from '@/api/main/generated/offers';
import { useEvaluateAllUserOffersQuery } from '@/api/main/generated/offers.hooks';
import { useLastAnswer } from '@/api/useLastAnswer';
import { platform } from '@/core/config/environment';
import type { ServiceMode } from '@/core/constants/ordering';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import noop from '@/core/utils/noop';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useStoreContext } from '@/restaurants/storeContext';
import type { CouponUserOffersFeedbackEntry } from '../model/offers/evaluatedOffer';
import { redeemedOnTime, shouldDisplayOffer } from '../model/offers/offerDates';
import { reduceOffersFeedback } from '../model/offers/offerHelpers';
import { mapOfferDataToNewOffer } from '../model/offers/offerMapping';
import { UNAUTHENTICATED_REDEMPTIONS_ENABLED } from './offerConstants';

type Entries = readonly (CouponUserOffersFeedbackEntry | null)[];
/** The times at which a signed-out guest redeemed each offer. */
type Redemptions = Partial<Record<string, string[]>>;

const readRedemptions = () => WebLocalStorage.getItem<Redemptions>(StorageKeys.OFFERS_REDEEMED_NO_AUTH) ?? {};

/** An offer that can't be read is logged and left out, since an error here would take down the whole app. */
function mapReadableOffer(offerFeedback: CouponUserOffersFeedbackEntry, language: string) {
  // The result is a list of one or none, so that flatMap in toLists drops what can't be shown. An
  // entry without details is left out without a log entry.
  try {
    return offerFeedback.offerDetails ? [mapOfferDataToNewOffer({ offerFeedback, language })] : [];
  } catch (error) {
    defaultLogger.error({
      error,
      message: `The details of offer ${offerFeedback.couponId} could not be read`,
    });
    return [];
  }
}

function toLists(
  answer: Entries | undefined,
  language: string,
  redemptions: Redemptions,
  isAuthenticated: boolean,
) {
  const entries = (answer ?? []).filter((entry) => entry !== null);
  const offers = entries
    .flatMap((entry) => mapReadableOffer(entry, language))
    .filter(
      (offer) => !UNAUTHENTICATED_REDEMPTIONS_ENABLED || shouldDisplayOffer(offer, redemptions[offer._id]),
    );
  // The feedback covers every non-null entry, including those whose offer was unreadable or
  // filtered out. Signed-in guests get only redeemable offers as standard ones: of two offers with
  // one redeemable, they see one and a signed-out guest sees both.
  return {
    offersFeedback: reduceOffersFeedback(entries),
    offers,
    standardOffers: isAuthenticated ? offers.filter(({ isRedeemable }) => isRedeemable) : offers,
  };
}

interface OffersListOptions {
  serviceMode?: ServiceMode | null;
  isAuthenticated: boolean;
  skip?: boolean;
}

/** One evaluation of all the guest's offers, for the selected store and the service mode. */
export function useOffersList({ serviceMode, isAuthenticated, skip = false }: OffersListOptions) {
  const client = useApolloClient();
  const { language } = useLocale();
  const { store } = useStoreContext();
  // Kept in state because a time computed on each render could change the variables each time and
  // start request after request.
  const [redeemedOn, setRedeemedOn] = useState(() => redeemedOnTime());
  // Each redemption adds a time to its offer's list: after a second one, { a: [t1] } becomes { a:
  // [t1, t2] }, and the lists are filtered anew.
  const [redemptions, setRedemptions] = useState(readRedemptions);

  const { data, loading } = useEvaluateAllUserOffersQuery({
    variables: {
      locale: language,
      platform: platform(),
      serviceMode,
      redeemedOn,
      storeId: store.number ?? undefined,
    },
    skip,
    context: { shouldNotBatch: true },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  // A skipped query and an answer without feedback both arrive here as undefined, while an empty
  // list stays an answer.
  const answer = useLastAnswer(
    (!skip && data?.evaluateAllUserOffers?.offersFeedback) || undefined,
    isAuthenticated,
  );
  // Keeps the same lists between renders until an input changes, so that memos and effects
  // depending on them don't run needlessly.
  const lists = useMemo(
    () => toLists(answer, language, redemptions, isAuthenticated),
    [answer, language, redemptions, isAuthenticated],
  );

  useEffect(() => {
    if (!UNAUTHENTICATED_REDEMPTIONS_ENABLED) return;
    // Merged over what is stored, so offers missing from this state aren't lost. For an offer in
    // both, the list from the state replaces the stored one.
    WebLocalStorage.setItem(StorageKeys.OFFERS_REDEEMED_NO_AUTH, { ...readRedemptions(), ...redemptions });
  }, [redemptions]);

  return {
    ...lists,
    updatingOffers: loading,
    queryRedeemableOffers: useStableCallback(() => {
      // Signed-out guests get no new evaluation, as their redemptions are filtered on the device.
      if (isAuthenticated) setRedeemedOn(redeemedOnTime());
    }),
    redeemUnauthenticatedOffer: useStableCallback((id: string) =>
      setRedemptions((all) => ({ ...all, [id]: [...(all[id] ?? []), redeemedOnTime()] })),
    ),
    /** The client logs a failure, and the lists stay. */
    refetch: useStableCallback(async () => {
      // While the query is skipped this resolves at once, without a request.
      if (!skip) await client.refetchQueries({ include: [EvaluateAllUserOffersDocument] }).catch(noop);
    }),
  };
}
