import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { OrderReviewButton } from '@/ui/menu-footer/OrderReviewButton';
import { StoreInfoBanner } from '@/ui/menu-footer/StoreInfoBanner';
import { OrderBaseScreen } from '@/ui/screens/OrderBaseScreen';
import { UclWrapper } from '@/ui/screens/UclWrapper';
import { MenuListLoading, MenuLoadFailed } from '../../components/placeholders';
import { StoreSelected } from '../../components/StoreSelected';
import { useMainMenuContext } from '../../mainMenuContext';
import { LayoutBottomContainer } from './LayoutBottomContainer';
import { MenuSectionNavigator } from './MenuSectionNavigator';

/** The menu's sections as tabs. A link that comes here before any menu was asked for leads to the main menu. */
export function MenuContent() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { menuId, loading, storeMenuLoading, hasError, getMainMenu } = useMainMenuContext();
  useEffect(() => {
    if (!menuId) navigate(ROUTES.MENU.MAIN, { replace: true });
  }, [menuId, navigate]);
  if (!menuId) return null;

  const isLoading = loading || storeMenuLoading;
  return (
    <OrderBaseScreen title={formatMessage({ id: 'menu' })}>
      <UclWrapper>
        <StoreSelected>
          <MenuSectionNavigator
            standIn={
              isLoading ? (
                <MenuListLoading />
              ) : (
                hasError && <MenuLoadFailed onRetry={() => getMainMenu(menuId)} />
              )
            }
          />
        </StoreSelected>
      </UclWrapper>
      <LayoutBottomContainer />
      <StoreInfoBanner />
      <OrderReviewButton />
    </OrderBaseScreen>
  );
}
