/*
 * Supplies the page on which a user turns rolls into links for others. The summary query tells how
 * many rolls are left, a polled query lists the links, and the chosen count is local state. A
 * press sends that count; the new token goes straight into the cache, three queries are read again
 * and the count returns to 0. After a failure the count stays as it was, ready for another try.
 */
import { useApolloClient } from '@apollo/client/react';
import { memo, useState } from 'react';
import { useIntl } from 'react-intl';
import {
  GetLoyaltyLiftTheLidTimelineEventSharedRollTokensDocument,
  GetLoyaltyLiftTheLidTimelineEventSummaryDocument,
  GetLoyaltyLiftTheLidTimelineEventsDocument,
} from '@/api/main/generated/liftTheLid';
import {
  useGetLoyaltyLiftTheLidTimelineEventSharedRollTokensQuery,
  useGetLoyaltyLiftTheLidTimelineEventSummaryQuery,
  useShareLoyaltyLiftTheLidTimelineEventRollsMutation,
} from '@/api/main/generated/liftTheLid.hooks';
import { announceToast } from '@/core/events/toastChannel';
import { logFailure } from '@/core/logging/logFailure';
import { useIsInForeground } from '@/core/navigation/useIsInSight';
import { useAuthContext } from '@/identity/authContext';
import { determineRemainingRollsCount, getSharedRollTokens } from '../../model/rolls';
import { addCachedToken } from '../../model/sharedRollCache';
import { useDetermineEventId } from '../../useDetermineEventId';
import { useLiftTheLid } from '../../useLiftTheLid';
import type { ClosingContentProps } from './messages';
import { ShareYourRollsView } from './ShareYourRollsView';

const POLL_MS = 20_000;

export const ShareYourRolls = memo(({ setIsModalOpen }: ClosingContentProps) => {
  const client = useApolloClient();
  const { formatMessage } = useIntl();
  const { isAuthenticated } = useAuthContext();
  const isInForeground = useIsInForeground();
  const eventId = useDetermineEventId();
  const content = useLiftTheLid();
  const [rollsToShare, setRollsToShare] = useState(0);

  const summary = useGetLoyaltyLiftTheLidTimelineEventSummaryQuery({
    variables: { eventId },
    skip: !isAuthenticated,
  });
  // An interval of 0 turns polling off, which spares requests while the app is in the background
  // or nobody is signed in. The first read shows cached links and asks the server as well;
  // `cache-first` then keeps later cache writes, such as a new token, from causing a request of
  // their own, while polls still reach the server.
  const links = useGetLoyaltyLiftTheLidTimelineEventSharedRollTokensQuery({
    skip: !isAuthenticated,
    pollInterval: isAuthenticated && isInForeground ? POLL_MS : 0,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const [shareRolls, { loading }] = useShareLoyaltyLiftTheLidTimelineEventRollsMutation({
    // Writes the link into the cached list as soon as the mutation answers, so it shows without
    // waiting for the refetch. The token is undefined if the answer holds none, and
    // `addCachedToken` is called even then.
    update: (cache, { data }) => addCachedToken(cache, data?.shareLoyaltyLiftTheLidTimelineEventRolls?.token),
    refetchQueries: [
      GetLoyaltyLiftTheLidTimelineEventSharedRollTokensDocument,
      GetLoyaltyLiftTheLidTimelineEventsDocument,
      GetLoyaltyLiftTheLidTimelineEventSummaryDocument,
    ],
  });

  // Ends in a `catch`, so a second failure, likely when offline, is logged and doesn't reject the
  // promise of the press.
  const tellOfFailure = () => {
    announceToast({ variant: 'error', messageId: 'ltldShareFailed' });
    // The server may have made the link although the request failed.
    return client
      .refetchQueries({
        include: [
          GetLoyaltyLiftTheLidTimelineEventSharedRollTokensDocument,
          GetLoyaltyLiftTheLidTimelineEventSummaryDocument,
        ],
      })
      .catch(logFailure('The shared rolls could not be read again', 'warn'));
  };
  // The count is reset only on success. With the failure handler as second argument of `then`, it
  // answers for the mutation alone.
  const handleSharePress = () =>
    shareRolls({ variables: { quantity: rollsToShare } }).then(() => setRollsToShare(0), tellOfFailure);

  if (!content) return null;
  // `data` is undefined while a query with another event id loads; the previous answer bridges
  // that gap, so the count doesn't drop for a moment.
  const rollsRemaining = determineRemainingRollsCount(eventId, summary.data ?? summary.previousData);
  // When signed out the query is skipped, but `previousData` may still hold links from before,
  // hence the explicit empty list.
  return (
    <ShareYourRollsView
      youHaveText={content.shareRollYouHave?.locale ?? ''}
      rollToText={formatMessage({ id: 'shareRollsPageRollToText' }, { rollsRemaining })}
      shareText={content.shareRollShare?.locale ?? ''}
      textBlock={content.shareRollTextBlock?.localeRaw ?? ''}
      howManyTextBlock={content.howManyTextBlock?.localeRaw ?? ''}
      buttonText={formatMessage({ id: 'shareRollsPageButtonText' })}
      disclaimer={content.shareRollsDisclaimer?.localeRaw ?? ''}
      rollsRemaining={rollsRemaining}
      rollsToShare={rollsToShare}
      setRollsToShare={setRollsToShare}
      rollCountText={formatMessage({ id: 'shareRollsCountText' }, { rollsToShare })}
      sharedRollsTokens={isAuthenticated ? getSharedRollTokens(links.data ?? links.previousData) : []}
      shareRollsMutationLoading={loading}
      handleSharePress={handleSharePress}
      handleCloseModal={() => setIsModalOpen(null)}
    />
  );
});
