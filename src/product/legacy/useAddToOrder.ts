/*
 * Turns the wizard's choices into cart lines and then decides where they go and which screen
 * follows. A failed conversion stops with an error toast, a favorite being edited gets the lines
 * instead of the cart, and otherwise the cart is updated. After that, the path depends on whether
 * a line was edited and on where the guest came from.
 */
import { useFavoritesContext } from '@/cart/favoritesContext';
import type { CartEntry } from '@/cart/model/cartEntry';
import { useOrderContext } from '@/cart/orderContext';
import { announceToast } from '@/core/events/toastChannel';
import { logFailure } from '@/core/logging/logFailure';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useMenuContext } from '@/menu/menuContext';
import { optionToUrl } from '@/menu/model/identifiers';
import type { Product } from '@/menu/model/menuObject';
import { computeSelectedOption } from '@/menu/model/pickers';
import { transformMenuObjectToCartItem } from '@/menu/model/product/cartLines';
import { vibrateHeavily } from '@/platform/device/vibration';
import { useSinglePress } from '@/ui/links/useSinglePress';
import { useAddedLinesEvent } from '../hooks/adding/useAddedLinesEvent';
import { useApplyIncentives } from '../hooks/adding/useApplyIncentives';
import { useProductWizardFlow } from '../hooks/useProductWizardFlow';
import type { WizardSelections } from '../model/legacy/wizardSelections';

interface Order {
  product: Product;
  selections: WizardSelections;
  quantity: number;
  itemModified: boolean;
  /**
   * Null when the product is being added for the first time.
   */
  editedLine: CartEntry | null;
  isEditingFavorite: boolean;
}

/** Gives the function that puts the wizard's choices into the cart and leaves. It keeps its identity. */
export function useAddToOrder({
  product,
  selections,
  quantity,
  itemModified,
  editedLine,
  isEditingFavorite,
}: Order) {
  const { priceForItemOptionModifier, pricingFunction, priceForComboSlotSelection } = useMenuContext();
  const { upsertCart } = useOrderContext();
  const { selectFavorite } = useFavoritesContext();
  const { isFromCart, isFromSurprise } = useProductWizardFlow();
  const { navigate } = useNavigation();
  const logAddedLines = useAddedLinesEvent();
  const applyIncentives = useApplyIncentives(product);

  const addToOrder = useSinglePress(() => {
    // The existing cart ID travels with the converted item when a line is edited, and is undefined
    // for a new one.
    const { mainEntry, upsellEntries } = transformMenuObjectToCartItem(
      computeSelectedOption(selections.pickerSelections, product),
      priceForItemOptionModifier,
      pricingFunction,
      priceForComboSlotSelection,
      { ...selections, quantity, pathname: optionToUrl(product), existingCartId: editedLine?.cartId },
    );
    // Without a main entry nothing is stored and the guest stays on the screen with the choices
    // intact.
    if (!mainEntry) {
      announceToast({ variant: 'error', messageId: 'addToCartError' });
      return;
    }
    const lines = [mainEntry, ...upsellEntries];
    // This comes before upsertCart so that editing a favorite leaves the cart as it is. No toast,
    // event or navigation follows from here.
    if (isEditingFavorite) {
      selectFavorite?.({ cartEntries: lines });
      return;
    }
    upsertCart(lines, { itemModified });
    // Not awaited, and a rejection is logged as a warning, so a phone that can't vibrate doesn't
    // hold up the navigation.
    vibrateHeavily().catch(logFailure('The phone could not vibrate', 'warn'));
    // An edit begun in the cart returns there at once, before the incentives, the success toast
    // and the added-lines event.
    if (editedLine && isFromCart) {
      navigate(routes.cart, { popCurrent: true });
      return;
    }
    // Incentives and the success toast belong to new lines. An edit begun elsewhere skips them but
    // still reaches the event and the navigation below.
    if (!editedLine) {
      applyIncentives(mainEntry);
      announceToast({ variant: 'success', messageId: 'addToCartSuccess' });
    }
    logAddedLines(lines);
    navigate(isFromSurprise ? routes.cart : routes.menu, { popCurrent: true });
  });
  // useModalCta lists addToOrder among its effect's dependencies, so a new function on each render
  // would set the button again each time.
  return useStableCallback(addToOrder);
}
