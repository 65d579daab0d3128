/*
 * Shows the main step of the product page: the picker's aspects if the menu object is a picker,
 * then the summary and the upsell. With static pickers, the summary and the upsell are both left
 * out. Meanwhile it keeps the menu context informed of the lines that the current choices would
 * make.
 */
import { useEffect } from 'react';
import { ProductUpsell } from '@/cart/components/upsell/ProductUpsell';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useMenuUIContext } from '@/menu/menuUIContext';
import { isPicker } from '@/menu/model/menuObject';
import { useProductLines } from '../hooks/adding/useProductLines';
import { useProductWizardContext } from '../productWizardContext';
import { ProductSelectionsContainer } from './layoutParts';
import { OrderSummary } from './OrderSummary';
import { PickerAspects } from './PickerAspects';

/** Tells the menu which lines the page would add, for a reward's price and for suggestions. */
function usePublishedLines() {
  const buildLines = useProductLines();
  const { setActiveCartEntries } = useMenuUIContext();
  // Runs again whenever buildLines changes identity, which is how new choices reach the menu
  // context.
  useEffect(() => {
    const { mainEntry, upsellEntries } = buildLines();
    // The main line goes first when there is one; otherwise the upsell lines are published alone.
    setActiveCartEntries(mainEntry ? [mainEntry, ...upsellEntries] : upsellEntries);
  }, [buildLines, setActiveCartEntries]);
}

export function ProductHome({ showStaticPickers }: { showStaticPickers: boolean }) {
  const { menuObject, userSelections } = useProductWizardContext();
  const hasUpsell = useFlag(LaunchDarklyFlag.ENABLE_MENU_UPSELL_ITEMS);
  usePublishedLines();
  return (
    <>
      <ProductSelectionsContainer testID="product-home-customization-panel" pt="0" pb="2">
        {isPicker(menuObject) && (
          <PickerAspects pickerData={menuObject} userSelectedPickerAspects={userSelections.pickerAspects} />
        )}
        {!showStaticPickers && <OrderSummary />}
      </ProductSelectionsContainer>
      {hasUpsell && !showStaticPickers && <ProductUpsell />}
    </>
  );
}
