/*
 * Holds the one code that stands for the guest's list at the counter and leads it from request to
 * its end. A request first drops the previous code, then stores the new one, and the stored code
 * switches polling on. The poll status comes back through an effect that ends the code as claimed
 * or expired. Requests are numbered, so that an answer overtaken by a reset or a newer request is
 * ignored.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { CreateOrderSelectionByTypeDocument } from '@/api/gateway/generated/promotions';
import { isRefusal } from '@/core/errors/graphQLErrors';
import { useOnRegionChange } from '@/core/locale/useOnRegionChange';
import { useIsInForeground } from '@/core/navigation/useIsInSight';
import { StorageKeys } from '@/core/storage/storageKeys';
import { useLocalStorageState } from '@/core/storage/useLocalStorageState';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useLoyaltyUser } from '@/loyalty/useLoyaltyUser';
import type { InRestaurantCartEntry } from '../model/inRestaurantCart';
import { generateOrderLineItems } from '../model/orderLineItems';
import { type ShortCode, ShortCodePollingStatus, ShortCodeState } from '../model/shortCode';
import { useShortCodePollStatus } from './useShortCodePollStatus';
import { useStaticIdentifier } from './useStaticIdentifier';

const POLL_INTERVAL_MS = 2000;

/**
 * Requests the code for a list and polls whether the counter has taken it. The code is stored on the phone and also
 * polled after a restart, since it may have been taken while the app was closed.
 */
export function useShortCode({ onClaimed }: { onClaimed: () => void }) {
  const client = useApolloClient();
  const loyaltyId = useLoyaltyUser().loyaltyUser?.id;
  const { ostType } = useStaticIdentifier();
  const isInForeground = useIsInForeground();
  const [shortCode, keepCode, dropCode] = useLocalStorageState<ShortCode | undefined>({
    key: StorageKeys.IN_RESTAURANT_REDEMPTION_SHORT_CODE,
    defaultReturnValue: undefined,
  });
  /** What became of the last code or request. */
  const [outcome, setOutcome] = useState<ShortCodeState>(ShortCodeState.None);
  // Raised whenever a code ends. If a request starts at 1 and the list changes meanwhile, the
  // number becomes 2, and the answer to request 1 is dropped.
  const latestRequest = useRef(0);
  // Polling rests while the app is in the background, and the stored code stays.
  const { pollingShortCodeStatus, resetPollingStatus } = useShortCodePollStatus({
    loyaltyId,
    shortCode: shortCode?.key,
    skipPolling: !shortCode || !isInForeground,
    pollInterval: POLL_INTERVAL_MS,
  });

  // The single way out for a code. The number, the stored code, the poll status and the outcome
  // have to change together: a poll status left at Confirmed, for instance, would not belong to
  // the next code.
  function end(state: ShortCodeState) {
    latestRequest.current += 1;
    dropCode();
    resetPollingStatus();
    setOutcome(state);
  }
  const resetShortCode = useStableCallback(() => end(ShortCodeState.None));
  useSignOutTask(resetShortCode);
  useOnRegionChange(resetShortCode);

  // An effect event sees the latest onClaimed without being a dependency, so the effect below runs
  // when the status changes and not on each new callback.
  const settle = useEffectEvent((status: ShortCodePollingStatus) => {
    if (status === ShortCodePollingStatus.NotFound) end(ShortCodeState.Expired);
    if (status !== ShortCodePollingStatus.Confirmed) return;
    end(ShortCodeState.Claimed);
    onClaimed();
  });
  useEffect(() => settle(pollingShortCodeStatus), [pollingShortCodeStatus]);

  async function requestShortCode(cart: readonly InRestaurantCartEntry[], restaurantId?: string | null) {
    // Without a loyalty id nothing is sent, and a code from before is dropped too.
    if (!loyaltyId) return end(ShortCodeState.RequestError);
    resetShortCode();
    // Read after the reset, which has just raised it; read earlier, it would never match and the
    // answer would be lost.
    const request = latestRequest.current;
    const answer = await client
      .mutate({
        mutation: CreateOrderSelectionByTypeDocument,
        variables: { ostType, loyaltyId, restaurantId, inRestaurantOrder: generateOrderLineItems(cart) },
      })
      .then(
        ({ data }) => data?.loyaltyCreateOrderSelectionByType ?? ShortCodeState.RequestError,
        (failure) => (isRefusal(failure) ? ShortCodeState.OfferValidationError : ShortCodeState.RequestError),
      );
    if (request !== latestRequest.current) return;
    // A string is a state that tells of a failure, and an object is the new code.
    if (typeof answer === 'string') setOutcome(answer);
    else keepCode({ key: answer.key, expirationTime: answer.expirationTime });
  }

  // A stored code outweighs the last outcome, so after a restart the state is Pending straight
  // away, although outcome begins at None.
  return {
    shortCode,
    shortCodeState: shortCode ? ShortCodeState.Pending : outcome,
    requestShortCode,
    resetShortCode,
  };
}
