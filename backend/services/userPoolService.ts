import { json, type Route } from '../servers/httpServer.ts';
import { type Attributes, PoolError, type PoolUser, type Tokens, type UserPool } from '../world/userPool.ts';
import type { World } from '../world/world.ts';

interface AttributeType {
  Name: string;
  Value: string;
}

/** The fields of all requests together; each action reads its own. */
interface PoolRequest {
  Username?: string;
  UserAttributes?: AttributeType[];
  AuthFlow?: string;
  AuthParameters?: Record<string, string | undefined>;
  Session?: string;
  ChallengeResponses?: Record<string, string | undefined>;
  AccessToken?: string;
  Token?: string;
}

const toAttributes = (list: AttributeType[] = []): Attributes =>
  Object.fromEntries(list.map(({ Name, Value }) => [Name, Value]));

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

function requireUser(pool: UserPool, { AccessToken }: PoolRequest): PoolUser {
  const user = pool.userOf(AccessToken, 'access');
  if (!user) throw new PoolError('NotAuthorizedException', 'Access Token has expired or been revoked');
  return user;
}

function initiateAuth(pool: UserPool, { AuthFlow, AuthParameters = {} }: PoolRequest) {
  if (AuthFlow === 'REFRESH_TOKEN_AUTH' || AuthFlow === 'REFRESH_TOKEN') {
    return authenticated(pool.refresh(AuthParameters.REFRESH_TOKEN));
  }
  if (AuthFlow !== 'CUSTOM_AUTH') {
    throw new PoolError('InvalidParameterException', `${AuthFlow} is not enabled for the client.`);
  }
  return {
    ChallengeName: 'CUSTOM_CHALLENGE',
    ChallengeParameters: { USERNAME: AuthParameters.USERNAME },
    Session: pool.startChallenge(AuthParameters.USERNAME),
  };
}

const actions: Record<string, (pool: UserPool, request: PoolRequest) => unknown> = {
  SignUp(pool, { Username, UserAttributes }) {
    const { id } = pool.signUp(Username, toAttributes(UserAttributes));
    return { UserConfirmed: true, UserSub: id };
  },
  InitiateAuth: initiateAuth,
  RespondToAuthChallenge: (pool, { Session, ChallengeResponses: { USERNAME, ANSWER } = {} }) =>
    authenticated(pool.answerChallenge(Session, USERNAME, ANSWER)),
  GetUser(pool, request) {
    const { id, attributes } = requireUser(pool, request);
    const list = Object.entries(attributes).map(([Name, Value]) => ({ Name, Value }));
    return { Username: id, UserAttributes: list };
  },
  UpdateUserAttributes(pool, request) {
    pool.updateAttributes(requireUser(pool, request), toAttributes(request.UserAttributes));
    return { CodeDeliveryDetailsList: [] };
  },
  GlobalSignOut(pool, request) {
    pool.signOut(requireUser(pool, request));
    return {};
  },
  RevokeToken(pool, { Token }) {
    pool.revoke(Token);
    return {};
  },
};

const refuse = (code: string, message: string, status = 400) => json({ __type: code, message }, status);

async function answer(pool: UserPool, { disturbances }: World, request: Request): Promise<Response> {
  const name = request.headers.get('x-amz-target')?.split('.').at(-1) ?? '';
  const failure = await disturbances.meet('userPool', name);
  if (failure) {
    const { code = 'InternalErrorException', message = code, status = failure.code ? 400 : 500 } = failure;
    return refuse(code, message, status);
  }
  const action = Object.hasOwn(actions, name) && actions[name];
  if (!action) return refuse('UnknownOperationException', `There is no action "${name}".`);
  try {
    return json(action(pool, (await request.json()) as PoolRequest));
  } catch (error) {
    if (error instanceof PoolError) return refuse(error.code, error.message);
    throw error;
  }
}

/** The identity service: POST with the action in the header `x-amz-target`, one address per pool. */
export const userPoolRoutes = (world: World): Route[] =>
  Object.values(world.userPools).map((pool) => ({
    path: `/user-pool/${pool.name}`,
    handle: (request) => answer(pool, world, request),
  }));
