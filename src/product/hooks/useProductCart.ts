/*
 * Saves the page's choices when the button is pressed. The lines are built first; a favourite
 * being edited takes them as they are, while for the cart the main line is adapted to the offer
 * and all lines are upserted. Only a new line then gets its offer or reward applied, is logged and
 * is announced. The main line's `cartId` ties these steps together, so it has to be settled before
 * the cart and the loyalty state see it.
 */
import { useState } from 'react';
import { useFavoritesContext } from '@/cart/favoritesContext';
import type { CartEntry } from '@/cart/model/cartEntry';
import { mapEntryTypeToOfferType } from '@/cart/model/cartLines';
import { useOrderContext } from '@/cart/orderContext';
import { announceToast } from '@/core/events/toastChannel';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { isSurpriseOffer } from '@/loyalty/model/incentives';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useMenuContext } from '@/menu/menuContext';
import { vibrateHeavily } from '@/platform/device/vibration';
import { actions, selectors, useAppStore } from '@/state/store';
import { useSinglePress } from '@/ui/links/useSinglePress';
import { useProductWizardContext } from '../productWizardContext';
import { useAddedLinesEvent } from './useAddedLinesEvent';
import { useEditingCartEntry } from './useEditingCartEntry';
import { useProductLines } from './useProductLines';
import { useProductPrice } from './useProductPrice';
import { useProductWizardFlow } from './useProductWizardFlow';

/** Makes the main line an offer's where the page shows one, and ties a new line to its offer or reward. */
function useIncentives() {
  const { isOffer } = useMenuContext();
  const { rewardBenefitId } = useProductWizardFlow();
  const { selectedOfferCartEntry } = useOffersContext();
  const { totalPrice } = useProductPrice({ shouldIncludeQuantity: true });
  // The store itself, and not a subscription: the offer and the applied offers are read at the
  // moment of adding, and their changes don't redraw the page from here.
  const store = useAppStore();

  // The offer's existing cart entry lends its id where there is one, so the line is saved under
  // that id. The price becomes the total for the page's quantity, before any reward or surprise.
  const toMainLine = (line: CartEntry): CartEntry =>
    isOffer
      ? {
          ...line,
          type: mapEntryTypeToOfferType(line.type),
          price: totalPrice(),
          cartId: selectedOfferCartEntry?.cartId ?? line.cartId,
        }
      : line;

  const applyIncentives = ({ _id, cartId }: CartEntry) => {
    const offer = selectors.loyalty.selectSelectedOffer(store.getState());
    const isApplied = selectors.loyalty
      .selectAppliedOffers(store.getState())
      .some(({ cmsId }) => cmsId === offer?._id);
    // An offer may also give an item of the ordinary menu, once.
    const givesLine = !isApplied && offer?.incentives?.some((benefit) => benefit._id === _id);
    // On an offer's page the selected offer is applied without looking at `isApplied`. On an
    // ordinary page it must be unapplied and have a benefit with this line's `_id`.
    if (offer && (isOffer || givesLine)) {
      const { loyaltyEngineId: id, _id: cmsId, isStackable } = offer;
      // Spreading `false` adds nothing, so `isSurprise` is present only for a surprise.
      const surprise = isSurpriseOffer(offer) && { isSurprise: true };
      store.dispatch(actions.loyalty.applyOffer({ id, cmsId, isStackable, cartId, ...surprise }));
    }
    // Independent of the offer above: one line may get both.
    if (rewardBenefitId) {
      const loyaltyUser = selectors.loyalty.selectUser(store.getState());
      store.dispatch(actions.loyalty.applyReward({ cartId, rewardBenefitId, loyaltyUser }));
    }
  };
  return { toMainLine, applyIncentives };
}

/** Puts the page's choices into the cart, or into the line or favourite being edited, and leaves the page. */
export function useProductCart() {
  const { manualModifications } = useProductWizardContext();
  const { isFavorite, isFromCart, isFromSurprise } = useProductWizardFlow();
  const { upsertCart } = useOrderContext();
  const { tempFavorite, selectFavorite } = useFavoritesContext();
  const { navigate } = useNavigation();
  const buildLines = useProductLines();
  const logAddedLines = useAddedLinesEvent();
  const { toMainLine, applyIncentives } = useIncentives();
  // Held, so that the button keeps its words while the page slides away after saving.
  const [editedLine] = useState(useEditingCartEntry());
  // True also where favourites are switched off and `editedLine` is null, so the two can't stand
  // in for each other.
  const isEditingFavorite = Boolean(isFavorite && tempFavorite);

  const submit = useSinglePress(() => {
    const { mainEntry, upsellEntries } = buildLines();
    // Without a main entry nothing is saved, not even the upsells, and the guest stays on the
    // page.
    if (!mainEntry) {
      announceToast({ variant: 'error', messageId: 'addToCartError' });
      return;
    }
    // Returns early: the cart, the incentives and the navigation below are for cart lines only.
    if (isEditingFavorite) {
      selectFavorite?.({ cartEntries: [mainEntry, ...upsellEntries] });
      return;
    }
    // One adapted line serves both `upsertCart` and `applyIncentives`. With `mainEntry` in the
    // second, an offer could point to a `cartId` that the cart doesn't hold.
    const mainLine = toMainLine(mainEntry);
    const lines = [mainLine, ...upsellEntries];
    upsertCart(lines, { itemModified: Object.values(manualModifications).some(Boolean) });
    vibrateHeavily();
    // Skipped for an edited line, so saving a change doesn't apply the offer or reward again or
    // log the line as added.
    if (!editedLine) {
      applyIncentives(mainLine);
      logAddedLines(lines);
      announceToast({ variant: 'success', messageId: 'addToCartSuccess' });
    }
    navigate(isFromCart || isFromSurprise ? routes.cart : routes.menu, { popCurrent: true });
  });

  return { submit, editedLine, isEditingFavorite };
}
