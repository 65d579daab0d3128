import { requestCameraPermission } from '@/platform/identity-check/camera';
import { openAppSettings } from '@/platform/permissions/appSettings';
import { useFsNavigation } from '../../navigation/useFsNavigation';

export function useIOSCameraPermissions() {
  const navigation = useFsNavigation();

  /** A refusal leads to the screen that explains why the camera is needed. */
  async function checkCameraPermission() {
    const isAllowed = await requestCameraPermission();
    if (!isAllowed) navigation.navigate('cameraVerificationFailed');
    return isAllowed;
  }
  return { checkCameraPermission, openSettings: openAppSettings };
}
