/*
 * Tests the second confirmation of a guest and the refresh on return to the app. Two small
 * components, Reveal and Follower, give the hooks a place to run. The device's sensor and prompt
 * are spied on, the session and user modules are mocked whole, and the preference goes through
 * deviceStore as it does in the app.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { AppState, Button } from 'react-native';
import { deviceBiometrics } from '@/platform/biometrics/deviceBiometrics';
import { UserPoolError } from '@/platform/services/userPool';
import { deviceStore } from '@/platform/storage/deviceStore';
import { getUser } from '../api/customer/user';
import { LaunchDarkly } from '../flags/launchDarkly';
import { refreshCurrentSession, signIn } from '../session/identityPool';
import { renderInFs, testPoolUser } from '../testing/renderInFs';
import { isBiometricSignInEnabled, storeBiometricPreference } from './biometricPreference';
import { useAppState } from './useAppState';
import { useAuthInternal } from './useAuthInternal';

jest.mock('../api/customer/user');
jest.mock('../session/identityPool');

const onConfirmed = jest.fn();

function Reveal() {
  const { openAuthSheet } = useAuthInternal(onConfirmed, {
    routeTo: 'creditAccount',
    routeBack: 'creditAccount',
  });
  return <Button title="Reveal" onPress={openAuthSheet} />;
}

function Follower({ refreshUser }: { refreshUser: boolean }) {
  useAppState(refreshUser);
  return null;
}

// Clears the recorded calls but keeps the implementations, so each test sets the answers that it
// depends on.
beforeEach(() => jest.clearAllMocks());

it('takes a half-written preference for none', async () => {
  // The key is written out in full, prefix plus 'robin', so this test also fails if the stored key
  // changes and old preferences would be lost.
  await deviceStore.set('BiometricAuthrobin', '{"isEna');
  expect(await isBiometricSignInEnabled('robin')).toBe(false);
});

describe('confirming the guest again', () => {
  const prompt = jest.spyOn(deviceBiometrics, 'prompt');

  // Stores the preference before the press, because `performBioAuth` reads it only when the button
  // is pressed.
  async function reveal(isEnabled: boolean) {
    jest.spyOn(deviceBiometrics, 'hasHardware').mockResolvedValue(true);
    await storeBiometricPreference('robin', isEnabled);
    const app = await renderInFs(<Reveal />);
    await userEvent.press(screen.getByText('Reveal'));
    return app;
  }

  it('needs no password from a guest whom the phone recognises', async () => {
    prompt.mockResolvedValue({ success: true });
    await reveal(true);
    // Without the device's own fallback, a phone passcode cannot take the place of the password
    // sheet.
    expect(prompt).toHaveBeenCalledWith(expect.objectContaining({ disableDeviceFallback: true }));
    expect(onConfirmed).toHaveBeenCalledTimes(1);
    expect(screen.queryByLabelText('Password')).toBeNull();
  });

  // One prompt resolves without success and the other rejects. Both have to end in the same
  // password sheet.
  it.each([
    ['is cancelled', async () => ({ success: false, error: 'user_cancel' })],
    ['breaks', () => Promise.reject(new Error('No sensor'))],
  ])('asks for the password when the prompt %s', async (_, answer) => {
    prompt.mockImplementation(answer);
    const app = await reveal(true);
    // This link exists only in the password sheet, so pressing it proves that the sheet was
    // opened. The route check then shows that `routeTo` came through from Reveal.
    await userEvent.press(screen.getByText('Forgot your password?'));
    expect(app.currentRoute()).toMatchObject({
      name: 'ForgotPasswordStep1Password',
      params: { routeTo: 'creditAccount' },
    });
    expect(onConfirmed).not.toHaveBeenCalled();
  });

  it('takes only the right password while biometric sign-in is off', async () => {
    jest.spyOn(LaunchDarkly, 'init').mockResolvedValue(undefined);
    // The first submit is refused and the second succeeds, which lets one test check that
    // `onConfirmed` stays at 0 calls and then goes to 1.
    jest
      .mocked(signIn)
      .mockRejectedValueOnce(new UserPoolError('NotAuthorizedException', 'Incorrect username or password.'))
      .mockResolvedValue(testPoolUser);
    await reveal(false);
    await userEvent.paste(screen.getByLabelText('Password'), 'maple-dip-42');
    await userEvent.press(screen.getByTestId('signin-submit'));
    expect(onConfirmed).not.toHaveBeenCalled();
    await userEvent.press(screen.getByTestId('signin-submit'));
    expect(onConfirmed).toHaveBeenCalledTimes(1);
    expect(prompt).not.toHaveBeenCalled();
  });
});

// Two returns renew the session twice but read the user once, since the second return falls within
// the 30 seconds for which the user counts as fresh. Without a signed-in user and with
// `refreshUser` false, neither happens.
it.each([
  ['a signed-in guest', testPoolUser, true, { renewals: 2, reads: 1 }],
  ['a locked mini-app', undefined, false, { renewals: 0, reads: 0 }],
])('refreshes %s on returning twice', async (_, fsCognitoUser, refreshUser, { renewals, reads }) => {
  // A failed renewal must not stop the user from being read, so it rejects in both cases.
  jest.mocked(refreshCurrentSession).mockRejectedValue(new Error('Offline'));
  await renderInFs(<Follower refreshUser={refreshUser} />, { user: { fsCognitoUser } });
  // Takes the listeners from the mocked AppState, so the test can play the changes of state
  // itself.
  const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
  for (const state of ['background', 'active', 'background', 'active'] as const) {
    for (const listener of listeners) await act(async () => listener(state));
  }
  expect(refreshCurrentSession).toHaveBeenCalledTimes(renewals);
  expect(getUser).toHaveBeenCalledTimes(reads);
});
