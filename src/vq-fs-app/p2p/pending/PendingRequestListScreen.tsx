/*
 * Shows the guest's pending transfers as a list that loads further pages at its end. useRequests
 * holds the rows and the loaders, useListLoads runs those loaders and tracks their failures, and
 * useSkeleton swaps in placeholder rows during the first load. A row whose action succeeds is
 * taken out through removeRequest, without a reload from here.
 */
import { useInsets } from '@/kit/device/useInsets';
import { Box, List, Spinner, spaces, Text, useSkeleton, VStack } from '@/vq-design-system/src';
import { FailedState } from '../../components/content/FailedState';
import { getCopy } from '../../copy/copy';
import { Header } from '../../everyday/components/Header';
import { Screen } from '../../everyday/components/Screen';
import { dummyTransactionsWithDetails } from '../../everyday/model/placeholders';
import { useRequests } from '../../everyday/useRequests';
import { useFreshBalance } from '../useBalanceRefresh';
import { useListLoads } from '../useListLoads';
import { PendingListItem } from './PendingListItem';

/**
 * The footer shows its spinner only with more rows than this: with 3 rows there is none, with 4
 * there is.
 */
const ROWS_BEFORE_SPINNER = 3;

const NothingPending = () => (
  <VStack alignItems="center" space="2" py="8">
    <Text variant="headingS">{getCopy().p2pPending.emptyTitle}</Text>
    <Text color="secondary_1" textAlign="center">
      {getCopy().p2pPending.emptyText}
    </Text>
  </VStack>
);

function PendingRequestList() {
  const { bottom } = useInsets();
  const { pendingRequests, isLoading, loadPendingRequests, loadMorePendingRequests, removeRequest } =
    useRequests();
  // While hasMoreFailed is set, reaching the end no longer triggers a load, so scrolling doesn't
  // repeat a failing call; the button in the footer does. The empty text is held back too, since
  // the list may not be complete.
  const { firstLoad, retry, loadMore, hasMoreFailed } = useListLoads(
    'pending requests',
    loadPendingRequests,
    loadMorePendingRequests,
  );
  const { data, SkeletonArea, connector } = useSkeleton({
    realData: pendingRequests,
    placeHolderData: dummyTransactionsWithDetails,
    // A first load that is still due counts as loading; otherwise the empty text would flash up
    // before the load begins. Once there are rows, they stay visible during later loads.
    isLoadingPredicate: () => (isLoading || firstLoad === 'due') && pendingRequests.length === 0,
  });

  // A failed first load replaces the whole list, so it can't be mistaken for an empty one. This
  // return has to stay below the hooks, which must run on every render.
  if (firstLoad === 'failed') return <FailedState onRetry={retry} />;
  return (
    <SkeletonArea connect={connector}>
      <List
        variant="comfortable"
        keylines
        data={data}
        keyExtractor={({ transactionId }) => transactionId}
        renderItem={({ item }) => <PendingListItem item={item} onAction={removeRequest} />}
        initialNumToRender={Math.max(data.length, 1)}
        onEndReachedThreshold={0.01}
        onEndReached={hasMoreFailed ? undefined : loadMore}
        contentContainerStyle={{ padding: spaces[4], paddingBottom: spaces['4.5'] + bottom }}
        ListEmptyComponent={hasMoreFailed ? undefined : <NothingPending />}
        ListFooterComponent={
          <Box alignItems="center" pt="4">
            {isLoading && pendingRequests.length > ROWS_BEFORE_SPINNER && <Spinner />}
            {hasMoreFailed && <FailedState onRetry={loadMore} />}
          </Box>
        }
      />
    </SkeletonArea>
  );
}

export function PendingRequestListScreen() {
  useFreshBalance();
  return (
    <Screen>
      <Header title={getCopy().p2pPending.title} />
      <PendingRequestList />
    </Screen>
  );
}
