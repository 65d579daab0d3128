import { useGetUserOrderQuery } from '@/api/main/generated/orders.hooks';
import { useAuthContext } from '@/identity/authContext';

/** One of the guest's past orders, always from the server. */
export function useOrderDetails(id?: string | null) {
  const { isAuthenticated } = useAuthContext();
  const { data, loading, error, refetch } = useGetUserOrderQuery({
    variables: { id: id ?? '' },
    skip: !id || !isAuthenticated,
    fetchPolicy: 'no-cache',
  });
  return { order: data?.order ?? undefined, loading, error, refetch };
}
