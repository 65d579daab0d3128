/*
 * Checks when the light client doubts the session, with `fetch` and the session module mocked.
 * Each row names the token, the answer's body and status, and the expected number of doubts.
 */
import { parse } from 'graphql';
import { doubtSession } from '@/core/session/session';
import { createLightClient, getExchanges } from './lightClient';

jest.mock('@/core/session/session', () => ({ doubtSession: jest.fn() }));

const refusal = { errors: [{ message: 'No', extensions: { code: 'UNAUTHENTICATED' } }] };
const fetchMock = jest.spyOn(globalThis, 'fetch');

it.each([
  ['doubts the session whose token is refused', 'token', refusal, 200, 1],
  ['doubts it on the status alone', 'token', {}, 401, 1],
  ['has no session to doubt while nobody is signed in', null, refusal, 200, 0],
])('%s', async (_, token, body, status, doubts) => {
  // Calls from the row before would otherwise be counted again.
  jest.mocked(doubtSession).mockClear();
  fetchMock.mockResolvedValueOnce(new Response(JSON.stringify(body), { status }));
  const client = createLightClient({
    url: 'http://gateway/graphql',
    exchanges: getExchanges(async () => token),
  });
  // The caller gets an error in each row, whether or not a session is doubted.
  expect((await client.send(parse('{ offers }'))).error).toBeInstanceOf(Error);
  expect(doubtSession).toHaveBeenCalledTimes(doubts);
});
