/*
 * Checks the account form's validator by message id, including that a field which is switched off
 * reports nothing.
 */
import type { IntlShape } from 'react-intl';
import { defaultMyAccountFieldsVariation } from '@/core/flags/flagVariations';
import { getFormErrors } from './userInfoErrors';

/**
 * Returns the id itself, so the expected errors don't depend on any wording.
 */
const formatMessage = (({ id }: { id: string }) => id) as IntlShape['formatMessage'];
const valid = {
  email: 'a@example.com',
  name: 'Zoé',
  phoneNumber: '',
  dob: '',
  isoCountryCode: 'CAN',
  zipcode: 'h3b 1h2',
};

// The lower-case postal code passes for CAN, but the same text fails once the country is USA. The
// empty email is accepted only because its field is off.
it.each([
  [{}, {}, {}],
  [{ name: ' ', email: 'a@' }, {}, { name: 'nameRequiredError', email: 'notValidEmailError' }],
  [{ name: 'R2', email: '' }, { email: false }, { name: 'notValidNameError' }],
  [{ isoCountryCode: 'USA' }, {}, { zipcode: 'zipCodeInvalid' }],
  [{ phoneNumber: '416555' }, {}, { phoneNumber: expect.any(String) }],
  [{ dob: { year: '1990', month: '2', day: '30' } }, {}, { dob: 'invalidDateOfBirthProvided' }],
])('finds in %j, with the fields %j, %j', async (typed, fields, errors) => {
  const myAccountFieldsVariations = { ...defaultMyAccountFieldsVariation, ...fields };
  expect(
    await getFormErrors({ formatMessage, region: 'CA', myAccountFieldsVariations })({ ...valid, ...typed }),
  ).toEqual(errors);
});
