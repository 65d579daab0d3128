/*
 * Runs one table of entries through readSignInAddress, pairing each delivery method with a typed
 * text and the address expected from it, or undefined for a refusal.
 */
import type { OTPAuthDeliveryMethod } from '../../model/otpDelivery';
import { readSignInAddress } from './signInAddress';

/**
 * Both spellings of this number in the table must come out in this one form.
 */
const phone = { phoneNumber: '+14165550134' };
const mail = { email: 'ada@example.com' };

test.each<[OTPAuthDeliveryMethod, string, object | undefined]>([
  ['All', ' ada@example.com ', mail],
  ['All', '(416) 555-0134', phone],
  ['All', '416 555', undefined],
  ['All', 'ada@example', undefined],
  ['SMS', '416 555 0134', phone],
  ['SMS', 'ada@example.com', undefined],
  ['Email', 'ada@example.com', mail],
  ['Email', '416 555 0134', undefined],
  ['None', 'ada@example.com', mail],
])('with %s, %j leads to %j', async (method, entry, address) => {
  const rules = { method, region: 'CA', country: 'CAN', simpleValidation: false } as const;
  expect(await readSignInAddress(entry, rules)).toEqual(address);
});
