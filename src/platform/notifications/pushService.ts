/*
 * Fits expo-notifications to the `PushService` interface, so that callers handle neither its
 * subscriptions nor its own types. Notices are passed on with a cast alone, so nothing checks
 * their shape at run time.
 */
import { isDevice } from 'expo-device';
import * as Notifications from 'expo-notifications';
import type { Notice, PushService } from './notificationTypes';

const remover = (subscription: { remove(): void }) => () => subscription.remove();

export const pushService: PushService = {
  isPhysicalDevice: () => isDevice,
  getDeviceToken: async () => (await Notifications.getDevicePushTokenAsync()).data,
  setChannel: (id, channel) =>
    Notifications.setNotificationChannelAsync(id, {
      ...channel,
      importance: Notifications.AndroidImportance.MAX,
    }),
  setHandler: (handler) =>
    Notifications.setNotificationHandler({
      ...handler,
      // Comes after the spread, so it replaces the caller's method while `handleSuccess` and
      // `handleError` stay. A `shouldShowAlert` of true becomes a true banner and a true list
      // entry; sound and badge pass unchanged.
      async handleNotification(notice) {
        const { shouldShowAlert, ...rest } = await handler.handleNotification(notice as Notice);
        return { ...rest, shouldShowBanner: shouldShowAlert, shouldShowList: shouldShowAlert };
      },
    }),
  registerTask: (name) => Notifications.registerTaskAsync(name),
  onReceived: (listener) =>
    remover(Notifications.addNotificationReceivedListener((notice) => listener(notice as Notice))),
  onTapped: (listener) =>
    remover(
      Notifications.addNotificationResponseReceivedListener(({ notification }) =>
        listener(notification as Notice),
      ),
    ),
  takeLastTapped() {
    const response = Notifications.getLastNotificationResponse();
    // Clearing must follow the read: the first call still gets the response, and the next finds
    // none and gives undefined.
    Notifications.clearLastNotificationResponse();
    return response?.notification as Notice | undefined;
  },
  // A null trigger shows the notice at once.
  post: (notice) => Notifications.scheduleNotificationAsync({ ...notice, trigger: null }),
  getShown: async () => (await Notifications.getPresentedNotificationsAsync()) as Notice[],
  dismiss: (id) => Notifications.dismissNotificationAsync(id),
};
