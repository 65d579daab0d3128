import { defineBackgroundTask } from '@/platform/notifications/backgroundTasks';
import { FS_BACKGROUND_NOTIFICATION_TASK } from './taskName';

// This runs at every start of the app, so the task's body is loaded only when a push has come.
defineBackgroundTask(FS_BACKGROUND_NOTIFICATION_TASK, async (input) =>
  (await import('./entryPoints')).backgroundFsNotificationTask(input),
);
