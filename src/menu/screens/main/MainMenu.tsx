/*
 * Frames the main menu with its title, store banner and order button. The navigator inside is
 * given a callback for the loaded menu, which preloads the section and product pages, so their
 * code does not compete with the menu itself.
 */
import { useIntl } from 'react-intl';
import noop from '@/core/utils/noop';
import { OrderReviewButton } from '@/ui/menu-footer/OrderReviewButton';
import { StoreInfoBanner } from '@/ui/menu-footer/StoreInfoBanner';
import { OrderBaseScreen } from '@/ui/screens/OrderBaseScreen';
import { UclWrapper } from '@/ui/screens/UclWrapper';
import { MenuContent, ProductDetail } from '../nextScreens';
import { MainMenuNavigator } from './MainMenuNavigator';

/** Preloads the pages that the tiles open. If that fails, they load when they are opened. */
function loadNextScreens() {
  // Both start together, and one failing does not stop the other.
  Promise.all([MenuContent.preload(), ProductDetail.preload()]).catch(noop);
}

export function MainMenu() {
  const { formatMessage } = useIntl();
  return (
    <OrderBaseScreen title={formatMessage({ id: 'menu' })}>
      <UclWrapper>
        <MainMenuNavigator onMenuLoaded={loadNextScreens} />
      </UclWrapper>
      <StoreInfoBanner />
      <OrderReviewButton />
    </OrderBaseScreen>
  );
}
