import { use } from 'react';
import { FSAPIClient } from '../api/FSAPIClient';
import { UserContext } from '../contexts/userContext';
import { LaunchDarkly } from '../flags/launchDarkly';
import { useFsNavigation } from '../navigation/useFsNavigation';
import { FSContextManager, signIn } from '../session/identityPool';

const setTokenInfo = async (accessToken: string) => FSAPIClient.setFsToken(accessToken);

/** Signs in to the mini-app's identity pool with a password. */
export function useSigninSetTokenInfo() {
  const navigation = useFsNavigation();
  const { user, setFsCognitoUser } = use(UserContext);

  /** Gives nothing when the guest has left meanwhile. What they open next stays locked. */
  const signinSetTokenInfo = async (password: string, username?: string) => {
    const userKey = username ?? user.vqCognitoUser?.mvlId;
    if (!user.vqCognitoUser || !userKey) return undefined;
    FSContextManager.switchToFS();
    const poolUser = await signIn(userKey, password);
    if (!navigation.isFocused()) return undefined;
    setFsCognitoUser(poolUser);
    await setTokenInfo(poolUser.signInUserSession.accessToken.jwtToken);
    await LaunchDarkly.startForSignIn(userKey);
    return poolUser;
  };

  return { signinSetTokenInfo, setTokenInfo };
}
