/*
 * Tells the customer that a new card is on its way and leads back home. The texts come from the
 * copy and are spread into NewCardNews, so their keys must match its props. The header's close
 * icon and the footer button share goHome.
 */
import { Box } from '@/vq-design-system/src';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import { Footer } from '../../components/onboarding/Footer';
import { Header, RightIconEnum } from '../../components/screen/Header';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { NewCardNews } from './NewCardNews';

export function EverydayCardOnTheWayScreen() {
  const navigation = useFsNavigation();
  const { loggerEvent } = useLogger();
  const { EverydayCardOnTheWayScreen: copy, homeScreen } = getCopy();

  function goHome() {
    // Sent before navigating. Both controls log this same event, so the data can't tell which of
    // them was pressed.
    loggerEvent('element_clicked', {
      legacyEventTagName: EventAnalyticsTagNames.EverydayDigitalWalletMaybeLater,
      element_name: 'everyday_digitalwallet_maybelater',
      element: 'button',
      element_action: 'close',
    });
    navigation.navigate('home', { isRefresh: true });
  }

  return (
    <Box flex={1} bgColor="base.donutLight">
      <Header
        title={homeScreen.screenTitle}
        isLeftIconVisible={false}
        rightIconType={RightIconEnum.Close}
        onRightIconPress={goHome}
      />
      <NewCardNews {...copy} />
      <Footer label={copy.continue} onPress={goHome} />
    </Box>
  );
}
