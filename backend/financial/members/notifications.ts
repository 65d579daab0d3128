import { randomUUID } from 'node:crypto';
import {
  type NotificationMessage,
  notificationTable,
} from '../../../src/vq-fs-app/api/table/customer/notification.ts';
import { supportTable } from '../../../src/vq-fs-app/api/table/customer/support.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import { defineBook, type User } from '../frame/bank.ts';
import { found, requireOneOf, requireText } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';

/** Keeps a message for the user's phone to fetch, and gives the id that a push would carry. */
export function notify(user: User, message: NotificationMessage): string {
  const id = randomUUID();
  user.notifications.set(id, message);
  return id;
}

export const notificationEndpoints = serve(notificationTable, {
  getNotification: ({ user, params }) => found(user.notifications.get(params.id), 'notification'),

  putNotificationRegistration({ bank, user, body }) {
    const deviceId = requireText(body.deviceId, 'deviceId');
    const deviceType = requireOneOf(body.deviceType, 'deviceType', ['android', 'ios']);
    // A phone gets the pushes of the last guest who registered it.
    for (const other of bank.users) other.devices = other.devices.filter((one) => one.deviceId !== deviceId);
    user.devices.push({ deviceId, deviceType });
  },
});

/** What guests have answered to the phone line's requests for access, by session. */
export const supportAnswersOf = defineBook(() => new Map<string, { userId: string; isAccepted: boolean }>());

export const supportEndpoints = serve(supportTable, {
  verifyIVR({ world, user, body }) {
    const session = requireText(body.sessionHash, 'sessionHash');
    const answers = supportAnswersOf(world);
    if (answers.has(session)) throw new BadRequest('This request has been answered.', 409);
    answers.set(session, { userId: user.id, isAccepted: 'accept' in body && body.accept === true });
  },
});
