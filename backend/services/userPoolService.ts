/*
 * Speaks the JSON protocol of Amazon Cognito for several user pools behind one address. A
 * request's header names the action; the body is checked, the pool is found from the client or
 * token, and the action's result becomes the answer. Pools come in two kinds: a PasswordPool signs
 * in with passwords and sends codes, while the others sign in through a custom challenge, and each
 * kind refuses what belongs to the other. Refusals are thrown as PoolError anywhere below and
 * turned into responses in one place.
 */
import { PasswordPool } from '../financial/members/passwordPool.ts';
import { isRecord, json, type Route, readRecord } from '../servers/httpServer.ts';
import {
  type Attributes,
  PoolError,
  type PoolUser,
  type Tokens,
  type UserPool,
} from '../world/sign-in/userPool.ts';
import type { World } from '../world/world.ts';

/**
 * The protocol carries attributes as a list of such pairs, while the pools keep them as one
 * object.
 */
interface AttributeType {
  Name: string;
  Value: string;
}

/** The fields of all requests together; each action reads its own. */
interface PoolRequest {
  ClientId?: string;
  Username?: string;
  Password?: string;
  ChallengeName?: string;
  UserAttributes?: AttributeType[];
  AuthFlow?: string;
  AuthParameters?: Record<string, string | undefined>;
  Session?: string;
  ChallengeResponses?: Record<string, string | undefined>;
  AccessToken?: string;
  Token?: string;
  AttributeName?: string;
  Code?: string;
  ConfirmationCode?: string;
  PreviousPassword?: string;
  ProposedPassword?: string;
}

/**
 * If a name occurs twice, the last value wins.
 */
const toAttributes = (list: AttributeType[] = []): Attributes =>
  Object.fromEntries(list.map(({ Name, Value }) => [Name, Value]));

/**
 * Shared by every way of signing in, so a password, a challenge and a refresh all give an answer
 * of the same shape.
 */
const authenticated = ({ accessToken, idToken, refreshToken, expiresIn }: Tokens) => ({
  ChallengeParameters: {},
  AuthenticationResult: {
    AccessToken: accessToken,
    IdToken: idToken,
    RefreshToken: refreshToken,
    ExpiresIn: expiresIn,
    TokenType: 'Bearer',
  },
});

/**
 * Asks for an access token in particular, so that another kind of token does not pass for one.
 */
function requireUser(pool: UserPool, { AccessToken }: PoolRequest): PoolUser {
  const user = pool.userOf(AccessToken, 'access');
  if (!user) throw new PoolError('NotAuthorizedException', 'Access Token has expired or been revoked');
  return user;
}

function initiateAuth(pool: UserPool, { AuthFlow, AuthParameters = {} }: PoolRequest) {
  // Refreshing comes first because both kinds of pool allow it, under either of its two names.
  if (AuthFlow === 'REFRESH_TOKEN_AUTH' || AuthFlow === 'REFRESH_TOKEN') {
    return authenticated(pool.refresh(AuthParameters.REFRESH_TOKEN));
  }
  if (pool instanceof PasswordPool && AuthFlow === 'USER_PASSWORD_AUTH') {
    return authenticated(pool.signIn(AuthParameters.USERNAME, AuthParameters.PASSWORD));
  }
  // By now a password pool has asked for an unsupported flow, and any other pool may only use the
  // custom challenge.
  if (pool instanceof PasswordPool || AuthFlow !== 'CUSTOM_AUTH') {
    throw new PoolError('InvalidParameterException', `${AuthFlow} is not enabled for the client.`);
  }
  // The client must send this session back with RespondToAuthChallenge, together with the answer.
  return {
    ChallengeName: 'CUSTOM_CHALLENGE',
    ChallengeParameters: { USERNAME: AuthParameters.USERNAME },
    Session: pool.startChallenge(AuthParameters.USERNAME),
  };
}

const notEnabled = () => new PoolError('NotAuthorizedException', 'This is not enabled for the client.');

/**
 * Returns the same pool under its narrower type, which gives callers the password methods, or
 * throws for pools that have none.
 */
function withPasswords(pool: UserPool): PasswordPool {
  if (pool instanceof PasswordPool) return pool;
  throw notEnabled();
}

/** The financial pool's users and their addresses are the bank's to create and change. */
function refuseWithPasswords(pool: UserPool) {
  if (pool instanceof PasswordPool) throw notEnabled();
}

/**
 * For requests from somebody not signed in, who can only give a name.
 */
function namedUser(pool: UserPool, { Username }: PoolRequest): PoolUser {
  const user = pool.findById(Username);
  if (!user) throw new PoolError('UserNotFoundException', 'User does not exist.');
  return user;
}

/**
 * Narrows the name to the two attributes that have an address to which a code can go.
 */
function readAttributeName({ AttributeName }: PoolRequest) {
  if (AttributeName === 'email' || AttributeName === 'phone_number') return AttributeName;
  throw new PoolError('InvalidParameterException', 'Only email and phone_number can be verified.');
}

function sendCode(pool: UserPool, user: PoolUser, name: 'email' | 'phone_number', isForPassword = false) {
  const address = user.attributes[name];
  if (!address) throw new PoolError('InvalidParameterException', `The user has no ${name}.`);
  const isEmail = name === 'email';
  const recipient = isEmail ? { email: address } : { phoneNumber: address };
  // The second argument says what the code is for: a new password, or the attribute being
  // verified. Pools without passwords are refused here.
  withPasswords(pool).sendCode(user, isForPassword ? 'password' : name, recipient);
  return {
    CodeDeliveryDetails: {
      AttributeName: name,
      DeliveryMedium: isEmail ? 'EMAIL' : 'SMS',
      Destination: isEmail ? address.replace(/^(.)[^@]*/, '$1***') : address.replace(/\d(?=\d{4})/g, '*'),
    },
  };
}

/**
 * The keys are the action names of the protocol. Results are not awaited by the caller, so an
 * action must return its value directly and throw its PoolError at once.
 */
const actions: Record<string, (pool: UserPool, request: PoolRequest) => unknown> = {
  // The password is demanded by requiredFields but plays no part here. The user counts as
  // confirmed immediately, so no confirmation step follows.
  SignUp(pool, { Username, UserAttributes }) {
    refuseWithPasswords(pool);
    const { id } = pool.signUp(Username, toAttributes(UserAttributes));
    return { UserConfirmed: true, UserSub: id };
  },
  InitiateAuth: initiateAuth,
  // The empty default lets a request without responses reach the pool, which then gets undefined
  // for both.
  RespondToAuthChallenge: (pool, { Session, ChallengeResponses: { USERNAME, ANSWER } = {} }) =>
    authenticated(pool.answerChallenge(Session, USERNAME, ANSWER)),
  // The user name returned is the pool's id for the user, not the address given at sign-up.
  GetUser(pool, request) {
    const { id, attributes } = requireUser(pool, request);
    const list = Object.entries(attributes).map(([Name, Value]) => ({ Name, Value }));
    return { Username: id, UserAttributes: list };
  },
  // The kind of pool is checked before the token. The empty list tells the client that no codes
  // were sent.
  UpdateUserAttributes(pool, request) {
    refuseWithPasswords(pool);
    pool.updateAttributes(requireUser(pool, request), toAttributes(request.UserAttributes));
    return { CodeDeliveryDetailsList: [] };
  },
  GlobalSignOut(pool, request) {
    pool.signOut(requireUser(pool, request));
    return {};
  },
  // Needs no access token; the client id finds the pool.
  RevokeToken(pool, { Token }) {
    pool.revoke(Token);
    return {};
  },
  GetUserAttributeVerificationCode: (pool, request) =>
    sendCode(pool, requireUser(pool, request), readAttributeName(request)),
  VerifyUserAttribute(pool, request) {
    const user = requireUser(pool, request);
    withPasswords(pool).verifyAttribute(user, readAttributeName(request), request.Code);
    return {};
  },
  ChangePassword(pool, request) {
    const user = requireUser(pool, request);
    withPasswords(pool).changePassword(user, request.PreviousPassword, request.ProposedPassword);
    return {};
  },
  // Attributes are texts, so the flag is compared with "true". The code goes to the phone only if
  // its number is verified, and otherwise to the email address.
  ForgotPassword(pool, request) {
    const user = namedUser(withPasswords(pool), request);
    return sendCode(
      pool,
      user,
      user.attributes.phone_number_verified === 'true' ? 'phone_number' : 'email',
      true,
    );
  },
  // Password is the new one here, and the code is the one that ForgotPassword sent.
  ConfirmForgotPassword(pool, request) {
    withPasswords(pool).resetPassword(namedUser(pool, request), request.ConfirmationCode, request.Password);
    return {};
  },
};

const textFields = [
  'ClientId',
  'Username',
  'Password',
  'AuthFlow',
  'Session',
  'AccessToken',
  'Token',
  'Code',
  'ConfirmationCode',
  'PreviousPassword',
  'ProposedPassword',
];

/** What the real service demands of each action. */
const requiredFields: Record<string, (keyof PoolRequest)[]> = {
  SignUp: ['ClientId', 'Username', 'Password'],
  InitiateAuth: ['ClientId', 'AuthFlow'],
  RespondToAuthChallenge: ['ClientId', 'ChallengeName'],
  GetUser: ['AccessToken'],
  UpdateUserAttributes: ['AccessToken', 'UserAttributes'],
  GlobalSignOut: ['AccessToken'],
  RevokeToken: ['ClientId', 'Token'],
  ForgotPassword: ['ClientId', 'Username'],
  ConfirmForgotPassword: ['ClientId', 'Username', 'ConfirmationCode', 'Password'],
};

/**
 * Absent fields pass, because whether a field is required is checked separately.
 */
const isText = (value: unknown) => value === undefined || typeof value === 'string';
const holdsTexts = (value: unknown = {}) => isRecord(value) && Object.values(value).every(isText);

/**
 * Types are checked before presence, so a field of the wrong type gives SerializationException
 * even when another is missing. After that the body can be read as a PoolRequest.
 */
function checkRequest(action: string, body: Record<string, unknown>): PoolRequest {
  const { UserAttributes = [], AuthParameters, ChallengeResponses } = body;
  const isWellFormed =
    textFields.every((name) => isText(body[name])) &&
    Array.isArray(UserAttributes) &&
    [AuthParameters, ChallengeResponses, ...UserAttributes].every((value) => holdsTexts(value));
  if (!isWellFormed) throw new PoolError('SerializationException', 'A member has the wrong type.');
  // An empty text counts as missing, but an empty list does not. Only the first missing field is
  // named, and actions without an entry skip this check.
  const missing = requiredFields[action]?.find((name) => !body[name]);
  if (missing) throw new PoolError('InvalidParameterException', `${missing} must not be null.`);
  return body;
}

/** All pools share one address: the app client or the access token tells which one is meant. */
function findPool({ userPools }: World, { ClientId, AccessToken }: PoolRequest): UserPool {
  const pools = Object.values(userPools);
  // If no pool knows the token, the host pool is used, so that the action itself refuses the token
  // with the usual error.
  if (!ClientId) return pools.find((pool) => pool.userOf(AccessToken)) ?? userPools.host;
  const pool = pools.find(({ clientId }) => clientId === ClientId);
  if (!pool) throw new PoolError('ResourceNotFoundException', `User pool client ${ClientId} does not exist.`);
  return pool;
}

/**
 * The client library takes the name of its error from __type.
 */
const refuse = (code: string, message: string, status = 400) => json({ __type: code, message }, status);

async function answer(world: World, request: Request): Promise<Response> {
  // The action follows the last dot of the header, as in
  // "AWSCognitoIdentityProviderService.SignUp". Without the header the name is empty and matches
  // no action.
  const name = request.headers.get('x-amz-target')?.split('.').at(-1) ?? '';
  // Planned failures come before everything else, so they also strike requests that would have
  // been refused.
  const failure = await world.disturbances.meet('userPool', name);
  if (failure) {
    // Each default builds on the one before: a failure without details gives 500 and
    // InternalErrorException, while one with just a code gives 400 with that code as its message.
    const { code = 'InternalErrorException', message = code, status = failure.code ? 400 : 500 } = failure;
    return refuse(code, message, status);
  }
  // Only the object's own keys count, so a name such as "toString" is not taken for an action.
  const action = Object.hasOwn(actions, name) && actions[name];
  if (!action) return refuse('UnknownOperationException', `There is no action "${name}".`);
  try {
    const body = checkRequest(name, await readRecord(request));
    return json(action(findPool(world, body), body));
  } catch (error) {
    // Only expected refusals become answers; any other error is passed on to the caller.
    if (error instanceof PoolError) return refuse(error.code, error.message);
    throw error;
  }
}

/** The identity service: POST with the action in the header `x-amz-target`. */
export const userPoolRoutes = (world: World): Route[] => [
  { path: /^\/user-pool\/?$/, handle: (request) => answer(world, request) },
];
