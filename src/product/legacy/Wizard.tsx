/*
 * Draws the wizard in which a guest sets up one product and puts it in the order. Wizard holds the
 * guest's choices and derives from them the item or combo they lead to; with none, it shows the
 * unavailable notice instead. WizardSteps holds the quantity and the modal's button state, works
 * out price, calories, status and unmet requirement on each render, and hands them down. Choices
 * flow back up through the handlers in `choices`, which change the selections and so start the
 * next render. The step comes from the wizard context, to which the step count is reported.
 */
import { useLayoutEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { useFavoritesContext } from '@/cart/favoritesContext';
import { MIN_CART_QUANTITY } from '@/cart/model/cartQuantity';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { MenuItemUnavailable } from '@/menu/components/MenuItemUnavailable';
import { ScreenScrollView } from '@/menu/components/ScreenScrollView';
import { useSelectedOffer } from '@/menu/hooks/menuItemInOffer';
import { useMenuContext } from '@/menu/menuContext';
import type { Combo, Item, Product } from '@/menu/model/menuObject';
import { computeCurrentCalories } from '@/menu/model/nutrition/calories';
import { computeSelectedOption } from '@/menu/model/pickers';
import { computeCurrentPrice } from '@/menu/model/pricing/prices';
import { calculateTotalSteps } from '@/menu/model/product/wizardSteps';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { ProductInformation } from '../disclaimers/NutritionInformation';
import { useQuantityLimit } from '../hooks/adding/useQuantityLimit';
import { useEditingCartEntry } from '../hooks/useEditingCartEntry';
import { useDayPartAvailability } from '../hooks/useProductAvailability';
import { useProductWizardFlow } from '../hooks/useProductWizardFlow';
import { useShowStaticMenu } from '../hooks/useShowStaticMenu';
import { getSubmitLabelId, ItemStatus, useMenuItemStatus } from '../model/itemStatus';
import { findUnmetRequirement } from '../model/legacy/wizardSelections';
import { getOfferPrice } from '../model/legacy/wizardUtils';
import { QuantityStepper } from '../page/QuantityStepper';
import { CtaButton } from './CtaButton';
import { ErrorBoundary } from './ErrorBoundary';
import { CustomizationContainer, Guide } from './layoutStyles';
import { useAddToOrder } from './useAddToOrder';
import type { ModalCta } from './useModalCta';
import { useWizardSelections } from './useWizardSelections';
import { WizardBody } from './WizardBody';
import { WizardHead } from './WizardHead';
import { useWizard } from './wizardContext';
import { WizardCtaWrapper } from './wizardParts';

/** Keeps the step count in line with the product, and tells the step that shows. */
function useCurrentStep(totalSteps: number) {
  // Outside a provider the context may be absent; the step then stays 0 and no count is reported.
  const wizard = useWizard();
  const setTotalSteps = wizard?.actions.setTotalSteps;
  // A layout effect runs before the screen is painted, so a step beyond a shortened count is
  // pulled back before the guest sees it.
  useLayoutEffect(() => setTotalSteps?.(totalSteps), [setTotalSteps, totalSteps]);
  return wizard?.state.currentStep ?? 0;
}

interface WizardStepsProps {
  product: Product;
  selectedProduct: Item | Combo;
  choices: ReturnType<typeof useWizardSelections>;
  editedLine: ReturnType<typeof useEditingCartEntry>;
}

function WizardSteps({ product, selectedProduct, choices, editedLine }: WizardStepsProps) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForLocale } = useUIContext();
  const { pricingFunction, isOffer } = useMenuContext();
  const selectedOffer = useSelectedOffer();
  const showStaticMenu = useShowStaticMenu();
  const { tempFavorite } = useFavoritesContext();
  // Both are needed: the flow must be the favorite's, and there must be a favorite held for
  // editing.
  const isEditingFavorite = useProductWizardFlow().isFavorite && Boolean(tempFavorite);
  // Read at mount alone. A missing or zero quantity on the edited line gives the minimum.
  const [quantity, setQuantity] = useState(editedLine?.quantity || MIN_CART_QUANTITY);
  // Set from inside the body and read by the button below the scroll view, so it has to live above
  // both.
  const [cta, setModalCta] = useState<ModalCta>();
  const { selections, itemModified } = choices;
  // The count depends on the picker selections, so choosing another value can lengthen or shorten
  // the wizard midway.
  const step = useCurrentStep(calculateTotalSteps(product, selections.pickerSelections));
  const addToOrder = useAddToOrder({
    product,
    selections,
    quantity,
    itemModified,
    editedLine,
    isEditingFavorite,
  });

  // Price and calories are computed from this same object, so both follow the same selections and
  // quantity.
  const chosen = { ...selections, item: product, quantity };
  // The price comes in two parts that are shown as one sum: a base of 5 and an extra of 1.5 are
  // formatted as 6.5.
  const [base, extra] = computeCurrentPrice({
    ...chosen,
    pricingFunction,
    isOffer,
    selectedOffer,
    getOfferPrice,
  });
  const currentPrice = formatCurrencyForLocale(base + extra);
  const availability = useDayPartAvailability(selectedProduct);
  const limit = useQuantityLimit({ product: selectedProduct, quantity, editedLine, isEditingFavorite });
  // An ordering flag without a value counts as on. Editing a favorite overrides both that flag and
  // the daypart, but the static menu and the cart limit are passed on as they are.
  const status = useMenuItemStatus({
    showStaticMenu,
    enableOrdering: (useFlag(LaunchDarklyFlag.ENABLE_ORDERING) ?? true) || isEditingFavorite,
    isItemAvailableForDaypart: availability.isItemAvailableForDaypart || isEditingFavorite,
    maxCartQuantityMet: limit.maxCartQuantityMet,
  });
  // The stepper stays when the maximum is met, or the guest could not lower the quantity again. In
  // other states the slot gets `false` and draws nothing.
  const takesQuantity =
    status === ItemStatus.AVAILABLE_IN_STORE || status === ItemStatus.MAX_CART_QUANTITY_MET;
  const unmet = findUnmetRequirement(product, selections, step);

  // The step as key remounts the scroll view, so a new step begins at the top. State kept inside
  // the body is lost with it; selections, quantity and button state survive because they are held
  // above.
  return (
    <>
      <ScreenScrollView key={step}>
        <Guide>
          <WizardHead
            product={product}
            isFirstStep={step === 0}
            price={showStaticMenu ? undefined : currentPrice}
            calories={computeCurrentCalories(chosen)}
          />
          <CustomizationContainer>
            <ErrorBoundary>
              <WizardBody
                {...{ product, selectedProduct, choices, addToOrder, currentPrice, setModalCta }}
                addToOrderText={formatMessage({
                  id: getSubmitLabelId(Boolean(editedLine), isEditingFavorite),
                })}
              />
            </ErrorBoundary>
          </CustomizationContainer>
        </Guide>
        <ProductInformation
          selectedProduct={selectedProduct}
          comboSlotSelections={selections.comboSlotSelections}
        />
      </ScreenScrollView>
      <WizardCtaWrapper
        elements={[
          {
            element: takesQuantity && (
              <QuantityStepper
                product={selectedProduct}
                quantity={quantity}
                max={limit.max}
                onChange={setQuantity}
              />
            ),
          },
          {
            element: (
              <CtaButton {...{ product, status, availability, cta, unmet }} limit={limit.maxCartQuantity} />
            ),
          },
        ]}
      />
    </>
  );
}

export function Wizard({ data }: { data: Product }) {
  // The hook runs on each render, but the state keeps its first result, so the line being edited
  // stays the same while the wizard is open.
  const [editedLine] = useState(useEditingCartEntry());
  const choices = useWizardSelections(data, editedLine);
  const selectedProduct = computeSelectedOption(choices.selections.pickerSelections, data);
  // The rest sits in a component of its own because its hooks could not follow this return. If the
  // selected product goes and comes back, WizardSteps mounts anew and its quantity starts over.
  if (!selectedProduct) return <MenuItemUnavailable isOffer={false} />;
  return <WizardSteps product={data} {...{ selectedProduct, choices, editedLine }} />;
}
