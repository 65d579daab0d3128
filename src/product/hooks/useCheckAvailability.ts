/*
 * Remembers the product in the menu context and then opens the store locator. The stored record
 * holds what the way back needs: the product's id and name, the screen's parameters as a query
 * string and, where the caller gives a getter, the choices made so far.
 */
import type { CartEntry } from '@/cart/model/cartEntry';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { appendObjectToQueryString } from '@/core/navigation/queryString';
import { ROUTES, routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useMenuContext } from '@/menu/menuContext';
import { toMenuObjectId } from '@/menu/model/identifiers';
import type { Product } from '@/menu/model/menuObject';
import { useSinglePress } from '@/ui/links/useSinglePress';

/** Sends a guest who is only browsing to choose a store, which then leads back to the product. */
export function useCheckAvailability(product: Product, getChoices?: () => CartEntry | undefined) {
  const { setSelectedStaticMenuItem } = useMenuContext();
  const params = useScreenParams(ROUTES.PRODUCT_DETAIL);
  const { navigate } = useNavigation();
  return useSinglePress(() => {
    // Set before leaving. `getChoices` runs at the press and not at render, so no cart line is
    // built for a guest who never presses.
    setSelectedStaticMenuItem({
      itemId: toMenuObjectId(product),
      itemName: product.name?.locale ?? '',
      search: appendObjectToQueryString('', { ...params }),
      choices: getChoices?.(),
    });
    navigate(routes.storeLocator, { replace: true });
  });
}
