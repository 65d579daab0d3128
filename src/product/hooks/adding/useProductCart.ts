/*
 * Finishes the work on a product's page with one function, `submit`. It builds the lines from the
 * current choices and then either stops with an error message, hands them to the favourite being
 * edited, or puts them into the cart and navigates away. On the cart path the main line is first
 * turned into an offer's line if needed. Incentives, the event and the success message follow only
 * when a line is new, not when one is edited.
 */
import { useState } from 'react';
import { useFavoritesContext } from '@/cart/favoritesContext';
import type { CartEntry } from '@/cart/model/cartEntry';
import { mapEntryTypeToOfferType } from '@/cart/model/cartLines';
import { useOrderContext } from '@/cart/orderContext';
import { announceToast } from '@/core/events/toastChannel';
import { logFailure } from '@/core/logging/logFailure';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useMenuContext } from '@/menu/menuContext';
import { vibrateHeavily } from '@/platform/device/vibration';
import { useSinglePress } from '@/ui/links/useSinglePress';
import { useProductWizardContext } from '../../productWizardContext';
import { useEditingCartEntry } from '../useEditingCartEntry';
import { useProductPrice } from '../useProductPrice';
import { useProductWizardFlow } from '../useProductWizardFlow';
import { useAddedLinesEvent } from './useAddedLinesEvent';
import { useApplyIncentives } from './useApplyIncentives';
import { useProductLines } from './useProductLines';

/** Gives the function that makes the main line an offer's, where the page shows one. */
function useToMainLine() {
  const { isOffer } = useMenuContext();
  const { selectedOfferCartEntry } = useOffersContext();
  const { totalPrice } = useProductPrice({ shouldIncludeQuantity: true });
  // Only the main line goes through this; upsell lines keep their own type and price. The offer's
  // price already includes the quantity. If the selected offer has a cart entry, the line takes
  // over its `cartId`, else it keeps its own.
  return (line: CartEntry): CartEntry =>
    isOffer
      ? {
          ...line,
          type: mapEntryTypeToOfferType(line.type),
          price: totalPrice(),
          cartId: selectedOfferCartEntry?.cartId ?? line.cartId,
        }
      : line;
}

/** Puts the page's choices into the cart, or into the line or favourite being edited, and leaves the page. */
export function useProductCart() {
  const { menuObject, manualModifications, dropSoldOut } = useProductWizardContext();
  const { isFavorite, isFromCart, isFromSurprise } = useProductWizardFlow();
  const { upsertCart } = useOrderContext();
  const { tempFavorite, selectFavorite } = useFavoritesContext();
  const { navigate } = useNavigation();
  const buildLines = useProductLines();
  const logAddedLines = useAddedLinesEvent();
  const toMainLine = useToMainLine();
  const applyIncentives = useApplyIncentives(menuObject);
  // The line at the time when the page opened. The button keeps its text while the page closes.
  const [editedLine] = useState(useEditingCartEntry());
  // Both are needed. Without a `tempFavorite` the page takes the cart path, even if it was opened
  // for a favourite.
  const isEditingFavorite = Boolean(isFavorite && tempFavorite);

  const submit = useSinglePress(() => {
    const { mainEntry, upsellEntries } = buildLines();
    // Without a main line the upsell lines are not added either, and the guest stays on the page.
    if (!mainEntry) {
      announceToast({ variant: 'error', messageId: 'addToCartError' });
      return;
    }
    // The favourite gets the lines as built, before any offer type or price is applied. This path
    // returns early, so the cart, the sold-out check and the navigation below are not reached.
    if (isEditingFavorite) {
      selectFavorite?.({ cartEntries: [mainEntry, ...upsellEntries] });
      return;
    }
    // Has to come before `upsertCart`, so that the cart is untouched when something is sold out.
    // The guest stays on the page to choose again.
    if (dropSoldOut(mainEntry)) {
      announceToast({ variant: 'error', messageId: 'selectionNotAvailable' });
      return;
    }
    // The cart and `applyIncentives` must get this same line. It may have taken over another
    // `cartId`, and offers and rewards are tied to the line by that ID.
    const mainLine = toMainLine(mainEntry);
    const lines = [mainLine, ...upsellEntries];
    // One manual modification that is set is enough to count the item as modified.
    upsertCart(lines, { itemModified: Object.values(manualModifications).some(Boolean) });
    // Not awaited, so a phone that cannot vibrate only causes a logged warning and does not hold
    // up the rest.
    vibrateHeavily().catch(logFailure('The phone could not vibrate', 'warn'));
    // An edited line is already in the cart. Running this for it would apply the incentives and
    // report the line as added a second time.
    if (!editedLine) {
      applyIncentives(mainLine);
      logAddedLines(lines);
      announceToast({ variant: 'success', messageId: 'addToCartSuccess' });
    }
    // Comes last because the event above reads the current route, which should still be the
    // product's page.
    navigate(isFromCart || isFromSurprise ? routes.cart : routes.menu, { popCurrent: true });
  });

  return { submit, editedLine, isEditingFavorite };
}
