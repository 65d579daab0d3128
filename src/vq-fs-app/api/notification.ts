/*
 * Passes the two notification endpoints to `call`: one takes a body, the other an id for the path.
 */
import { call } from './call';
import { type NotificationRegistration, notificationTable } from './table/notification';

export const putNotificationRegistration = (body: NotificationRegistration) =>
  call(notificationTable.putNotificationRegistration, { body });

export const getNotification = (id: string) => call(notificationTable.getNotification, { params: { id } });
