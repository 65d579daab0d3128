import { defineTask } from 'expo-task-manager';
import type { BackgroundTask } from './notificationTypes';

export const canReceivePushes: boolean = true;

/**
 * Call this while the app's entry file loads. The phone may start the app only to run the task, without any screen.
 */
export const defineBackgroundTask = (name: string, task: BackgroundTask) => defineTask(name, task);
