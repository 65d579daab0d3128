import { after, before, describe, it } from 'node:test';
import { expect } from 'expect';
import { postJson } from '../servers/postJson.ts';
import { type Backend, startBackend } from '../start.ts';

let backend: Backend;
before(async () => {
  backend = await startBackend();
});
after(() => backend.stop());

const read = (path: string) => fetch(backend.addresses.services + path);
const post = (path: string, body: object, headers?: Record<string, string>) =>
  postJson(backend.addresses.services + path, body, headers);

interface PoolAnswer {
  UserSub: string;
  Session: string;
  UserAttributes: object[];
  AuthenticationResult: { AccessToken: string; RefreshToken: string };
}

interface FlagAnswer {
  version: number;
  flags: Record<string, unknown>;
}

describe('the user pool', () => {
  const email = 'nell@example.com';
  const ask = async (action: string, request: object, pool = 'host'): Promise<PoolAnswer> =>
    (await post(`/user-pool/${pool}`, request, { 'x-amz-target': `Pool.${action}` })).json();

  const signIn = async () => {
    const { Session } = await ask('InitiateAuth', {
      AuthFlow: 'CUSTOM_AUTH',
      AuthParameters: { USERNAME: email },
    });
    const ANSWER = backend.world.userPools.host.issueSignInToken(email);
    const answer = { Session, ChallengeResponses: { USERNAME: email, ANSWER } };
    const { AuthenticationResult: tokens } = await ask('RespondToAuthChallenge', answer);
    return { answer, tokens };
  };

  const refresh = (REFRESH_TOKEN: string) =>
    ask('InitiateAuth', { AuthFlow: 'REFRESH_TOKEN_AUTH', AuthParameters: { REFRESH_TOKEN } });

  it('takes a guest from sign-up to sign-out', async () => {
    const account = {
      Username: ` ${email.toUpperCase()} `,
      UserAttributes: [{ Name: 'name', Value: 'Nell' }],
    };
    const { UserSub } = await ask('SignUp', account);
    expect(await ask('SignUp', account)).toMatchObject({ __type: 'UsernameExistsException' });
    expect(backend.world.guests.find(({ id }) => id === UserSub)).toMatchObject({
      details: { email, name: 'Nell' },
    });

    const { tokens } = await signIn();
    const claims = JSON.parse(Buffer.from(tokens.AccessToken.split('.')[1], 'base64url').toString());
    expect(claims).toMatchObject({ username: UserSub, token_use: 'access' });

    const { AccessToken } = tokens;
    await ask('UpdateUserAttributes', { AccessToken, UserAttributes: [{ Name: 'name', Value: 'Nell B.' }] });
    const { UserAttributes } = await ask('GetUser', { AccessToken });
    expect(UserAttributes).toContainEqual({ Name: 'name', Value: 'Nell B.' });

    const { AuthenticationResult: fresh } = await refresh(tokens.RefreshToken);
    expect(await ask('GlobalSignOut', { AccessToken: fresh.AccessToken })).toEqual({});
    const refused = { __type: 'NotAuthorizedException' };
    expect(await refresh(tokens.RefreshToken)).toMatchObject(refused);
    expect(await ask('GetUser', { AccessToken })).toMatchObject(refused);
  });

  it('refuses wrong, used and foreign answers, and tokens that are forged or too old', async () => {
    const refused = { __type: 'NotAuthorizedException' };
    const { answer, tokens } = await signIn();
    expect(await ask('RespondToAuthChallenge', answer)).toMatchObject(refused);
    const { Session } = await ask('InitiateAuth', {
      AuthFlow: 'CUSTOM_AUTH',
      AuthParameters: { USERNAME: email },
    });
    const other = backend.world.userPools.host.issueSignInToken('robin@example.com');
    for (const ANSWER of ['123456', answer.ChallengeResponses.ANSWER, other, tokens.AccessToken]) {
      const guess = { Session, ChallengeResponses: { USERNAME: email, ANSWER } };
      expect(await ask('RespondToAuthChallenge', guess)).toMatchObject(refused);
    }

    const [header, , signature] = tokens.AccessToken.split('.');
    const claims = Buffer.from(JSON.stringify({ sub: 'x', exp: 9e9 })).toString('base64url');
    expect(await ask('GetUser', { AccessToken: [header, claims, signature].join('.') })).toMatchObject(
      refused,
    );
    expect(await ask('GetUser', { AccessToken: tokens.AccessToken }, 'financial')).toMatchObject(refused);

    backend.world.userPools.host.tokenSeconds = 0;
    const { AuthenticationResult: old } = await refresh(tokens.RefreshToken);
    expect(await ask('GetUser', { AccessToken: old.AccessToken })).toMatchObject(refused);
  });

  it('knows no stranger', async () => {
    const request = { AuthFlow: 'CUSTOM_AUTH', AuthParameters: { USERNAME: 'nobody@example.com' } };
    expect(await ask('InitiateAuth', request)).toMatchObject({ __type: 'UserNotFoundException' });
  });
});

it('tells a waiting app that a flag was switched', async () => {
  const ask = async (search = ''): Promise<FlagAnswer> =>
    (await post(`/flags${search}`, { key: 'a guest' })).json();
  const { version, flags } = await ask();
  expect(flags['enable-ordering']).toBe(true);
  const waiting = ask(`?since=${version}`);
  await post('/control/flag', { key: 'enable-ordering', value: false });
  expect((await waiting).flags['enable-ordering']).toBe(false);
});

it('shows codes and messages without letting them act on the page', async () => {
  const { outbox } = backend.world;
  outbox.send({ kind: 'email', to: 'a@b.co', text: '<script>alert(1)</script>', code: '042042' });
  expect(await (await read('/outbox.json')).json()).toMatchObject([{ to: 'a@b.co', code: '042042' }]);
  const page = await (await read('/outbox')).text();
  expect(page).toContain('042042');
  expect(page).not.toContain('<script>');
});

it('keeps what the app reports, in order, until the world is reset', async () => {
  await post('/collect/analytics', [{ name: 'first' }, { name: 'second' }]);
  await post('/collect/analytics', { name: 'third' });
  const readAll = async () => (await read('/collect/analytics')).json();
  const all = [{ name: 'first' }, { name: 'second' }, { name: 'third' }];
  expect(await readAll()).toEqual(all);
  await post('/control/reset', {});
  expect(await readAll()).toEqual([]);
});

it('says what is wrong with an order that makes no sense', async () => {
  expect((await post('/control/store', { number: '1', offline: true })).status).toBe(400);
  expect((await post('/control/failure', { server: 'kitchen' })).status).toBe(400);
  expect((await post('/control/sing', {})).status).toBe(404);
});

it('has content cards whose pictures are there, and a page of them', async () => {
  const cards: { image: string }[] = await (await read('/collect/marketing/content-cards?user=')).json();
  const pictures = await Promise.all(cards.map(({ image }) => fetch(image)));
  expect(pictures.map(({ status }) => status)).toEqual(cards.map(() => 200));
  expect(cards).toContainEqual(expect.objectContaining({ type: 'Classic', title: 'Cold foam is back' }));
  const page = await (await read('/collect/marketing/content-cards?user=&view=page')).text();
  expect(page).toContain('Cold foam is back');
});
