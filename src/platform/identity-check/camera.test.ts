/*
 * Tests the camera functions with a faked picker and file system. Each fake photo names the camera
 * that took it, and deleted addresses are collected in `mockDeleted`.
 */
import { launchCameraAsync } from 'expo-image-picker';
import { requestCameraPermission, takePhoto } from './camera';

const mockDeleted: string[] = [];
jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({ delete: () => mockDeleted.push(uri) })),
}));
jest.mock('expo-image-picker', () => ({
  CameraType: { front: 'front', back: 'back' },
  requestCameraPermissionsAsync: async () => ({ granted: false }),
  launchCameraAsync: jest.fn(async ({ cameraType }) => ({
    assets: [{ uri: `${cameraType}.jpg`, base64: `from the ${cameraType}` }],
  })),
}));

// The order in `mockDeleted` shows that each photo's cached copy was removed, the document's
// first.
test('takes each subject with its camera, and leaves no photo on the phone', async () => {
  expect([await takePhoto('document'), await takePhoto('face')]).toEqual(['from the back', 'from the front']);
  expect(mockDeleted).toEqual(['back.jpg', 'front.jpg']);
});

test('tells of a guest who refuses the camera, or leaves it', async () => {
  expect(await requestCameraPermission()).toBe(false);
  // Applies to one launch only. `takePhoto` throws because there are no assets; it doesn't read
  // `canceled`.
  jest.mocked(launchCameraAsync).mockResolvedValueOnce({ canceled: true, assets: null });
  await expect(takePhoto('face')).rejects.toThrow('left the camera');
});
