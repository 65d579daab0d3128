/*
 * Lets one request fail and reads the body of the next, to see which records survived. Calling
 * `flush` directly avoids waiting for the timer.
 */
import { createCollector } from './collector';

const fetch = jest.spyOn(globalThis, 'fetch');

it.each([
  ['the connection is lost', () => Promise.reject(new TypeError('offline')), ['first', 'second']],
  ['the service is in trouble', async () => new Response('', { status: 503 }), ['first', 'second']],
  ['the service refuses them', async () => new Response('', { status: 413 }), ['second']],
])('sends records again when %s: %s', async (_, answer, delivered) => {
  const collector = createCollector('test', () => 'http://service');
  fetch.mockImplementationOnce(answer).mockImplementation(async () => new Response());
  collector.send('first');
  await collector.flush();
  collector.send('second');
  await collector.flush();
  // A kept "first" goes out ahead of "second"; after a 413 its batch is dropped and "second"
  // travels alone.
  expect(JSON.parse(String(fetch.mock.lastCall?.[1]?.body))).toEqual(delivered);
});
