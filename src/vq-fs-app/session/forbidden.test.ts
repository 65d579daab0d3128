/*
 * Checks which kind of refusal a 403 body yields, whether it comes as text, bytes or an object.
 */
import { readRefusal } from './forbidden';

const frozen = '{"isAllowedFlag":false,"customerFlag":"FROZEN"}';

// Unless isAllowedFlag is exactly false the result is plain, and a known customerFlag wins over
// accountFlag.
it.each([
  [frozen, 'frozen'],
  [Uint8Array.from(frozen, (letter) => letter.charCodeAt(0)).buffer, 'frozen'],
  [{ isAllowedFlag: false, customerFlag: 0, accountFlag: 'OPEN' }, 'frozen'],
  [{ isAllowedFlag: false, accountFlag: 'PENDING' }, 'creditStatus'],
  [{ isAllowedFlag: false, accountFlag: 'LOST' }, 'plain'],
  [{ isAllowedFlag: true, customerFlag: 'FROZEN' }, 'plain'],
  [{ customerFlag: 'FROZEN' }, 'plain'],
  ['<html>', 'plain'],
  [undefined, 'plain'],
])('a 403 with the body %j is %s', (data, kind) => {
  expect(readRefusal({ status: 403, data })?.kind).toBe(kind);
});
