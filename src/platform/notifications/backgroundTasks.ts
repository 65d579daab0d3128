import { defineTask } from 'expo-task-manager';
import type { BackgroundTask } from './notificationTypes';

export const canReceivePushes: boolean = true;

/** Must run while the app's entry loads: the phone may start the app for the task alone, with no screen. */
export const defineBackgroundTask = (name: string, task: BackgroundTask) => defineTask(name, task);
