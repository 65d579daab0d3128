/*
 * Reuses the sign-up flow's phone screens to change a number from the profile, with the profile's
 * own copy and routes. The two screens form one flow of two steps: the first names
 * ProfileVerifyPhone as its next route, and the second reads the new number from that route's
 * params, then names profileHome as the end and ProfileUpdatePhone as the way back.
 */
import { getCopy } from '../../copy/copy';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { UpdatePhoneScreen } from '../../sign-up/phone/UpdatePhoneScreen';
import { VerifyPhoneScreen } from '../../sign-up/phone/VerifyPhoneScreen';

/**
 * Spread first into both screens, so a prop written out below would override it.
 */
const bothSteps = {
  onCloseNavigate: 'profileHome',
  closeExitConfirmation: false,
  stepIndexTotalSteps: 2,
} as const;

export function ProfileUpdatePhoneScreen() {
  const copy = getCopy().profileUpdatePhoneScreen;
  return (
    <UpdatePhoneScreen
      {...bothSteps}
      navigation={useFsNavigation()}
      title={copy.headerTitle}
      subtitle={copy.subtitle}
      textUnderSubtitle={copy.textUnderSubtitle}
      footerButtonText={copy.ctaText}
      navigateTo="ProfileVerifyPhone"
      stepIndexstep={1}
      noBackButton={false}
      rightSlotDefaultClose={false}
    />
  );
}

export function ProfileVerifyPhoneScreen({ testVCode }: { testVCode?: string }) {
  const copy = getCopy().profileVerifyPhoneScreen;
  const { phone } = useFsParams('ProfileVerifyPhone');
  return (
    <VerifyPhoneScreen
      {...bothSteps}
      navigation={useFsNavigation()}
      title={copy.headerTitle}
      ctaText={copy.ctaText}
      navigateTo="profileHome"
      navigateBack="ProfileUpdatePhone"
      stepIndexstep={2}
      phone={phone}
      isForgotPassword={false}
      testVCode={testVCode}
    />
  );
}
