/*
 * Turns a path into one of the phone's prompts and reports some of the outcomes to analytics. The
 * returned boolean tells the caller whether the path was taken; it comes at once, while the prompt
 * runs on by itself. Each branch therefore deals with its own result, and the loggers may be
 * absent.
 */
import { CustomEventNames, EventTypes, type useMParticleContext } from '../analytics/analyticsContext';
import { isIOS } from '../config/environment';
import { defaultLogger } from '../logging/defaultLogger';
import {
  appTrackingTransparency,
  enableLocation,
  enablePush,
  openPushSetting,
  promptReview,
} from './devicePrompts';

export const OsPrompts = {
  push: 'push',
  location: 'location',
  review: 'review',
  att: 'att',
  pushSetting: 'pushSetting',
} as const;

type Analytics = ReturnType<typeof useMParticleContext>;

const type = EventTypes.Other;

/** Starts the phone's own prompt that a path such as "/OS/push" names. False when it names none. */
export function checkForOSPrompts(
  path: string,
  logEvent?: Analytics['logEvent'],
  logORXEvent?: Analytics['logORXEvent'],
) {
  // '/OS/push' splits into '', 'OS' and 'push', hence three pieces. The comparison is exact, so a
  // query stays part of the last piece and matches no prompt.
  const pieces = path.split('/');
  if (pieces.length !== 3 || pieces[1] !== 'OS') return false;

  switch (pieces[2]) {
    case OsPrompts.push:
      enablePush().then((permission) => {
        // `enablePush` gives undefined after a failure it has already logged, so no response is
        // reported then.
        if (!permission) return;
        logORXEvent?.({
          name: CustomEventNames.PUSH_NOTIFICATIONS_RESPONSE,
          type,
          attributes: { response: permission.status },
        });
      });
      return true;
    case OsPrompts.location:
      enableLocation().catch((reason) => defaultLogger.warn(`location: enableLocation error: ${reason}`));
      return true;
    case OsPrompts.review:
      promptReview().then(() =>
        logORXEvent?.({ name: CustomEventNames.APP_REVIEW_POP_UP, type, attributes: {} }),
      );
      return true;
    case OsPrompts.att:
      // The path still counts as taken on other platforms, though nothing is asked there.
      if (!isIOS()) return true;
      appTrackingTransparency()
        .then((status) =>
          logEvent?.(CustomEventNames.APP_TRACKING_REQUEST_PERMISSION, type, {
            'App Tracking Response': status,
          }),
        )
        .catch(() =>
          defaultLogger.warn('Error in requesting user authorizaton for App Tracking Transparency'),
        );
      return true;
    case OsPrompts.pushSetting:
      openPushSetting();
      return true;
    default:
      // False hands the path back to the caller, just as for a path of another shape.
      defaultLogger.warn(`location: unknown OS/ link: ${path}`);
      return false;
  }
}
