import type { PushService } from './notificationTypes';

const nothing = async () => {};
const neverHeard = () => () => {};

/** No push reaches a browser: it acts like a simulator. */
export const pushService: PushService = {
  isPhysicalDevice: () => false,
  getDeviceToken: async () => '',
  setChannel: nothing,
  setHandler() {},
  registerTask: nothing,
  onReceived: neverHeard,
  onTapped: neverHeard,
  takeLastTapped: () => undefined,
  post: nothing,
  getShown: async () => [],
  dismiss: nothing,
};
