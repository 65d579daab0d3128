/*
 * Runs the device helpers against fakes of the native modules and checks what they pass on. The
 * fakes are shared by the whole file, while spies and replaced properties are undone after each
 * test.
 */
import { restoreSystemBrightnessAsync } from 'expo-brightness';
import { addNetworkStateListener, type NetworkState } from 'expo-network';
import { hasAction, requestReview } from 'expo-store-review';
import { Alert, DeviceEventEmitter, Platform } from 'react-native';
import { handBackBrightness } from './brightness';
import { onKeyboardChange } from './keyboard';
import { onConnectionChange } from './networkState';
import { requestStoreReview } from './storeReview';
import { confirmInAlert } from './systemAlert';

jest.mock('expo-brightness', () => ({ restoreSystemBrightnessAsync: jest.fn() }));
// Keeps the callback it is given in its calls, from where the connection test takes it. `remove`
// is there because ending the subscription calls it.
jest.mock('expo-network', () => ({ addNetworkStateListener: jest.fn(() => ({ remove() {} })) }));
jest.mock('expo-store-review', () => ({
  isAvailableAsync: async () => true,
  hasAction: jest.fn(),
  requestReview: jest.fn(),
}));

// Puts `Platform.OS` back too, or the tests after the brightness test would run as Android.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['Yes', true],
  ['No', false],
  ['nothing', false],
])('an alert that is answered with %s gives %s', async (answer, isConfirmed) => {
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons, options) => {
    // 'nothing' matches no button, so `onDismiss` is called, as when the guest closes the alert
    // without choosing. That must count as a no.
    (buttons?.find(({ text }) => text === answer)?.onPress ?? options?.onDismiss)?.();
  });
  expect(await confirmInAlert('Leave?', 'Nothing is kept.', 'No', 'Yes')).toBe(isConfirmed);
});

test('hears the keyboard come and go until that is ended', () => {
  const listener = jest.fn();
  const stop = onKeyboardChange(listener);
  const toggle = () => {
    for (const event of ['keyboardDidShow', 'keyboardDidHide']) DeviceEventEmitter.emit(event, {});
  };
  // Toggled once before and once after `stop`; only the first pair may be heard.
  toggle();
  stop();
  toggle();
  expect(listener.mock.calls.flat()).toEqual([true, false]);
});

test('hands the brightness back on Android, which alone can take it', async () => {
  // Made before the platform becomes Android, so it mustn't reach the library. Only the second
  // call counts.
  await handBackBrightness();
  jest.replaceProperty(Platform, 'OS', 'android');
  await handBackBrightness();
  expect(restoreSystemBrightnessAsync).toHaveBeenCalledTimes(1);
});

test('asks for a rating only where the phone has a store', async () => {
  // The phone has no store at the first request and has one at the second, so one rating is asked
  // for.
  jest.mocked(hasAction).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await requestStoreReview();
  await requestStoreReview();
  expect(requestReview).toHaveBeenCalledTimes(1);
});

test('tells of a lost connection, but not when it is back at once', () => {
  jest.useFakeTimers();
  const listener = jest.fn();
  const stop = onConnectionChange(({ connected }) => listener(connected));
  const [tell] = jest.mocked(addNetworkStateListener).mock.calls[0];
  const [lost, found]: NetworkState[] = [{ isConnected: false }, { isConnected: true }];
  tell(lost);
  // Half of the 1000 ms for which a loss is kept back, so the return of the connection cancels the
  // timer and only true is heard.
  jest.advanceTimersByTime(500);
  tell(found);
  // Long enough for the first loss to be told if its timer were still running.
  jest.advanceTimersByTime(2000);
  tell(lost);
  jest.advanceTimersByTime(2000);
  expect(listener.mock.calls.flat()).toEqual([true, false]);

  // Ended while the loss is still kept back, so its timer must be cancelled and the count stays at
  // 2.
  tell(lost);
  stop();
  jest.advanceTimersByTime(2000);
  expect(listener).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
