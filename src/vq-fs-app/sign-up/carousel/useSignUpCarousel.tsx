/*
 * Drives the sign-up carousel: it decides what the main button stands for, reacts to taps and
 * keeps the page shown. `getCTAType` derives the button's type from the user's `mvlId` and the
 * module data, and `onPress` asks it again, so label and action rest on the same rule. Signing in
 * and verifying an e-mail address are handed to callbacks in `moduleData`, while signing up
 * navigates within the app. The page index is the one piece of state kept here, and it changes
 * through `handleIndexChanged`.
 */
import { useState } from 'react';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { type EventAnalyticsTag, EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import { useUser } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { financialSiteUrl } from '../../links/webSites';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { WelcomeOfferTerms } from '../../offers/components/offerTerms';
import { useSheet } from '../../sheets/sheetContext';
import { useSignUp } from '../useSignUp';
import { WELCOME_OFFER_INDEX } from './hypeItems';
import { SignUpCarouselCTAType } from './SignUpCarouselCTA';

export function useSignUpCarousel(moduleData: ModuleData) {
  const navigation = useFsNavigation();
  // Stays undefined while there is no Cognito user, which `getCTAType` treats as not signed in.
  const mvlId = useUser().vqCognitoUser?.mvlId;
  const { loggerEvent } = useLogger();
  const { openSheet } = useSheet();
  const { dropOff } = useSignUp();
  const [paginationIndex, setPaginationIndex] = useState(0);

  const logClick = (legacyEventTagName: EventAnalyticsTag) =>
    loggerEvent('element_clicked', { legacyEventTagName, element: 'button', element_action: 'submit' });

  // The missing `mvlId` is tested first, so a guest without one gets SignIn even when
  // `userHasToVerify` is true.
  const getCTAType = (): SignUpCarouselCTAType => {
    if (!mvlId) return SignUpCarouselCTAType.SignIn;
    return moduleData.userHasToVerify ? SignUpCarouselCTAType.VerifyEmail : SignUpCarouselCTAType.SignUp;
  };

  const onPress = () => {
    switch (getCTAType()) {
      case SignUpCarouselCTAType.SignIn:
        // The callback is optional: without it the tap is still logged, but nothing else happens.
        // The same goes for e-mail verification below.
        moduleData.onTapParentAppSignIn?.();
        return logClick(EventAnalyticsTagNames.FSSignupSignin);
      case SignUpCarouselCTAType.VerifyEmail:
        moduleData.onTapParentAppEmailVerification?.();
        return logClick(EventAnalyticsTagNames.FSSignupVerifyEmail);
      case SignUpCarouselCTAType.SignUp:
        // Logged directly because `logClick` needs a legacy tag, and this event carries a path and
        // an element name instead.
        loggerEvent('element_clicked', {
          element: 'button',
          path: 'SignUpCarousel',
          element_name: 'fssignup_getstarted',
        });
        return navigation.navigate('SignUpStepPassword');
    }
  };

  const onPressLearnMore = () => {
    logClick(EventAnalyticsTagNames.FSSignupLearnMore);
    navigation.navigate('inAppBrowser', { url: financialSiteUrl(getCopy().signUpCarousel.learnMoreLink) });
  };

  const onTermsApplyPress = () => {
    logClick(EventAnalyticsTagNames.FSWelcomeOfferCarouselTermsApplyClicked);
    openSheet({ sheetContent: { bodyContent: <WelcomeOfferTerms /> } });
  };

  // The view is logged whenever the welcome offer's index is reported, so swiping away and back
  // logs it again.
  const handleIndexChanged = (index: number) => {
    if (index === WELCOME_OFFER_INDEX) {
      loggerEvent('view_item', {
        legacyEventTagName: EventAnalyticsTagNames.FSWelcomeOfferCarouselViewed,
        element: 'carousel_item',
      });
    }
    setPaginationIndex(index);
  };

  return {
    welcomeOfferEnabled: true,
    paginationIndex,
    getCTAType,
    handleIndexChanged,
    onPress,
    onPressClose: () => dropOff(EventAnalyticsTagNames.FSSignupDropoff),
    onPressLearnMore,
    onTermsApplyPress,
  };
}
