/*
 * Prepares a visit from the data the host passes in. The environment comes first and just once per
 * process, then the guest is identified, token renewal is set up, and the host, language and
 * context are put in place. Only then is the caller told that all is ready.
 */
import { LogBox } from 'react-native';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { initCardPayments } from '@/platform/services/cardPayments';
import { logFsFailure } from '../analytics/logFsFailure';
import { FSAPIClient } from '../api/FSAPIClient';
import type { VqUser } from '../contexts/userContext';
import { initializeCopy } from '../copy/copy';
import { AuthFlowEmitterEvent, emitAuthFlow } from '../session/authEmitter';
import { setEnv } from '../session/environment';
import { adoptHostUser } from '../session/forgetGuest';
import { keepHost } from '../session/host';
import { readHostUser } from '../session/hostUser';
import { FSContextManager, getCurrentAuthenticatedUser } from '../session/identityPool';

/**
 * Lives as long as the module, so a second visit skips the environment even if its build differs.
 */
let isEnvironmentApplied = false;

export function resetInitialization() {
  isEnvironmentApplied = false;
}

function applyEnvironment(build: string) {
  isEnvironmentApplied = true;
  LogBox.ignoreLogs(['Non-serializable values were found in the navigation state. ']);
  const environment = setEnv(build);
  FSContextManager.setAWSCognitoConfig(environment);
  FSAPIClient.setBaseUrl(environment.apiUrl ?? '');
  initCardPayments({
    address: environment.cardPaymentsUrl,
    publishableKey: environment.stripePublishableKey,
  });
}

/** Runs at every entry. Fills `vqUser` in place, and ends by asking the splash screen for the start-up. */
export async function initializeFS(
  moduleData: ModuleData,
  vqUser: VqUser,
  onReady: (isReady: boolean) => void,
) {
  if (!isEnvironmentApplied) applyEnvironment(moduleData.build);

  // Every visit begins locked.
  FSAPIClient.setFsToken('');
  const answer = await readHostUser(moduleData).catch(logFsFailure('The host did not say who its guest is'));
  // Copies into the object the caller already holds, so that its other holders see the guest too.
  // An answer without an `mvlId` leaves it untouched.
  if (answer?.mvlId) Object.assign(vqUser, answer);
  await adoptHostUser(answer ?? vqUser);
  // Asked for at renewal time, not now: the host supplies its own token, and any other kind comes
  // from the signed-in user, or is undefined if there is none.
  FSAPIClient.setTokenRenewal(async (kind) =>
    kind === 'host'
      ? moduleData.query('jwtToken')
      : (await getCurrentAuthenticatedUser())?.signInUserSession.accessToken.jwtToken,
  );

  keepHost(moduleData);
  moduleData.onEntry();
  initializeCopy(moduleData.language);
  FSContextManager.switchToFS();
  onReady(true);
  emitAuthFlow(AuthFlowEmitterEvent.ContextSwitchedBackToFS);
}
