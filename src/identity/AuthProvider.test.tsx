/*
 * Drives the identity context against miniature servers, from sign-in to what is left on the phone
 * afterwards. Each value of the context lands in `auth`, so a test calls a method inside act and
 * then reads the newest value. Codes and links come from the servers' outbox, and failures are
 * ordered in advance through servers.control. Session, storage and servers outlive a single test,
 * so the hooks below reset them around each one.
 */
import { act, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { type Servers, startMiniatureServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { addToastListener } from '@/core/events/toastChannel';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { Cognito, getCurrentSession } from '@/core/session/session';
import { addSignOutTask } from '@/core/storage/signOutTasks';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import noop from '@/core/utils/noop';
import { requestJson } from '@/platform/services/http';
import { identityStore } from '@/platform/storage/identityStore';
import { protectedStore } from '@/platform/storage/protectedStore';
import type { AuthContextValue } from './authContext';
import { OTPAuthDeliveryMethod } from './model/otpDelivery';
import { hasTooManyAttempts, isAccountUnknown, SIGN_IN_FAIL } from './model/signInFailure';
import { getStoredOtpCredentials } from './otpCredentials';

const ROBIN = 'robin@example.com';
const Blank = () => null;
const toasts = jest.fn();
let servers: Servers;
let auth: AuthContextValue;
/**
 * For a test that must see each value the context takes, not just the last one.
 */
let watch: (value: AuthContextValue) => void = noop;

const openApp = (otpMethod?: OTPAuthDeliveryMethod) =>
  renderWithIdentity({
    servers,
    otpMethod,
    screens: { [ROUTES.HOME]: Blank, [ROUTES.SIGNUP]: Blank, [ROUTES.OFFERS]: Blank },
    onAuth(value) {
      auth = value;
      watch(value);
    },
  });

/**
 * Reads the first entry, so a test that signs in twice relies on the newest code standing there.
 */
const readCode = async () => (await servers.readOutbox())[0]?.code ?? '';
const currentRoute = () => navigationRef.getCurrentRoute();

/** Runs the work and returns the error that it rejects with. */
async function failureOf(work: () => Promise<unknown>) {
  let failure: unknown;
  await act(async () => {
    // Success is turned into undefined, so a call that wrongly succeeds fails the caller's
    // expectation about the error.
    failure = await work().then(noop, (reason) => reason);
  });
  return failure;
}

async function signInByCode(email = ROBIN) {
  await act(() => auth.signIn({ email }));
  await act(async () => auth.validateOtpCode({ otpCode: await readCode() }));
  // The record is fetched separately from the session, so an accepted code alone doesn't mean that
  // the user is there.
  await waitFor(() => expect(auth.user).not.toBeNull());
}

beforeAll(async () => {
  servers = await startMiniatureServers();
  addToastListener(toasts);
});
afterAll(() => servers.stop());
beforeEach(async () => {
  await servers.control('reset', {});
  WebLocalStorage.clearAll();
  toasts.mockClear();
  watch = noop;
});
// Cognito holds the tokens outside the React tree, so without this the next test would start
// signed in.
afterEach(() => Cognito.signOut());

it('signs in with a code, goes where the guest was going and stays signed in after a restart', async () => {
  const app = await openApp();
  expect(auth.isAuthenticated).toBe(false);
  // Has to be set before the code is accepted, since that is when the destination is read. The
  // query "sort=new" should arrive as route params.
  await act(() => auth.setOriginLocation(`${ROUTES.OFFERS}?sort=new`));
  await act(() =>
    auth.signIn({ email: ` ${ROBIN.toUpperCase()}`, navigateOnSuccessParams: { from: 'test' } }),
  );
  expect(currentRoute()).toMatchObject({
    name: ROUTES.SIGNUP,
    params: { activeRouteIsSignIn: true, showOtpForm: true, from: 'test' },
  });

  // A wrong code must not use up the attempt: the right one is accepted below without another
  // signIn.
  expect(await failureOf(() => auth.validateOtpCode({ otpCode: '000' }))).toMatchObject({
    message: expect.stringContaining('Invalid code'),
  });
  expect(auth.isAuthenticated).toBe(false);

  await act(async () => auth.validateOtpCode({ otpCode: await readCode() }));
  await waitFor(() => expect(currentRoute()).toMatchObject({ name: ROUTES.OFFERS, params: { sort: 'new' } }));
  await waitFor(() => expect(auth.user).not.toBeNull());
  expect(auth).toMatchObject({
    isAuthenticated: true,
    originLocation: null,
    user: { details: { email: ROBIN } },
  });
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);

  await app.unmount();
  // No sign-in follows, so the guest can only come from the session that was kept.
  await openApp();
  expect(auth.user?.details.email).toBe(ROBIN);
});

it('signs in with an e-mailed link when codes are off', async () => {
  await openApp(OTPAuthDeliveryMethod.None);
  await act(() => auth.signIn({ email: ROBIN }));
  // With codes off the guest is told of the link by a toast, and the code form stays hidden.
  expect(toasts).toHaveBeenCalledWith({ variant: 'success', messageId: 'signInLinkSent' });
  expect(currentRoute()?.params).toMatchObject({ showOtpForm: false });

  const [mail]: { to: string; link?: string }[] = await servers.readOutbox();
  // The link's token parameter is what validateLogin takes as its jwt.
  const jwt = new URL(mail?.link ?? '').searchParams.get('token') ?? '';
  await act(() => auth.validateLogin({ username: ROBIN, jwt }));
  await waitFor(() => expect(auth.user?.details.email).toBe(ROBIN));
});

it('makes an account and asks for its first code', async () => {
  await openApp();
  const ada = { email: 'ada@example.com', name: 'Ada', country: 'CAN' };
  await act(() => auth.signUp(ada));
  await act(async () => auth.validateOtpCode({ otpCode: await readCode() }));
  await waitFor(() => expect(auth.user?.details).toMatchObject({ name: 'Ada', isoCountryCode: 'CAN' }));

  await act(() => auth.signOut());
  // Only the request for the code is made to fail, which shows that signUp asks for it itself and
  // passes the failure on.
  await servers.control('failure', { operation: 'CreateOtp', code: 'CREATE_OTP_FAILED' });
  expect(await failureOf(() => auth.signUp({ ...ada, email: 'bo@example.com' }))).toMatchObject({
    code: SIGN_IN_FAIL,
  });
});

it('tells an unknown account from too many attempts', async () => {
  await openApp();
  const unknown = await failureOf(() => auth.signIn({ email: 'nobody@example.com' }));
  expect([isAccountUnknown(unknown), hasTooManyAttempts(unknown)]).toEqual([true, false]);
  // A refused request stores no credentials, which is why the code typed next fails for want of a
  // sessionId.
  expect(getStoredOtpCredentials()).toBeNull();
  expect(await failureOf(() => auth.validateOtpCode({ otpCode: '123456' }))).toMatchObject({
    message: 'Missing sessionId',
  });

  await servers.control('failure', { operation: 'CreateOtp', code: 'TOO_MANY_REQUESTS', status: 429 });
  // Robin's account exists, so this refusal can come only from the limit.
  const refused = await failureOf(() => auth.signIn({ email: ROBIN }));
  expect([isAccountUnknown(refused), hasTooManyAttempts(refused)]).toEqual([false, true]);
});

it('leaves nothing of the guest on the phone, though the user pool refuses to end the session', async () => {
  await openApp();
  await signInByCode();
  // The failing task is registered first, so the test would notice if its rejection kept the next
  // one from running.
  const [failingTask, task] = [jest.fn().mockRejectedValue(new Error('broken')), jest.fn()];
  const removeTasks = [failingTask, task].map(addSignOutTask);
  WebLocalStorage.setItem(StorageKeys.LANGUAGE, 'fr');
  WebLocalStorage.setItem(StorageKeys.ORDER, { cart: [] });
  await servers.control('failure', { server: 'userPool', status: 500 });

  await act(() => auth.signOut());
  expect(auth).toMatchObject({ isAuthenticated: false, loading: false, user: null });
  // The language belongs to the phone and survives, while the order and the user's record go.
  expect([StorageKeys.LANGUAGE, StorageKeys.ORDER, StorageKeys.USER].map(WebLocalStorage.getItem)).toEqual([
    'fr',
    null,
    null,
  ]);
  expect(identityStore.getItem(StorageKeys.USER_AUTH_TOKEN)).toBeNull();
  expect(task).toHaveBeenCalled();
  expect(await getCurrentSession()).toBeNull();
  // Registered tasks aren't tied to the rendered app, so they are removed before later tests sign
  // out.
  for (const remove of removeTasks) remove();
});

it('shows the next guest nothing of the last one', async () => {
  await openApp();
  await signInByCode();
  await act(() => auth.signOut());
  const seen: unknown[] = [];
  // Set after the first guest has signed out, so that any trace of Robin from here on is a leak.
  watch = ({ user }) => seen.push(user?.details.email);
  await signInByCode('camille@example.com');
  // Undefined stands for the time before the record arrives. Robin's address, seen even once,
  // would add a third member to the set.
  expect(new Set(seen)).toEqual(new Set([undefined, 'camille@example.com']));
});

it('saves changes, and tells of those that could not be saved', async () => {
  await openApp();
  await signInByCode();
  const storeNumber = '1001';
  await act(() => auth.updateUserFavStores([{ storeId: 'store-1001', storeNumber }]));
  expect(auth.user?.details.favoriteStores).toMatchObject([{ storeNumber }]);

  const updateError = { variant: 'error', messageId: 'updateInfoError' };
  await servers.control('failure', { operation: 'UpdateMe', code: 'BAD_USER_INPUT', times: 3 });
  // Without options a failed save still resolves, and the toast is the only sign of it.
  await act(() => auth.updateUserInfo({ zipcode: 'K1A 0B1' }));
  expect(toasts.mock.calls).toEqual([[updateError]]);
  // Here the caller wants to handle the failure itself: the error is thrown, and the toast count
  // below stays at one.
  const options = { shouldMuteUserInfoErrors: true, shouldThrowException: true };
  expect(await failureOf(() => auth.updateUserInfo({ zipcode: 'K1A 0B1' }, options))).toMatchObject({
    message: 'Error: Update User Info Failure',
  });
  expect(toasts).toHaveBeenCalledTimes(1);
  // Must fall back after failures too, or a form that waits for it would stay busy.
  expect(auth.useUpdateMeMutationLoading).toBe(false);
});

it('leaves the sign-in screen without the record, and asks for it until it comes', async () => {
  await openApp();
  // Two refusals keep the record away while the sign-in finishes. The test never asks again, so
  // the record seen at the end comes from the provider's own repeated reading.
  await servers.control('failure', { operation: 'GetMe', status: 503, times: 2 });
  await act(() => auth.signIn({ email: ROBIN }));
  await act(async () => auth.validateOtpCode({ otpCode: await readCode() }));
  expect(currentRoute()?.name).toBe(ROUTES.HOME);
  expect(getStoredOtpCredentials()).toBeNull();
  // A signed-in guest without a record is a valid state, so isAuthenticated can't be taken to mean
  // that user is set.
  await waitFor(() => expect(auth).toMatchObject({ isAuthenticated: true, loading: false, user: null }));
  await waitFor(() => expect(auth.user?.details.email).toBe(ROBIN));
});

describe('a guest’s data', () => {
  const task = jest.fn();
  const readCart = () => WebLocalStorage.getItem(StorageKeys.ORDER);
  let removeTask: () => void = noop;
  afterEach(() => removeTask());

  async function signInWithCart() {
    const app = await openApp();
    // mockClear returns the mock itself, so the same task is registered again with its count back
    // at zero.
    removeTask = addSignOutTask(task.mockClear());
    // Put there before the sign-in, to show that signing in doesn't count as a change of guest.
    WebLocalStorage.setItem(StorageKeys.ORDER, 'a latte');
    await signInByCode();
    // Signing in keeps the cart.
    expect(readCart()).toBe('a latte');
    return app;
  }

  async function revokeElsewhere() {
    // Goes straight to the user pool, so the app isn't told that its tokens have been revoked.
    await requestJson(`${servers.addresses.services}/user-pool`, {
      headers: { 'x-amz-target': 'Pool.GlobalSignOut' },
      body: { AccessToken: Cognito.lastSession?.accessToken },
    });
  }

  async function expectForgotten(email?: string) {
    // Loading is awaited together with the address, because an undefined address would also match
    // while the user is still being read.
    await waitFor(() => expect([auth.loading, auth.user?.details.email]).toEqual([false, email]));
    // Exactly one run of the task is expected: none would leave data behind, and two would mean
    // that it was forgotten twice. Without an email nobody may be signed in; with one, that guest
    // must be.
    expect([auth.isAuthenticated, readCart(), task.mock.calls.length]).toEqual([
      email !== undefined,
      null,
      1,
    ]);
  }

  it('goes at a sign-out while the user pool and another task hang', async () => {
    await signInWithCart();
    // Taken out and added again below, so that it stands behind the task that never ends.
    removeTask();
    const removeHanging = addSignOutTask(() => new Promise(noop));
    removeTask = addSignOutTask(task);
    // Only the next fetch hangs; later ones go through. Sign-out has to finish although this
    // promise never settles.
    const poolCall = jest.spyOn(globalThis, 'fetch').mockReturnValueOnce(new Promise(noop));
    await act(() => auth.signOut());
    await expectForgotten();
    poolCall.mockRestore();
    removeHanging();
  });

  it('stays when a locked phone can’t read who is signed in, who is back once the phone is opened', async () => {
    const app = await signInWithCart();
    await app.unmount();
    // Drops the tokens held in memory, so the next start has to read them from the protected
    // store.
    Reflect.set(Cognito, 'tokens', undefined);
    // A read that fails differs from one that finds nothing: it doesn't tell that the guest is
    // gone, so the cart must stay.
    const read = jest.spyOn(protectedStore, 'get').mockRejectedValue(new Error('The phone is locked'));
    // The spy lets the calls through and records the listeners, so that the test can later report
    // the app as active.
    const listen = jest.spyOn(AppState, 'addEventListener');
    await openApp();
    expect([auth.isAuthenticated, readCart()]).toEqual([false, 'a latte']);
    // Restored before the listeners run, since their reading has to succeed this time.
    read.mockRestore();
    await act(async () => {
      for (const [, listener] of listen.mock.calls) listener('active');
    });
    await waitFor(() => expect([auth.isAuthenticated, readCart()]).toEqual([true, 'a latte']));
  });

  it('goes when the session is ended elsewhere', async () => {
    await signInWithCart();
    await revokeElsewhere();
    // The app learns of the revoked session only when it next turns to the servers, which this
    // call brings about.
    await act(() => auth.refreshCurrentUser());
    await expectForgotten();
  });

  // The first column ends the test's name, and the second lists the keys removed before the
  // restart. The second row removes the saved owner, so the data has to go even when nothing tells
  // whose it was.
  it.each([
    ['', []],
    [', though a full phone did not take its owner’s name', [StorageKeys.DATA_OWNER]],
  ])('goes at the next start when the session ended without the app%s', async (_, missing) => {
    const app = await signInWithCart();
    await app.unmount();
    missing.forEach(WebLocalStorage.removeItem);
    // Ends the session past the provider, which is unmounted, so neither the cart nor the task has
    // been touched before the next start.
    await Cognito.signOut();
    await openApp();
    await expectForgotten();
  });

  it('stays after an update from a version that kept the guest’s whole record', async () => {
    const app = await signInWithCart();
    await app.unmount();
    // The owner is missing here as well, but the session still holds and an old record is present,
    // so the cart must be kept.
    WebLocalStorage.removeItem(StorageKeys.DATA_OWNER);
    WebLocalStorage.setItem(StorageKeys.USER, { name: 'Robin' });
    await openApp();
    await waitFor(() => expect([auth.isAuthenticated, auth.user?.details.email]).toEqual([true, ROBIN]));
    expect([readCart(), task.mock.calls.length]).toEqual(['a latte', 0]);
  });

  it('goes when another guest’s link is opened', async () => {
    await signInWithCart();
    const email = 'camille@example.com';
    // The link is ordered from the server directly, so Robin is still signed in when Camille's
    // link is opened.
    const query = `mutation { signInJwt(input: { email: "${email}" }) }`;
    await requestJson(`${servers.addresses.main}/graphql`, { body: { query } });
    const [mail]: { to: string; link?: string }[] = await servers.readOutbox();
    const jwt = new URL(mail?.link ?? '').searchParams.get('token') ?? '';
    await act(() => auth.validateLogin({ username: email, jwt }));
    await expectForgotten(email);
  });
});
