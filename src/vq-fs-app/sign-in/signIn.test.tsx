/*
 * Runs the sign-in, password reset and lock screens in a rendered app, with the calls to the
 * profile, the user and the identity pool mocked. The tests type and press as a guest would, then
 * look at the visible text, the current route and the emitted events. One listener records event
 * names for all tests, and its list is emptied before each.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { UserPoolError } from '@/platform/services/userPool';
import { FsClientError } from '../api/answers';
import { getProfile } from '../api/customer/profile';
import { requestVerificationCode } from '../api/customer/user';
import { FSAPIClient } from '../api/FSAPIClient';
import { LaunchDarkly } from '../flags/launchDarkly';
import { AuthFlowEmitterEvent, authEmitter, EmitAuthFlow } from '../session/authEmitter';
import { type FsCognitoUser, forgotPassword, forgotPasswordSubmit, signIn } from '../session/identityPool';
import { renderInFs, testPoolUser } from '../testing/renderInFs';
import { ForgotPasswordStep1PasswordScreen } from './screens/ForgotPasswordStep1PasswordScreen';
import { ForgotPasswordStep2VerificationScreen } from './screens/ForgotPasswordStep2VerificationScreen';
import { LockAccountScreen } from './screens/LockAccountScreen';
import { SigninScreen } from './screens/SigninScreen';

// Jest hoists these calls above the imports, so the screens also receive the mocked functions.
jest.mock('../api/customer/profile');
jest.mock('../api/customer/user');
jest.mock('../session/identityPool');

/**
 * Tests that don't pass this run with a guest who is already signed in.
 */
const signedOut = { user: { fsCognitoUser: undefined } };
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const refusal = (status: number) => new FsClientError('Refused', { response: { status, data: undefined } });

const authEvents: string[] = [];
// Looks up the event's name, so that a failed comparison shows words instead of numbers.
authEmitter.addListener(EmitAuthFlow, (event) => authEvents.push(AuthFlowEmitterEvent[event]));

beforeEach(() => {
  // A reset also drops answers set by an earlier test, so `signIn` gets its usual answer again
  // below.
  for (const call of [signIn, getProfile, forgotPassword, forgotPasswordSubmit])
    jest.mocked(call).mockReset();
  // Emptied in place, because the listener keeps writing to this same array.
  authEvents.length = 0;
  jest.spyOn(LaunchDarkly, 'init').mockResolvedValue(undefined);
  jest.mocked(signIn).mockResolvedValue(testPoolUser);
});

describe('signing in', () => {
  async function submitPassword(flags = {}) {
    const app = await renderInFs({ signIn: SigninScreen }, { ...signedOut, flags });
    await userEvent.paste(screen.getByLabelText('Password'), 'maple-dip-42');
    await press('Sign in');
    return app;
  }

  it('unlocks nothing when the guest has left before the answer', async () => {
    // Stays open until the test resolves it, so the guest can leave while sign-in is still under
    // way.
    const answer = Promise.withResolvers<typeof testPoolUser>();
    jest.mocked(signIn).mockReturnValue(answer.promise);
    jest.mocked(getProfile).mockResolvedValue({ status: 200, data: { agreementConsent: true } });
    const setFsToken = jest.spyOn(FSAPIClient, 'setFsToken');
    const app = await submitPassword();
    await app.navigate('fsSplashScreen');
    await act(async () => answer.resolve(testPoolUser));
    // The late answer must neither set a token nor report a success.
    expect([setFsToken.mock.calls, authEvents]).toEqual([[], []]);
  });

  it('doesn’t wait for a silent flag service', async () => {
    // The flag promise below never settles. A fake clock covers the three seconds within which
    // sign-in has to go on without it.
    jest.useFakeTimers();
    jest.mocked(LaunchDarkly.init).mockReturnValue(new Promise(() => {}));
    jest.mocked(getProfile).mockResolvedValue({ status: 200, data: { agreementConsent: true } });
    await submitPassword();
    await passTime(3000);
    expect(authEvents).toEqual(['FromSignInSuccess']);
    jest.useRealTimers();
  });

  it('goes on although the flag service is down', async () => {
    jest.mocked(LaunchDarkly.init).mockRejectedValue(new Error('No keys'));
    jest.mocked(getProfile).mockResolvedValue({ status: 200, data: { agreementConsent: true } });
    await submitPassword();
    expect(signIn).toHaveBeenCalledWith('robin', 'maple-dip-42');
    expect(authEvents).toEqual(['FromSignInSuccess']);
  });

  // Only the first row has both the code and the message of a lockout. The next two share one half
  // with it each, and must show the message as it came.
  it.each([
    ['NotAuthorizedException', 'Password attempts exceeded', /^Too many attempts/],
    ['NotAuthorizedException', 'User is disabled.', 'User is disabled.'],
    ['LimitExceededException', 'Password attempts exceeded', 'Password attempts exceeded'],
    ['NetworkError', 'NetworkError', /^We couldn’t connect/],
  ])('tells of %s: %s', async (code, message, text) => {
    jest.mocked(signIn).mockRejectedValue(new UserPoolError(code, message));
    await submitPassword();
    expect(screen.getByText(text)).toBeOnTheScreen();
    // The profile may be read only after the password has been accepted.
    expect(getProfile).not.toHaveBeenCalled();
  });

  // Each row fails in its own way: an error with a status, a refusal that arrives as an answer,
  // and an error without a status, which `readProfile` rethrows.
  it.each([
    ['is refused', () => Promise.reject(refusal(500))],
    ['is refused for the state of an account', async () => ({ status: 403, data: {} })],
    ['gets no answer', () => Promise.reject(new FsClientError('Network Error'))],
  ])('stays when the profile %s', async (_, read) => {
    jest.mocked(getProfile).mockImplementation(read);
    const app = await submitPassword();
    expect(screen.getByText(/couldn’t load your profile/)).toBeOnTheScreen();
    expect(app.currentRoute()?.name).toBe('signIn');
  });

  it('skips the Quebec question while its flag is off', async () => {
    jest.mocked(getProfile).mockResolvedValue({ status: 200, data: {} });
    const app = await submitPassword({ 'sign-up-step-quebec-residency-screen': false });
    // An empty profile leads to the Quebec question, and the flag turns that into the agreements.
    // The sign-in screen is gone from the stack because it was replaced.
    expect(app.stack()).toEqual(['fsSplashScreen', 'SignUpStepAgreements']);
  });

  it('asks for the code of an unverified phone, even if no new one could be sent', async () => {
    const idToken = { payload: { phone_number: '+14165550123' } };
    const user: FsCognitoUser = {
      ...testPoolUser,
      signInUserSession: { ...testPoolUser.signInUserSession, idToken },
    };
    jest.mocked(signIn).mockResolvedValue(user);
    // A 404 means that there is no profile yet. It counts as a step of sign-up, not as an error.
    jest.mocked(getProfile).mockRejectedValue(refusal(404));
    jest.mocked(requestVerificationCode).mockRejectedValue(refusal(500));
    const app = await submitPassword();
    // '+14165550123' is passed on as its last ten digits, without the country code.
    expect(app.currentRoute()).toMatchObject({
      name: 'SignUpStepVerifyPhone',
      params: { phone: '4165550123' },
    });
  });
});

describe('a forgotten password', () => {
  const screens = {
    ForgotPasswordStep1Password: ForgotPasswordStep1PasswordScreen,
    ForgotPasswordStep2Verification: ForgotPasswordStep2VerificationScreen,
  };

  // Fills in the confirmation first, so a match can only be found if a change of the password
  // compares the two again.
  async function choose(password: string, confirmation = password) {
    await userEvent.paste(screen.getByTestId('Confirm Password Input'), confirmation);
    await userEvent.paste(screen.getByTestId('New Password Input'), password);
  }

  beforeEach(() => {
    jest.mocked(forgotPassword).mockResolvedValue({ destination: 'r***@example.com', medium: 'EMAIL' });
    jest.mocked(forgotPasswordSubmit).mockResolvedValue();
  });

  it('must be confirmed, stays out of the route, and is gone when the guest comes back', async () => {
    const app = await renderInFs(screens, signedOut);
    await choose('maple-dip-42', 'maple-dip-43');
    expect(screen.getByText('The passwords don’t match')).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();

    // The blank in the confirmation is dropped, so the two fields match and the button opens.
    await choose('maple-dip-42', 'maple- dip-42');
    await press('Next');
    // Compares all the parameters, so a password among them would fail the test.
    expect(app.currentRoute()?.params).toEqual({ routeTo: 'fsSplashScreen' });
    await app.goBack();
    expect(screen.getByTestId('New Password Input')).toHaveDisplayValue('');
  });

  it('signs a guest who was signed in back in, and returns to where they were', async () => {
    // Fails once only. The first code isn't sent, the footer button offers to send it, and the
    // second request gets the answer from `beforeEach`.
    jest.mocked(forgotPassword).mockRejectedValueOnce(new UserPoolError('NetworkError'));
    const app = await renderInFs(screens, { params: { routeTo: 'creditAccount' } });
    await choose('maple-dip-42');
    await press('Next');
    await press('Send the code');
    // Finds the code's empty fields by their value and pastes the whole code into the first.
    await userEvent.paste(screen.getAllByDisplayValue(/^ ?$/)[0], '123456');
    await press('Reset password');

    expect(forgotPasswordSubmit).toHaveBeenCalledWith('robin', '123456', 'maple-dip-42');
    expect(signIn).toHaveBeenCalledWith('robin', 'maple-dip-42');
    expect(app.currentRoute()?.name).toBe('creditAccount');
  });

  // Without parameters both buttons end on the splash screen, and only the event tells them apart.
  // A route given by the caller is opened without an event.
  it.each([
    ['Back', undefined, 'fsSplashScreen', ['FromForgotPasswordGoBack']],
    ['Close', undefined, 'fsSplashScreen', ['RequireSignIn']],
    ['Back', { routeBack: 'creditAccount' }, 'creditAccount', []],
  ])('is left by %s with %j', async (button, params, route, events) => {
    const app = await renderInFs(screens, { params });
    await press(button);
    expect(app.currentRoute()?.name).toBe(route);
    expect(authEvents).toEqual(events);
  });
});

it('doesn’t let a locked-out guest into the accounts from the lock screen', async () => {
  const app = await renderInFs(
    { AccountLocked: LockAccountScreen },
    { ...signedOut, params: { lockedReason: 1 } },
  );
  // Reason 1 selects the security version, which has the recovery text and no link to a password
  // reset.
  expect(screen.getByTestId('Recover Access')).toBeOnTheScreen();
  expect(screen.queryByTestId('Reset Password')).toBeNull();
  await press('Return to Home Page');
  // This is the host's home. A guest who is signed in would go to `home` instead.
  expect(app.currentRoute()?.name).toBe('/home');
});

it('lets a locked-out guest reach the support chat', async () => {
  const app = await renderInFs(
    { AccountLocked: LockAccountScreen },
    { ...signedOut, params: { lockedReason: 1 } },
  );
  // This row is part of both versions of the lock screen and needs no sign-in.
  await press('Talk To Us Now');
  expect(app.currentRoute()?.name).toBe('Chatbot');
});
