import type { ModuleData } from '@/core/mini-apps/moduleData';
import { logFsFailure } from '../analytics/logFsFailure';
import type { User, VqUser } from '../contexts/userContext';
import { adoptHostUser, clearTokens } from './forgetGuest';
import { readHostUser } from './hostUser';
import { FSContextManager, signOut } from './identityPool';
import type { RunningStep } from './sessionSteps';
import { runWipeTasks } from './wipe';

interface Logout {
  moduleData: ModuleData;
  hostUser: VqUser;
  setUser: (user: User) => void;
  step: RunningStep;
}

/**
 * Ends the session after a forced logout and returns the host's current guest. It never rejects, so that the start-up
 * can follow even without a connection.
 */
export async function endSession({ moduleData, hostUser, setUser, step }: Logout): Promise<VqUser> {
  // Starts before `onExit`, which may take long: the guest could close the app meanwhile.
  const signingOut = signOut().catch(logFsFailure('The pool was not told of the logout', 'warn'));
  await moduleData.onExit().catch(logFsFailure('The host’s exit step failed'));
  if (!step.isCurrent()) return hostUser;
  clearTokens();
  setUser({ vqCognitoUser: hostUser });

  const [answer] = await Promise.all([
    readHostUser(moduleData).catch(logFsFailure('The host did not say who its guest is')),
    signingOut,
  ]);
  if (!step.isCurrent()) return hostUser;
  const vqCognitoUser = answer ?? hostUser;
  await adoptHostUser(vqCognitoUser);
  setUser({ vqCognitoUser });
  FSContextManager.switchToFS();
  await runWipeTasks();
  return vqCognitoUser;
}
