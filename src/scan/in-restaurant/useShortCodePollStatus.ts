/*
 * Polls the gateway for the fate of one code and reports it as a status. Polling starts when
 * skipPolling turns false, goes on through failures and stops at a confirmed claim or a reset.
 * Each run of the polling effect ignores answers that arrive after its cleanup.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { OrderSelectionStatus } from '@/api/gateway/enums';
import { OrderSelectionByTypeDocument } from '@/api/gateway/generated/promotions';
import { parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import { SHORT_CODE_NOT_FOUND_ERROR_CODE, ShortCodePollingStatus as Status } from '../model/shortCode';
import { useStaticIdentifier } from './useStaticIdentifier';

interface Watch {
  /**
   * Without this or the code nothing is asked, even if skipPolling is false.
   */
  loyaltyId?: string;
  shortCode?: string;
  skipPolling: boolean;
  pollInterval: number;
}

const isNotFound = (failure: unknown) =>
  parseGraphQLErrorCodes(failure).some(({ errorCode }) => errorCode === SHORT_CODE_NOT_FOUND_ERROR_CODE);

/** Asks the gateway again and again whether the counter has claimed the code. Other failures change nothing. */
export function useShortCodePollStatus({ loyaltyId, shortCode, skipPolling, pollInterval }: Watch) {
  const client = useApolloClient();
  const { ostType } = useStaticIdentifier();
  const [status, setStatus] = useState<Status>(Status.None);
  useEffect(() => {
    // Turning polling on again, for example on return to the foreground, starts from Pending
    // whatever the status was.
    if (!skipPolling) setStatus(Status.Pending);
  }, [skipPolling]);

  // NotFound doesn't stop the polling by itself; the caller does so by dropping the code or
  // resetting the status.
  const isWatching = !skipPolling && (status === Status.Pending || status === Status.NotFound);
  useEffect(() => {
    if (!isWatching || !shortCode || !loyaltyId) return;
    // Belongs to this run of the effect alone. With a static identifier two codes share a key, so
    // the answer itself couldn't show which code it was meant for.
    let isCurrent = true;
    const ask = () =>
      client
        .query({
          query: OrderSelectionByTypeDocument,
          variables: { key: shortCode, ostType },
          fetchPolicy: 'no-cache',
          // With a static identifier the variables are always the same, so a running request for the last code could
          // answer for this one.
          context: { queryDeduplication: false },
        })
        .then(
          ({ data }) =>
            data?.loyaltyOrderSelectionByType.status === OrderSelectionStatus.CLAIMED && Status.Confirmed,
          (failure) => isNotFound(failure) && Status.NotFound,
        )
        .then((news) => isCurrent && news && setStatus(news));
    // Asks at once and not only after the first interval. The timer doesn't wait for answers, so
    // slow requests can overlap.
    void ask();
    const timer = setInterval(ask, pollInterval);
    return () => {
      isCurrent = false;
      clearInterval(timer);
    };
  }, [isWatching, shortCode, loyaltyId, ostType, pollInterval, client]);

  return { pollingShortCodeStatus: status, resetPollingStatus: () => setStatus(Status.None) };
}
