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
import { useFeatureMenu } from '../../hooks/useFeatureMenu';
import { useMainMenuContext } from '../../mainMenuContext';
import { LayoutBottomContainer } from './LayoutBottomContainer';
import { MenuSectionNavigator } from './MenuSectionNavigator';

/** The menu's sections as tabs. A link may come here before any menu was asked for. */
export function MenuContent() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { menuId, loading, storeMenuLoading, hasError, getMainMenu } = useMainMenuContext();
  const { menuId: wantedId, featureMenuLoading } = useFeatureMenu();
  useEffect(() => {
    if (wantedId && wantedId !== menuId) getMainMenu(wantedId);
    // The main menu says that there is none, and offers another try.
    if (!menuId && !wantedId && !featureMenuLoading) navigate(ROUTES.MENU.MAIN, { replace: true });
  }, [menuId, wantedId, featureMenuLoading, getMainMenu, navigate]);

  const isLoading = !menuId || loading || storeMenuLoading;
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
