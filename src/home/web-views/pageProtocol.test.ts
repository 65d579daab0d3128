/*
 * Checks which page messages are accepted from which origins, and where the token script will
 * post.
 */
import { readPageMessage, writeTokenAnswer } from './pageProtocol';

const own = 'https://play.kelmdallowby.example';

it.each([
  [{ type: 'AUTH_FAILURE' }, own, { type: 'AUTH_FAILURE' }],
  [{ type: 'AUTH_FAILURE' }, `${own}.evil.example`, undefined],
  [{ type: 'CLOSE_WINDOW' }, 'https://www.ads.search-company.example', undefined],
  [
    { type: 'MPARTICLE_LOG', evtSource: 'played', evtMessage: 'text' },
    own,
    { type: 'MPARTICLE_LOG', name: 'played' },
  ],
  [{ type: 'MPARTICLE_LOG', evtSource: {} }, own, undefined],
  [null, own, undefined],
])('reads %j from %s', (message, origin, read) => {
  // toEqual ignores keys that are undefined, so the row with a text evtMessage passes although
  // attributes is present.
  expect(readPageMessage(JSON.stringify(message), origin, [own])).toEqual(read);
});

it('gives the token to no page but the one that asked', () => {
  const postMessage = jest.fn();
  // The parameters stand in for the browser's globals, so the script sees only the given origin.
  const runAt = (origin: string) =>
    new Function('location', 'window', writeTokenAnswer('a"b', own))({ origin }, { postMessage });
  runAt('https://evil.example');
  runAt(own);
  expect(postMessage.mock.calls).toEqual([['{"type":"AUTH_REFRESH","message":"a\\"b"}', own]]);
});
