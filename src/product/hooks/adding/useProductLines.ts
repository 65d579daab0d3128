import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { useMenuContext } from '@/menu/menuContext';
import { optionToUrl } from '@/menu/model/identifiers';
import { transformMenuObjectToCartItem } from '@/menu/model/product/cartLines';
import { toOrderSelections } from '../../model/selectionTransforms';
import { useProductWizardContext } from '../../productWizardContext';
import { useEditingCartEntry } from '../useEditingCartEntry';

/** Gives the function that turns the page's choices into cart lines. It changes when they do. */
export function useProductLines() {
  const { menuObject, selectedProduct, userSelections, productQuantity } = useProductWizardContext();
  const { isOffer, pricingFunction, priceForItemOptionModifier, priceForComboSlotSelection } =
    useMenuContext();
  const mParticle = useMParticleContext();
  const existingCartId = useEditingCartEntry()?.cartId;

  return () =>
    transformMenuObjectToCartItem(
      selectedProduct,
      priceForItemOptionModifier,
      pricingFunction,
      priceForComboSlotSelection,
      {
        ...toOrderSelections(userSelections, selectedProduct),
        quantity: productQuantity,
        // The page's own path, also where its screen was opened by name: the cart reopens the line there.
        pathname: optionToUrl(menuObject),
        existingCartId,
        shouldLogEvents: isOffer,
        mParticle,
      },
    );
}
