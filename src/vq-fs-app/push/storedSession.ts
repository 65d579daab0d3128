import { env } from '@/core/config/environment';
import { getFsEnvironment } from '@/core/mini-apps/financialServices';
import { FS_ENVIRONMENT } from '@/core/mini-apps/moduleData';
import { Cognito } from '@/core/session/session';
import { FSAPIClient, type RequestOptions } from '../api/FSAPIClient';
import { configureFSAPIClient } from '../root/configureFSAPIClient';
import { FSContextManager, getCurrentAuthenticatedUser } from '../session/identityPool';

/**
 * A push may arrive before the mini-app has been opened, when the REST client has no address, device headers or tokens.
 * This request then uses the tokens that are stored on the phone. The mini-app stays locked.
 */
export async function withStoredSession(): Promise<RequestOptions> {
  if (FSAPIClient.hasToken('host') && FSAPIClient.hasToken('fs')) return {};
  if (!FSAPIClient.hasBaseUrl()) {
    // First, since another push may come meanwhile and go by the address.
    await configureFSAPIClient();
    const environment = getFsEnvironment(FS_ENVIRONMENT[env()] ?? '');
    FSAPIClient.setBaseUrl(environment.apiUrl ?? '');
    FSContextManager.setAWSCognitoConfig(environment);
    FSContextManager.switchToFS();
  }
  const [host, user] = await Promise.all([Cognito.getSession(), getCurrentAuthenticatedUser()]);
  if (!user) throw new Error('Nobody has signed in to the financial services on this phone');
  return { tokens: { host: host.accessToken, fs: user.signInUserSession.accessToken.jwtToken } };
}
