/*
 * Checks that `choosePhoto` gives the first asset's base 64 text, and undefined when the picker's
 * assets are null.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';
import { choosePhoto } from './choosePhoto';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));

test.each([
  [[{ base64: 'photo' }], 'photo'],
  [null, undefined],
])('the picker’s answer %j gives %s', async (assets, photo) => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ assets } as never);
  expect(await choosePhoto()).toBe(photo);
});
