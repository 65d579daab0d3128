import { addSignOutTask } from '@/core/storage/signOutTasks';

/** Also when the mini-app wasn't opened in this run: its session may be of an earlier one. */
export const joinMiniAppSignOut = () =>
  addSignOutTask(async () => (await import('@/vq-fs-app/signOutFromFs')).signOutFromFs());
