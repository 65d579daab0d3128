/*
 * Loads the pending requests and sums them up in a tile that leads to pendingRequestList. The hook
 * supplies the requests, their total and a loader, while a local state records how the latest
 * finished load ended. That state decides whether the skeleton may appear, whether a reload may
 * start and whether the tile stays visible without data.
 */
import { useCallback, useEffect, useState } from 'react';
import { Box, QuickAction, Text, useSkeleton } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { AvatarInitials } from '../../components/avatars/AvatarInitials';
import { getCopy } from '../../copy/copy';
import { getUserNameAndType } from '../../format/counterpart';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useWhenOnTop } from '../../navigation/useWhenOnTop';
import type { TransferWithProfiles } from '../../p2p/model/transfers/activityService';
import { dummyTransactionWithDetails } from '../model/placeholders';
import { useRequests } from '../useRequests';

/**
 * Highest number written out in full: 999 is shown as 999, while 1000 becomes "999+".
 */
const MOST_COUNTED = 999;

function ReceiverAvatar({ request }: { request: TransferWithProfiles }) {
  const { userName, userNameType } = getUserNameAndType(request, 'receiver');
  return <AvatarInitials size="sm" border userName={userName} type={userNameType} testID="request-avatar" />;
}

/** Hidden if there are no requests. If nobody knows, it leads to the list without their number. */
export function PendingRequestTile() {
  const navigation = useFsNavigation();
  const { pendingRequests, totalNumberOfRequests, isLoading, loadPendingRequestWithCount } = useRequests();
  // Leaves 'awaited' when the first load settles and never returns to it. Later loads only switch
  // between 'read' and 'failed', so a successful retry clears an earlier failure.
  const [state, setState] = useState<'awaited' | 'read' | 'failed'>('awaited');
  const hasFailed = state === 'failed';
  // Handles both outcomes itself, so a rejected request is logged and callers need no catch.
  const load = useCallback(
    () =>
      loadPendingRequestWithCount().then(
        () => setState('read'),
        (error: unknown) => {
          logFsFailure('Unable to load pending requests:')(error);
          setState('failed');
        },
      ),
    [loadPendingRequestWithCount],
  );
  // React would take a returned promise for a cleanup function, hence the void.
  useEffect(() => void load(), [load]);
  // Skipped while the first load is still running, which would otherwise be doubled.
  useWhenOnTop(() => state !== 'awaited' && load());
  const { data, SkeletonArea, connector } = useSkeleton({
    realData: pendingRequests,
    placeHolderData: [dummyTransactionWithDetails],
    // Limits the skeleton to the first load; reloads leave the current tile in place.
    isLoadingPredicate: () => isLoading && state === 'awaited',
  });
  const [first, second] = data;
  // Must stay below the hooks, whose order may not change between renders.
  if (!first && !hasFailed) return null;

  const copy = getCopy().everydayAccount;
  const count = totalNumberOfRequests > MOST_COUNTED ? `${MOST_COUNTED}+` : totalNumberOfRequests;
  // The second avatar is drawn first so that the first one overlaps it. After a failure without
  // data there are no avatars.
  const avatars = first && (
    <Box mr="1" aria-hidden>
      {second && <ReceiverAvatar request={second} />}
      <Box {...(second && { mt: -20, ml: '3' })}>
        <ReceiverAvatar request={first} />
      </Box>
    </Box>
  );
  return (
    <SkeletonArea connect={connector}>
      <QuickAction
        mx="4"
        accessibilityRole="button"
        accessibilityLabel={connector ? copy.pendingRequests : undefined}
        leftSection={avatars}
        cardProps={{ px: '4' }}
        _middleSectionContainer={{ alignItems: 'flex-start' }}
        onPress={() => navigation.navigate('pendingRequestList')}
      >
        <Text variant="labelMd">{first ? `${copy.pendingRequests} (${count})` : copy.pendingRequests}</Text>
        <Text variant="bodyS" color="secondary_1">
          {copy.approveOrDecline}
        </Text>
      </QuickAction>
    </SkeletonArea>
  );
}
