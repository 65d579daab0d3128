/*
 * Adds passwords, lockout and one-time codes to the general `UserPool`, which keeps the users and
 * their sessions. Each user's secret is held by id, apart from the user record, and is replaced
 * whole whenever a password is set. Signing in and changing a password both go through
 * `#checkPassword`, which counts misses and locks. Resetting a password and verifying an attribute
 * go through `#takeCode` instead, with a code that `sendCode` issued for the same purpose.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { OneTimeCodes, Recipient } from '../../world/sign-in/oneTimeCodes.ts';
import { PoolError, type PoolUser, type Tokens, UserPool } from '../../world/sign-in/userPool.ts';
import type { WorldClock } from '../../world/time/clock.ts';

const ATTEMPTS = 5;
const LOCKED_MS = 15 * 60 * 1000;
const TOKEN_SECONDS = 60 * 60;

/**
 * `misses` counts wrong passwords since the last right one, and `lockedUntil` is in milliseconds
 * of the world's clock, with 0 for never locked.
 */
interface Secret {
  salt: Buffer;
  hash: Buffer;
  misses: number;
  lockedUntil: number;
}

/** What a code proves: an attribute, or the right to choose a new password. */
type CodePurpose = 'email' | 'phone_number' | 'password';

// A low cost, since every test seeds its world anew.
const hashOf = (password: string, salt: Buffer) => scryptSync(password, salt, 32, { cost: 1024 });

/**
 * The same error for an unknown id, a user without a password and a wrong password, so the message
 * doesn't tell which it was.
 */
const incorrect = () => new PoolError('NotAuthorizedException', 'Incorrect username or password.');

/**
 * Needs at least one letter and one character that is none, in any script: "abcdefg1" and "pass
 * word" are allowed, "abcdefgh" and "12345678" are not.
 */
export const isPasswordAllowed = (password: string) =>
  password.length >= 8 && password.length <= 256 && /\p{L}/u.test(password) && /\P{L}/u.test(password);

function requireAllowed(password: string) {
  if (isPasswordAllowed(password)) return;
  throw new PoolError('InvalidPasswordException', 'Password does not conform to policy.');
}

/** The financial pool: people sign in with their id and a password, of which it keeps only a salted hash. */
export class PasswordPool extends UserPool {
  #secrets = new Map<string, Secret>();
  #clock: WorldClock;
  #codes: OneTimeCodes;

  constructor(name: string, clock: WorldClock, codes: OneTimeCodes) {
    super(name);
    this.#clock = clock;
    this.#codes = codes;
  }

  setPassword({ id }: PoolUser, password = ''): void {
    requireAllowed(password);
    const salt = randomBytes(16);
    // A new salt each time, so equal passwords have different hashes. Starting again with zeros is
    // what lifts a lock.
    this.#secrets.set(id, { salt, hash: hashOf(password, salt), misses: 0, lockedUntil: 0 });
  }

  signIn(id = '', password = ''): Tokens {
    const user = this.findById(id);
    if (!user) throw incorrect();
    this.#checkPassword(user, password);
    return this.openSession(user);
  }

  changePassword(user: PoolUser, previous = '', proposed = ''): void {
    // A wrong `previous` counts as a miss just as in `signIn`, and can lock the user.
    this.#checkPassword(user, previous);
    this.setPassword(user, proposed);
  }

  /** Also lifts the lock, and ends the sessions of whoever knew the old password. */
  resetPassword(user: PoolUser, code = '', password = ''): void {
    // Checked before the code, so a password that breaks the policy is refused without trying the
    // code.
    requireAllowed(password);
    this.#takeCode(user, 'password', code);
    this.setPassword(user, password);
    this.signOut(user);
  }

  sendCode({ id }: PoolUser, purpose: CodePurpose, recipient: Recipient): void {
    // `#takeCode` builds this same string, and the two must stay alike or no code would be found.
    // The purpose in it keeps a code sent for "email" from serving for "password".
    this.#codes.issue(recipient, `${this.name} ${id} ${purpose}`);
  }

  /** The address that the code went to becomes the user's verified one. */
  verifyAttribute(user: PoolUser, name: 'email' | 'phone_number', code = ''): void {
    const { email, phoneNumber } = this.#takeCode(user, name, code);
    this.updateAttributes(user, { [name]: email ?? phoneNumber ?? '', [`${name}_verified`]: 'true' });
  }

  override reset(): void {
    super.reset();
    this.#secrets.clear();
    // Set after the base class has reset itself, so that one hour holds whatever value stood
    // before.
    this.tokenSeconds = TOKEN_SECONDS;
  }

  #takeCode({ id }: PoolUser, purpose: CodePurpose, code: string): Recipient {
    const session = `${this.name} ${id} ${purpose}`;
    // Read before the code is checked, so the recipient doesn't depend on what the check does to
    // the session.
    const recipient = this.#codes.recipientOf(session);
    const check = this.#codes.check(session, code);
    if (check === 'right' && recipient) return recipient;
    if (check === 'wrong') {
      throw new PoolError('CodeMismatchException', 'Invalid verification code provided, please try again.');
    }
    throw check === 'tooManyAttempts'
      ? new PoolError('LimitExceededException', 'Attempt limit exceeded, please try after some time.')
      : new PoolError('ExpiredCodeException', 'Invalid code provided, please request a code again.');
  }

  #checkPassword({ id }: PoolUser, password: string): void {
    const secret = this.#secrets.get(id);
    if (!secret) throw incorrect();
    const now = this.#clock.now().getTime();
    // During a lock even the right password is refused, and tries are not counted.
    if (now < secret.lockedUntil) throw new PoolError('NotAuthorizedException', 'Password attempts exceeded');
    // `timingSafeEqual` throws on buffers of different lengths; both hashes are 32 bytes.
    const isRight = timingSafeEqual(hashOf(password, secret.salt), secret.hash);
    secret.misses = isRight ? 0 : secret.misses + 1;
    if (isRight) return;
    // The count goes on after a lock has run out: the fifth miss in a row locks for 15 minutes,
    // the sixth to ninth don't, and the tenth locks again.
    if (secret.misses % ATTEMPTS === 0) secret.lockedUntil = now + LOCKED_MS;
    throw incorrect();
  }
}
