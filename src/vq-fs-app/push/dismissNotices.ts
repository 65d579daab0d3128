/*
 * Sorts the mini-app's notices from the others on show and dismisses them together, leaving the
 * host's own in place.
 */
import type { Notice } from '@/platform/notifications/notificationTypes';
import { pushService } from '@/platform/notifications/pushService';
import { logFsFailure } from '../analytics/logFsFailure';
import { getFSNotificationMsgIdFg, LOCAL_SUFFIX } from './pushPayload';

/**
 * Both marks are needed: a notice posted in a push's place has the suffix but only a url as data,
 * while a raw push has the message id.
 */
const isOwn = (notice: Notice) =>
  notice.request.identifier.endsWith(LOCAL_SUFFIX) || getFSNotificationMsgIdFg(notice) !== undefined;

async function dismissOwn() {
  const own = (await pushService.getShown()).filter(isOwn);
  await Promise.all(own.map(({ request }) => pushService.dismiss(request.identifier)));
}

/** Takes the mini-app's notices, which name people and amounts, off the phone. Never fails. */
export const dismissNotices = () =>
  dismissOwn().catch(logFsFailure('Notices of the previous guest may still be shown', 'warn'));
