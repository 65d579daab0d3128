import { CameraLeft } from './cameraLeft';

/** Asks the guest, unless they have answered for good. */
export async function requestCameraPermission() {
  const { requestCameraPermissionsAsync } = await import('expo-image-picker');
  return (await requestCameraPermissionsAsync()).granted;
}

/** A JPEG in base 64. */
export async function takePhoto(subject: 'document' | 'face') {
  const [{ CameraType, launchCameraAsync }, { File }] = await Promise.all([
    import('expo-image-picker'),
    import('expo-file-system'),
  ]);
  const cameraType = subject === 'face' ? CameraType.front : CameraType.back;
  const { assets } = await launchCameraAsync({ cameraType, base64: true, quality: 0.5 });
  const [photo] = assets ?? [];
  if (!photo?.base64) throw new CameraLeft();
  // The picker leaves a copy in the cache, where no photo of an ID should stay.
  new File(photo.uri).delete();
  return photo.base64;
}
