/*
 * Runs networkFetch against a spied global fetch and checks what is sent, when a request is
 * repeated and which error the caller ends up with. The tests share one base request, which is
 * connected and accepts whatever comes; each spreads it and changes only what it is about.
 */
import { isConnectionError, networkFetch } from './networkFetch';

const fetch = jest.spyOn(globalThis, 'fetch');
const request = { connection: { connected: true, connectionType: 'wifi' }, body: {}, read: () => true };

it('sends the caller’s content type in place of its own', async () => {
  fetch.mockResolvedValueOnce(new Response('{}'));
  await networkFetch('http://api', { ...request, headers: { 'Content-Type': 'text/plain' } });
  expect(new Headers(fetch.mock.lastCall?.[1]?.headers).get('content-type')).toBe('text/plain');
});

it('asks again after half an answer', async () => {
  // The first body breaks off inside the JSON, which is no timeout, so mayPass allows the one
  // retry and the second body is read whole.
  fetch
    .mockResolvedValueOnce(new Response('{"result":['))
    .mockResolvedValueOnce(new Response('{"result":[]}'));
  const read = (answer: unknown) => answer;
  expect(await networkFetch('http://api', { ...request, read, maxRetries: 1 })).toEqual({ result: [] });
});

it('lets the caller word a lost connection, which stays recognisable', async () => {
  fetch.mockRejectedValueOnce(new TypeError('offline'));
  const own = new Error('No tiers');
  const fail = () => {
    throw own;
  };
  await expect(networkFetch('http://api', { ...request, catch: fail })).rejects.toBe(own);
  // The mark is put on the caller's own object, so both its identity and the mark hold.
  expect(isConnectionError(own)).toBe(true);
});

it('asks a silent server once', async () => {
  // The reset clears the calls of earlier tests, which the count below would include. Every call
  // is rejected, so a retry would show up as a second one.
  fetch.mockReset().mockRejectedValue(Object.assign(new Error(), { name: 'TimeoutError' }));
  const failure = await networkFetch('http://api', { ...request, maxRetries: 3 }).catch((error) => error);
  expect(isConnectionError(failure)).toBe(true);
  expect(fetch).toHaveBeenCalledTimes(1);
});
