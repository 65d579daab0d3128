/*
 * Runs getSignUpFailure over several shapes of error: server errors with codes, errors with a code
 * of their own, plain messages, and no error at all.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { SignInAfterSignUpError } from './signInFailure';
import { getSignUpFailure, type SignUpFailure } from './signUpFailure';

const serverError = (...codes: string[]) =>
  new CombinedGraphQLErrors({ errors: codes.map((code) => ({ message: code, extensions: { code } })) });

// The first row carries both codes, so it fixes the order of the checks: the validation error must
// win over the taken address.
it.each<[unknown, SignUpFailure]>([
  [serverError('AUTH_EMAIL_ALREADY_EXIST', 'SIGNUP_VALIDATION_ERROR'), 'DuplicateAccount'],
  [serverError('AUTH_EMAIL_ALREADY_EXIST'), 'ExistingEmail'],
  [Object.assign(new Error(), { code: 'UsernameExistsException' }), 'ExistingEmail'],
  [new Error('PreSignUp failed with LEGACY_USER_CREATE_CONFLICT.'), 'ExistingEmail'],
  [new SignInAfterSignUpError('Too many attempts'), 'SignInFailed'],
  [serverError('ZERO_BOUNCE_VALIDATION_FAILED'), 'InvalidEmail'],
  [new TypeError('Network request failed'), 'Other'],
  [undefined, 'Other'],
])('reads %p as %s', (error, failure) => {
  expect(getSignUpFailure(error)).toBe(failure);
});
