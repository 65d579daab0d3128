/*
 * Builds a function that logs an add click, with the product and quantity as commerce data.
 */
import { useOrderContext } from '@/cart/orderContext';
import { useAppDependencies } from '@/core/container/appContext';
import { routes } from '@/core/navigation/routes';
import { toAnalyticsProductId } from '../../model/pastOrders';

interface AddedLine {
  name?: string | null;
  url?: string | null;
  quantity: number;
}

/** Logs a press that puts a line of a past order or a favourite into the cart. */
export function useLogAddClick() {
  const { logger } = useAppDependencies();
  const { cartEntries } = useOrderContext();
  // The first entry's cart id stands for the whole cart. With an empty cart it is undefined, and
  // the spread below then leaves `cart` out instead of sending an empty one.
  const cartID = cartEntries[0]?.cartId;
  return (elementName: string, element: 'icon' | 'button', { name, url, quantity }: AddedLine) =>
    logger.event(
      'element_clicked',
      {
        element_name: elementName,
        element,
        element_action: name,
        path: routes.menu,
        commerce: {
          ...(cartID && { cart: { cartID } }),
          productListAdds: { id: toAnalyticsProductId(url), value: quantity },
        },
      },
      ['analytics', 'marketing'],
    );
}
