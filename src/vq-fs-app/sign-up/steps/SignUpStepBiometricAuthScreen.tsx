/*
 * Offers to turn on biometric sign-in during sign-up. The route parameter says whether the device
 * can do it, the hook reads the stored state and handles the switch and the button, and this
 * component only shows the result.
 */
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box, Illustrations, Text } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsParams } from '../../navigation/useFsNavigation';
import { BiometricToggle } from '../components/BiometricToggle';
import { SignUpStep } from '../components/SignUpStep';
import { SignUpStepIndex } from '../components/SignUpStepIndex';
import { useSignUpStepBioAuth } from './useSignUpStepBioAuth';

/**
 * The limit is exclusive: a window 699 high gets the 96 size, and one of 700 gets 200.
 */
function FaceID({ title }: { title: string }) {
  // On a small phone the switch matters more.
  const size = useWindowDimensions().height < 700 ? 96 : 200;
  return (
    <Illustrations.FaceIdlarge accessibilityLabel={title} alignSelf="center" width={size} height={size} />
  );
}

export function SignUpStepBiometricAuthScreen() {
  const copy = getCopy().signUpStepBiometricAuth;
  const { isBiometricAuthAvailable } = useFsParams('SignUpStepBiometricAuth');
  // fetchBioAuthState is taken out by itself so that the effect can depend on it and not on the
  // whole step object.
  const { fetchBioAuthState, ...step } = useSignUpStepBioAuth();
  useBackHandler();
  // Runs again if the availability changes. A failed read is logged as a warning and doesn't keep
  // the step from being shown.
  useEffect(() => {
    fetchBioAuthState(isBiometricAuthAvailable).catch(
      logFsFailure('The biometric choice was not read', 'warn'),
    );
  }, [fetchBioAuthState, isBiometricAuthAvailable]);

  // Without biometrics the switch is disabled and its text says why, but the footer button isn't
  // disabled, so the guest can still go on.
  return (
    <SignUpStep
      testID={getTestID('sign-up-biometric-auth')}
      title={copy.signUpForKelmFinancial}
      footerButtonText={copy.next}
      isLoading={step.isLoading}
      onFooterButtonPress={step.onCTAPress}
      onPressClose={step.onPressClose}
    >
      <SignUpStepIndex index={4} />
      <Text testID={getTestID('title')} variant="headingL" accessibilityRole="header">
        {copy.enableTitle}
      </Text>
      <FaceID title={copy.illustration} />
      <Text variant="bodyMd" color="secondary_1">
        {copy.body}
      </Text>
      <Box p="4" bg="surface_2" borderRadius="md" borderWidth={1} borderColor="secondary_5">
        <BiometricToggle
          title={copy.title}
          content={isBiometricAuthAvailable ? copy.toggleBody : copy.unavailable}
          isChecked={step.isChecked}
          isDisabled={!isBiometricAuthAvailable}
          onToggle={step.onToggle}
        />
      </Box>
    </SignUpStep>
  );
}
