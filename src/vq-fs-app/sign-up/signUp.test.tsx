/*
 * Runs the sign-up screens inside a test navigator with the server calls, the identity pool, push
 * registration and the photo picker mocked. The tests act as a guest would, by label and role, and
 * then check the requests sent and the route reached. Several of them make the first request fail
 * to show that a second attempt works. Time is faked, so waits have to be passed explicitly.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { choosePhoto } from '@/platform/photos/choosePhoto';
import { deviceStore } from '@/platform/storage/deviceStore';
import { FsClientError } from '../api/answers';
import { postConsent } from '../api/customer/consent';
import { putNotificationRegistration } from '../api/customer/notification';
import { getProfile, patchProfile, postCreateProfile, putProfilePhoto } from '../api/customer/profile';
import { postSignUpFs, requestVerificationCode } from '../api/customer/user';
import { LaunchDarkly } from '../flags/launchDarkly';
import { registerForPushNotificationsAsync } from '../push/useNotificationListener';
import { changePassword, signIn } from '../session/identityPool';
import { renderInFs, testPoolUser } from '../testing/renderInFs';
import { SignUpStepAgreementsScreen } from './agreements/SignUpStepAgreementsScreen';
import { SignUpCarouselScreen } from './carousel/SignUpCarouselScreen';
import { SignUpStepPhoneScreen } from './phone/SignUpStepPhoneScreen';
import { SignUpStepVerifyPhoneScreen } from './phone/SignUpStepVerifyPhoneScreen';
import { AddressMismatchQuebecScreen, SignUpStepQuebecResidencyScreen } from './steps/quebecScreens';
import { SignUpStepDiscoverabilityScreen } from './steps/SignUpStepDiscoverabilityScreen';
import { SignUpStepPasswordScreen } from './steps/SignUpStepPasswordScreen';
import { SignUpStepProfileScreen } from './steps/SignUpStepProfileScreen';

jest.mock('@/platform/photos/choosePhoto');
// A factory is given because an automatic mock of getDeviceType would return undefined, whereas
// this one has to name a platform.
jest.mock('../push/useNotificationListener', () => ({
  registerForPushNotificationsAsync: jest.fn(),
  getDeviceType: () => 'ios',
}));
jest.mock('../api/customer/notification');
jest.mock('../api/customer/consent');
jest.mock('../api/customer/profile');
jest.mock('../api/customer/user');
jest.mock('../session/identityPool');

const ok = { status: 200, data: {} as never };
/**
 * Builds the error that a mocked request rejects with, so a test can choose the status, such as
 * 409 for an alias that is taken.
 */
const refusal = (status: number) => new FsClientError('Refused', { response: { status, data: undefined } });
const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => userEvent.press(button(name));

// mockReset also drops one-time answers that an earlier test queued but didn't use. After it each
// request succeeds unless a test says otherwise.
beforeEach(() => {
  jest.useFakeTimers();
  for (const request of [
    postConsent,
    getProfile,
    patchProfile,
    postCreateProfile,
    putProfilePhoto,
    putNotificationRegistration,
    postSignUpFs,
    requestVerificationCode,
  ]) {
    jest.mocked(request).mockReset().mockResolvedValue(ok);
  }
});

// Each row pairs a button with the one host callback that it should call. The route must stay the
// same, because the host takes over from there.
it.each([
  ['Sign in', '', 'onTapParentAppSignIn'],
  ['Verify email', 'robin', 'onTapParentAppEmailVerification'],
])('sends a guest from the carousel to the host to %s', async (label, mvlId, callback) => {
  const toHost = jest.fn();
  const app = await renderInFs(
    { SignUpCarousel: SignUpCarouselScreen },
    { user: { vqCognitoUser: { mvlId } }, moduleData: { userHasToVerify: true, [callback]: toHost } },
  );
  await press(label);
  expect(toHost).toHaveBeenCalledTimes(1);
  expect(app.currentRoute()?.name).toBe('SignUpCarousel');
});

it('creates the user once, and ends with the password that was typed last', async () => {
  jest.spyOn(LaunchDarkly, 'init').mockResolvedValue(undefined);
  // The first sign-in fails after the user has been created, which keeps the guest on the password
  // step. The second attempt then has to deal with a user that already exists.
  jest.mocked(signIn).mockRejectedValueOnce(new Error('Offline')).mockResolvedValue(testPoolUser);
  const app = await renderInFs({ SignUpStepPassword: SignUpStepPasswordScreen });
  for (const password of ['first-try-1', 'second-try-2']) {
    await userEvent.paste(screen.getByLabelText('New password'), password);
    await press('Next');
  }
  // Comparing the whole call list proves that there was no second creation. The new password goes
  // through changePassword instead, from the first one to the second.
  expect(jest.mocked(postSignUpFs).mock.calls).toEqual([['first-try-1']]);
  expect(changePassword).toHaveBeenCalledWith('first-try-1', 'second-try-2');
  expect(app.currentRoute()?.name).toBe('SignUpStepPhone');
});

describe('the phone steps', () => {
  const screens = {
    SignUpStepPhone: SignUpStepPhoneScreen,
    SignUpStepVerifyPhone: SignUpStepVerifyPhoneScreen,
  };
  // A function rather than a stored element, so that each use finds the field as it is after the
  // latest render or navigation.
  const field = () => screen.getByLabelText('Phone number');

  // The rows have four, nine and eleven digits. In the last one the field shows just ten, but the
  // hook still holds all eleven, so the length check keeps Next disabled.
  it.each([
    ['4165', '(416) 5'],
    ['416-555-012', '(416) 555-012'],
    ['41655501234', '(416) 555-0123'],
  ])('refuse %s', async (text, shown) => {
    // The expected total of five steps in the counter goes with this flag being off.
    await renderInFs(screens, { flags: { 'sign-up-step-quebec-residency-screen': false } });
    await userEvent.paste(field(), text);
    expect(field()).toHaveDisplayValue(shown);
    expect(screen.getByText('Enter a 10-digit phone number.')).toBeOnTheScreen();
    expect(button('Next')).toBeDisabled();
    expect(screen.getByText('Step 2 of 5')).toBeOnTheScreen();
  });

  it('take a pasted number with its country code, also over another one, and no digit more', async () => {
    await renderInFs(screens);
    // The second as an iPhone copies it from a contact.
    for (const [text, shown] of [
      ['+1 (416) 555-0123', '(416) 555-0123'],
      ['\u202d+1 (647) 555\u20110188\u202c', '(647) 555-0188'],
    ]) {
      // A phone cuts it to the field's length.
      await userEvent.paste(field(), text.slice(0, field().props.maxLength));
      // Typing makes the text (416) 555-01239. Without its digits that leaves exactly the field's
      // own punctuation, so the hook sees a surplus digit and keeps the ten it held. The paste
      // before it has other characters, such as the plus sign, and so replaces the number.
      await userEvent.type(field(), '9');
      expect(field()).toHaveDisplayValue(shown);
      expect(button('Next')).toBeEnabled();
    }
  });

  it('offer a new code every 31 seconds, and an empty field for another number', async () => {
    await renderInFs(screens);
    await userEvent.paste(field(), '4165550123');
    await press('Next');
    await fireEvent.press(screen.getByText('Resend code'));
    // The first call comes from the number step and the second from the resend link. Both must
    // carry the same prefixed number.
    expect(jest.mocked(requestVerificationCode).mock.calls).toEqual([['+14165550123'], ['+14165550123']]);
    // Stops one second short of the 31, to show that the link isn't back early.
    await passTime(30_000);
    expect(screen.getByText('You can ask again in 1 seconds')).toBeOnTheScreen();
    await passTime(1000);
    expect(screen.getByText('Resend code')).toBeOnTheScreen();

    await userEvent.press(screen.getByText('Edit number'));
    // Coming back gives the number screen focus, and its focus handler empties the field.
    expect(field()).toHaveDisplayValue('');
  });
});

it('lets the guest try the Quebec answer again, and goes on four seconds after it is saved', async () => {
  // A refusal that the client lets pass as an answer.
  jest.mocked(patchProfile).mockResolvedValueOnce({ status: 403, data: {} });
  const app = await renderInFs({ SignUpStepQuebecResidency: SignUpStepQuebecResidencyScreen });
  // Neither answer is selected at first, so the guest has to choose one.
  expect(button('Next')).toBeDisabled();
  await userEvent.press(screen.getByRole('radio', { name: 'No' }));
  // The first press meets the 403 and the second the default success, with the same answer still
  // selected.
  await press('Next');
  await press('Next');
  // Half a second before the four are over nothing may have been logged. The next 500 ms bring
  // both events and the change of route.
  await passTime(3500);
  expect(app.events).toEqual([]);
  await passTime(500);
  expect(patchProfile).toHaveBeenLastCalledWith({ isQuebecUserSelected: false });
  expect(app.events.map(({ attributes }) => attributes.element_action)).toEqual(['false', 'open']);
  expect(app.currentRoute()?.name).toBe('SignUpStepAgreements');
});

it('starts the ticks anew when the flag that names the agreements comes late', async () => {
  // Keeps hold of the callbacks that the screen registers, so the test can run them later as if
  // the flags had just arrived.
  const onStarted = jest.spyOn(LaunchDarkly, 'onStarted');
  await renderInFs({ SignUpStepAgreements: SignUpStepAgreementsScreen });
  // Works from the headers that are on screen, so it serves both sets of agreements. The checkbox
  // ID comes from the header's by swapping the prefix, and a section is opened only if its
  // checkbox isn't rendered yet.
  const tick = async () => {
    for (const { props } of await screen.findAllByTestId(/^accordion-header-/)) {
      const box = props.testID.replace('accordion-header', 'agreement-checkbox');
      if (!screen.queryByTestId(box)) await fireEvent.press(screen.getByTestId(props.testID));
      await fireEvent.press(screen.getByTestId(box));
    }
  };
  await tick();
  expect(screen.getByTestId('cta-button')).toBeEnabled();

  // From here on only this flag reads as true, which changes the set of agreements at the next
  // read.
  jest
    .mocked(LaunchDarkly.fetchBoolFlag)
    .mockImplementation(async ({ flagKey }) => flagKey === 'updated-agreements');
  // The callbacks lead to state updates, so they run inside act to have those applied before the
  // check below.
  await act(async () => {
    for (const [readAgain] of onStarted.mock.calls) readAgain();
  });
  // Ticks given for the old set must not count for the new one.
  expect(screen.getByTestId('cta-button')).toBeDisabled();
  await tick();
  expect(screen.getByTestId('cta-button')).toBeEnabled();
});

it('takes an applicant through the Quebec question and the deposit agreements back to the address', async () => {
  // Makes the first attempt to save the consents fail, so that the error message and the second
  // press can be tested.
  jest.mocked(postConsent).mockRejectedValueOnce(refusal(500));
  const app = await renderInFs(
    { AddressMismatchQuebec: AddressMismatchQuebecScreen, SignUpStepAgreements: SignUpStepAgreementsScreen },
    { route: 'home', language: 'fr', flags: { 'updated-agreements': true } },
  );
  await app.navigate('AddressMismatch');
  await app.navigate('AddressMismatchQuebec');
  await userEvent.press(screen.getByRole('radio', { name: 'Oui' }));
  await press('Mettre à jour');
  // Passes the four-second pause that follows a saved answer.
  await passTime(4000);

  expect(await screen.findByText('Politique de confidentialité de vos comptes')).toBeOnTheScreen();
  await userEvent.press(screen.getByTestId('accordion-header-ACKNOWLEDGE_PARTNERS'));
  await userEvent.press(screen.getByRole('checkbox', { name: /confidentialité/ }));
  await userEvent.press(screen.getByRole('checkbox', { name: /partenaires/ }));
  await press('Accepter et continuer');
  expect(await screen.findByText(/Impossible d’enregistrer/)).toBeOnTheScreen();
  await press('Accepter et continuer');

  // Both consents go out in one request, in this order, each as an explicit grant.
  expect(postConsent).toHaveBeenLastCalledWith({
    consents: ['KELMS_FINANCIAL_PRIVACY_POLICY', 'ACKNOWLEDGE_PARTNERS'].map((name) => ({
      name,
      type: 'EXPLICIT',
      action: 'GRANT',
    })),
  });
  // Nothing of the address or sign-up steps may be left for the guest to go back to.
  expect(app.stack()).toEqual(['fsSplashScreen', 'home']);
});

it('saves an alias that is allowed and free with its photo, then the choice to be found', async () => {
  jest.mocked(choosePhoto).mockResolvedValue('cGhvdG8=');
  jest.mocked(registerForPushNotificationsAsync).mockResolvedValue('this-phone');
  // The 409 answers the alias Zoé, the first one that can be submitted, since the one before it
  // leaves Next disabled.
  jest.mocked(patchProfile).mockRejectedValueOnce(refusal(409));
  const app = await renderInFs({
    SignUpStepProfile: SignUpStepProfileScreen,
    SignUpStepDiscoverability: SignUpStepDiscoverabilityScreen,
  });
  const field = screen.getByLabelText('Username');
  await userEvent.paste(field, 'zoe12-345');
  expect(button('Next')).toBeDisabled();
  await userEvent.paste(field, 'Zoé');
  await press('Next');
  expect(screen.getByText(/is taken/)).toBeOnTheScreen();
  await userEvent.paste(field, 'Zoé B-ñ1');
  await press('Choose a photo');
  await press('Next');
  await press('Enable Discoverability');

  // The first call is the refused one and is skipped. In the second, Zoé B-ñ1 has lost its space,
  // hyphen and ñ, which leaves ZoéB1.
  expect(jest.mocked(patchProfile).mock.calls.slice(1)).toEqual([
    [{ alias: 'ZoéB1' }],
    [{ discoverable: true }],
  ]);
  expect(putProfilePhoto).toHaveBeenCalledWith('cGhvdG8=');
  expect(putNotificationRegistration).toHaveBeenCalledWith(
    expect.objectContaining({ deviceId: 'this-phone' }),
  );
  // The key is SignupFlow followed by the user's mvlId, here robin. The value is written when the
  // discoverability choice has been saved.
  expect(await deviceStore.getMany(['SignupFlowrobin'])).toEqual([['SignupFlowrobin', '6']]);
  expect(app.currentRoute()?.name).toBe('SignUpStepAgreements');
});
