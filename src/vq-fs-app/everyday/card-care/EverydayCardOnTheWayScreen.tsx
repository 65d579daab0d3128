import { Box } from '@/vq-design-system/src';
import { EventAnalyticsTagNames } from '@/vq-fs-app/analytics/eventAnalyticsTagNames';
import { useLogger } from '@/vq-fs-app/analytics/useLogger';
import { Footer } from '@/vq-fs-app/components/onboarding/Footer';
import { Header, RightIconEnum } from '@/vq-fs-app/components/screen/Header';
import { getCopy } from '@/vq-fs-app/copy/copy';
import { useFsNavigation } from '@/vq-fs-app/navigation/useFsNavigation';
import { NewCardNews } from './NewCardNews';

export function EverydayCardOnTheWayScreen() {
  const navigation = useFsNavigation();
  const { loggerEvent } = useLogger();
  const { EverydayCardOnTheWayScreen: copy, homeScreen } = getCopy();

  function goHome() {
    loggerEvent('element_clicked', {
      legacyEventTagName: EventAnalyticsTagNames.EverydayDigitalWalletMaybeLater,
      element_name: 'everyday_digitalwallet_maybelater',
      element: 'button',
      element_action: 'close',
    });
    navigation.navigate('home', { isRefresh: true });
  }

  return (
    <Box flex={1} bgColor="base.freshWhite">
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
