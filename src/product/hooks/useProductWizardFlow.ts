import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { ProductWizardStep, readRouteState } from '../model/routeState';

/**
 * The step of the product page. It is kept in the route's parameters, which are changed without a new history entry.
 */
export function useProductWizardFlow() {
  const params = useScreenParams(ROUTES.PRODUCT_DETAIL);
  const { setParams } = useNavigation();
  return {
    ...readRouteState(params),
    goToHome: () => setParams({ currentStep: ProductWizardStep.ProductHome, slotKeyToCustomize: undefined }),
    goToCustomizeProduct: (slotKeyToCustomize: string) =>
      setParams({ currentStep: ProductWizardStep.ProductCustomization, slotKeyToCustomize }),
  };
}
