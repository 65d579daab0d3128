import { addSignOutTask } from '@/core/storage/signOutTasks';

/** Signs out of the money mini-app too, even if it wasn't opened: its session may be left from an earlier run. */
export const joinMiniAppSignOut = () =>
  addSignOutTask(async () => (await import('@/vq-fs-app/signOutFromFs')).signOutFromFs());
