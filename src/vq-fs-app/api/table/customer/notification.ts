import { get, put } from '../endpoint.ts';

export const NotificationMessageSource = {
  SEND: 'send',
  REQUEST: 'request',
  THANKS: 'thanks',
  KYC_CHECK: 'kyc_check',
  FUND: 'fund',
} as const;
export type NotificationMessageSource =
  (typeof NotificationMessageSource)[keyof typeof NotificationMessageSource];

export interface NotificationMessage {
  source: NotificationMessageSource;
  /** For thanks, a JSON text with `transactionId` and, for the notice to show, `text`. */
  message: string;
}

export interface NotificationRegistration {
  /** The device's push token. */
  deviceId: string;
  deviceType: 'android' | 'ios';
}

export const notificationTable = {
  putNotificationRegistration: put('/notifications/register').takes<NotificationRegistration>(),
  getNotification: get('/notifications/:id').answers<NotificationMessage>(),
};
