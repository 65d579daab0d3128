/*
 * Checks both sides of the length limit for GET, and that either method carries the same message.
 */
import { sanityFetch } from './sanityFetch';

it.each([
  [7500, 'GET'],
  [7501, 'POST'],
])('sends a content request of %i characters by %s', async (length, method) => {
  const send = jest.fn();
  const bodyWith = (id: string) =>
    JSON.stringify({ operationName: 'A', variables: { id }, query: '{ a ,  b }' });
  const empty = { operationName: 'A', variables: '{"id":""}', query: '{a b}' };
  // Encoding leaves each `x` as one character, so the filling brings the encoded message to
  // exactly `length`. The sum starts from the compressed query, since that is what gets measured.
  const filling = 'x'.repeat(length - encodeURIComponent(JSON.stringify(empty)).length);
  await sanityFetch(send)('http://content', { body: bodyWith(filling), credentials: 'omit' });
  const [address, options] = send.mock.calls[0];
  expect(options).toMatchObject({ method, credentials: 'omit' });
  const message = options.body ? JSON.parse(options.body) : Object.fromEntries(new URL(address).searchParams);
  expect(message).toEqual({ ...empty, variables: JSON.stringify({ id: filling }) });
});
