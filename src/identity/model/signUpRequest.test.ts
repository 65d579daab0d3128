/*
 * Checks how typed form values become the request that is sent: trimmed email, upper-case
 * postcode, phone number with its country prefix, date in year-month-day order. Each row overlays
 * a few typed values and field flags on the defaults and names only the members it cares about.
 */
import { defaultSignUpFieldsVariation } from '@/core/flags/flagVariations';
import { initialFormState, type SignUpFormValues } from './signUpForm';
import { type SignUpFields, toSignUpRequest } from './signUpRequest';

const favoriteLocation = { storeId: 'store-1', storeNumber: '101', storeAddress: '1 Main Street' };
const favoriteStores = [{ storeId: 'store-1', storeNumber: '101' }];

it.each<[Partial<SignUpFormValues>, Partial<SignUpFields>, object]>([
  [{ email: ' ada@example.com ', zipcode: 'k1a 0b1' }, {}, { email: 'ada@example.com', zipcode: 'K1A 0B1' }],
  [{ phoneNumber: '(716) 555-0134' }, {}, { phoneNumber: '+17165550134', country: 'USA' }],
  [{}, {}, { phoneNumber: '', dob: '' }],
  [{}, { country: false }, { country: 'CAN' }],
  [{ dob: { year: '1990', month: '4', day: '9' } }, {}, { dob: '1990-04-09' }],
  [{ dob: '04/09/1990' }, {}, { dob: '1990-04-09' }],
  [{ favoriteLocation }, { favoriteStoreSelector: true }, { favoriteStores }],
])('makes %j, with the fields %j, ready to send', async (typed, fields, expected) => {
  const values = { ...initialFormState({ regionIso: 'USA' }), ...typed };
  // The region is Canada throughout, so a country of USA in the result shows that the form's own
  // value was used, and CAN that the hidden field fell back to the region.
  const circumstances = { fields: { ...defaultSignUpFieldsVariation, ...fields }, region: 'CA' as const };
  expect(await toSignUpRequest(values, circumstances)).toMatchObject(expected);
});

it('names no favourite restaurant where none can be chosen', async () => {
  const values = { ...initialFormState({}), favoriteLocation };
  const request = await toSignUpRequest(values, { fields: defaultSignUpFieldsVariation, region: 'CA' });
  expect(request).not.toHaveProperty('favoriteStores');
});
