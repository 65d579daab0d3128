import { randomBytes, randomUUID } from 'node:crypto';
import { type Claims, readToken, signToken } from './tokens.ts';

const CHALLENGE_SECONDS = 3 * 60;
const SIGN_IN_TOKEN_SECONDS = 15 * 60;
const DEFAULT_TOKEN_SECONDS = 5 * 60;

export type Attributes = Record<string, string>;

export interface PoolUser {
  /** The claim `username` of the access token. */
  id: string;
  /** Lower case; people sign in with it. */
  email: string;
  /** By the identity service's names: `name`, `phone_number`, `birthdate`, `locale`, `nickname` … */
  attributes: Attributes;
}

export interface Tokens {
  accessToken: string;
  idToken: string;
  expiresIn: number;
  /** Only a sign-in gives one; a refresh keeps the old. */
  refreshToken?: string;
}

type PoolErrorCode =
  | 'CodeMismatchException'
  | 'ExpiredCodeException'
  | 'InvalidParameterException'
  | 'InvalidPasswordException'
  | 'LimitExceededException'
  | 'NotAuthorizedException'
  | 'ResourceNotFoundException'
  | 'SerializationException'
  | 'UserNotFoundException'
  | 'UsernameExistsException';

export class PoolError extends Error {
  readonly code: PoolErrorCode;

  constructor(code: PoolErrorCode, message: string) {
    super(message);
    this.code = code;
  }
}

const notAuthorized = (message = 'Incorrect username or password.') =>
  new PoolError('NotAuthorizedException', message);

const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;

/**
 * Accounts without passwords: a sign-in answers a challenge with a sign-in token that only the chain's own
 * servers give out. Tokens run on real time, as phones do, also when the world's clock is moved.
 */
export class UserPool {
  readonly name: string;
  /** Of the one app client that may sign guests in. */
  readonly clientId: string;
  /** How long access and id tokens last. */
  tokenSeconds = DEFAULT_TOKEN_SECONDS;
  #users: PoolUser[] = [];
  #secret = randomBytes(32);
  /** The user of each session that is signed in, by refresh token. */
  #sessions = new Map<string, { id: string; userId: string }>();
  #challenges = new Map<string, { userId: string; expires: number }>();
  #spentSignInTokens = new Set<unknown>();
  #onSignUp: (user: PoolUser) => void;

  constructor(name: string, onSignUp: (user: PoolUser) => void = () => {}) {
    this.name = name;
    this.clientId = `${name}client`;
    this.#onSignUp = onSignUp;
  }

  find = (email = ''): PoolUser | undefined =>
    this.#users.find((user) => user.email === email.trim().toLowerCase());

  findById = (id = ''): PoolUser | undefined => this.#users.find((user) => user.id === id);

  signUp(username = '', attributes: Attributes = {}, id: string = randomUUID()): PoolUser {
    const email = username.trim().toLowerCase();
    if (!/^\S+@\S+$/.test(email)) {
      throw new PoolError('InvalidParameterException', 'Username should be an email.');
    }
    if (this.find(email)) {
      throw new PoolError('UsernameExistsException', 'An account with the given email already exists.');
    }
    const user = { id, email, attributes: { ...attributes, email, sub: id } };
    this.#users.push(user);
    this.#onSignUp(user);
    return user;
  }

  /** What answers a challenge, once: for sign-in links, and for a code that the main API has found right. */
  issueSignInToken(email: string): string {
    const user = this.#require(email);
    const claims = { sub: user.id, email: user.email, use: 'signIn', jti: randomUUID() };
    return signToken({ ...claims, exp: inSeconds(SIGN_IN_TOKEN_SECONDS) }, this.#secret);
  }

  /** Opens a sign-in; gives back the challenge's session. */
  startChallenge(email?: string): string {
    const { id } = this.#require(email);
    const session = randomBytes(32).toString('base64url');
    this.#challenges.set(session, { userId: id, expires: inSeconds(CHALLENGE_SECONDS) });
    return session;
  }

  answerChallenge(session = '', email = '', answer = ''): Tokens {
    const challenge = this.#challenges.get(session);
    const user = this.#require(email);
    if (challenge?.userId !== user.id || challenge.expires <= inSeconds(0)) {
      throw notAuthorized('Invalid session for the user.');
    }
    const claims = readToken(answer, this.#secret);
    if (claims?.use !== 'signIn' || claims.sub !== user.id || this.#spentSignInTokens.has(claims.jti)) {
      throw notAuthorized();
    }
    this.#challenges.delete(session);
    this.#spentSignInTokens.add(claims.jti);
    return this.openSession(user);
  }

  /** For a user who has proved who they are. */
  openSession(user: PoolUser): Tokens {
    const refreshToken = randomBytes(48).toString('base64url');
    const sessionId = randomUUID();
    this.#sessions.set(refreshToken, { id: sessionId, userId: user.id });
    return { ...this.#tokensFor(user, sessionId), refreshToken };
  }

  refresh(refreshToken = ''): Tokens {
    const session = this.#sessions.get(refreshToken);
    const user = this.#users.find(({ id }) => id === session?.userId);
    if (!session || !user) throw notAuthorized('Refresh Token has been revoked');
    return this.#tokensFor(user, session.id);
  }

  /** The user of a valid access or id token whose session is still signed in. */
  userOf(token = '', use: 'access' | 'id' = 'access'): PoolUser | undefined {
    const claims = this.#read(token);
    if (claims?.token_use !== use) return undefined;
    return this.#users.find(({ id }) => id === claims.sub);
  }

  updateAttributes(user: PoolUser, attributes: Attributes): void {
    Object.assign(user.attributes, attributes);
  }

  /** Ends one session. */
  revoke(refreshToken = ''): void {
    this.#sessions.delete(refreshToken);
  }

  /** Ends all of the user's sessions. */
  signOut(user: PoolUser): void {
    for (const [refreshToken, { userId }] of this.#sessions) {
      if (userId === user.id) this.#sessions.delete(refreshToken);
    }
  }

  remove(user: PoolUser): void {
    this.signOut(user);
    this.#users = this.#users.filter((other) => other !== user);
  }

  reset(): void {
    this.#users = [];
    this.#sessions.clear();
    this.#challenges.clear();
    this.#spentSignInTokens.clear();
    this.tokenSeconds = DEFAULT_TOKEN_SECONDS;
  }

  #require(email?: string): PoolUser {
    const user = this.find(email);
    if (!user) throw new PoolError('UserNotFoundException', 'User does not exist.');
    return user;
  }

  #read(token: string): Claims | undefined {
    const claims = readToken(token, this.#secret);
    const signedIn = this.#sessions.values().some(({ id }) => id === claims?.origin_jti);
    return signedIn ? claims : undefined;
  }

  #tokensFor(user: PoolUser, sessionId: string): Tokens {
    const shared = {
      sub: user.id,
      iss: this.name,
      origin_jti: sessionId,
      iat: inSeconds(0),
      exp: inSeconds(this.tokenSeconds),
    };
    const access = { ...shared, token_use: 'access', username: user.id };
    const claims = Object.entries(user.attributes).map(([name, value]) => [
      name,
      name.endsWith('_verified') ? value === 'true' : value,
    ]);
    const id = { ...Object.fromEntries(claims), ...shared, token_use: 'id', 'cognito:username': user.id };
    return {
      accessToken: signToken(access, this.#secret),
      idToken: signToken(id, this.#secret),
      expiresIn: this.tokenSeconds,
    };
  }
}
