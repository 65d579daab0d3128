/*
 * Passes the two notification endpoints to the shared `call`, the registration as a body and the
 * id as a path parameter.
 */
import { call } from '../call';
import type { RequestOptions } from '../FSAPIClient';
import { type NotificationRegistration, notificationTable } from '../table/customer/notification';

export const putNotificationRegistration = (body: NotificationRegistration) =>
  call(notificationTable.putNotificationRegistration, { body });

/**
 * `options` is spread last, so a `params` field in it would replace the id.
 */
export const getNotification = (id: string, options?: RequestOptions) =>
  call(notificationTable.getNotification, { params: { id }, ...options });
