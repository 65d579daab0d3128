import { useFavoritesContext } from '@/cart/favoritesContext';
import type { CartEntry } from '@/cart/model/cartEntry';
import { useOrderContext } from '@/cart/orderContext';
import { useIsEditCartEnabled } from '@/cart/useIsEditCartEnabled';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useMenuContext } from '@/menu/menuContext';
import { useProductWizardFlow } from './useProductWizardFlow';

/** The line of the cart or of a favourite that the page was opened to change. */
export function useEditingCartEntry(): CartEntry | null {
  const enableFavorites = useFlag(LaunchDarklyFlag.ENABLE_FAVORITES);
  const { isOffer } = useMenuContext();
  const { isEdit, isFavorite } = useProductWizardFlow();
  const enableEditCart = useIsEditCartEnabled({ cartHasIncentive: isOffer });
  const { getCurrentCartEntry, cartIdEditing } = useOrderContext();
  const { currentCartEntry, tempFavorite } = useFavoritesContext();

  // `tempFavorite` alone isn't enough: it may be left over from an unfinished edit.
  if (isFavorite && tempFavorite) return (enableFavorites && currentCartEntry) || null;
  return (enableEditCart && isEdit && cartIdEditing && getCurrentCartEntry(isOffer)) || null;
}
