/*
 * Lists the calls for the user record, sign-up, phone code and flag keys; the path `/user` serves
 * three of them, told apart by method.
 */
import { get, patch, post } from '../endpoint.ts';

export interface FsUser {
  id: string;
  email: string;
}

export const PHONE_TAKEN = 'Phone number is already exists!';

export const userTable = {
  getUser: get('/user').answers<FsUser>(),
  postSignUpFs: post('/user').takes<{ password: string }>(),
  /** The identity pool takes the code that this sends. */
  requestVerificationCode: patch('/user').takes<{ phone: string }>(),
  getLaunchDarklyKeys: get('/flag-keys').answers<{ mobileKey: string }>(),
};
