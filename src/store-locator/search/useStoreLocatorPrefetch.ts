import { useOrderContext } from '@/cart/orderContext';

/** Starts loading a store's prices while the guest is still deciding. */
export function useStoreLocatorPrefetch() {
  const { prefetchRestaurantPosData } = useOrderContext();
  return { prefetchRestaurantValuesForOrder: prefetchRestaurantPosData };
}
