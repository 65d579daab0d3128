/*
 * Wraps the user endpoints for `call`. The password and the phone number are passed in the body,
 * not as path parameters.
 */
import { call } from '../call';
import { userTable } from '../table/customer/user';

export const getUser = () => call(userTable.getUser);

export const postSignUpFs = (password: string) => call(userTable.postSignUpFs, { body: { password } });

/** Takes the ten digits, with or without "+1". */
export const requestVerificationCode = (phone: string) =>
  call(userTable.requestVerificationCode, { body: { phone: phone.startsWith('+') ? phone : `+1${phone}` } });

export const getLaunchDarklyKeys = () => call(userTable.getLaunchDarklyKeys);
