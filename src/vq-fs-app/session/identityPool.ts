import type { FsEnvironment } from '@/core/mini-apps/financialServices';
import { readJwtPayload } from '@/core/utils/encoding';
import { isRefusal, type PoolSession, UserPool } from '@/platform/services/userPool';
import { FSAPIClient } from '../api/FSAPIClient';

type PoolConfig = Pick<FsEnvironment, 'userPoolUrl' | 'userPoolClientId'>;
type VerifiableAttribute = 'email' | 'phone_number';

export interface UserAttribute {
  Name: string;
  Value: string;
}

/** Who is signed in to the mini-app's pool. */
export interface FsCognitoUser {
  username: string;
  signInUserSession: {
    accessToken: { jwtToken: string };
    idToken: { payload: { email?: string; phone_number?: string; phone_number_verified?: boolean } };
  };
  getUserAttributes(callback: (error: Error | undefined, attributes?: UserAttribute[]) => void): void;
}

let givenConfig: PoolConfig = {};
let activeConfig: PoolConfig = {};

/** The mini-app's user pool. It has a client of its own, which can't affect the host's session. */
export const FSContextManager = {
  setAWSCognitoConfig(config: PoolConfig) {
    givenConfig = config;
  },
  switchToFS() {
    activeConfig = givenConfig;
  },
};

const pool = new UserPool('financial', () => ({
  address: activeConfig.userPoolUrl,
  clientId: activeConfig.userPoolClientId,
}));

const toUser = ({ username, accessToken, idToken }: PoolSession): FsCognitoUser => ({
  username,
  signInUserSession: {
    accessToken: { jwtToken: accessToken },
    idToken: { payload: readJwtPayload(idToken) ?? {} },
  },
  getUserAttributes(callback) {
    pool.getAttributes().then(
      (attributes) =>
        callback(
          undefined,
          Object.entries(attributes).map(([Name, Value]) => ({ Name, Value })),
        ),
      callback,
    );
  },
});

/** Like every call here, rejects with the service's `code` and `message`. */
export const signIn = async (username: string, password: string) =>
  toUser(await pool.signInWithPassword(username, password));

export const signOut = () => pool.signOut();

/** The user whose session the phone still holds, who need not have unlocked the mini-app yet. */
export async function getCurrentAuthenticatedUser(): Promise<FsCognitoUser | undefined> {
  try {
    return toUser(await pool.getSession());
  } catch (failure) {
    if (isRefusal(failure)) return undefined;
    throw failure;
  }
}

/** Gets new tokens, with the user's latest claims. A locked mini-app stays locked. */
export async function refreshCurrentSession() {
  const session = await pool.getSession({ isNew: true });
  if (FSAPIClient.hasToken('fs')) FSAPIClient.setFsToken(session.accessToken);
  return toUser(session);
}

/** Tells when the pool has ended the session, as after a new password on another phone. Returns what stops it. */
export const onSessionEnd = (listener: () => void) => pool.onRefusal(listener);

export const otpVerificationInit = (_user: FsCognitoUser, method: VerifiableAttribute) =>
  pool.sendAttributeCode(method);

export const otpVerificationSubmit = (_user: FsCognitoUser, method: VerifiableAttribute, code: string) =>
  pool.verifyAttribute(method, code);

/** Sends a code, and tells where to. */
export const forgotPassword = (username: string) => pool.forgotPassword(username);

export const forgotPasswordSubmit = (username: string, code: string, newPassword: string) =>
  pool.confirmForgotPassword(username, code, newPassword);

export const changePassword = (oldPassword: string, newPassword: string) =>
  pool.changePassword(oldPassword, newPassword);
