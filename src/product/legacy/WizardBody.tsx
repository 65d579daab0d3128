/*
 * Picks the controls for a product by its kind: an item, a combo, or else a product with pickers.
 * The call-to-action props pass through untouched to whichever control is drawn, while the
 * handlers in `choices` carry the guest's selections back to the wizard.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { type Combo, type Item, isCombo, isItem, type Product } from '@/menu/model/menuObject';
import { buildCalorieMapForPickerPossibilities } from '@/menu/model/nutrition/calorieTexts';
import { useShowStaticMenu } from '../hooks/useShowStaticMenu';
import { ProductWizardUtils } from '../model/productWizardUtils';
import { ComboSlotUI, ComboUI } from './ComboUI';
import { ItemUI } from './ItemUI';
import { ParallelUI } from './ParallelUI';
import type { CtaProps } from './useModalCta';
import type { useWizardSelections } from './useWizardSelections';

interface WizardBodyProps extends CtaProps {
  product: Product;
  selectedProduct: Item | Combo;
  choices: ReturnType<typeof useWizardSelections>;
}

/** The controls of the product, by its kind. */
export function WizardBody({ product, selectedProduct, choices, ...cta }: WizardBodyProps) {
  const showStaticMenu = useShowStaticMenu();
  const withModifiers = useFlag(LaunchDarklyFlag.DISPLAY_NUTRITION_WITH_MODIFIERS_FROM_SANITY);
  const { selections, getModifierHandlers, handlePickerSelection, handleSlotSelection } = choices;
  // Shared by the plain combo and by the slots of a combo reached through a picker, so both write
  // to the same slot selections.
  const slotProps = {
    comboSlotSelections: selections.comboSlotSelections,
    handleSlotSelection,
    getModifierHandlers,
  };

  // Called without arguments here and for the picker, while the combo controls receive the
  // function itself and can ask for handlers of their own.
  if (isItem(product))
    return showStaticMenu ? null : <ItemUI item={product} {...cta} {...getModifierHandlers()} />;
  if (isCombo(product)) return showStaticMenu ? null : <ComboUI combo={product} {...cta} {...slotProps} />;
  // Pickers stay visible in the static menu, unlike the controls of a plain item or combo. Where
  // the picked product is a combo, its slots follow below, and they change when another combo is
  // picked.
  return (
    <>
      <ParallelUI
        {...cta}
        {...getModifierHandlers()}
        pickerAspects={product.pickerAspects ?? []}
        pickerOptions={product.options ?? []}
        selectedPickerIdentifiers={selections.pickerSelections}
        pickerSelection={selectedProduct}
        calorieMap={buildCalorieMapForPickerPossibilities(product, withModifiers)}
        excludesForPickerAspects={[...(ProductWizardUtils.GetPickerAspectExclusions(product) ?? [])]}
        quickConfigs={product.quickConfigs ?? []}
        handlePickerSelection={handlePickerSelection}
      />
      {isCombo(selectedProduct) &&
        selectedProduct.options?.map((slot) => (
          <ComboSlotUI key={slot._id} combo={selectedProduct} slot={slot} {...slotProps} />
        ))}
    </>
  );
}
