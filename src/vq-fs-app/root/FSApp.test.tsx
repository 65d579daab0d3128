/*
 * Runs the whole mini-app inside a small host navigator and checks where the guest ends up after
 * start-up, links, refused requests and idle time. Only the edges are replaced: the axios adapter
 * answers from mockAnswers and records into mockRequests, the identity pool and the biometric
 * prompt are mocks, and all screens but the splash screen are one stub. A test usually changes the
 * answers or flags first, then opens the app, then compares the stack of routes. The stub
 * publishes the navigation and the sheet functions in mockTop, through which tests act as a screen
 * would. Time is faked, so waits are passed explicitly.
 */
import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, BackHandler, Text } from 'react-native';
import { passTime } from '#tests/passTime';
import { renderWithProviders } from '#tests/renderWithProviders';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { Cognito } from '@/core/session/session';
import { deviceBiometrics } from '@/platform/biometrics/deviceBiometrics';
import { deviceStore } from '@/platform/storage/deviceStore';
import { getCustomer } from '../api/customer/customer';
import { storeBiometricPreference } from '../biometrics/biometricPreference';
import { noHost } from '../contexts/moduleDataContext';
import { queryClient } from '../contexts/queryClient';
import { LaunchDarkly } from '../flags/launchDarkly';
import type { FsNavigation } from '../navigation/useFsNavigation';
import { AuthFlowEmitterEvent, emitAuthFlow } from '../session/authEmitter';
import { forgetGuest } from '../session/forgetGuest';
import * as pool from '../session/identityPool';
import { type useSheet, useSheetHold } from '../sheets/sheetContext';
import { signOutFromFs } from '../signOutFromFs';
import { Phone, testPoolUser } from '../testing/renderInFs';
import { FSApp } from './FSApp';

type Answer = [status: number, data?: unknown];

/**
 * The mock prefix is required: Jest moves jest.mock calls above the imports and lets their
 * factories use outer variables only with such names.
 */
let mockAnswers: Record<string, Answer>;
let mockRequests: { url: string; headers: Record<string, string> }[];

jest.mock('axios', () => {
  // The real axios stays in use, with its interceptors and header handling; only the transport is
  // exchanged, so the headers recorded are those that would be sent.
  const axios = jest.requireActual('axios');
  async function adapter(config: (typeof mockRequests)[number]) {
    mockRequests.push(config);
    // A path without an entry answers 404. Tests use this by deleting an entry, as for a guest who
    // is no customer yet.
    const [status, data] = mockAnswers[config.url] ?? [404];
    // A custom adapter has to reject by itself, as axios leaves the status check to it. The object
    // has the parts of an axios error: message, config and response.
    if (status >= 400) throw { message: `Status ${status}`, config, response: { status, data } };
    return { status, data };
  }
  return { __esModule: true, default: { create: () => axios.create({ adapter }) } };
});

/**
 * Written by the stub screen that last ran its effect. A test that needs the navigation of an
 * earlier screen has to copy it before moving on.
 */
let mockTop: { navigation: FsNavigation } & Pick<ReturnType<typeof useSheet>, 'openSheet' | '_ref'>;

// Each screen shows how many accounts the context holds.
jest.mock('./screens', () => {
  // Required inside the factory because the imports of this file are not yet available when it
  // runs.
  const { useEffect } = require('react');
  const { Text } = require('react-native');
  const { useFsNavigation } = require('../navigation/useFsNavigation');
  const { useSheet } = require('../sheets/sheetContext');
  const { useAccounts } = require('../accounts/accountSelectors');
  const { sharedRouteNames } = require('../navigation/routeNames');
  const Screen = () => {
    const navigation = useFsNavigation();
    const { openSheet, _ref } = useSheet();
    // Set in an effect, so mockTop changes only once the screen is really mounted, not on a render
    // that is thrown away.
    useEffect(() => {
      mockTop = { navigation, openSheet, _ref };
    }, [navigation, openSheet, _ref]);
    return <Text>accounts: {useAccounts().accounts?.length ?? 'none'}</Text>;
  };
  // The first shared name is left out because App adds the real SplashScreen itself; every other
  // name gets the same stub.
  return { screens: Object.fromEntries(sharedRouteNames.slice(1).map((name: string) => [name, Screen])) };
});
// Without a factory Jest turns the module's functions into mocks that return undefined, so
// beforeEach has to give them their results.
jest.mock('../session/identityPool');
jest.mock('../push/dismissNotices', () => ({ dismissNotices: jest.fn() }));
jest.mock('../push/PushRegistration', () => ({ PushRegistration: () => null }));
jest.mock('@/platform/biometrics/deviceBiometrics', () => ({
  deviceBiometrics: { hasHardware: async () => true, isEnrolled: async () => true, prompt: jest.fn() },
}));

/**
 * Shaped like a JWT: only the middle part carries data, here the username. The outer parts are
 * fillers, so this works only where no signature is checked.
 */
const tokenOf = (username: string) => `x.${btoa(JSON.stringify({ username }))}.x`;
const creditAccount = { id: 'credit', type: 'credit', status: 'OPEN' };
/**
 * A 403 with a body that gives a reason. Tests also use a bare [403], which has a different
 * outcome: it logs the guest out.
 */
const refusal = (flags: object): Answer => [403, { isAllowedFlag: false, ...flags }];

const Host = createNativeStackNavigator();
const navigation = createNavigationContainerRef<ParamListBase>();
const HostHome = () => null;

let host: ModuleData;
let hostToken: string | undefined;
let flags: Record<string, boolean>;

/**
 * Splits a link into the numbered params of the splash screen: 'kelmpay/send' becomes { p1:
 * 'kelmpay', p2: 'send' }.
 */
const segmentsOf = (link: string) =>
  Object.fromEntries(link.split('/').map((segment, at) => [`p${at + 1}`, segment]));
/**
 * Serves both to enter the mini-app and to follow a link while it is open: the target is the
 * splash screen either way, and only the params differ.
 */
const follow = (link = '') =>
  act(async () => navigation.navigate('/money', { screen: 'fsSplashScreen', params: segmentsOf(link) }));

/**
 * The host starts on /home, so nothing of the mini-app is mounted until follow navigates to
 * /money.
 */
async function open(link?: string) {
  await renderWithProviders(
    <Phone>
      <NavigationContainer ref={navigation}>
        <Host.Navigator>
          <Host.Screen name="/home" component={HostHome} />
          <Host.Screen name="/cart" component={HostHome} />
          <Host.Screen name="/money">{() => <FSApp moduleData={host} />}</Host.Screen>
        </Host.Navigator>
      </NavigationContainer>
    </Phone>,
  );
  await follow(link);
}

/**
 * Route 0 of the host is /home and route 1 is /money, whose nested state holds the mini-app's
 * routes. Gives undefined while the host has no second route.
 */
const stack = () => navigation.getRootState()?.routes[1]?.state?.routes.map(({ name }) => name);
/**
 * Compares the whole stack, so it also fails if an old screen is left below or above the expected
 * one.
 */
const arrivesAt = (name: string) => waitFor(() => expect(stack()).toEqual(['fsSplashScreen', name]));
const timesAsked = (path: string) => mockRequests.filter(({ url }) => url === path).length;

/** Lets the guest in by their fingerprint. */
async function openSignedIn(link?: string, first = 'home') {
  // Has to be stored before the app opens, since start-up decides by it whether to prompt. The
  // name matches the username in the default host token.
  await storeBiometricPreference('robin', true);
  await open(link);
  await arrivesAt(first);
}

/** Gives what the caller of the request gets. */
function refuseRequest(answer: Answer) {
  mockAnswers['/customer'] = answer;
  // Turns a rejection into 'failed', so a test can tell it from a request that resolves with
  // undefined or with the refusal.
  return act(() => getCustomer().catch(() => 'failed'));
}

beforeEach(async () => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the implementations, so those that a test has changed are
  // set again further down.
  jest.clearAllMocks();
  // Module state and stored values outlive a test, so the previous guest is forgotten before the
  // new answers are set up.
  await forgetGuest();
  mockRequests = [];
  mockAnswers = {
    '/user': [200, {}],
    '/profiles/user': [200, { agreementConsent: true, kelmpayId: 'pay-1' }],
    '/accounts': [200, [creditAccount]],
  };
  flags = {};
  hostToken = tokenOf('robin');
  host = {
    ...noHost,
    // Reads hostToken at the time of the call, so a test can change the host's guest while the app
    // is open. Any name but 'jwtToken' gets the e-mail address.
    query: async (name) => (name === 'jwtToken' ? hostToken : 'robin@example.com'),
    onEntry: jest.fn(),
    onExit: jest.fn(async () => {}),
  };
  jest.spyOn(defaultLogger, 'error').mockImplementation();
  jest.spyOn(defaultLogger, 'warn').mockImplementation();
  // The flag client fails to start in all tests; flags come from the stub below, which falls back
  // to each flag's own default.
  jest.spyOn(LaunchDarkly, 'init').mockRejectedValue(new Error('No flag keys'));
  jest
    .spyOn(LaunchDarkly, 'fetchBoolFlag')
    .mockImplementation(async (flag) => flags[flag.flagKey] ?? flag.defaultValue);
  jest.mocked(deviceBiometrics.prompt).mockResolvedValue({ success: true });
  jest.mocked(pool.refreshCurrentSession).mockResolvedValue(testPoolUser);
  jest.mocked(pool.getCurrentAuthenticatedUser).mockResolvedValue(testPoolUser);
  // After a logout the pool has no user any more, as a real one would. Without this the next
  // start-up would find the old session again.
  jest.mocked(pool.signOut).mockImplementation(async () => {
    jest.mocked(pool.getCurrentAuthenticatedUser).mockResolvedValue(undefined);
  });
});
afterEach(() => jest.useRealTimers());

describe('start-up', () => {
  it('asks a customer for the password, as this guest and this device', async () => {
    await open();
    await arrivesAt('signIn');
    expect(host.onEntry).toHaveBeenCalledTimes(1);
    expect(deviceBiometrics.prompt).not.toHaveBeenCalled();
    // The only request before the password is the one for the customer, and it carries the host's
    // token but no authorization of the mini-app's own.
    expect(mockRequests).toHaveLength(1);
    expect(mockRequests[0]?.headers).toMatchObject({
      'vq-auth-token': hostToken,
      'fs-device-fingerprint': expect.any(String),
      'fs-device-model': expect.any(String),
    });
    expect(mockRequests[0]?.headers.authorization).toBeUndefined();
  });

  it.each([
    ['nobody is signed in to the host', undefined],
    ['the host’s token can’t be read', 'garbage'],
    ['the guest is no customer yet', tokenOf('robin')],
  ])('opens the sign-up when %s', async (_, token) => {
    hostToken = token;
    // With the entry gone, /user answers 404. The link is given to show that sign-up comes first
    // even when there is a target.
    delete mockAnswers['/user'];
    await open('credit-card/home');
    await arrivesAt('SignUpCarousel');
  });

  it.each([
    [
      'the prompt is cancelled',
      () => jest.mocked(deviceBiometrics.prompt).mockResolvedValue({ success: false, error: 'user_cancel' }),
    ],
    [
      'the pool fails',
      () => jest.mocked(pool.getCurrentAuthenticatedUser).mockRejectedValue(new Error('Offline')),
    ],
    [
      'the session is another guest’s',
      () =>
        jest
          .mocked(pool.getCurrentAuthenticatedUser)
          .mockResolvedValue({ ...testPoolUser, username: 'taylor' }),
    ],
  ])('falls back from biometrics to the password when %s', async (_, arrange) => {
    arrange();
    // The biometric preference is on in each case, so arriving at signIn proves the fallback and
    // not just a missing preference.
    await openSignedIn('', 'signIn');
  });

  it.each([500, 403])('offers to try again after a %i, without a logout', async (status) => {
    mockAnswers['/user'] = [status];
    await open();
    const retry = await screen.findByText('Try again');
    // Leaves time for a repeated request or a late logout to show up. The counts then have to be
    // one request and no logout.
    await passTime(5000);
    expect([timesAsked('/user'), jest.mocked(pool.signOut).mock.calls.length]).toEqual([1, 0]);

    mockAnswers['/user'] = [200, {}];
    await fireEvent.press(retry);
    await arrivesAt('signIn');
  });

  it('stops a frozen guest at the account-access screen', async () => {
    mockAnswers['/user'] = refusal({ customerFlag: 'FROZEN' });
    await openSignedIn('', 'AccountAccess');
    // The wait proves that no later step of start-up, such as the stored biometric sign-in, moves
    // the guest on.
    await passTime(5000);
    expect(stack()).toEqual(['fsSplashScreen', 'AccountAccess']);
  });

  it('lets a guest in whose credit account is closed', async () => {
    mockAnswers['/user'] = refusal({ accountFlag: 'CLOSED' });
    await open();
    await arrivesAt('signIn');
  });

  it('goes nowhere with a profile that has no pay id', async () => {
    mockAnswers['/profiles/user'] = [200, { agreementConsent: true }];
    await open();
    await arrivesAt('signIn');
    // Stands in for a successful password entry, which the stubbed signIn screen can't perform.
    await act(async () => emitAuthFlow(AuthFlowEmitterEvent.FromSignInSuccess));
    await passTime(2000);
    expect(stack()).toEqual(['fsSplashScreen', 'signIn']);
  });

  it('asks for the fingerprint once, and offers to try again if it leads nowhere', async () => {
    mockAnswers['/profiles/user'] = [200, { agreementConsent: true }];
    // openSignedIn is no use here, as it waits for an arrival and this start-up stays on the
    // splash screen until the retry.
    await storeBiometricPreference('robin', true);
    await open();
    const retry = await screen.findByText('Try again');
    await passTime(5000);
    expect(deviceBiometrics.prompt).toHaveBeenCalledTimes(1);

    mockAnswers['/profiles/user'] = [200, { agreementConsent: true, kelmpayId: 'pay-1' }];
    await fireEvent.press(retry);
    await arrivesAt('home');
  });
});

/**
 * Sheet content that holds the sheet while isUnderWay is true. Pressing the text ends the payment
 * and lets go of the sheet.
 */
function Payment() {
  const [isUnderWay, setIsUnderWay] = useState(true);
  useSheetHold(isUnderWay);
  return <Text onPress={() => setIsUnderWay(false)}>Paying</Text>;
}

describe('links', () => {
  it('keeps the target through the sign-in, and uses it once', async () => {
    await open('credit-card/payment-education');
    await arrivesAt('signIn');
    await act(async () => emitAuthFlow(AuthFlowEmitterEvent.FromSignInSuccess));
    await arrivesAt('creditAccount');
    expect(navigation.getCurrentRoute()?.params).toEqual({ showPaymentEducation: true });

    // A bare 403 forces a logout. The second sign-in then leads home, which shows that the link's
    // target was used up by the first one.
    await refuseRequest([403]);
    await arrivesAt('signIn');
    await act(async () => emitAuthFlow(AuthFlowEmitterEvent.FromSignInSuccess));
    await arrivesAt('home');
  });

  it('leads home from a credit link without an open credit account', async () => {
    // The account is still in the list but not OPEN, so the credit link has no screen to lead to.
    mockAnswers['/accounts'] = [200, [{ ...creditAccount, status: 'CLOSED' }]];
    await openSignedIn('credit-card/home', 'home');
    expect(navigation.getCurrentRoute()?.params).toEqual({ isRefresh: true });
  });

  it.each([
    ['kelmpay/send', 'send'],
    ['', 'home'],
  ])('follows "%s" while the mini-app is open', async (link, route) => {
    await openSignedIn();
    await follow(link);
    // Start-up runs again for each link, so time has to pass for it to settle. Without the wait
    // the second case would be satisfied by the old home screen.
    await passTime(1000);
    await arrivesAt(route);
    // Once for opening and once for the link: the guest is checked again even if the link is
    // empty.
    expect(timesAsked('/user')).toBe(2);
  });

  it('closes the sheet that lay over the screens', async () => {
    await openSignedIn();
    const openSheet = () =>
      act(async () => mockTop.openSheet({ sheetContent: { bodyContent: <Text>Your card number</Text> } }));
    await openSheet();
    expect(screen.getByText('Your card number')).toBeOnTheScreen();
    await follow('kelmpay/send');
    // Checked before the arrival at 'send': the sheet must already be gone while the splash screen
    // is still working.
    expect(screen.queryByText('Your card number')).toBeNull();

    await arrivesAt('send');
    await openSheet();
    // The second way to lose the sheet: a refusal, and not a link, moves the guest on.
    await refuseRequest(refusal({ customerFlag: 'FROZEN' }));
    await arrivesAt('AccountAccess');
    expect(screen.queryByText('Your card number')).toBeNull();
  });

  it('lets a payment under way end first, and doesn’t leave the linked screen', async () => {
    await openSignedIn();
    // Copied now, because mockTop will belong to the linked screen once that one is mounted.
    const { navigation: closedScreen } = mockTop;
    await act(async () => mockTop.openSheet({ sheetContent: { bodyContent: <Payment /> } }));
    await follow('kelmpay/send');
    await arrivesAt('send');
    // The navigation has gone ahead below, but the held sheet stays until the payment ends.
    expect(screen.getByText('Paying')).toBeOnTheScreen();
    // A late goBack from the removed home screen must not take the linked screen away.
    await act(async () => closedScreen.goBack());
    expect(navigation.getCurrentRoute()?.name).toBe('send');
    // Ending the hold is enough: the sheet that was due to close does so without another request.
    await fireEvent.press(screen.getByText('Paying'));
    expect(screen.queryByText('Paying')).toBeNull();
  });

  it('goes back from a linked screen to the home screen, and from there to the host', async () => {
    await openSignedIn('kelmpay/send', 'send');
    // The stack has only the splash screen below 'send', yet going back leads to home and not to
    // the splash screen. From home, the next step back leaves the mini-app.
    await act(async () => navigation.goBack());
    await arrivesAt('home');
    await act(async () => navigation.goBack());
    expect(navigation.getCurrentRoute()?.name).toBe('/home');
  });
});

describe('a 403', () => {
  it('logs out once, forgets what was loaded, and starts again as the host’s guest of now', async () => {
    await openSignedIn('credit-card/home', 'creditAccount');
    expect(screen.getByText('accounts: 1')).toBeOnTheScreen();
    queryClient.setQueryData(['User'], 'robin');
    // The host changes its guest while robin is still signed in here; the restart has to pick up
    // taylor.
    hostToken = tokenOf('taylor');

    mockAnswers['/customer'] = [403, 'Forbidden'];
    // Two refusals arrive together. Both callers get a rejection, but onExit and signOut run once.
    const outcomes = await act(() => Promise.allSettled([getCustomer(), getCustomer()]));
    await arrivesAt('signIn');

    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
    expect(host.onExit).toHaveBeenCalledTimes(1);
    expect(pool.signOut).toHaveBeenCalledTimes(1);
    expect(screen.getByText('accounts: none')).toBeOnTheScreen();
    expect(queryClient.getQueryData(['User'])).toBeUndefined();
    // The key is the prefix BiometricAuth followed by the username, so a forced logout also ends
    // robin's sign-in by fingerprint.
    expect(await deviceStore.getAllKeys()).not.toContain('BiometricAuthrobin');
    // The last request belongs to the restart: it asks for taylor's customer data with the new
    // host token and without robin's authorization.
    const { url, headers } = mockRequests.at(-1)!;
    expect([url, headers['vq-auth-token'], headers.authorization]).toEqual(['/user', hostToken, undefined]);
  });

  it('reaches the sign-in although the host and the pool fail', async () => {
    await openSignedIn();
    // signOut is about to fail and so can't clear the user as the default mock does; the missing
    // session is set by hand.
    jest.mocked(pool.getCurrentAuthenticatedUser).mockResolvedValue(undefined);
    jest.mocked(pool.signOut).mockRejectedValue(new Error('Offline'));
    jest.mocked(host.onExit).mockRejectedValue(new Error('Offline'));
    host.query = () => Promise.reject(new Error('Offline'));
    await refuseRequest([403]);
    await arrivesAt('signIn');
  });

  it('shows a frozen guest the account-access screen, and settles without a value', async () => {
    await openSignedIn();
    // Undefined, not 'failed': the caller's promise resolves, so the screen that asked shows no
    // error of its own while the guest is moved away.
    expect(await refuseRequest(refusal({ customerFlag: 'FROZEN' }))).toBeUndefined();
    await arrivesAt('AccountAccess');
    expect(pool.signOut).not.toHaveBeenCalled();
  });

  it('leaves a frozen guest in the support chat, whatever else is refused', async () => {
    await openSignedIn();
    const frozen = refusal({ customerFlag: 'FROZEN' });
    await refuseRequest(frozen);
    await arrivesAt('AccountAccess');
    // The chat is opened from the account-access screen. The second refusal must neither close it
    // nor put another AccountAccess on top.
    await act(async () => mockTop.navigation.navigate('Chatbot'));
    await refuseRequest(frozen);
    expect(stack()).toEqual(['fsSplashScreen', 'AccountAccess', 'Chatbot']);
  });

  it('stores a credit status and hands on the refusal; other failures only fail', async () => {
    await openSignedIn();
    // Unlike a frozen customer, a closed account gives the caller the refusal itself as a resolved
    // value, and the guest stays on the screen.
    expect(await refuseRequest(refusal({ accountFlag: 'CLOSED' }))).toMatchObject({ status: 403 });
    expect(await deviceStore.getMany(['closedCreditFlag'])).toEqual([['closedCreditFlag', 'CLOSED']]);
    // A 401 in this state neither logs out nor navigates; the caller just gets the rejection.
    expect(await refuseRequest([401])).toBe('failed');
    expect(stack()).toEqual(['fsSplashScreen', 'home']);
  });
});

it('asks both pools why a token was refused, and locks when the session has ended', async () => {
  const doubtHost = jest.spyOn(Cognito, 'distrustTokens');
  await openSignedIn();
  await refuseRequest([401]);
  expect(pool.refreshCurrentSession).toHaveBeenCalledTimes(1);
  expect(doubtHost).toHaveBeenCalledTimes(1);
  expect(stack()).toEqual(['fsSplashScreen', 'home']);

  jest.mocked(pool.getCurrentAuthenticatedUser).mockResolvedValue(undefined);
  // The pool is a mock, so the session's end is played by calling the listener that was registered
  // last.
  const [endSession] = jest.mocked(pool.onSessionEnd).mock.lastCall!;
  await act(async () => endSession());
  await arrivesAt('signIn');
  // A second report of the same end must not sign out again, hence the count of one below.
  await act(async () => endSession());
  expect(pool.signOut).toHaveBeenCalledTimes(1);
});

describe('idle logout', () => {
  // Calls the capture handler of the outer view directly. It has to return false: true would claim
  // the touch and keep it from the buttons inside.
  const touch = () => screen.getByTestId('parent-view').props.onStartShouldSetResponderCapture?.();

  it('comes five minutes after the last touch', async () => {
    flags['logout-idle-user'] = true;
    await openSignedIn();
    // One second short of the limit. The touch restarts the count, so 299,999 ms later the guest
    // is still in, although almost ten minutes have passed since the sign-in; one more millisecond
    // makes 300,000.
    await passTime(299_000);
    expect(touch()).toBe(false);
    await passTime(299_999);
    expect(stack()).toEqual(['fsSplashScreen', 'home']);
    await passTime(1);
    expect(stack()).toEqual(['fsSplashScreen']);
    // An idle logout only locks: the pool session and the biometric preference stay, so the guest
    // can come back by fingerprint. A forced logout removes both.
    expect(pool.signOut).not.toHaveBeenCalled();
    await passTime(500);
    await arrivesAt('signIn');
    expect(await deviceStore.getAllKeys()).toContain('BiometricAuthrobin');
  });

  it('comes at once, though the guest has gone on since their last touch', async () => {
    flags['logout-idle-user'] = true;
    await openSignedIn();
    // Navigating in code is no touch, so it neither restarts the count nor keeps the new screen
    // open.
    await act(async () => mockTop.navigation.navigate('cashAccount'));
    await passTime(300_000);
    expect(stack()).toEqual(['fsSplashScreen']);
  });

  it('shuts out a closed screen whose answer comes late', async () => {
    flags['logout-idle-user'] = true;
    await openSignedIn();
    const { navigation: closedScreen } = mockTop;
    await passTime(300_500);
    await arrivesAt('signIn');
    // The copied navigation belongs to a home screen that no longer exists. Neither going back nor
    // moving forward through it may get past signIn.
    await act(async () => closedScreen.goBack());
    expect(navigation.getCurrentRoute()?.name).toBe('signIn');
    await act(async () => closedScreen.navigate('cashAccount'));
    expect(navigation.getCurrentRoute()?.name).toBe('signIn');
  });

  it('leaves the guest where they are when a covered screen’s answer comes late', async () => {
    await openSignedIn();
    const { navigation: covered } = mockTop;
    await act(async () => covered.navigate('cashAccount'));
    // Home is still in the stack but covered by cashAccount, so each kind of move asked for
    // through its navigation has to be ignored.
    for (const moveOn of [
      () => covered.goBack(),
      () => covered.navigate('debug'),
      () => covered.replace('debug'),
    ]) {
      await act(async () => moveOn());
      expect(stack()).toEqual(['fsSplashScreen', 'home', 'cashAccount']);
    }
  });

  it('counts the time in the background', async () => {
    flags['logout-idle-user'] = true;
    await openSignedIn();
    // Moves the clock without running timers, as when the system suspends the app. 301 seconds is
    // just over the limit.
    jest.setSystemTime(Date.now() + 301_000);
    await act(async () => {
      // Tells all registered listeners that the app is active again, which is when the elapsed
      // time has to be noticed.
      for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
    });
    await passTime(600);
    await arrivesAt('signIn');
  });

  it('leaves the guest on a screen of the host that covers the mini-app', async () => {
    flags['logout-idle-user'] = true;
    await openSignedIn();
    await act(async () => navigation.navigate('/cart'));
    await passTime(300_500);
    await arrivesAt('signIn');
    // The mini-app locks itself underneath, but /cart keeps the focus of the host's navigator.
    expect(navigation.getCurrentRoute()?.name).toBe('/cart');
  });

  it('never comes while its flag is off', async () => {
    await openSignedIn();
    touch();
    // Well past the 300 seconds after which the logout would come with the flag on.
    await passTime(400_000);
    expect(stack()).toEqual(['fsSplashScreen', 'home']);
  });
});

it.each([
  ['a sheet', <Text key="body">Add funds</Text>],
  ['a payment under way', <Payment key="body" />],
])('leaves the back button to a screen of the host that covers %s', async (_, bodyContent) => {
  // Holds the listeners registered right now, since removing one deletes it. Their number shows
  // whether the sheet claims the back button.
  const listeners = new Set<unknown>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  });
  await openSignedIn();
  // Other parts may listen as well, so the sheet's listener is counted against this number and not
  // against zero.
  const free = listeners.size;
  await act(async () => mockTop.openSheet({ sheetContent: { bodyContent } }));
  const panel = mockTop._ref.current as unknown as { props: BottomSheetProps };
  // The mocked sheet doesn't animate by itself. Going from index -1 to 0 reports that it is
  // opening.
  await act(async () => panel.props.onAnimate?.(-1, 0, 0, 0));
  expect(listeners.size).toBe(free + 1);
  // The mini-app stays mounted under /cart, so an unmount can't be what removes the listener; it
  // has to go when focus is lost.
  await act(async () => navigation.navigate('/cart'));
  expect(listeners.size).toBe(free);
});

it('keeps a forced logout for the next visit when nobody hears it', async () => {
  // Sent before the app is mounted, so there is no listener yet. The logout has to wait and then
  // win over the stored fingerprint sign-in.
  emitAuthFlow(AuthFlowEmitterEvent.ForceLogout);
  await openSignedIn('', 'signIn');
  expect(pool.signOut).toHaveBeenCalledTimes(1);
});

it('leaves nothing of a guest who signs out of the host', async () => {
  await openSignedIn();
  await deviceStore.set('closedCreditFlag', 'CLOSED');
  await act(signOutFromFs);
  expect(pool.signOut).toHaveBeenCalled();
  expect(host.onExit).toHaveBeenCalled();
  // The installation id belongs to the device and not to the guest, so it is the one key allowed
  // to remain.
  expect((await deviceStore.getAllKeys()).filter((name) => name !== 'installationId')).toEqual([]);
  // The status doesn't matter here; the request is made only to see that its headers no longer
  // carry the host's token.
  await refuseRequest([401]);
  expect(Object.keys(mockRequests.at(-1)!.headers)).not.toContain('vq-auth-token');
});
