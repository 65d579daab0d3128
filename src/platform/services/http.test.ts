/*
 * Exercises the request helpers with a mocked `fetch` that hangs, stalls, refuses or answers with
 * text that isn't JSON. What matters is which error the caller gets, since a timeout, an abort and
 * a lost connection are told apart by it.
 */
import { fetchInTime, isTimeout, requestJson } from './http';

/** Like a phone's `fetch`, which rejects without the reason for the abort. */
const fetchForever = (_: unknown, { signal }: RequestInit = {}) =>
  new Promise<Response>((_resolve, reject) => {
    const stop = () => reject(new DOMException('Aborted', 'AbortError'));
    // A signal that has already aborted fires no further event, so without this check the promise
    // would never settle.
    if (signal?.aborted) stop();
    signal?.addEventListener('abort', stop);
  });

const fetch = jest.spyOn(globalThis, 'fetch');

it.each([
  ['a service that does not answer', { timeoutMs: 0 }, { name: 'TimeoutError' }],
  ['a caller who has left', { signal: AbortSignal.abort() }, { name: 'AbortError' }],
])('tells of %s', async (_, request, failure) => {
  fetch.mockImplementationOnce(fetchForever);
  await expect(requestJson('http://service/path', request)).rejects.toMatchObject(failure);
});

it('rejects with what a refusing service says', async () => {
  fetch.mockResolvedValueOnce(new Response('{"code":"TAKEN"}', { status: 409 }));
  await expect(requestJson('http://service/path')).rejects.toMatchObject({
    status: 409,
    body: { code: 'TAKEN' },
  });
});

// Neither text parses, the first because it is cut off. The body then stays a string, which is
// rejected even with status 200.
it.each(['{"AuthenticationResult":{"Acc', '<html>Sorry</html>'])('takes %s for no record', async (text) => {
  fetch.mockResolvedValueOnce(new Response(text));
  await expect(requestJson('http://service/path')).rejects.toMatchObject({ status: 200, body: text });
});

/** The head of an answer comes, its body doesn't. */
const stallHalfway: typeof globalThis.fetch = async (url, options) =>
  new Response(
    new ReadableStream({ start: (body) => void fetchForever(url, options).catch((end) => body.error(end)) }),
  );

it.each([
  ['hangs', fetchForever],
  ['stops in the middle of its answer', stallHalfway],
])('gives up on a server that %s', async (_, answer) => {
  jest.useFakeTimers();
  fetch.mockImplementationOnce(answer);
  // Caught at once, because the rejection comes while the timers advance, before anything awaits
  // it.
  const outcome = fetchInTime('http://service/graphql').catch((error) => error);
  // Long enough for both cases: 15 seconds without a head, or 60 seconds for the body once the
  // head is there.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await outcome).toMatchObject({ name: 'TimeoutError' });
  jest.useRealTimers();
});

it('takes an answer that the phone has slept through for a lost connection', async () => {
  jest.useFakeTimers();
  fetch.mockImplementationOnce(fetchForever);
  const outcome = fetchInTime('http://service/graphql').catch((error) => error);
  // Moves the clock by an hour without firing timers. The 15-second timer then finds itself
  // 3,600,000 ms late, far over the 5000 allowed, and reports a lost connection.
  jest.setSystemTime(Date.now() + 3_600_000);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(isTimeout(await outcome)).toBe(false);
  jest.useRealTimers();
});
