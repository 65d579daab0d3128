import type { IntlShape } from 'react-intl';
import { HttpErrorCodes } from '@/api/apiCodes';
import { GraphQLErrorMessages } from '@/core/errors/graphQLErrorMessages';
import {
  GraphQLErrorCodes,
  getServerErrors,
  parseGraphQLErrorCodes,
  type ServerError,
} from '@/core/errors/graphQLErrors';

/** The account was made, but signing in to it failed. */
export const SIGN_IN_FAIL = 'SIGN_IN_FAIL';

export class SignInAfterSignUpError extends Error {
  override name = 'SignInAfterSignUpError';
  readonly code = SIGN_IN_FAIL;
}

/** The GraphQL client puts the operation's name before the server's text. */
const isUserNotFoundGraphQLError = ({ message }: ServerError) =>
  message?.endsWith(GraphQLErrorMessages.USER_NOT_FOUND);

/** Nobody has an account with the given address. */
export const isAccountUnknown = (failure: unknown) =>
  getServerErrors(failure)?.some(isUserNotFoundGraphQLError) ||
  parseGraphQLErrorCodes(failure).some(
    ({ errorCode }) => errorCode === GraphQLErrorCodes.AUTH_EMAIL_NOT_REGISTERED,
  );

export const getStatusCode = (failure: unknown) => getServerErrors(failure)?.[0]?.extensions?.statusCode;

export const hasTooManyAttempts = (failure: unknown) =>
  getStatusCode(failure) === HttpErrorCodes.TooManyRequests;

/** Why no code or link could be sent. */
export const getSignInErrorText = (failure: unknown, formatMessage: IntlShape['formatMessage']) =>
  hasTooManyAttempts(failure)
    ? `${formatMessage({ id: 'maxAttemptsReached' })} ${formatMessage({ id: 'pleaseTryAgainLater' })}`
    : formatMessage({ id: 'authError' });
