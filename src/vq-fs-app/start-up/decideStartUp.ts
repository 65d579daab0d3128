import { logFsFailure } from '../analytics/logFsFailure';
import { statusOf } from '../api/answers';
import { getUser } from '../api/customer/user';
import { isBiometricSignInEnabled } from '../biometrics/biometricPreference';
import { authenticate, canTryBiometrics, signInPrompt } from '../biometrics/biometrics';
import { type FsCognitoUser, getCurrentAuthenticatedUser } from '../session/identityPool';

export type StartUpOutcome =
  { kind: 'signUp' | 'signIn' | 'failed' } | { kind: 'unlocked'; user: FsCognitoUser };

async function unlockWithBiometrics(mvlId: string) {
  const user = await getCurrentAuthenticatedUser();
  // The stored session may belong to another guest of the host.
  if (user?.username !== mvlId) return undefined;
  return (await authenticate(signInPrompt())).success ? user : undefined;
}

/** Where a guest of the host begins. It never fails. No prompt is shown once the answer is no longer wanted. */
export async function decideStartUp(mvlId: string, isWanted: () => boolean): Promise<StartUpOutcome> {
  if (!mvlId) return { kind: 'signUp' };

  let usesBiometrics: boolean;
  try {
    const isUsable = await canTryBiometrics();
    usesBiometrics = (await isBiometricSignInEnabled(mvlId)) && isUsable;
    // A refusal that names the state of the credit account is an answer too. The rest stays open to that guest.
    await getUser();
  } catch (error) {
    if (statusOf(error) === 404) return { kind: 'signUp' };
    if (isWanted()) logFsFailure('Start-up failed')(error);
    return { kind: 'failed' };
  }

  if (!usesBiometrics || !isWanted()) return { kind: 'signIn' };
  const user = await unlockWithBiometrics(mvlId).catch(logFsFailure('Biometric sign-in failed', 'warn'));
  return user ? { kind: 'unlocked', user } : { kind: 'signIn' };
}
