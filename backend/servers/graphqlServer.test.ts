/*
 * Starts one backend for all tests and asks its GraphQL servers over HTTP. Failures are ordered
 * from the services server and met by the main one, so the tests rely on both sharing one world.
 * Ordered failures are reset after each test, lest one that nobody met strikes the next.
 */
import { createHash } from 'node:crypto';
import { after, afterEach, before, it } from 'node:test';
import { expect } from 'expect';
import { type Backend, startBackend } from '../start.ts';
import { postJson } from './postJson.ts';

let backend: Backend;
before(async () => {
  backend = await startBackend();
});
after(() => backend.stop());
afterEach(() => backend.world.disturbances.reset());

// The HTTP server answers a preflight itself, before any GraphQL, and echoes the header names
// asked for. The origin passes for its loopback host, whatever its port.
it('lets a browser send the headers of the app', async () => {
  const asked = 'authorization,content-type,x-ui-language,x-ui-region,x-session-id,x-gateway-flags';
  const { status, headers } = await fetch(`${backend.addresses.main}/graphql`, {
    method: 'OPTIONS',
    headers: {
      origin: 'http://localhost:8081',
      'access-control-request-headers': asked,
      'access-control-request-method': 'POST',
    },
  });
  expect(status).toBe(204);
  expect(Object.fromEntries(headers)).toMatchObject({
    'access-control-allow-headers': asked,
    'access-control-allow-origin': 'http://localhost:8081',
  });
});

it('answers a hash alone once its text has come along', async () => {
  const query = 'query Kind { __typename }';
  const ask = async (hash: string, text?: string) => {
    const extensions = JSON.stringify({ persistedQuery: { version: 1, sha256Hash: hash } });
    const search = new URLSearchParams(text ? { extensions, query: text } : { extensions });
    return (await fetch(`${backend.addresses.gateway}/graphql?${search}`)).json();
  };
  const hash = createHash('sha256').update(query).digest('hex');
  const notFound = { errors: [{ message: 'PersistedQueryNotFound' }] };
  const answer = { data: { __typename: 'Query' } };

  // The order matters: the third ask shows that a text refused for not fitting its hash was not
  // kept either. Only the fourth stores something, which the fifth then uses.
  expect(await ask(hash)).toMatchObject(notFound);
  expect(await ask(hash, '{ somethingElse }')).toMatchObject({ errors: [{}] });
  expect(await ask(hash)).toMatchObject(notFound);
  expect(await ask(hash, query)).toEqual(answer);
  expect(await ask(hash)).toEqual(answer);
});

it('takes a malformed question for the asker’s fault', async () => {
  // Both go thousands of brackets deep, but counting stops at the 101st open one. In the second
  // query that is the 99th square bracket, after one brace and one parenthesis.
  const queries = ['{a'.repeat(4000), `{ a(b: ${'['.repeat(4000)}`];
  const answers = queries.map((query) => postJson(`${backend.addresses.main}/graphql`, { query }));
  expect((await Promise.all(answers)).map(({ status }) => status)).toEqual([400, 400]);
});

it('reads the variables of content requests from JSON text', async () => {
  const query = 'query Find($name: String!) { __type(name: $name) { name } }';
  const variables = JSON.stringify({ name: 'Query' });
  const address = `${backend.addresses.content}/v1/graphql/kelm_ca/default`;
  const expected = { data: { __type: { name: 'Query' } } };

  // By POST the variables are a string inside the JSON body; by GET they are text in the address
  // anyway.
  const answers = [
    await postJson(address, { query, variables }),
    await fetch(`${address}?${new URLSearchParams({ query, variables })}`),
  ];
  expect(await Promise.all(answers.map((answer) => answer.json()))).toEqual([expected, expected]);
});

it('fails as asked, for the asked operation, once', async () => {
  const ask = async (name: string) => {
    const query = `query ${name} { __typename }`;
    const answer = await postJson(`${backend.addresses.main}/graphql`, { query });
    return { status: answer.status, json: await answer.json() };
  };
  const order = (failure: object) => postJson(`${backend.addresses.services}/control/failure`, failure);
  const usual = { status: 200, json: { data: { __typename: 'Query' } } };

  await order({ server: 'main', operation: 'Commit', code: 'PAYMENT_DECLINED', status: 402 });
  // Another operation must neither fail nor use up the failure that waits for Commit.
  expect(await ask('Other')).toMatchObject(usual);
  // With a code, the ordered 402 moves into the extensions and the HTTP status stays 200.
  const extensions = { code: 'PAYMENT_DECLINED', statusCode: 402 };
  expect(await ask('Commit')).toMatchObject({ status: 200, json: { errors: [{ extensions }] } });
  expect(await ask('Commit')).toMatchObject(usual);

  // Without a code, the ordered status becomes the HTTP status itself.
  await order({ status: 503 });
  expect(await ask('Commit')).toMatchObject({ status: 503 });
});
