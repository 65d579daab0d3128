/*
 * Frames the product layout and puts a back arrow above it on screens below the desktop
 * breakpoint, except during the customization step, where this arrow is left out.
 */
import { useIsDesktopBp } from '@/ui/breakpoints/breakpoints';
import { BackArrowHistory } from '@/ui/header/BackArrowHistory';
import { useProductWizardFlow } from '../hooks/useProductWizardFlow';
import { ProductWizardStep } from '../model/routeState';
import { LayoutContainer } from './layoutParts';
import { ProductLayout } from './ProductLayout';

export function ProductDetail() {
  const isDesktop = useIsDesktopBp();
  const { currentStep } = useProductWizardFlow();
  return (
    <LayoutContainer testID="product-detail">
      {!isDesktop && currentStep !== ProductWizardStep.ProductCustomization && <BackArrowHistory />}
      <ProductLayout />
    </LayoutContainer>
  );
}
