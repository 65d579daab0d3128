/*
 * Gathers price, availability, quantity limit and unfinished choices into the controls at the foot
 * of the product page. The limit and availability feed the status, and the status decides between
 * a message and the controls. In the main button, a status that blocks ordering comes before an
 * unfinished slot, and only with neither can the product be submitted.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { Box, HStack } from '@/universal-components';
import { ItemUnavailableMessage } from '../components/ItemUnavailableMessage';
import { useProductCart } from '../hooks/adding/useProductCart';
import { useQuantityLimit } from '../hooks/adding/useQuantityLimit';
import { useProductAvailability } from '../hooks/useProductAvailability';
import { useProductPrice } from '../hooks/useProductPrice';
import { useProductWizardFlow } from '../hooks/useProductWizardFlow';
import { computeChosenCalories } from '../model/facts/productCalories';
import { getSubmitLabelId, ItemStatus, useMenuItemStatus } from '../model/itemStatus';
import { findUnfinishedSlot } from '../model/requirements';
import { useProductWizardContext } from '../productWizardContext';
import { ChosenCalories } from './ChosenCalories';
import { MainButton } from './MainButton';
import { ProductCtaWrapper } from './ProductCtaWrapper';
import { QuantityStepper } from './QuantityStepper';

const HomeCTAContainer = Box.withConfig({ alignSelf: { base: 'stretch', lg: 'flex-start' } });

/** The foot of the page: the quantity, and the button that adds the product or says what stands in the way. */
export function ProductHomeCta() {
  const { formatMessage } = useIntl();
  const { selectedProduct, userSelections, productQuantity, setProductQuantity } = useProductWizardContext();
  const { goToCustomizeProduct } = useProductWizardFlow();
  const { submit, editedLine, isEditingFavorite } = useProductCart();
  // Unlike the price at the head of the page, this one covers modifications and quantity, to match
  // what the button adds.
  const { formattedProductPrice } = useProductPrice({
    shouldIncludeModifications: true,
    shouldIncludeQuantity: true,
  });
  const { isItemAvailableForDaypart, ...dayParts } = useProductAvailability();
  // One result serves three places: max bounds the stepper, maxCartQuantityMet feeds the status,
  // and maxCartQuantity is the number named in the button's message.
  const limit = useQuantityLimit({
    product: selectedProduct,
    quantity: productQuantity,
    editedLine,
    isEditingFavorite,
  });
  // A flag without a value counts as on, so ordering isn't blocked just because the flag is
  // undefined.
  const enableOrdering = useFlag(LaunchDarklyFlag.ENABLE_ORDERING) ?? true;
  // Editing a favorite places no order, so neither the ordering flag nor the daypart holds it
  // back. The quantity limit is still passed on as it is.
  const status = useMenuItemStatus({
    enableOrdering: enableOrdering || isEditingFavorite,
    isItemAvailableForDaypart: isItemAvailableForDaypart || isEditingFavorite,
    showStaticMenu: false,
    maxCartQuantityMet: limit.maxCartQuantityMet,
  });
  // This return has to stay below all the hooks, because React needs them called in the same order
  // on each render. The message replaces the whole row, stepper included.
  if (status === ItemStatus.DAYPART_UNAVAILABLE) {
    return <ProductCtaWrapper elements={[{ element: <ItemUnavailableMessage {...dayParts} /> }]} />;
  }

  // With an unfinished slot the button shows its requirement and leads to that slot's
  // customization. With none, both unmet and onUnmetPress are undefined and the button submits.
  const unfinished = findUnfinishedSlot(userSelections);
  // The calories are those of one unit as chosen, times the quantity: 500 for one unit and a
  // quantity of 2 show as 1000.
  const element = (
    <HomeCTAContainer>
      <ChosenCalories
        calories={computeChosenCalories(selectedProduct, userSelections) * productQuantity}
        hideCalories={selectedProduct.hideCalories}
      />
      <HStack alignItems="center" space="3">
        <QuantityStepper
          product={selectedProduct}
          quantity={productQuantity}
          max={limit.max}
          onChange={setProductQuantity}
        />
        <MainButton
          status={status}
          limit={limit.maxCartQuantity}
          unmet={unfinished?.error}
          onUnmetPress={unfinished && (() => goToCustomizeProduct(unfinished.slotKey))}
          label={formatMessage({ id: getSubmitLabelId(Boolean(editedLine), isEditingFavorite) })}
          price={formattedProductPrice}
          onPress={submit}
        />
      </HStack>
    </HomeCTAContainer>
  );
  return <ProductCtaWrapper elements={[{ element }]} />;
}
