import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { OrderBaseScreen } from '@/ui/screens/OrderBaseScreen';
import { UclWrapper } from '@/ui/screens/UclWrapper';
import { StoreSelected } from '../../components/StoreSelected';
import { useScreenPath } from '../../hooks/useScreenPath';
import { MenuObjectContent } from './MenuObjectContent';

export function ProductWizardScreen() {
  const { id = '' } = useScreenParams(ROUTES.PRODUCT_DETAIL) as { id?: string };
  const { pathname } = useScreenPath();
  return <MenuObjectContent key={id} id={id} pathname={pathname} />;
}

export const ProductDetail = () => (
  <OrderBaseScreen>
    <UclWrapper>
      <StoreSelected>
        <ProductWizardScreen />
      </StoreSelected>
    </UclWrapper>
  </OrderBaseScreen>
);
