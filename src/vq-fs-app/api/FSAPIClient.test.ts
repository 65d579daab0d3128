/*
 * Checks what callers rely on: which tokens and headers go out, how answers are cleaned and what
 * an error reveals. Tests with `clientAnswering` replace only the axios adapter, so the client's
 * real interceptors run and `sent` holds the requests as axios would send them. The path test
 * spies on the shared `FSAPIClient`, which `call` uses, and the `sendOnce` tests fake the server's
 * word on what became of a request.
 */
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { fakeApi, refusal } from '../testing/fakeApi';
import { accepted, isClientError } from './answers';
import { getAgreement } from './customer/agreement';
import { getNotification } from './customer/notification';
import { createFSAPIClient, FSAPIClient } from './FSAPIClient';
import { OutcomeUnknownError, sendOnce } from './sendOnce';
import { requestTable } from './table/endpoint';

// Puts back the axios adapter, which is global, and the spy on `FSAPIClient.get`.
afterEach(() => jest.restoreAllMocks());

/** Good for hours by the phone's clock. */
const tokenOf = (sub: string, id = '') =>
  `x.${btoa(JSON.stringify({ sub, id, exp: Date.now() / 1000 + 9999 }))}.x`;

/** A client whose requests end here, with that status. */
function clientAnswering(status: number, data: unknown = '') {
  const sent: InternalAxiosRequestConfig[] = [];
  // Must come before `createFSAPIClient`, because `axios.create` takes over the defaults as they
  // are at that moment.
  jest.replaceProperty(axios.defaults, 'adapter', async (config: InternalAxiosRequestConfig) => {
    sent.push(config);
    const response = { status, data, config, statusText: '', headers: {} };
    if (status < 300) return response;
    // Axios leaves it to the adapter to reject a bad status, so this one has to throw by itself.
    throw new AxiosError(`Request failed with status code ${status}`, undefined, config, {}, response);
  });
  const client = createFSAPIClient();
  client.setBaseUrl('https://bank.example/api/');
  return { client, sent };
}

it('sends the headers and tokens that are set when a request starts', async () => {
  const { client, sent } = clientAnswering(204);
  client.setHeader('fs-app-version', '1.0');
  client.setOrvoToken('host');
  client.setFsToken('pool');
  // Not awaited yet: `send` reads both tokens before its first pause, so clearing them on the next
  // lines can't affect this request. The later `get` finds them cleared and carries neither.
  const first = client.post('/user', {}, { requestId: 'one' });
  client.setOrvoToken('');
  client.setFsToken('');
  expect(await first).toEqual({ status: 204, data: undefined });
  await client.get('/user');

  expect(axios.getUri(sent[0])).toBe('https://bank.example/api/user');
  const tokens = { 'vq-auth-token': 'host', authorization: 'Bearer pool' };
  expect(sent[0].headers).toMatchObject({ ...tokens, 'fs-app-version': '1.0', 'x-request-id': 'one' });
  expect(Object.keys(tokens).filter((name) => sent[1].headers.has(name))).toEqual([]);
});

it('drops what is null, and hands bytes on', async () => {
  // A buffer is no plain object to `withoutNulls`. If it were rebuilt from its entries, it would
  // come out as an empty object.
  const bytes = new ArrayBuffer(2);
  const row = { id: 'a', points: null, places: [{ name: 'Bakery', logo: null }], isNew: false, bytes };
  const { client } = clientAnswering(200, [row]);
  expect((await client.get('/rows'))?.data).toEqual([
    { id: 'a', places: [{ name: 'Bakery' }], isNew: false, bytes },
  ]);
});

it('asks what became of a payment whose answer can’t be read', async () => {
  // Axios can't parse this half answer and leaves it as text. The client then throws an error
  // without a `response`, although the status was 200, and `sendOnce` asks for the outcome instead
  // of taking the payment as failed.
  const { client } = clientAnswering(200, '{"transactionId":"a');
  await expect(client.get('/accounts')).rejects.toMatchObject({ path: '/accounts', response: undefined });
  fakeApi()(requestTable.resolveRequest, () => ({ carriedOut: true, answer: 'paid' }));
  expect(await sendOnce('one', () => client.post('/p2p/transfers'))).toBe('paid');
});

// A renewed token is taken only if its `sub` equals that of the held one. So `robin` replaces
// `robin`, `camille` is ignored, and a renewal that rejects leaves the held token in use.
it.each([
  ['the token that its session holds now, whatever the phone’s clock says', tokenOf('robin'), true],
  ['no other guest’s token', tokenOf('camille'), false],
  ['the old token when no other can be had', undefined, false],
])('sends %s', async (_, offered, isTaken) => {
  const { client, sent } = clientAnswering(200);
  // The `id` makes this token differ from the offered one with the same `sub`, so the test can
  // tell which was sent.
  const held = tokenOf('robin', 'old');
  client.setOrvoToken(held);
  client.setTokenRenewal(async () => offered ?? Promise.reject(new Error('Offline')));
  await client.get('/user');
  expect(sent[0].headers['vq-auth-token']).toBe(isTaken ? offered : held);
  // Locked, though the pool still has a session.
  expect(sent[0].headers.has('authorization')).toBe(false);
});

it('fails with the status and the body, and with nothing that was sent', async () => {
  const { client } = clientAnswering(404, { message: 'No such user' });
  client.setOrvoToken('secret-token');
  // Catching turns the rejection into a value, so that several checks can look at the same error.
  const error = await client.post('/user', { password: 'secret-password' }).catch((thrown) => thrown);
  expect(isClientError(error)).toBe(true);
  expect(error).toMatchObject({
    message: 'Request failed with status code 404',
    response: { status: 404, data: { message: 'No such user' } },
  });
  // An Axios error would bring its config along here, with the token header and the password.
  // `toClientError` copies only the path, the method and the answer.
  expect(JSON.stringify(error)).not.toContain('secret');
});

it('lets an interceptor settle a refusal, which still does not count as accepted', async () => {
  const { client } = clientAnswering(403, { accountFlag: 'CLOSED' });
  // Response interceptors run in the order they were added, so this one receives the client's own
  // error, already converted, and its return value settles the call.
  client.interceptors.response.use(
    (response) => response,
    (error) => error.response,
  );
  expect(await client.get('/accounts')).toEqual({ status: 403, data: { accountFlag: 'CLOSED' } });
  await expect(accepted(client.get('/accounts'))).rejects.toThrow('status code 403');
  // A call that resolves without any answer is treated as a 403.
  await expect(accepted(Promise.resolve(undefined))).rejects.toThrow('status code 403');
});

it('builds paths in which an id stays one segment', async () => {
  const get = jest.spyOn(FSAPIClient, 'get').mockResolvedValue(undefined);
  await Promise.all([
    getAgreement('CREDIT_CARDHOLDER_DISCLOSURE'),
    getNotification('a-1'),
    getNotification('../user'),
  ]);
  // Encoding turns the slash into `%2F`, so `../user` remains one segment below `/notifications`
  // and can't climb to `/user`.
  expect(get.mock.calls.map(([path]) => path)).toEqual([
    '/agreements?types=CREDIT_CARDHOLDER_DISCLOSURE',
    '/notifications/a-1',
    '/notifications/..%2Fuser',
  ]);
});

describe('sendOnce', () => {
  const failingWith = (status: number) => sendOnce('one', () => Promise.reject(refusal(status)));

  // Covers the three results of asking after a 504: carried out gives the stored answer, not
  // carried out gives the original error, and a failed enquiry gives `OutcomeUnknownError`.
  it('asks what happened when the answer is lost', async () => {
    const resolve = fakeApi()(requestTable.resolveRequest, () => ({ carriedOut: true, answer: 'paid' }));
    expect(await failingWith(504)).toBe('paid');
    resolve.mockReturnValue({ carriedOut: false });
    await expect(failingWith(504)).rejects.toThrow('status code 504');
    resolve.mockRejectedValue(refusal(500) as never);
    await expect(failingWith(504)).rejects.toThrow(OutcomeUnknownError);
  });

  it('believes a refusal', async () => {
    // If `sendOnce` asked here, it would be told that the request was carried out. The 422 must
    // win without asking.
    const resolve = fakeApi()(requestTable.resolveRequest, () => ({ carriedOut: true }));
    await expect(failingWith(422)).rejects.toThrow('status code 422');
    expect(resolve).not.toHaveBeenCalled();
  });
});
