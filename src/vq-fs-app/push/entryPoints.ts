import { now } from '@/core/time/clock';
import { isInForeground } from '@/platform/device/foreground';
import type { BackgroundTask, Notice, Presentation } from '@/platform/notifications/notificationTypes';
import { pushService } from '@/platform/notifications/pushService';
import { logFsFailure } from '../analytics/logFsFailure';
import { AppState, processFSPushNotification } from './messages';
import { isoNow, log, logError, secondsSince, shown } from './pushLog';
import {
  getBgNotification,
  getFSNotificationMsgIdBg,
  getFSNotificationMsgIdFg,
  getNotificationMsgIdBg,
  getNotificationMsgIdFg,
} from './pushPayload';
import { FS_BACKGROUND_NOTIFICATION_TASK as TASK } from './taskName';

/** How notices that aren't the mini-app's are presented. */
export interface HandlerOptions {
  showAlert: boolean;
  playSound: boolean;
  setBadge: boolean;
}

export async function foregroundHandlerEntrypoint(
  notice: Notice,
  options: HandlerOptions,
): Promise<Presentation> {
  const start = now();
  const pushId = getNotificationMsgIdFg(notice);
  log(start.toISOString(), 'handleNotification start', shown(notice, pushId, 2));
  const messageId = notice.request.trigger?.type === 'push' && getFSNotificationMsgIdFg(notice);
  if (messageId && pushId) {
    await processFSPushNotification(messageId, pushId, AppState.Foreground);
    log(start.toISOString(), 'handleNotification end. Duration:', secondsSince(start));
    return { shouldShowAlert: false, shouldPlaySound: false, shouldSetBadge: false };
  }
  return {
    shouldShowAlert: options.showAlert,
    shouldPlaySound: options.playSound,
    shouldSetBadge: options.setBadge,
  };
}

/** There is one handler in the process: the last call wins. */
export function configureNotificationHandler(options: HandlerOptions) {
  pushService.setHandler({
    handleNotification: (notice) => foregroundHandlerEntrypoint(notice, options),
    handleSuccess: (id) => log(isoNow(), 'Notification', id, 'handled successfully'),
    handleError: (id, error) => logFsFailure(`${isoNow()} Notification ${id} error`)(error),
  });
}

/** iOS doesn't tell the task under which identifier it shows the push. */
async function findShownPush(messageId: string) {
  const notices = await pushService.getShown();
  return notices.find((notice) => getFSNotificationMsgIdFg(notice) === messageId)?.request.identifier;
}

export const backgroundFsNotificationTask: BackgroundTask = async ({ data, error }) => {
  // The phone runs the task while the app is open, too, but there the handler above has the push.
  if (isInForeground()) return;
  log(TASK, 'arg', shown({ data, error }));
  if (error) return logFsFailure(TASK)(error);
  const notice = getBgNotification((data as { notification?: unknown } | undefined)?.notification);
  if (!notice) return logError(TASK, 'Could not resolve notification data payload.');

  const start = now();
  const messageId = getFSNotificationMsgIdBg(notice);
  log(start.toISOString(), TASK, 'start', shown(notice, getNotificationMsgIdBg(notice)));
  if (!messageId) return;
  const pushId = getNotificationMsgIdBg(notice) ?? (await findShownPush(messageId)) ?? messageId;
  // Dismissed only after the notice that replaces it has been posted. If that fails, the guest still has the push.
  if (await processFSPushNotification(messageId, pushId, AppState.Background)) {
    await pushService.dismiss(pushId).catch(logFsFailure('A push could not be dismissed'));
  }
  log(start.toISOString(), TASK, 'end. Duration:', secondsSince(start));
};
