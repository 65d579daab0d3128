/** @jest-environment node */
import { createHash } from 'node:crypto';
import { type Backend, startBackend } from '../start.ts';
import { send } from './send.ts';

let backend: Backend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());
afterEach(() => backend.world.disturbances.reset());

it('lets a browser send the headers of the app', async () => {
  const asked = 'authorization,content-type,x-ui-language,x-ui-region,x-session-id,x-gateway-flags';
  const { status, headers } = await send(`${backend.addresses.main}/graphql`, {
    method: 'OPTIONS',
    headers: { 'access-control-request-headers': asked, 'access-control-request-method': 'POST' },
  });
  expect(status).toBe(204);
  expect(headers).toMatchObject({
    'access-control-allow-headers': asked,
    'access-control-allow-origin': '*',
  });
});

it('answers a hash alone once its text has come along', async () => {
  const query = 'query Kind { __typename }';
  const ask = async (hash: string, text?: string) => {
    const extensions = JSON.stringify({ persistedQuery: { version: 1, sha256Hash: hash } });
    const search = new URLSearchParams(text ? { extensions, query: text } : { extensions });
    return (await send(`${backend.addresses.gateway}/graphql?${search}`)).json;
  };
  const hash = createHash('sha256').update(query).digest('hex');
  const notFound = { errors: [{ message: 'PersistedQueryNotFound' }] };
  const answer = { data: { __typename: 'Query' } };

  expect(await ask(hash)).toMatchObject(notFound);
  expect(await ask(hash, '{ somethingElse }')).toMatchObject({ errors: [{}] });
  expect(await ask(hash)).toMatchObject(notFound);
  expect(await ask(hash, query)).toEqual(answer);
  expect(await ask(hash)).toEqual(answer);
});

it('reads the variables of content requests from JSON text', async () => {
  const query = 'query Find($name: String!) { __type(name: $name) { name } }';
  const variables = JSON.stringify({ name: 'Query' });
  const address = `${backend.addresses.content}/v1/graphql/kelm_ca/default`;
  const expected = { data: { __type: { name: 'Query' } } };

  expect((await send(address, { body: { query, variables } })).json).toEqual(expected);
  expect((await send(`${address}?${new URLSearchParams({ query, variables })}`)).json).toEqual(expected);
});

it('fails as asked, for the asked operation, once', async () => {
  const ask = (name: string) =>
    send(`${backend.addresses.main}/graphql`, { body: { query: `query ${name} { __typename }` } });
  const order = (body: object) => send(`${backend.addresses.services}/control/failure`, { body });
  const usual = { status: 200, json: { data: { __typename: 'Query' } } };

  await order({ server: 'main', operation: 'Commit', code: 'PAYMENT_DECLINED', status: 402 });
  expect(await ask('Other')).toMatchObject(usual);
  const extensions = { code: 'PAYMENT_DECLINED', statusCode: 402 };
  expect(await ask('Commit')).toMatchObject({ status: 200, json: { errors: [{ extensions }] } });
  expect(await ask('Commit')).toMatchObject(usual);

  await order({ status: 503 });
  expect(await ask('Commit')).toMatchObject({ status: 503 });
});
