/*
 * Signs guests up and signs them in by a one-time code or a mailed link. Both ways end in
 * `openChallenge`, whose session and token are then answered at the user pool in exchange for an
 * id token. For a code, `createOtp` comes first and `validateOtp` takes the session id it
 * returned; for a link, `signInJwt` comes before `validateSignInLink`. Between the steps,
 * `books.signIn` remembers the latest code session of each recipient and the address to which each
 * token was mailed.
 */
import type {
  SignInChallenge,
  SignUpInput,
  ValidateOtpInput,
} from '../../../src/api/main/generated/schema.ts';
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { apiError } from '../../servers/serverContext.ts';
import { findGuestByEmail, type Guest } from '../../world/guests.ts';
import { PoolError } from '../../world/sign-in/userPool.ts';
import type { World } from '../../world/world.ts';
import { codeExpired, countCodeRequest, requireRight } from './codes.ts';

const SETTING_UP_MS = 1000;

/**
 * Keeps the last ten digits, so `+14165550123` and `(416) 555-0123` both become `4165550123`.
 * Missing text becomes an empty string.
 */
const digitsOf = (text: string | null | undefined) => (text ?? '').replace(/\D/g, '').slice(-10);

/**
 * Several accounts may hold the same number. The one that has verified it wins; failing that, the
 * first.
 */
const findGuestByPhone = ({ guests }: World, phoneNumber: string) => {
  const owners = guests.filter(({ details }) => digitsOf(details.phoneNumber) === digitsOf(phoneNumber));
  return owners.find(({ details }) => details.phoneVerified) ?? owners[0];
};

interface Address {
  email?: string | null;
  phoneNumber?: string | null;
}

/**
 * The e-mail decides if both are given. The test of `digitsOf` comes before the search because an
 * address without digits would otherwise match the first guest who has no number.
 */
function requireOwner(world: World, { email, phoneNumber }: Address): Guest {
  const guest = email
    ? findGuestByEmail(world, email)
    : digitsOf(phoneNumber) && findGuestByPhone(world, phoneNumber ?? '');
  if (!guest) throw apiError('AUTH_EMAIL_NOT_REGISTERED', 404, 'USER_NOT_FOUND');
  return guest;
}

/** The address as it stands in the account, since guests may type theirs with other capitals. */
const recipientOf = ({ details }: Guest, { email }: Address) =>
  email ? { email: details.email } : { phoneNumber: details.phoneNumber ?? '' };

function sendCode(world: World, address: Address, isAgain: boolean): string {
  const recipient = recipientOf(requireOwner(world, address), address);
  const key = recipient.email ?? recipient.phoneNumber ?? '';
  countCodeRequest(world, key);
  const pending = isAgain ? world.books.signIn.sessions.get(key) : undefined;
  if (isAgain && !pending) throw apiError('CREATE_OTP_FAILED', 400, 'There is no code to send again');
  // Sending again passes the pending session, so the session id that the app already holds goes on
  // working. A first request passes none, and the session it gets replaces the older one under
  // this key.
  const sessionId = world.oneTimeCodes.issue(recipient, pending);
  world.books.signIn.sessions.set(key, sessionId);
  return sessionId;
}

/**
 * A token from a link is passed on as the code, still to be answered at the pool; only without one
 * is a new token issued.
 */
function openChallenge({ userPools }: World, { details }: Guest, token?: string): SignInChallenge {
  const { host } = userPools;
  return {
    email: details.email,
    sessionId: host.startChallenge(details.email),
    code: token ?? host.issueSignInToken(details.email),
  };
}

function exchangeCode(world: World, { otpCode, sessionId }: ValidateOtpInput): SignInChallenge {
  // Codes for verifying a phone come from the same `oneTimeCodes`. Only sessions that `sendCode`
  // has noted may sign someone in, and a session replaced by a newer one no longer counts.
  const isSignIn = [...world.books.signIn.sessions.values()].includes(sessionId);
  const recipient = isSignIn ? world.oneTimeCodes.recipientOf(sessionId) : undefined;
  if (!recipient) throw codeExpired();
  requireRight(world.oneTimeCodes.check(sessionId, otpCode));
  const guest = requireOwner(world, recipient);
  // The code proves only the address it went to, so just that one is marked as verified.
  if (recipient.email) guest.details.emailVerified = true;
  else guest.details.phoneVerified = true;
  return openChallenge(world, guest);
}

/** Opening the link proves that the address is the guest's. */
export function mailSignInLink(world: World, email: string, subject: string): void {
  countCodeRequest(world, email);
  const token = world.userPools.host.issueSignInToken(email);
  world.books.signIn.mailedTokens.set(token, email);
  const user = Buffer.from(email).toString('base64');
  world.outbox.send({
    kind: 'email',
    to: email,
    subject,
    text: 'Open the link to go on. It is valid for 15 minutes.',
    link: `${world.appAddress}/confirm-jwt?${new URLSearchParams({ token, user })}`,
  });
}

function signUp(world: World, input: SignUpInput): { jwt: string } {
  const { email, name, country, phoneNumber, dob, zipcode, favoriteStores, wantsPromotionalEmails } = input;
  if (!name.trim()) throw apiError('SIGNUP_VALIDATION_ERROR', 400, 'Missing name');
  // The wish for promotional mail travels in `nickname` as the text `true` or `false`. An empty
  // phone number or date of birth is left out altogether.
  const attributes = {
    name: name.trim(),
    locale: country,
    nickname: String(wantsPromotionalEmails === true),
    ...(phoneNumber && { phone_number: phoneNumber }),
    ...(dob && { birthdate: dob }),
  };
  try {
    const { email: username } = world.userPools.host.signUp(email, attributes);
    const guest = findGuestByEmail(world, username);
    // The postcode and the favourite stores are not among the attributes given to the pool, so
    // they are added to the guest afterwards.
    if (guest) guest.details = { ...guest.details, zipcode, favoriteStores };
    return { jwt: world.userPools.host.issueSignInToken(username) };
  } catch (error) {
    // Only the pool's own errors become API errors; anything else is thrown on unchanged.
    if (!(error instanceof PoolError)) throw error;
    if (error.code === 'UsernameExistsException')
      throw apiError('AUTH_EMAIL_ALREADY_EXIST', 409, error.message);
    throw apiError('SIGNUP_VALIDATION_ERROR', 400, error.message);
  }
}

export const signInResolvers: MainResolvers = {
  Query: {
    signUpComplete(_root, { email }, { world }) {
      const guest = findGuestByEmail(world, email);
      // A new account counts as complete one second after its creation: at 999 ms the answer is
      // false, at 1000 ms true. An unknown e-mail gives false.
      return guest !== undefined && world.clock.now().getTime() - guest.createdAt.getTime() >= SETTING_UP_MS;
    },
  },
  Mutation: {
    signUp: (_root, { input }, { world }) => signUp(world, input),
    createOtp: (_root, { input }, { world }) => ({
      sessionId: sendCode(world, input, false),
    }),
    resendCurrentLoginOtp(_root, { input }, { world }) {
      sendCode(world, input, true);
      return true;
    },
    validateOtp: (_root, { input }, { world }) => exchangeCode(world, input),
    signInJwt(_root, { input }, { world }) {
      mailSignInLink(world, requireOwner(world, input).details.email, 'Sign in to Kelm Dallowby');
      return true;
    },
    validateSignInLink(_root, { input }, { world }) {
      const guest = requireOwner(world, input);
      // `signUp` hands its token straight to the caller, which says nothing about the mailbox.
      // Only a token that was mailed to this very address verifies it.
      if (world.books.signIn.mailedTokens.get(input.jwt) === guest.details.email)
        guest.details.emailVerified = true;
      return openChallenge(world, guest, input.jwt);
    },
  },
};
