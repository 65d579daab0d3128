import { useEffect } from 'react';
import { useMenuUIContext } from '@/menu/menuUIContext';
import { isPicker } from '@/menu/model/menuObject';
import { useProductLines } from '../hooks/useProductLines';
import { useProductWizardContext } from '../productWizardContext';
import { ProductSelectionsContainer } from './layoutParts';
import { OrderSummary } from './OrderSummary';
import { PickerAspects } from './PickerAspects';

/** Tells the menu which lines the page would add, for a reward's price and for suggestions. */
function usePublishedLines() {
  const buildLines = useProductLines();
  const { setActiveCartEntries } = useMenuUIContext();
  useEffect(() => {
    const { mainEntry, upsellEntries } = buildLines();
    setActiveCartEntries(mainEntry ? [mainEntry, ...upsellEntries] : upsellEntries);
  }, [buildLines, setActiveCartEntries]);
}

export function ProductHome({ showStaticPickers }: { showStaticPickers: boolean }) {
  const { menuObject, userSelections } = useProductWizardContext();
  usePublishedLines();
  return (
    <ProductSelectionsContainer testID="product-home-customization-panel" pt="0">
      {isPicker(menuObject) && (
        <PickerAspects pickerData={menuObject} userSelectedPickerAspects={userSelections.pickerAspects} />
      )}
      {!showStaticPickers && <OrderSummary />}
    </ProductSelectionsContainer>
  );
}
