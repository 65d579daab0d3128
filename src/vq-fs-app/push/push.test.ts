/*
 * Runs the push code from its entry points down to a faked API or a faked axios adapter, with the
 * phone's notification service mocked. Most background tests set an answer, run the task with a
 * push, then look at what was posted and what was dismissed. The foreground tests look at the
 * presentation returned to the phone instead. Each test starts with emptied mocks and both session
 * tokens set, so the stored session comes into play only where a test takes the tokens away.
 */
import { Platform } from 'react-native';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { Cognito } from '@/core/session/session';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { isInForeground } from '@/platform/device/foreground';
import { pushService } from '@/platform/notifications/pushService';
import { getPushPermission, requestPushPermission } from '@/platform/permissions/pushPermission';
import { FSAPIClient } from '../api/FSAPIClient';
import { kycTable } from '../api/table/customer/kyc';
import { type NotificationMessage, notificationTable } from '../api/table/customer/notification';
import { KYCState } from '../application/model/applicationEnums';
import { getCurrentAuthenticatedUser } from '../session/identityPool';
import { fakeApi, refusal } from '../testing/fakeApi';
import { dismissNotices } from './dismissNotices';
import { backgroundFsNotificationTask, foregroundHandlerEntrypoint } from './entryPoints';
import { registerForPushNotificationsAsync } from './useNotificationListener';

/**
 * The adapter below records here what would have gone over the network. The name starts with
 * "mock" because Jest lets a hoisted factory use outer variables only under such names.
 */
const mockRequests: { url: string; headers: object }[] = [];

jest.mock('axios', () => {
  const axios = jest.requireActual('axios');
  async function adapter(config: (typeof mockRequests)[number]) {
    mockRequests.push(config);
    return { status: 200, data: { source: 'send', message: 'Camille sent you $20' } };
  }
  // Keeps the real axios with its headers and interceptors, and replaces only the transport.
  return { __esModule: true, default: { create: () => axios.create({ adapter }) } };
});
jest.mock('expo-linking', () => ({ createURL: (path: string) => `app://${path}` }));
jest.mock('expo-localization', () => ({ getLocales: () => [{ languageTag: 'en-CA', regionCode: 'CA' }] }));
jest.mock('@/platform/device/foreground');
jest.mock('@/platform/notifications/pushService');
jest.mock('@/platform/permissions/pushPermission');
jest.mock('../session/identityPool');

const phone = jest.mocked(pushService);
const data = { fsNotificationId: 'message-1' };
const options = { showAlert: true, playSound: true, setBadge: false };
const thanks: NotificationMessage = { source: 'thanks', message: '{"transactionId":"T1"}' };

let answer: ReturnType<typeof fakeApi>;
let errors: jest.SpyInstance;

beforeEach(() => {
  // Restoring puts spied methods and replaced properties back; resetting also empties the
  // automatic mocks. Both must come before the setup below, which they would otherwise undo. With
  // isInForeground emptied, the task takes the app to be in the background.
  jest.restoreAllMocks();
  jest.resetAllMocks();
  answer = fakeApi();
  errors = jest.spyOn(defaultLogger, 'error').mockImplementation();
  jest.spyOn(defaultLogger, 'debug').mockImplementation();
  // The task chains a catch onto dismiss, so the emptied mock must return a promise again.
  phone.dismiss.mockResolvedValue();
  // With both tokens present, withStoredSession returns at once and adds no options to the
  // request.
  FSAPIClient.setOrvoToken('host');
  FSAPIClient.setFsToken('pool');
});

/**
 * Builds a push as Android gives it, with a messageId and its data as JSON text. Passing {} leaves
 * the name out, as on iOS.
 */
const runTask = (name: object = { messageId: 'push-1' }) =>
  backgroundFsNotificationTask({
    data: { notification: { ...name, data: { dataString: JSON.stringify(data) } } },
  });

const shown = (identifier: string, content: object) => ({ request: { identifier, content, trigger: null } });

describe('in the background', () => {
  it.each([
    ['send', undefined, 'p2p send', 'fs/splashScreen'],
    ['request', undefined, 'p2p request', 'fs/splashScreen'],
    ['thanks', undefined, 'thanks', 'fs/transactionDetails/p2p/T1'],
    ['kyc_check', 'cleared', 'KYC check', 'fs/DepositApproved'],
    ['kyc_check', 'failed', 'KYC check', 'fs/KYCFailureScreen/ONFIDO'],
    ['kyc_check', 'inProgress', 'KYC check', 'fs/accountPendingVerification'],
    ['kyc_check', 'rejected', 'KYC check', 'fs/splashScreen'],
  ] as const)('puts one notice in the place of a %s push (%s)', async (source, state, title, path) => {
    // All rows share the thanks message. Only the thanks handler parses it, and since it has no
    // text it is shown whole, so one expected body fits every row.
    answer(notificationTable.getNotification, () => ({ ...thanks, source }));
    answer(kycTable.getKYCStatus, () => ({ status: KYCState[state ?? 'notAttempted'], updatedAt: '' }));
    await runTask();
    // Comparing the full list of calls also proves that there is just one notice.
    expect(phone.post.mock.calls).toEqual([
      [
        {
          identifier: 'push-1_local',
          content: { title, body: thanks.message, data: { url: `app://${path}` } },
        },
      ],
    ]);
    expect(phone.dismiss).toHaveBeenCalledWith('push-1');
  });

  it.each([
    ['is shown', [shown('push-7', { data })], 'push-7'],
    ['is silent', [], 'message-1'],
  ])('finds an iPhone’s push, which comes without a name, when it %s', async (_, notices, pushId) => {
    // The task looks for a shown notice with the same message id. If it finds push-7, that name is
    // used; if nothing is shown, the message id stands in, giving message-1_local.
    phone.getShown.mockResolvedValue(notices);
    answer(notificationTable.getNotification, () => thanks);
    await runTask({});
    expect(phone.post.mock.lastCall?.[0].identifier).toBe(`${pushId}_local`);
    expect(phone.dismiss).toHaveBeenCalledWith(pushId);
  });

  it('heads the notice in the guest’s language', async () => {
    WebLocalStorage.setItem(StorageKeys.LANGUAGE, 'fr');
    answer(notificationTable.getNotification, () => ({ ...thanks, source: 'request' as const }));
    await runTask();
    expect(phone.post.mock.lastCall?.[0].content.title).toBe('Demande d’argent');
    // The setup before each test doesn't clear this storage, so the language would carry over to
    // later tests.
    WebLocalStorage.removeItem(StorageKeys.LANGUAGE);
  });

  it('shows the words of a thanks that has any, not its record', async () => {
    const message = JSON.stringify({ transactionId: 'T1', text: 'Camille says thanks!' });
    answer(notificationTable.getNotification, () => ({ ...thanks, message }));
    await runTask();
    expect(phone.post.mock.lastCall?.[0].content.body).toBe('Camille says thanks!');
  });

  it('posts nothing for a source without a handler', async () => {
    answer(notificationTable.getNotification, () => ({ source: 'fund' as const, message: '' }));
    await runTask();
    expect(phone.post).not.toHaveBeenCalled();
    // The source 'fund' has no entry in the table of kinds, so it ends in this log entry and not
    // in an exception.
    expect(errors).toHaveBeenCalledWith({ message: 'VQ FS: Unknown notification message source' });
  });

  it('leaves the push where it is when its message can’t be had', async () => {
    answer(notificationTable.getNotification, () => Promise.reject(refusal(500)));
    await runTask();
    expect(phone.dismiss).not.toHaveBeenCalled();
    // One failure makes two entries: the error itself and then its description as JSON.
    expect(errors).toHaveBeenCalledTimes(2);
  });

  it('asks as this device, with the stored sessions, after a cold start, and leaves the mini-app locked', async () => {
    // The setup's fakeApi stands in for these methods. They are restored so that requests pass
    // through the real client and reach the axios adapter with their headers.
    for (const verb of ['get', 'post', 'put', 'patch'] as const) jest.mocked(FSAPIClient[verb]).mockRestore();
    FSAPIClient.setOrvoToken('');
    FSAPIClient.setFsToken('');
    jest
      .spyOn(Cognito, 'getSession')
      .mockResolvedValue({ accessToken: 'stored-host', idToken: '', username: '' });
    const signInUserSession = { accessToken: { jwtToken: 'stored-pool' } };
    jest.mocked(getCurrentAuthenticatedUser).mockResolvedValue({ signInUserSession } as never);
    // Two pushes at once: neither waits for the other's setup of the client, yet both requests
    // must carry the device headers and the stored tokens.
    await Promise.all([runTask(), runTask()]);
    const headers = {
      'vq-auth-token': 'stored-host',
      authorization: 'Bearer stored-pool',
      'fs-device-manufacturer': expect.any(String),
      'fs-device-model': expect.any(String),
      'fs-operating-system': expect.any(String),
      'fs-device-fingerprint': expect.any(String),
      'fs-app-version': expect.any(String),
    };
    // An array must match in length too, so exactly two requests were sent.
    expect(mockRequests).toMatchObject([{ url: '/notifications/message-1', headers }, { headers }]);
    // The address stays for later requests, but the stored token went along with the single
    // request and was never set on the client.
    expect([FSAPIClient.hasBaseUrl(), FSAPIClient.hasToken('fs')]).toEqual([true, false]);
  });

  it('keeps the message out of a release build’s log', async () => {
    // The flag is read at each call of the log helper, so replacing it here is enough; the restore
    // before the next test brings it back.
    jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, '__DEV__', false);
    answer(notificationTable.getNotification, () => ({
      source: 'send' as const,
      message: 'Camille sent you $20',
    }));
    await runTask();
    const log = JSON.stringify(jest.mocked(defaultLogger.debug).mock.calls);
    // The id must still be there, which also shows that the log wasn't simply empty.
    expect(log).toContain('message-1');
    expect(log).not.toContain('Camille');
  });
});

it('takes only the mini-app’s notices off the phone when its guest goes', async () => {
  // The first is known by its suffix, the second by the message id in its data. The third has
  // neither and must stay.
  phone.getShown.mockResolvedValue([
    shown('push-1_local', {}),
    shown('push-2', { data }),
    shown('order-ready', { data: { url: 'app://orders' } }),
  ]);
  await dismissNotices();
  expect(phone.dismiss.mock.calls).toEqual([['push-1_local'], ['push-2']]);
});

describe('in the foreground', () => {
  const present = (type: string, content: object) =>
    foregroundHandlerEntrypoint({ request: { identifier: 'push-1', trigger: { type }, content } }, options);

  it('fetches the mini-app’s push and shows nothing', async () => {
    const fetched = answer(notificationTable.getNotification, () => thanks);
    // The three values are alert, sound and badge.
    expect(Object.values(await present('push', { data }))).toEqual([false, false, false]);
    expect(fetched).toHaveBeenCalledTimes(1);
    expect(phone.post).not.toHaveBeenCalled();
  });

  it('leaves the push to the handler, although the phone runs the task as well', async () => {
    const fetched = answer(notificationTable.getNotification, () => thanks);
    // The task must return before it fetches, or the same message would be fetched twice.
    jest.mocked(isInForeground).mockReturnValue(true);
    await runTask();
    expect(fetched).not.toHaveBeenCalled();
  });

  it('presents any other notice as the host wants', async () => {
    const asWanted = { shouldShowAlert: true, shouldPlaySound: true, shouldSetBadge: false };
    // One is a push without a message id, the other has the id but wasn't triggered by a push.
    // Both conditions must hold before the mini-app takes a notice.
    expect([await present('push', {}), await present('timeInterval', { data })]).toEqual([
      asWanted,
      asWanted,
    ]);
  });
});

// After its name, each row gives whether the device is physical, the permission already known,
// whether the guest may be asked, and the expected result. The last row may not ask and still gets
// the token, so its ios status must count although the general one is undetermined.
it.each([
  ['a simulator', false, { status: 'granted' }, true, ''],
  ['no permission', true, { status: 'denied' }, false, undefined],
  ['permission given when asked', true, { status: 'undetermined' }, true, 'token'],
  ['notices on trial', true, { status: 'undetermined', ios: { status: 3 } }, false, 'token'],
] as const)('asks the phone for its push token with %s', async (_, isPhysical, known, mayAsk, token) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  phone.isPhysicalDevice.mockReturnValue(isPhysical);
  phone.getDeviceToken.mockResolvedValue('token');
  jest.mocked(getPushPermission).mockResolvedValue(known);
  // Asking would succeed in every row, so a row that may not ask fails if it asks anyway.
  jest.mocked(requestPushPermission).mockResolvedValue({ status: 'granted' });
  expect(await registerForPushNotificationsAsync(mayAsk)).toBe(token);
});
