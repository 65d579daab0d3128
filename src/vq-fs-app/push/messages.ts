/*
 * Turns the message id of a push into the message itself and, in the background, into a local
 * notice. The message is fetched first, then its source picks a title and a handler from one
 * table, and the handlers end in a shared step that adds a deep link and posts. In the foreground
 * they post nothing. Errors run up to processFSPushNotification, whose boolean tells the
 * background task whether the push may be dismissed.
 */
import { createURL } from 'expo-linking';
import { loadLanguage } from '@/core/locale/localeInference';
import WebLocalStorage from '@/core/storage/webLocalStorage';
import { withReverse } from '@/core/utils/general';
import { pushService } from '@/platform/notifications/pushService';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted, describeFailure } from '../api/answers';
import { getNotification } from '../api/customer/notification';
import type { NotificationMessage, NotificationMessageSource } from '../api/table/customer/notification';
import { KYCState } from '../application/model/applicationEnums';
import { getKYCStatus } from '../application/model/kycApi';
import { KYCMethodFailure } from '../sign-up/model/signUpConstants';
import { isoNow, log, logError, shown } from './pushLog';
import { LOCAL_SUFFIX } from './pushPayload';
import { withStoredSession } from './storedSession';

/** Where the app runs when a push arrives. */
export const AppState = withReverse({ Background: 0, Foreground: 1 });
export type AppState = typeof AppState.Background | typeof AppState.Foreground;

type Handler = (identifier: string, message: NotificationMessage, appState: AppState) => Promise<void>;

const SPLASH_PATH = 'fs/splashScreen';

/**
 * States without an entry open SPLASH_PATH, as KYCState.rejected does.
 */
const pathByKycState: Partial<Record<KYCState, string>> = {
  [KYCState.cleared]: 'fs/DepositApproved',
  [KYCState.failed]: `fs/KYCFailureScreen/${KYCMethodFailure.ONFIDO}`,
  [KYCState.inProgress]: 'fs/accountPendingVerification',
};

/** The app may be running in the background only, without its providers, so the language is read from the storage. */
async function getNoticeTitle(source: NotificationMessageSource) {
  // A failed read may cost the guest's language but not the notice.
  await WebLocalStorage.sync().catch(logFsFailure('The guest’s language was not read', 'warn'));
  return isShown(source) ? kinds[source].title[loadLanguage() === 'fr' ? 'fr' : 'en'] : '';
}

async function post(identifier: string, source: NotificationMessageSource, body: string, path: string) {
  const title = await getNoticeTitle(source);
  await pushService.post({ identifier, content: { title, body, data: { url: createURL(path) } } });
}

export const handleP2PNotification: Handler = async (identifier, { source, message }, appState) => {
  if (appState === AppState.Background) await post(identifier, source, message, SPLASH_PATH);
};

export const handleThanksNotification: Handler = async (identifier, { source, message }, appState) => {
  if (appState !== AppState.Background) return;
  // The message of a thanks is itself JSON: {"transactionId":"T1"} opens
  // fs/transactionDetails/p2p/T1 and, having no text, is shown whole. Text that can't be parsed
  // throws here, so nothing is posted and the push stays.
  const { transactionId, text } = JSON.parse(message);
  const body = typeof text === 'string' ? text : message;
  // Encoded so that a slash or question mark in the id can't change the route.
  await post(identifier, source, body, `fs/transactionDetails/p2p/${encodeURIComponent(transactionId)}`);
};

export const handleKYCNotification: Handler = async (identifier, { source, message }, appState) => {
  if (appState !== AppState.Background) {
    log('Discarding FS notification from KYC source because app is not running in background');
    return;
  }
  // The message carries no status, so it is asked for now. This is a second request and needs its
  // own session options.
  const { status } = await accepted(getKYCStatus(await withStoredSession()));
  log(isoNow(), 'NotificationMessageSource:', source, 'status:', status);
  await post(identifier, source, message, pathByKycState[status] ?? SPLASH_PATH);
};

/** All that the bank sends, but for its notices of added funds, which aren't shown. */
const kinds: Record<
  Exclude<NotificationMessageSource, 'fund'>,
  { title: { en: string; fr: string }; handle: Handler }
> = {
  send: { title: { en: 'p2p send', fr: 'Argent reçu' }, handle: handleP2PNotification },
  request: { title: { en: 'p2p request', fr: 'Demande d’argent' }, handle: handleP2PNotification },
  thanks: { title: { en: 'thanks', fr: 'Merci!' }, handle: handleThanksNotification },
  kyc_check: { title: { en: 'KYC check', fr: 'Vérification d’identité' }, handle: handleKYCNotification },
};

/**
 * Looks at own keys only, so a source such as 'toString' isn't taken for a kind through the
 * prototype.
 */
const isShown = (source: string): source is keyof typeof kinds => Object.hasOwn(kinds, source);

export const processFsNotificationMessageAsync: Handler = async (identifier, message, appState) => {
  // An unknown source is logged but doesn't throw, so the push counts as handled and the
  // background task dismisses it with nothing in its place.
  if (isShown(message.source)) await kinds[message.source].handle(identifier, message, appState);
  else logError('Unknown notification message source');
};

/** Never fails; says whether the message was fetched and handled. */
export async function processFSPushNotification(messageId: string, pushId: string, appState: AppState) {
  // The stored session is read inside the try as well, so a phone on which nobody has signed in
  // ends in false, not in a rejection.
  try {
    const message = await accepted(getNotification(messageId, await withStoredSession()));
    log(isoNow(), 'getNotification successful');
    log('notificationMessage', shown(message, messageId));
    // The suffix gives the new notice a name of its own: 'push-1' becomes 'push-1_local', which
    // stays when 'push-1' is dismissed.
    await processFsNotificationMessageAsync(pushId + LOCAL_SUFFIX, message, appState);
    log(isoNow(), 'scheduleNotificationAsync successful');
    return true;
  } catch (error) {
    logFsFailure('A push could not be processed')(error);
    logError(JSON.stringify(describeFailure(error)));
    return false;
  }
}
