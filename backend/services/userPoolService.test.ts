/*
 * Drives sign-up, sign-in, refreshing and sign-out through the AWS client against a running
 * backend. The helpers send one request each, and signIn chains them into a full sign-in. All
 * tests share one backend: the first one signs up the guest whom the second one signs in, so their
 * order matters.
 */
import { after, before, it } from 'node:test';
import { CognitoIdentityProvider } from '@aws-sdk/client-cognito-identity-provider';
import { expect } from 'expect';
import { type Backend, startBackend } from '../start.ts';

// Uses the real service's own client, to prove that the miniature speaks its protocol.

let backend: Backend;
let pool: CognitoIdentityProvider;
before(async () => {
  backend = await startBackend();
  // The endpoint sends the client to the backend; the region is there because the client requires
  // one, and names no real place.
  pool = new CognitoIdentityProvider({
    endpoint: `${backend.addresses.services}/user-pool`,
    region: 'local',
  });
});
after(() => backend.stop());

const email = 'nell@example.com';
const ClientId = 'hostclient';

/**
 * Turns an answer into the name of its error. A success becomes "none", so a request that wrongly
 * succeeds fails the comparison instead of passing unnoticed.
 */
const failure = (answer: Promise<unknown>) =>
  answer.then(
    () => 'none',
    ({ name }) => name,
  );
const REFUSED = 'NotAuthorizedException';

const challenge = (USERNAME = email, client = ClientId) =>
  pool.initiateAuth({ ClientId: client, AuthFlow: 'CUSTOM_AUTH', AuthParameters: { USERNAME } });

const respond = (Session: string | undefined, ANSWER: string) =>
  pool.respondToAuthChallenge({
    ClientId,
    ChallengeName: 'CUSTOM_CHALLENGE',
    Session,
    ChallengeResponses: { USERNAME: email, ANSWER },
  });

/**
 * The empty default stands in when a sign-in returned no refresh token, so the service still gets
 * a text.
 */
const refresh = (REFRESH_TOKEN = '', client = ClientId) =>
  pool.initiateAuth({ ClientId: client, AuthFlow: 'REFRESH_TOKEN_AUTH', AuthParameters: { REFRESH_TOKEN } });

async function signIn() {
  const { Session } = await challenge();
  // The answer is issued straight from the backend's world, so no message has to be read. The
  // challenge comes first, since its session must accompany the answer.
  const answer = backend.world.userPools.host.issueSignInToken(email);
  const { AccessToken = '', RefreshToken } = (await respond(Session, answer)).AuthenticationResult ?? {};
  return { Session, answer, AccessToken, RefreshToken };
}

it('takes a guest from sign-up to sign-out', async () => {
  // Spaces and capitals around the address show that it is tidied: the guest is expected under the
  // plain one.
  const account = {
    ClientId,
    Username: ` ${email.toUpperCase()} `,
    Password: 'never used',
    UserAttributes: [{ Name: 'name', Value: 'Nell' }],
  };
  const { UserSub } = await pool.signUp(account);
  expect(await failure(pool.signUp(account))).toBe('UsernameExistsException');
  expect(backend.world.guests.find(({ id }) => id === UserSub)).toMatchObject({
    details: { email, name: 'Nell' },
  });

  const { AccessToken, RefreshToken } = await signIn();
  // The middle part of the access token holds its claims as base64url JSON.
  const claims = JSON.parse(Buffer.from(AccessToken.split('.')[1], 'base64url').toString());
  expect(claims).toMatchObject({ username: UserSub, token_use: 'access' });

  await pool.updateUserAttributes({ AccessToken, UserAttributes: [{ Name: 'name', Value: 'Nell B.' }] });
  const { UserAttributes } = await pool.getUser({ AccessToken });
  expect(UserAttributes).toContainEqual({ Name: 'name', Value: 'Nell B.' });

  const fresh = await refresh(RefreshToken);
  // Signing out with the refreshed token must also end the first access token and the refresh
  // token, as the next two checks show.
  await pool.globalSignOut({ AccessToken: fresh.AuthenticationResult?.AccessToken });
  expect(await failure(refresh(RefreshToken))).toBe(REFUSED);
  expect(await failure(pool.getUser({ AccessToken }))).toBe(REFUSED);
});

it('refuses wrong, used and foreign answers, and tokens that are forged, revoked or too old', async () => {
  const { Session: used, answer, AccessToken, RefreshToken } = await signIn();
  // The same session and answer worked a moment ago, so only their reuse can cause the refusal.
  expect(await failure(respond(used, answer))).toBe(REFUSED);
  const { Session } = await challenge();
  const other = backend.world.userPools.host.issueSignInToken('robin@example.com');
  // In turn: a made-up code, an answer already used, one issued for another address, and a token
  // of the wrong kind.
  for (const guess of ['123456', answer, other, AccessToken]) {
    expect(await failure(respond(Session, guess))).toBe(REFUSED);
  }

  const [header, , signature] = AccessToken.split('.');
  // The header and signature are genuine and the expiry is far ahead, so the refusal must come
  // from the signature no longer fitting the claims.
  const claims = Buffer.from(JSON.stringify({ sub: 'x', exp: 9e9 })).toString('base64url');
  expect(await failure(pool.getUser({ AccessToken: [header, claims, signature].join('.') }))).toBe(REFUSED);
  expect(await failure(refresh(RefreshToken, 'financialclient'))).toBe(REFUSED);

  // Tokens issued from here on are too old at once, though refreshing itself still works. The
  // setting stays for the rest of the run; the last test needs no access token.
  backend.world.userPools.host.tokenSeconds = 0;
  const old = await refresh(RefreshToken);
  expect(await failure(pool.getUser({ AccessToken: old.AuthenticationResult?.AccessToken }))).toBe(REFUSED);

  await pool.revokeToken({ ClientId, Token: RefreshToken });
  expect(await failure(refresh(RefreshToken))).toBe(REFUSED);
});

it('knows no stranger, and no app that does not name its client', async () => {
  expect(await failure(challenge('nobody@example.com'))).toBe('UserNotFoundException');
  expect(await failure(challenge(email, 'other'))).toBe('ResourceNotFoundException');
  // An empty client counts as missing, which is a different error from an unknown one.
  expect(await failure(challenge(email, ''))).toBe('InvalidParameterException');
});
