/*
 * Checks which screen a link key opens, and how a key is built from link segments.
 */
import { getLinkKey, getLinkTarget } from './linkTargets';

const home = { route: 'home', params: { isRefresh: true } };
const support = (params: object) => ({ route: 'SupportAccessRequest', params });

// Unknown keys, the splash screen and sign-in all end at home. A key named like an object's
// built-in property must find nothing, a repeated parameter keeps its last value, and special
// characters in a transaction ID survive.
it.each([
  ['', home],
  ['Home', home],
  ['constructor', home],
  ['credit-card/statement', { route: 'creditStatements' }],
  ['ivr-support', support({})],
  ['ivr-support/sessionHash=X=/other=1/channel=A/channel=B', support({ sessionHash: 'X', channel: 'B' })],
  ['fs/splashScreen', home],
  ['fs/signIn', home],
  ['fs/DepositApproved', { route: 'DepositApproved' }],
  ['fs/KYCFailureScreen/ONFIDO', { route: 'KYCFailureScreen', params: { flow: 'ONFIDO' } }],
  [
    'fs/transactionDetails/p2p/7%?a',
    { route: 'transactionDetails', params: { type: 'p2p', transactionId: '7%?a' } },
  ],
])('the link "%s" leads to %j', (key, target) => {
  expect(getLinkTarget(key)).toEqual(target);
});

it('leaves empty segments out of the key', () => {
  expect(getLinkKey({ p1: 'kelmpay', p2: '', p4: 'send' })).toBe('kelmpay/send');
});
