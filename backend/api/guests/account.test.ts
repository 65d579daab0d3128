/*
 * Starts the backend and asks over HTTP for one guest's phone number as a visitor, as another
 * guest and as the owner. Only the owner gets it; the others get null.
 */
import { it } from 'node:test';
import { expect } from 'expect';
import { postJson } from '../../servers/postJson.ts';
import { startBackend } from '../../start.ts';

it('tells a phone number to its owner alone', async (test) => {
  const { addresses, world, stop } = await startBackend();
  test.after(stop);
  const { host } = world.userPools;
  const query = `{ userPhoneFromBraze(brazeId: "${host.find('robin@example.com')?.id}") { phone } }`;

  // Without an e-mail no token is sent. With one, the sign-in runs directly against the user pool,
  // so no code has to be read from a message.
  async function askAs(email?: string) {
    const tokens =
      email && host.answerChallenge(host.startChallenge(email), email, host.issueSignInToken(email));
    const headers = tokens ? { authorization: `Bearer ${tokens.idToken}` } : undefined;
    const { data } = await (await postJson(`${addresses.main}/graphql`, { query }, headers)).json();
    return data.userPhoneFromBraze;
  }

  expect(await askAs()).toBeNull();
  expect(await askAs('camille@example.com')).toBeNull();
  expect(await askAs('robin@example.com')).toEqual({ phone: '+14165550123' });
});
