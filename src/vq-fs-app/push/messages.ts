import { createURL } from 'expo-linking';
import { withReverse } from '@/core/utils/general';
import { pushService } from '@/platform/notifications/pushService';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted, describeFailure } from '../api/answers';
import { getNotification } from '../api/customer/notification';
import { type NotificationMessage, NotificationMessageSource } from '../api/table/customer/notification';
import { KYCState } from '../application/model/applicationEnums';
import { getKYCStatus } from '../application/model/kycApi';
import { KYCMethodFailure } from '../sign-up/model/signUpConstants';
import { getNoticeTitle } from './noticeTitles';
import { isoNow, log, logError, shown } from './pushLog';
import { LOCAL_SUFFIX } from './pushPayload';
import { withStoredSession } from './storedSession';

/** Where the app runs when a push arrives. */
export const AppState = withReverse({ Background: 0, Foreground: 1 });
export type AppState = typeof AppState.Background | typeof AppState.Foreground;

type Handler = (identifier: string, message: NotificationMessage, appState: AppState) => Promise<void>;

const SPLASH_PATH = 'fs/splashScreen';

const pathByKycState: Partial<Record<KYCState, string>> = {
  [KYCState.cleared]: 'fs/DepositApproved',
  [KYCState.failed]: `fs/KYCFailureScreen/${KYCMethodFailure.ONFIDO}`,
  [KYCState.inProgress]: 'fs/accountPendingVerification',
};

async function post(identifier: string, source: NotificationMessageSource, body: string, path: string) {
  const title = await getNoticeTitle(source);
  await pushService.post({ identifier, content: { title, body, data: { url: createURL(path) } } });
}

export const handleP2PNotification: Handler = async (identifier, { source, message }, appState) => {
  if (appState === AppState.Background) await post(identifier, source, message, SPLASH_PATH);
};

export const handleThanksNotification: Handler = async (identifier, { source, message }, appState) => {
  if (appState !== AppState.Background) return;
  const { transactionId, text } = JSON.parse(message);
  const body = typeof text === 'string' ? text : message;
  await post(identifier, source, body, `fs/transactionDetails/p2p/${encodeURIComponent(transactionId)}`);
};

export const handleKYCNotification: Handler = async (identifier, { source, message }, appState) => {
  if (appState !== AppState.Background) {
    log('Discarding FS notification from KYC source because app is not running in background');
    return;
  }
  const { status } = await accepted(getKYCStatus(await withStoredSession()));
  log(isoNow(), 'NotificationMessageSource:', source, 'status:', status);
  await post(identifier, source, message, pathByKycState[status] ?? SPLASH_PATH);
};

const handlers = new Map<string, Handler>([
  [NotificationMessageSource.SEND, handleP2PNotification],
  [NotificationMessageSource.REQUEST, handleP2PNotification],
  [NotificationMessageSource.THANKS, handleThanksNotification],
  [NotificationMessageSource.KYC_CHECK, handleKYCNotification],
]);

export const processFsNotificationMessageAsync: Handler = async (identifier, message, appState) => {
  const handle = handlers.get(message.source);
  if (handle) await handle(identifier, message, appState);
  else logError('Unknown notification message source');
};

/** Never fails; says whether the message was fetched and handled. */
export async function processFSPushNotification(messageId: string, pushId: string, appState: AppState) {
  try {
    const message = await accepted(getNotification(messageId, await withStoredSession()));
    log(isoNow(), 'getNotification successful');
    log('notificationMessage', shown(message, messageId));
    await processFsNotificationMessageAsync(pushId + LOCAL_SUFFIX, message, appState);
    log(isoNow(), 'scheduleNotificationAsync successful');
    return true;
  } catch (error) {
    logFsFailure('A push could not be processed')(error);
    logError(JSON.stringify(describeFailure(error)));
    return false;
  }
}
