import { defineTask } from 'expo-task-manager';
import type { BackgroundTask } from './notificationTypes';

export const canReceivePushes: boolean = true;

/**
 * Call this while the app's entry file loads. The phone may start the app only to run the task, without any screen.
 * The task gets the whole push as `notification`. The library's own member of that name is only what the phone shows.
 */
export const defineBackgroundTask = (name: string, task: BackgroundTask) =>
  defineTask(name, ({ data, error }) => task({ data: { notification: data }, error }));
