/*
 * Draws the page of one product inside the ordering screen. The outer component reads the wizard's
 * current step to decide whether the customization header fills the left slot, and the inner one
 * reads the id from the same hook to choose the content. Unmounting the inner component clears the
 * offer flag in the menu context.
 */
import { useEffect } from 'react';
import { ProductWizardHeader } from '@/product/components/ProductWizardHeader';
import { useProductWizardFlow } from '@/product/hooks/useProductWizardFlow';
import { ProductWizardStep } from '@/product/model/routeState';
import { OrderBaseScreen } from '@/ui/screens/OrderBaseScreen';
import { UclWrapper } from '@/ui/screens/UclWrapper';
import { StoreSelected } from '../../components/StoreSelected';
import { useScreenPath } from '../../hooks/useScreenPath';
import { useMenuContext } from '../../menuContext';
import { MenuObjectContent } from './MenuObjectContent';

export function ProductWizardScreen() {
  const { id } = useProductWizardFlow();
  const { pathname } = useScreenPath();
  const { setIsOffer } = useMenuContext();
  // Leaving the page ends the offer's price.
  useEffect(() => () => setIsOffer(false), [setIsOffer]);
  // The key makes React mount the content afresh when the id changes, so state held for one
  // product can't show up on the next. This component stays mounted then, so the cleanup above
  // doesn't run.
  return <MenuObjectContent key={id} id={id} pathname={pathname} />;
}

export function ProductDetail() {
  const isCustomizing = useProductWizardFlow().currentStep === ProductWizardStep.ProductCustomization;
  return (
    <OrderBaseScreen leftSlot={isCustomizing ? <ProductWizardHeader /> : undefined}>
      <UclWrapper>
        <StoreSelected>
          <ProductWizardScreen />
        </StoreSelected>
      </UclWrapper>
    </OrderBaseScreen>
  );
}
