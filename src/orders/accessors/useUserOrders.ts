/*
 * Fetches the guest's order list and flattens the response into orders, a count and a resume
 * position. Defaults fill in whatever is missing, both in the variables that go out and in the
 * result that comes back.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { GetUserOrdersQuery, GetUserOrdersQueryVariables } from '@/api/gateway/generated/orders';
import { useGetUserOrdersQuery } from '@/api/gateway/generated/orders.hooks';
import { useAuthContext } from '@/identity/authContext';

/** An order as lists know it. */
export type PastOrder = GetUserOrdersQuery['userOrders']['orders'][number];

export const UserOrdersDefaultVariables: GetUserOrdersQueryVariables = {
  orderStatuses: [
    'INSERT_SUCCESSFUL',
    'UPDATE_SUCCESSFUL',
    'CATERING_PLACED',
    'CATERING_SUCCESSFUL',
    'CATERING_DECLINED',
    'REFUND_SUCCESSFUL',
    'REFUND_ERROR',
    'REFUND_REQUESTED',
  ],
  shouldFilterByRegion: true,
};

/** For callers that want pages; without a `limit` the server chooses. */
export const UserOrdersDefaultLimit = 5;

/**
 * One shared array keeps the identity of orders stable between renders without data, so effects
 * and memos that depend on it don't run again.
 */
const noOrders: PastOrder[] = [];

/** The signed-in guest's orders, newest first. */
export function useUserOrders(
  variables: GetUserOrdersQueryVariables = {},
  fetchPolicy: WatchQueryFetchPolicy = 'cache-and-network',
) {
  const { isAuthenticated } = useAuthContext();
  // The spread is shallow: a caller's orderStatuses replaces the whole default list and isn't
  // merged with it. Nothing is sent until the guest is signed in.
  const { data, loading, error, refetch, fetchMore } = useGetUserOrdersQuery({
    variables: { ...UserOrdersDefaultVariables, ...variables },
    skip: !isAuthenticated,
    fetchPolicy,
    context: { shouldNotBatch: true },
  });
  const page = data?.userOrders;
  return {
    orders: page?.orders ?? noOrders,
    count: page?.count ?? 0,
    resumeAfter: page?.resumeAfter ?? undefined,
    loading,
    error,
    refetch,
    fetchMore,
  };
}
