import { showStandInSheet } from '../standInSheet.web';
import { CameraLeft } from './cameraLeft';

// Nobody should show their real ID to a development build, so the browser only pretends to have a camera.

let isAllowed = false;

export async function requestCameraPermission() {
  isAllowed ||=
    (await showStandInSheet('Camera', ['Allow this app to take photos?'], ['Allow', 'Don’t allow'])) ===
    'Allow';
  return isAllowed;
}

export async function takePhoto(subject: 'document' | 'face') {
  const title = subject === 'face' ? 'Photo of your face' : 'Photo of your ID';
  const choice = await showStandInSheet(title, [], ['Take photo', 'Cancel']);
  if (choice === 'Cancel') throw new CameraLeft();
  return btoa(title);
}
