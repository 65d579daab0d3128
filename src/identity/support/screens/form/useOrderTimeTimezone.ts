/*
 * Looks up the timezone of an order's restaurant and formats the order's time with it. Until the
 * restaurant is loaded, the formatter gets an undefined timezone.
 */
import { useGetRestaurantsQuery } from '@/api/content/generated/restaurants.hooks';
import { formatOrderTime } from '../../model/supportForm';

interface PlacedOrder {
  createdAt?: string | null;
  cart: { storeId?: string | number | null };
}

/** When an order was placed, by the clock of its restaurant. */
export function useOrderTimeTimezone(order?: PlacedOrder) {
  // No order or no store id gives '', which skips the query. A numeric id such as 12 becomes '12'
  // for the filter.
  const number = String(order?.cart.storeId ?? '');
  const { data } = useGetRestaurantsQuery({ variables: { filter: { number }, limit: 1 }, skip: !number });
  return { orderTimeTimezone: formatOrderTime(order?.createdAt, data?.allRestaurants[0]?.timezone) };
}
