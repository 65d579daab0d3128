/*
 * Shows the calories and price of the product with the unsaved choices applied, above and on the
 * button that saves them. Both figures come from the selections passed in, so they change with the
 * draft before anything is submitted.
 */
import { useIntl } from 'react-intl';
import { Box, HStack } from '@/universal-components';
import { useProductPrice } from '../hooks/useProductPrice';
import { computeChosenCalories } from '../model/facts/productCalories';
import type { RequirementError } from '../model/requirements';
import type { UserSelections } from '../model/userSelections';
import { ChosenCalories } from '../page/ChosenCalories';
import { MainButton } from '../page/MainButton';
import { ProductCtaWrapper } from '../page/ProductCtaWrapper';
import { useProductWizardContext } from '../productWizardContext';

interface ProductCustomizationCtaProps {
  /** The page's selections as they would be once saved. */
  selections: UserSelections;
  /**
   * The requirement the current choices don't meet, if there is one. It is handed on to the
   * button.
   */
  unmet?: RequirementError;
  onSave: () => void;
}

export function ProductCustomizationCta({ selections, unmet, onSave }: ProductCustomizationCtaProps) {
  const { formatMessage } = useIntl();
  // This is the page's product, not the item in the slot, so the calories are worked out from the
  // product together with all its selections.
  const { selectedProduct } = useProductWizardContext();
  const { formattedProductPrice } = useProductPrice({ shouldIncludeModifications: true, selections });
  const element = (
    <Box alignSelf="stretch">
      <ChosenCalories
        calories={computeChosenCalories(selectedProduct, selections)}
        hideCalories={selectedProduct.hideCalories}
      />
      <HStack>
        <MainButton
          label={formatMessage({ id: 'done' })}
          price={formattedProductPrice}
          unmet={unmet}
          onPress={onSave}
        />
      </HStack>
    </Box>
  );
  // The wrapper takes a list, and this step has one entry for it.
  return <ProductCtaWrapper elements={[{ element }]} />;
}
