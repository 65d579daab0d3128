/*
 * Drives two settings screens through their switch and checks what the guest sees. The biometric
 * cases store a preference, fake the enrolment, the prompt and the alert, then compare the switch
 * with the stored value, since the two can differ. The discoverability case has the back end
 * refuse one change and accept the next.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { deviceBiometrics } from '@/platform/biometrics/deviceBiometrics';
import { FSAPIClient } from '../api/FSAPIClient';
import { profileTable } from '../api/table/customer/profile';
import { isBiometricSignInEnabled, storeBiometricPreference } from '../biometrics/biometricPreference';
import { fakeApi } from '../testing/fakeApi';
import { renderInFs, testHostUser } from '../testing/renderInFs';
import { AuthenticationOptionsScreen } from './screens/AuthenticationOptionsScreen';
import { DiscoverabilityScreen } from './screens/DiscoverabilityScreen';

const theSwitch = () => screen.getByRole('switch');

afterEach(() => jest.restoreAllMocks());

describe('biometric sign-in', () => {
  const isStored = () => isBiometricSignInEnabled(testHostUser.mvlId);

  // The preference must be stored before rendering, because the switch's hook reads it on
  // mounting. The defaults describe a phone that can enable the feature, so a test names only what
  // deviates.
  async function open({ isOn = false, isEnrolled = true, isBiometricAuthAvailable = true }) {
    await storeBiometricPreference(testHostUser.mvlId, isOn);
    jest.spyOn(deviceBiometrics, 'isEnrolled').mockResolvedValue(isEnrolled);
    const params = { title: 'Face', isBiometricAuthAvailable };
    await renderInFs({ authenticationOptions: AuthenticationOptionsScreen }, { params });
  }

  // The columns are the alert button pressed, the prompt's result, the expected state of both
  // switch and store, and the toast, where undefined skips the toast check. In the last row the
  // prompt would succeed, so the off state comes from the declined alert alone.
  it.each([
    ['Enable', { success: true }, true, /is on/],
    ['Enable', { success: false, error: 'lockout' }, false, /Too many failed login attempts/],
    ['Enable', { success: false, error: 'user_cancel' }, false, undefined],
    ['Not now', { success: true }, false, undefined],
  ] as const)('after "%s" and %j', async (choice, result, isOn, toast) => {
    // The mock shows nothing and leaves the question open; the test answers it below by calling
    // the chosen button's onPress.
    const alert = jest.spyOn(Alert, 'alert').mockImplementation();
    jest.spyOn(deviceBiometrics, 'prompt').mockResolvedValue(result);
    await open({});
    await userEvent.press(theSwitch());
    const [title, , buttons] = alert.mock.lastCall!;
    expect(title).toBe('Face sign-in');
    await act(async () => buttons?.find(({ text }) => text === choice)?.onPress?.());

    if (toast) expect(await screen.findByText(toast)).toBeVisible();
    expect(screen.getByRole('switch', { checked: isOn })).toBeVisible();
    expect(await isStored()).toBe(isOn);
  });

  it('is switched off without a question', async () => {
    await open({ isOn: true });
    await userEvent.press(screen.getByRole('switch', { checked: true }));
    expect(await screen.findByText(/is off/)).toBeVisible();
    expect(await isStored()).toBe(false);
  });

  it('shows off on a phone that knows nobody, and leads to its settings', async () => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
    await open({ isOn: true, isEnrolled: false });
    // The stored value is on, but with nothing enrolled the switch shows off, so this press asks
    // to enable. That ends at the phone's settings before anything is stored, and the stored true
    // stays.
    await userEvent.press(screen.getByRole('switch', { checked: false }));
    expect(openURL).toHaveBeenCalledWith('App-Prefs:');
    expect(theSwitch()).not.toBeChecked();
    expect(await isStored()).toBe(true);
  });

  it('is off and disabled without a sensor, whatever is stored', async () => {
    // Enrolment keeps its default of true, so the switch is off because of the missing sensor
    // alone.
    await open({ isOn: true, isBiometricAuthAvailable: false });
    expect(theSwitch()).not.toBeChecked();
    expect(theSwitch()).toBeDisabled();
  });
});

it('shows discoverability as changed only when the back end has taken the change', async () => {
  jest.spyOn(defaultLogger, 'error').mockImplementation();
  const answer = fakeApi();
  answer(profileTable.getProfile, () => ({ discoverable: true }));
  const patch = answer(profileTable.patchProfile, (fields) => fields);
  await renderInFs({ discoverability: DiscoverabilityScreen });

  // A refusal that the rules for a 403 let through as an answer.
  jest.mocked(FSAPIClient.patch).mockResolvedValueOnce({ status: 403, data: {} });
  await userEvent.press(theSwitch());
  expect(await screen.findByText(/couldn’t save your choice/)).toBeVisible();
  expect(theSwitch()).toBeChecked();

  // The first press used up the one-time 403, so this one reaches the fake handler, which accepts
  // the fields.
  await userEvent.press(theSwitch());
  expect(patch.mock.lastCall?.[0]).toEqual({ discoverable: false });
  expect(theSwitch()).not.toBeChecked();
});
