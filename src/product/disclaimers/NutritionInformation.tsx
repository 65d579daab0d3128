/*
 * Draws the information block of a product: allergens, legal texts and the way into the nutrition
 * sheet. `NutritionInformation` takes the product and the guest's choices from the wizard context,
 * converts the choices to combo slot selections and passes both to `ProductInformation`. There the
 * nutrition facts are worked out once and used twice, for the allergen sentence and for the sheet.
 * Flags and the product's own hide settings decide which parts appear.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { toMenuObjectId } from '@/menu/model/identifiers';
import type { Combo, Item } from '@/menu/model/menuObject';
import { getAllergenGroups } from '@/menu/model/nutrition/allergens';
import { collectComboSlotSelections } from '@/menu/model/product/comboSlots';
import type { ComboSlotSelections } from '@/menu/model/selections';
import { Nutrition } from '@/menu/nutrition/sheet/Nutrition';
import { TextWithArrowButton } from '@/ui/controls/TextWithArrowButton';
import { Box, Header } from '@/universal-components';
import { useNutritionFacts } from '../hooks/useNutritionFacts';
import { mergeAllergenGroups } from '../model/facts/allergenSentence';
import { transformUserSelectionsComboToComboSlotSelections } from '../model/selectionTransforms';
import { useProductWizardContext } from '../productWizardContext';
import { AllergensDisclaimer } from './AllergensDisclaimer';
import { LegalDisclaimers } from './LegalDisclaimers';

interface ProductInformationProps {
  selectedProduct: Item | Combo;
  comboSlotSelections: ComboSlotSelections;
}

/** The small print under a product. */
export function ProductInformation({ selectedProduct, comboSlotSelections }: ProductInformationProps) {
  const { formatMessage } = useIntl();
  const displayNutritionWithModifiersFromSanity = useFlag(
    LaunchDarklyFlag.DISPLAY_NUTRITION_WITH_MODIFIERS_FROM_SANITY,
  );
  // Switches only the sentence. The groups are collected either way.
  const hasAllergens = useFlag(LaunchDarklyFlag.ENABLE_ALLERGENS_DISCLAIMER);
  // Gets the combo slot selections too, so the facts can follow what is chosen in the slots.
  const nutritionFacts = useNutritionFacts({
    pickerSelection: selectedProduct,
    comboSlotSelections,
    itemName: selectedProduct.name?.locale,
    itemImage: selectedProduct.image,
    itemId: toMenuObjectId(selectedProduct),
    displayNutritionWithModifiersFromSanity,
  });
  // Includes hidden slots, because their allergens matter too.
  const inSlots = collectComboSlotSelections(comboSlotSelections).flatMap(({ option }) =>
    getAllergenGroups(option.option.allergens, (id) => formatMessage({ id })),
  );
  // The facts and the slots may both name an allergen, so the two lists go through one merge and
  // not straight to the sentence. Facts without groups add nothing.
  const allergenGroups = mergeAllergenGroups([
    ...nutritionFacts.flatMap((entry) => entry.allergenGroups ?? []),
    ...inSlots,
  ]);

  // The two hide settings are independent. `hideNutritionLegalDisclaimer` removes the heading and
  // the nutrition texts, while the allergen sentence and the sodium warning can still appear.
  // `hideCalories` removes only the sheet and the button that opens it.
  return (
    <Box width="full" px="4" py="3">
      {!selectedProduct.hideNutritionLegalDisclaimer && (
        <Header variant="headerThree" aria-level={2} marginBottom="2">
          {formatMessage({ id: 'information' })}
        </Header>
      )}
      {hasAllergens && <AllergensDisclaimer allergenGroups={allergenGroups} />}
      <LegalDisclaimers hideNutritionLegalDisclaimer={selectedProduct.hideNutritionLegalDisclaimer} />
      {!selectedProduct.hideCalories && (
        <Nutrition
          nutritionFacts={nutritionFacts}
          activatingElement={<TextWithArrowButton messageId="nutritionalInformation" />}
        />
      )}
    </Box>
  );
}

/**
 * Must be rendered within the wizard context. Where the product and slot selections are already at
 * hand, `ProductInformation` takes them as props.
 */
export function NutritionInformation() {
  const { selectedProduct, userSelections } = useProductWizardContext();
  const comboSlotSelections = transformUserSelectionsComboToComboSlotSelections(
    userSelections.comboSlot,
    selectedProduct,
  );
  return <ProductInformation selectedProduct={selectedProduct} comboSlotSelections={comboSlotSelections} />;
}
