import { use } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';
import { FSAPIClient } from '../api/FSAPIClient';
import { UserContext } from '../contexts/userContext';
import { LaunchDarkly } from '../flags/launchDarkly';
import { FSContextManager, signIn } from '../session/identityPool';

const setTokenInfo = async (accessToken: string) => FSAPIClient.setFsToken(accessToken);

/** Signs in to the mini-app's identity pool with a password. */
export function useSigninSetTokenInfo() {
  const { user, setFsCognitoUser } = use(UserContext);

  const signinSetTokenInfo = async (password: string, username?: string) => {
    const userKey = username ?? user.vqCognitoUser?.mvlId;
    if (!user.vqCognitoUser || !userKey) return undefined;
    FSContextManager.switchToFS();
    const poolUser = await signIn(userKey, password);
    setFsCognitoUser(poolUser);
    await setTokenInfo(poolUser.signInUserSession.accessToken.jwtToken);
    await LaunchDarkly.init(userKey).catch(logFsFailure('The flags keep their defaults', 'warn'));
    return poolUser;
  };

  return { signinSetTokenInfo, setTokenInfo };
}
