import { env } from '@/core/config/environment';
import { getFsEnvironment } from '@/core/mini-apps/financialServices';
import { FS_ENVIRONMENT } from '@/core/mini-apps/moduleData';
import { forgetGuest } from './session/forgetGuest';
import { exitFs, parentAppModuleData } from './session/host';
import { FSContextManager, signOut } from './session/identityPool';

/** The host's guest is signing out. This is a door of its own, so that the mini-app's screens aren't loaded for it. */
export async function signOutFromFs() {
  if (!parentAppModuleData) {
    // The session to end may be of an earlier run.
    FSContextManager.setAWSCognitoConfig(getFsEnvironment(FS_ENVIRONMENT[env()] ?? ''));
    FSContextManager.switchToFS();
  }
  await Promise.all([forgetGuest(), signOut()]);
  await exitFs();
}
