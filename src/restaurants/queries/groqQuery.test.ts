/*
 * Checks how groqQuery builds its requests and reports faulty queries, with the global fetch
 * replaced by a mock. The mock records the address and the request, so the tests can read back
 * what was sent.
 */
import { GroqError, groqQuery } from './groqQuery';

const ENDPOINT = 'https://content.example/query';

function answerWith(body: object, status = 200) {
  const send = jest.fn(async (_address: string, _request: RequestInit) => ({
    ok: status === 200,
    status,
    text: async () => JSON.stringify(body),
  }));
  globalThis.fetch = send as never;
  return send;
}

it('sends the joined lines and the encoded parameters, but not the connection', async () => {
  const send = answerWith({ result: [1] });
  const connection = { connected: true, connectionType: 'wifi' } as const;
  // The lines are trimmed and joined to "*[_id in $ids]", and the list goes out as JSON, so its
  // ampersand must be encoded to stay inside the parameter.
  expect(await groqQuery(ENDPOINT, '\n  *[\n  _id in $ids]\n', { connection, ids: ['a&b'] })).toEqual([1]);
  expect(send.mock.calls[0]?.[0]).toBe(`${ENDPOINT}?query=*%5B_id%20in%20%24ids%5D&%24ids=%5B%22a%26b%22%5D`);
});

it('goes by GET up to 7500 bytes, and by POST beyond', async () => {
  const send = answerWith({ result: [] });
  // An x stays one byte when encoded, so this text makes the address exactly 7500 bytes; one more
  // x makes 7501 and tips it over to POST.
  const longest = 'x'.repeat(7500 - `${ENDPOINT}?query=&%24n=1`.length);
  await groqQuery(ENDPOINT, longest, { n: 1 });
  await groqQuery(ENDPOINT, `${longest}x`, { n: 1 });
  const [byGet, byPost] = send.mock.calls;
  expect(byGet?.[1].method).toBe('GET');
  expect(byPost).toMatchObject([
    ENDPOINT,
    { method: 'POST', body: JSON.stringify({ params: { n: 1 }, query: `${longest}x` }) },
  ]);
});

// The two statuses cover both paths to a GroqError: reading the answer, and translating a failed
// request.
it.each([200, 400])(
  'rejects with what the service says of a faulty query, under status %i',
  async (status) => {
    answerWith({ error: { description: 'unexpected ]', start: 3, type: 'queryParseError' } }, status);
    const failure = await groqQuery(ENDPOINT, '*[]]').catch((error: unknown) => error);
    expect(failure).toBeInstanceOf(GroqError);
    expect(failure).toMatchObject({ message: 'Error executing Sanity query: unexpected ]', start: 3 });
  },
);
