/*
 * Asks the phone for notifications, position, tracking and a rating, and opens its settings. Where
 * a permission is involved, the known state is read first and the guest is asked only if the
 * question is still open. Failures are logged here; most prompts then resolve to undefined, but
 * `enableLocation` rejects, so its callers need a catch.
 */
import { Linking, Platform } from 'react-native';
import { getUsersCurrentPosition } from '@/platform/device/position';
import { requestStoreReview } from '@/platform/device/storeReview';
import {
  checkIfLocationPermissionIsPreapproved,
  PromptState,
  promptUserForLocationPermission,
} from '@/platform/permissions/locationPermission';
import { getPushPermission, requestPushPermission } from '@/platform/permissions/pushPermission';
import { IOS_NOT_DETERMINED } from '@/platform/permissions/pushPermissionSettings';
import { getTrackingPermission, requestTrackingPermission } from '@/platform/permissions/trackingPermission';
import { updateMParticleATTStatus } from '../analytics/mParticleAdapter';
import { defaultLogger } from '../logging/defaultLogger';

/** Asks for notifications unless the guest has answered before. Gives nothing when that fails. */
export async function enablePush() {
  try {
    const permission = await getPushPermission();
    // Either sign counts: a general status of 'denied' is still asked about when the iOS status
    // says that nothing has been determined.
    const isOpen = permission.status === 'undetermined' || permission.ios?.status === IOS_NOT_DETERMINED;
    // The await keeps a failing request inside the try; without it the rejection would pass the
    // catch and reach the caller.
    return isOpen ? await requestPushPermission() : permission;
  } catch (error) {
    defaultLogger.error({ error, message: 'Prompt For Push Permissions error' });
    return undefined;
  }
}

export function openPushSetting() {
  const warn = (error: unknown) => defaultLogger.warn({ error, message: 'The settings could not be opened' });
  // Neither branch runs on another platform, such as the web. The function does not wait for the
  // settings, so a failure shows up in the log alone.
  if (Platform.OS === 'android') Linking.openSettings().catch(warn);
  if (Platform.OS === 'ios') Linking.openURL('app-settings:').catch(warn);
}

const LOCATION_PROMPT_FAILED = 'Prompt For Location Permissions error';

/** The device's position, or nothing when the guest has refused before. Rejects with the reason as a text. */
export async function enableLocation() {
  const state = await checkIfLocationPermissionIsPreapproved();
  if (state === PromptState.DENIED) return undefined;
  if (state === PromptState.PROMPT) {
    const answer = await promptUserForLocationPermission().catch((error) => {
      defaultLogger.error({ error, message: LOCATION_PROMPT_FAILED });
      // The original error is logged above, and the caller receives this fixed text in its place.
      return Promise.reject(LOCATION_PROMPT_FAILED);
    });
    if (answer === PromptState.DENIED) return Promise.reject('User denied location permission');
  }
  return getUsersCurrentPosition();
}

export async function appTrackingTransparency(): Promise<string | undefined> {
  try {
    const known = await getTrackingPermission();
    // Returns a settled answer without asking, and without telling analytics, which hears of a
    // status only after a new question.
    if (known.granted || !known.canAskAgain) return known.status;
    const { status } = await requestTrackingPermission();
    updateMParticleATTStatus(status);
    return status;
  } catch (error) {
    const message = 'Error in fetching user App Tracking Transparency status';
    defaultLogger.error({ error, message, requestPermission: true });
    return undefined;
  }
}

/**
 * The catch makes the promise resolve after a failure too, so a caller's `then` runs in both
 * cases.
 */
export const promptReview = () =>
  requestStoreReview().catch((error) => defaultLogger.error({ error, message: 'Prompt For Review error' }));
