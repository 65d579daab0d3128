/*
 * Takes a background task and drops it, since `canReceivePushes` is false here.
 */
import type { BackgroundTask } from './notificationTypes';

export const canReceivePushes: boolean = false;

export function defineBackgroundTask(_name: string, _task: BackgroundTask) {}
