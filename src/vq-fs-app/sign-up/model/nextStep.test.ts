/*
 * Runs `getNextStep` through combinations of profile status, profile and claims.
 */
import { getNextStep } from './nextStep';

const unverified = { phone_number: '+14165550123', phone_number_verified: false };
const verified = { ...unverified, phone_number_verified: true };

// The order of the checks matters: a missing phone number wins over a 500, and consent counts only
// with a 200. A null residency counts as answered, and only undefined asks the question.
it.each([
  [200, { agreementConsent: true }, {}, 'finished'],
  [403, { agreementConsent: true }, verified, 'unknown'],
  [404, {}, {}, 'phone'],
  [500, {}, { phone_number: '' }, 'phone'],
  [404, {}, unverified, 'verifyPhone'],
  [404, {}, verified, 'biometrics'],
  [500, {}, verified, 'unknown'],
  [200, {}, verified, 'quebecResidency'],
  [200, { isQuebecUserSelected: false }, verified, 'agreements'],
  [200, { isQuebecUserSelected: null }, verified, 'agreements'],
])('after a %d with %j and the claims %j comes %s', (status, profile, claims, step) => {
  expect(getNextStep({ status, profile, claims })).toBe(step);
});
