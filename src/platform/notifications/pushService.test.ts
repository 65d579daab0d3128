/*
 * Checks the push service against a mocked library, which fires each listener once from a timer
 * and answers with the same `mockNotice` throughout, so results can be compared by identity.
 */
import * as Notifications from 'expo-notifications';
import { pushService } from './pushService';

const mockNotice = { request: { identifier: 'order-ready', content: {}, trigger: null } };
jest.mock('expo-notifications', () => {
  // Undefined at first, which counts as a waiting tap; only the null set by clearing makes the
  // getter answer null.
  let last: object | null | undefined;
  const hears = (wrap: () => object) => (listener: (event: object) => void) => {
    // The delay leaves time to remove a listener before its event comes.
    const timer = setTimeout(() => listener(wrap()));
    return { remove: () => clearTimeout(timer) };
  };
  return {
    setNotificationHandler: jest.fn(),
    addNotificationReceivedListener: hears(() => mockNotice),
    addNotificationResponseReceivedListener: hears(() => ({ notification: mockNotice })),
    getLastNotificationResponse: () => (last === null ? null : { notification: mockNotice }),
    clearLastNotificationResponse() {
      last = null;
    },
  };
});

test('gives the notice that started the app only once', () => {
  expect([pushService.takeLastTapped(), pushService.takeLastTapped()]).toEqual([mockNotice, undefined]);
});

test.each(['onReceived', 'onTapped'] as const)('%s hands on the notice until it is stopped', async (name) => {
  const stopped = jest.fn();
  pushService[name](stopped)();
  // The stopped listener's timer was set first. Had removal failed, it would have fired before
  // this promise resolves, so the next check would catch it.
  expect(await new Promise((resolve) => pushService[name](resolve))).toBe(mockNotice);
  expect(stopped).not.toHaveBeenCalled();
});

test('shows an alert as a banner and in the list', async () => {
  const quiet = { shouldPlaySound: false, shouldSetBadge: false };
  pushService.setHandler({
    handleNotification: async () => ({ ...quiet, shouldShowAlert: true }),
    handleSuccess: jest.fn(),
    handleError: jest.fn(),
  });
  // The wrapped handler that the service gave to the library, not the one passed in above.
  const [handler] = jest.mocked(Notifications.setNotificationHandler).mock.calls[0];
  expect(await handler?.handleNotification(mockNotice as never)).toEqual({
    ...quiet,
    shouldShowBanner: true,
    shouldShowList: true,
  });
});
