/*
 * Tells the guest about the new credit card and offers the next step: the wallet's button where
 * platform and flag allow it, otherwise a button that loads the account and opens its details.
 * With the wallet on offer, the new card is loaded right away; without it, not before the guest
 * asks for the details. The close icon and the later button both end at home with `isRefresh`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useTimeout } from '@/core/utils/useTimeout';
import { Box, Button, Text, VStack } from '@/vq-design-system/src';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useLogger } from '../../analytics/useLogger';
import { CardOnPhone } from '../../cards/components/CardOnPhone';
import { WalletButton } from '../../cards/wallet/WalletButton';
import { CTAButton } from '../../components/controls/CTAButton';
import { useToast } from '../../components/controls/useToast';
import { Footer } from '../../components/screen/Footer';
import { Header, RightIconEnum } from '../../components/screen/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import {
  useApplePushProvisionFlag,
  useGooglePushProvisioningFlag,
  useKelmbotApplicationFlag,
} from '../../flags/flagHooks';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { usePreloadContexts } from '../../start-up/usePreloadContexts';
import { CreditTabs } from '../model/creditTabs';
import { useSharedSubAccountType } from '../useSharedSubAccountType';

/**
 * How long the later button shows its spinner before the screen goes home.
 */
const MAYBE_LATER_MS = 3000;

function useOffersWallet() {
  const onApple = useApplePushProvisionFlag();
  const onGoogle = useGooglePushProvisioningFlag();
  // Each platform looks at its own flag, so on Android `onApple` changes nothing. On a platform
  // other than these two the result is false.
  return (Platform.OS === 'ios' && onApple) || (Platform.OS === 'android' && onGoogle);
}

/** Loads the new card for the wallet's button, since it was created after the last load. */
function useNewCard(isWanted: boolean) {
  const { preloadContexts } = usePreloadContexts();
  useSharedSubAccountType();
  // A failure is logged and not shown, as the guest hasn't asked for this load.
  const load = useEffectEvent(() =>
    preloadContexts().catch(logFsFailure('The new card could not be loaded')),
  );
  useEffect(() => {
    // Also loads when the flag turns on after the screen has opened.
    if (isWanted) load();
  }, [isWanted]);
}

export function CreditCardOnTheWayScreen() {
  const navigation = useFsNavigation();
  const { CreditCardOnTheWayScreen: copy, homeScreen, Global } = getCopy();
  const { loggerEvent } = useLogger();
  const toast = useToast();
  const { preloadContexts } = usePreloadContexts();
  const hasChatbot = useKelmbotApplicationFlag();
  const offersWallet = useOffersWallet();
  // `useOffersWallet` can pass on the flag's own value, so it is turned into a plain boolean here.
  useNewCard(Boolean(offersWallet));
  const [isLeaving, setIsLeaving] = useState(false);
  const goHome = () => navigation.navigate('home', { isRefresh: true });

  // The delay is `false` until the later button is pressed, which starts the three seconds. The
  // spinner is turned off first, so that it isn't still turning if this screen is shown again.
  useTimeout(() => {
    setIsLeaving(false);
    goHome();
  }, isLeaving && MAYBE_LATER_MS);

  // Navigates after the load has succeeded, so that the details don't open before the new account
  // is there. A failure is logged, shows a toast and leaves the guest here to press again.
  const [viewCardDetails, isReloading] = useBusyAction(() =>
    preloadContexts().then(
      () => navigation.navigate('creditAccount', { initializeWithTab: CreditTabs.Details }),
      (error: unknown) => {
        logFsFailure('The new credit account could not be loaded')(error);
        toast.caution({ message: Global.Error.badConnection });
      },
    ),
  );

  // Logs the event at the press, while the timer above does the leaving.
  const leaveLater = () => {
    setIsLeaving(true);
    loggerEvent('element_clicked', {
      legacyEventTagName: EventAnalyticsTagNames.CreditDigitalWalletMaybeLater,
      element_name: 'credit_digitalwallet_maybelater',
      element: 'button',
      element_action: 'close',
    });
  };

  // Unlike the later button, this leaves at once and logs a drop-off.
  const close = () => {
    loggerEvent('dropoff', { legacyEventTagName: EventAnalyticsTagNames.CreditDigitalWalletDropoff });
    goHome();
  };

  // With the chatbot, help takes the first place on the right and close moves to the second.
  // Without it, close takes the first, so the guest can close the screen in both cases.
  const icons = hasChatbot
    ? {
        rightIconType: RightIconEnum.Help,
        onRightIconPress: () => navigation.navigate('Chatbot'),
        rightSecondIconType: RightIconEnum.Close,
        onRightSecondIconPress: close,
      }
    : { rightIconType: RightIconEnum.Close, onRightIconPress: close };

  return (
    <Screen
      header={<Header title={homeScreen.screenTitle} isLeftIconVisible={false} {...icons} />}
      footer={
        <Footer>
          <VStack space="2">
            {offersWallet ? (
              <WalletButton />
            ) : (
              <CTAButton
                label={copy.viewCardDetailsCta}
                isLoading={isReloading}
                onPress={() => viewCardDetails()}
              />
            )}
            <Button variant="tertiary" showSpinner={isLeaving} onPress={leaveLater}>
              {copy.later}
            </Button>
          </VStack>
        </Footer>
      }
    >
      <VStack alignItems="center" space="2">
        <Text variant="headingL" accessibilityRole="header" textAlign="center">
          {copy.heading}
        </Text>
        <Text color="secondary_1" textAlign="center">
          {copy.subHeading}
        </Text>
        <Box my="4">
          <CardOnPhone product="credit" />
        </Box>
        <Text variant="headingS" accessibilityRole="header" textAlign="center">
          {copy.headingSecond}
        </Text>
        <Text color="secondary_1" textAlign="center">
          {offersWallet ? copy.addToDigitalWallet : copy.viewCardDetailsToStartUsing}
        </Text>
      </VStack>
    </Screen>
  );
}
