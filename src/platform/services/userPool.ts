import { protectedStore } from '../storage/protectedStore';
import { HttpError, requestJson } from './http';

export interface PoolSession {
  idToken: string;
  accessToken: string;
  /** The pool's own name for the user, from the access token. */
  username: string;
}

/** By the identity service's names: `name`, `phone_number`, `birthdate`, `locale`, `nickname` … */
export type PoolAttributes = Record<string, string>;

interface PoolConfig {
  address: string | undefined;
  /** Of the app client, which also tells the service which pool is meant. */
  clientId: string | undefined;
}

interface Tokens extends PoolSession {
  refreshToken: string;
  /** By this phone's clock, which may differ from the service's. */
  expiresAt: number;
}

interface TokenAnswer {
  AuthenticationResult: { IdToken: string; AccessToken: string; RefreshToken?: string; ExpiresIn: number };
}

/** The service couldn't be asked, or gave no usable answer. */
export const NETWORK_ERROR = 'NetworkError';
const NOT_SIGNED_IN = 'NotSignedIn';

export class UserPoolError extends Error {
  override name = 'UserPoolError';
  /** The service's own code, such as "UsernameExistsException", or `NETWORK_ERROR`. */
  readonly code: string;

  constructor(code: string, message = code, options?: ErrorOptions) {
    super(message, options);
    this.code = code;
  }
}

const refusals = [NOT_SIGNED_IN, 'NotAuthorizedException', 'UserNotFoundException'];

/** Whether nobody is signed in any more, as opposed to a question that got no answer. */
export const isRefusal = (failure: unknown) =>
  failure instanceof UserPoolError && refusals.includes(failure.code);

function toPoolError(failure: unknown) {
  const { status = 0, body } = failure instanceof HttpError ? failure : {};
  const { __type: type, message } = (body ?? {}) as { __type?: string; message?: string };
  return type && status < 500
    ? new UserPoolError(type.split('#').at(-1)!, message)
    : new UserPoolError(NETWORK_ERROR, undefined, { cause: failure });
}

function readUsername(accessToken: string): string {
  const [, payload = ''] = accessToken.split('.');
  return JSON.parse(atob(payload.replace(/-/g, '+').replace(/_/g, '/'))).username;
}

const toList = (attributes: PoolAttributes) =>
  Object.entries(attributes).map(([Name, Value]) => ({ Name, Value }));

// Stored one by one, because the phones' encrypted stores limit the length of a value.
const tokenNames = ['idToken', 'accessToken', 'refreshToken', 'expiresAt'] as const;

/** A token that expires sooner than this is renewed before it is used. */
const SPARE_MS = 10_000;
const isFresh = ({ expiresAt }: Tokens) => Date.now() < expiresAt - SPARE_MS;

/** Accounts of one pool, and who of them is signed in on this phone. */
export class UserPool {
  private readonly name: string;
  private readonly getConfig: () => PoolConfig;
  /** Undefined until the encrypted store has been read, null if nobody is signed in. */
  private tokens: Tokens | null | undefined;
  private refreshing: Promise<PoolSession> | undefined;
  private readonly refusalListeners = new Set<() => void>();

  constructor(name: string, getConfig: () => PoolConfig) {
    this.name = name;
    this.getConfig = getConfig;
  }

  signUp(user: { username: string; password: string; attributes: PoolAttributes }) {
    return this.call<{ UserSub: string; UserConfirmed: boolean }>('SignUp', {
      Username: user.username,
      Password: user.password,
      UserAttributes: toList(user.attributes),
    });
  }

  /** Opens a custom challenge; gives the challenge's session. */
  async startSignIn(username: string): Promise<string> {
    const { Session } = await this.call<{ Session: string }>('InitiateAuth', {
      AuthFlow: 'CUSTOM_AUTH',
      AuthParameters: { USERNAME: username },
    });
    return Session;
  }

  /** Signs in. */
  async answerChallenge(challenge: { username: string; session: string; answer: string }) {
    const { AuthenticationResult } = await this.call<TokenAnswer>('RespondToAuthChallenge', {
      ChallengeName: 'CUSTOM_CHALLENGE',
      Session: challenge.session,
      ChallengeResponses: { USERNAME: challenge.username, ANSWER: challenge.answer },
    });
    return this.keep(AuthenticationResult);
  }

  async signInWithPassword(username: string, password: string) {
    const { AuthenticationResult } = await this.call<TokenAnswer>('InitiateAuth', {
      AuthFlow: 'USER_PASSWORD_AUTH',
      AuthParameters: { USERNAME: username, PASSWORD: password },
    });
    return this.keep(AuthenticationResult);
  }

  /** Sends a code for `confirmForgotPassword`, and tells where to. */
  async forgotPassword(username: string) {
    const { CodeDeliveryDetails: delivery } = await this.call<{
      CodeDeliveryDetails: { Destination: string; DeliveryMedium: string };
    }>('ForgotPassword', { Username: username });
    return { destination: delivery.Destination, medium: delivery.DeliveryMedium };
  }

  async confirmForgotPassword(username: string, code: string, password: string) {
    await this.call('ConfirmForgotPassword', {
      Username: username,
      ConfirmationCode: code,
      Password: password,
    });
  }

  changePassword(oldPassword: string, newPassword: string) {
    return this.callAsUser('ChangePassword', {
      PreviousPassword: oldPassword,
      ProposedPassword: newPassword,
    });
  }

  sendAttributeCode(attribute: string) {
    return this.callAsUser('GetUserAttributeVerificationCode', { AttributeName: attribute });
  }

  verifyAttribute(attribute: string, code: string) {
    return this.callAsUser('VerifyUserAttribute', { AttributeName: attribute, Code: code });
  }

  /**
   * A session with tokens that still hold. Fails when nobody is signed in, or when fresh ones can't be had. `isNew` asks
   * for other tokens in any case; whoever doesn't goes on with those that hold.
   */
  async getSession({ isNew = false } = {}): Promise<PoolSession> {
    // Tokens already on their way may lack what has just changed, such as a verified phone number.
    if (isNew) await this.refreshing?.catch(() => undefined);
    const tokens = await this.readTokens();
    if (!tokens) throw new UserPoolError(NOT_SIGNED_IN);
    if (isFresh(tokens) && !isNew) return tokens;
    this.refreshing ??= this.refresh(tokens).finally(() => {
      this.refreshing = undefined;
    });
    return this.refreshing;
  }

  /**
   * The last known session, whose tokens may have expired. Null if nobody is signed in, undefined if the phone's
   * encrypted store couldn't tell.
   */
  get lastSession(): PoolSession | null | undefined {
    return this.tokens;
  }

  /** Tells when the service has ended the session. Returns what stops the listening. */
  onRefusal(listener: () => void) {
    this.refusalListeners.add(listener);
    return () => void this.refusalListeners.delete(listener);
  }

  /**
   * Call this when a server refuses a token that should still be valid. The next request for the session then asks
   * the service.
   */
  distrustTokens() {
    if (this.tokens) this.tokens.expiresAt = 0;
  }

  async getAttributes(): Promise<PoolAttributes> {
    const { accessToken } = await this.getSession();
    const { UserAttributes } = await this.call<{ UserAttributes: { Name: string; Value: string }[] }>(
      'GetUser',
      { AccessToken: accessToken },
    );
    return Object.fromEntries(UserAttributes.map(({ Name, Value }) => [Name, Value]));
  }

  updateAttributes(attributes: PoolAttributes) {
    return this.callAsUser('UpdateUserAttributes', { UserAttributes: toList(attributes) });
  }

  /** The phone forgets the tokens in any case; fails when the service couldn't end the session as well. */
  async signOut({ everywhere = false } = {}) {
    const tokens = await this.readTokens();
    if (!tokens) return;
    await this.store(null);
    if (everywhere) {
      const accessToken = isFresh(tokens) ? tokens.accessToken : (await this.renew(tokens)).AccessToken;
      await this.call('GlobalSignOut', { AccessToken: accessToken });
    } else {
      await this.call('RevokeToken', { Token: tokens.refreshToken });
    }
  }

  private async renew({ refreshToken }: Tokens) {
    const { AuthenticationResult } = await this.call<TokenAnswer>('InitiateAuth', {
      AuthFlow: 'REFRESH_TOKEN_AUTH',
      AuthParameters: { REFRESH_TOKEN: refreshToken },
    });
    return AuthenticationResult;
  }

  private async refresh(tokens: Tokens): Promise<PoolSession> {
    try {
      const answer = await this.renew(tokens);
      if (this.tokens === tokens) return await this.keep(answer, tokens.refreshToken);
    } catch (failure) {
      if (this.tokens === tokens) {
        if (isRefusal(failure)) await this.giveUpSession();
        throw failure;
      }
    }
    // The guest may have signed out or in during the request.
    if (!this.tokens) throw new UserPoolError(NOT_SIGNED_IN);
    return this.tokens;
  }

  private giveUpSession() {
    const removal = this.store(null);
    for (const listener of this.refusalListeners) listener();
    return removal;
  }

  private async keep(
    answer: TokenAnswer['AuthenticationResult'],
    oldRefreshToken = '',
  ): Promise<PoolSession> {
    const tokens: Tokens = {
      idToken: answer.IdToken,
      accessToken: answer.AccessToken,
      username: readUsername(answer.AccessToken),
      refreshToken: answer.RefreshToken ?? oldRefreshToken,
      expiresAt: Date.now() + answer.ExpiresIn * 1000,
    };
    await this.store(tokens);
    return tokens;
  }

  /** Tokens that can't be stored, as on a full phone, last until the app is closed. */
  private async store(tokens: Tokens | null) {
    const isRenewal = tokens !== null && tokens.username === this.tokens?.username;
    this.tokens = tokens;
    try {
      await this.write(tokens);
    } catch (error) {
      console.error('The phone could not store who is signed in', error);
      // Older tokens of the same guest still serve at the next start. Those of another one mustn't.
      if (tokens && !isRenewal && this.tokens === tokens) await this.write(null).catch(() => undefined);
    }
  }

  private async write(tokens: Tokens | null) {
    await Promise.all(
      tokenNames.map((name) =>
        tokens
          ? protectedStore.set(this.entry(name), String(tokens[name]))
          : protectedStore.remove(this.entry(name)),
      ),
    );
  }

  private async readTokens(): Promise<Tokens | null> {
    if (this.tokens !== undefined) return this.tokens;
    const [idToken, accessToken, refreshToken, expiresAt] = await Promise.all(
      tokenNames.map((name) => protectedStore.get(this.entry(name))),
    );
    // `??=` because the guest may have signed in while the store was being read.
    this.tokens ??=
      idToken && accessToken && refreshToken
        ? {
            idToken,
            accessToken,
            refreshToken,
            username: readUsername(accessToken),
            expiresAt: Number(expiresAt),
          }
        : null;
    return this.tokens;
  }

  private entry(name: string) {
    return `user-pool.${this.name}.${name}`;
  }

  private async callAsUser(action: string, body: object) {
    const { accessToken } = await this.getSession();
    await this.call(action, { AccessToken: accessToken, ...body });
  }

  private async call<Answer>(action: string, body: object): Promise<Answer> {
    const { address, clientId } = this.getConfig();
    if (!address) throw new UserPoolError('NoAddress', `This build has no address for the pool ${this.name}`);
    try {
      return await requestJson<Answer>(address, {
        // An access token names the pool itself.
        body: 'AccessToken' in body ? body : { ClientId: clientId, ...body },
        headers: {
          'content-type': 'application/x-amz-json-1.1',
          'x-amz-target': `AWSCognitoIdentityProviderService.${action}`,
        },
      });
    } catch (failure) {
      throw toPoolError(failure);
    }
  }
}
