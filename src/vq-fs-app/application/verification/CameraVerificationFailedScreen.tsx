/*
 * Tells an applicant who refused the camera why it is needed, and offers two ways on: the host's
 * home screen or the phone's settings. On arrival it cuts the navigation stack down to the splash
 * screen and itself, and the header shows no back button.
 */
import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { Text } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { CTAButton } from '../../components/controls/CTAButton';
import { getCopy } from '../../copy/copy';
import { HOST_HOME, SPLASH } from '../../navigation/routes';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { StepScreen } from '../components/StepScreen';
import { useIOSCameraPermissions } from './useIOSCameraPermissions';

export function CameraVerificationFailedScreen() {
  const copy = getCopy().cameraVerificationScreen;
  const navigation = useFsNavigation();
  const { openSettings } = useIOSCameraPermissions();

  useEffect(() => {
    // Removes the verification's screens, so that nobody can go back to them. The splash screen always stays at the
    // bottom.
    navigation.dispatch((state) => {
      // For example, the splash screen, photoVerificationMethods and this screen become the splash
      // screen and this one. The kept routes are the same objects with the same keys, so this
      // screen stays mounted.
      const routes = state.routes.filter(
        ({ name }) => name === SPLASH || name === 'cameraVerificationFailed',
      );
      // The index has to follow the shorter list: in that example the old 2 would point past its
      // end, and the new one is 1.
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  }, [navigation]);

  return (
    <StepScreen
      title={copy.heading}
      text={copy.subHeadingContent1}
      header={{
        title: copy.headerTitle,
        hideSecondaryHeader: true,
        hideBackButton: true,
        showChatbotButton: false,
      }}
      action={{ label: copy.exitCTAButton, onPress: () => navigation.navigate(HOST_HOME) }}
    >
      <Text color="secondary_1">{copy.subHeadingContent2}</Text>
      <CTAButton
        variant="secondary"
        label={copy.settingCTAButton}
        onPress={() => openSettings().catch(logFsFailure('The settings did not open'))}
      />
    </StepScreen>
  );
}
