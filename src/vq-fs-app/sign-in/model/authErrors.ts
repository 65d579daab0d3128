/*
 * Lists the error codes and messages that sign-in tells apart and the reasons for a locked
 * account, and recognises a lockout.
 */
import { withReverse } from '@/core/utils/general';

export const AuthErrorCode = {
  notAuthorized: 'NotAuthorizedException',
  limitExceeded: 'LimitExceededException',
} as const;
export type AuthErrorCode = (typeof AuthErrorCode)[keyof typeof AuthErrorCode];

/** The messages that come with `notAuthorized`. */
export const SignInErrorCode = {
  wrongPassword: 'Incorrect username or password.',
  attemptsExceeded: 'Password attempts exceeded',
} as const;
export type SignInErrorCode = (typeof SignInErrorCode)[keyof typeof SignInErrorCode];

export const AccountLockedReason = withReverse({ IncorrectPassReattempts: 0, SuspiciousActivity: 1 });
export type AccountLockedReason = 0 | 1;

export interface AuthError {
  code?: string;
  message?: string;
}

/**
 * Needs both halves: a wrong password comes with the same code, and the lockout message under
 * another code doesn't count.
 */
export const isLockedOut = ({ code, message }: AuthError) =>
  code === AuthErrorCode.notAuthorized && message === SignInErrorCode.attemptsExceeded;
