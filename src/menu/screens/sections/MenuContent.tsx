import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { useRedirect } from '@/core/navigation/useRedirect';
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

/** The menu's sections as tabs. A link can open this screen first, so it loads the menu if necessary. */
export function MenuContent() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { menuId, loading, storeMenuLoading, hasError, getMainMenu } = useMainMenuContext();
  const { menuId: wantedId, featureMenuLoading } = useFeatureMenu();
  // Once the context's id equals the wanted one, the effect does nothing, so the same menu isn't
  // requested again from here.
  useEffect(() => {
    if (wantedId && wantedId !== menuId) getMainMenu(wantedId);
  }, [menuId, wantedId, getMainMenu]);
  // If there is no menu to load, the main menu shows the error and a button to try again.
  useRedirect(!menuId && !wantedId && !featureMenuLoading, () =>
    navigate(ROUTES.MENU.MAIN, { replace: true }),
  );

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
