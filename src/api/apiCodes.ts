import { withReverse } from '@/core/utils/general';

/** The servers that a plain request of the network context can go to. */
export const QUERY_TYPE = withReverse({
  LambdaGraphqlQuery: 0,
  SanityGroqQuery: 1,
  SanityGraphqlQuery: 2,
  SanityGraphqlV2Query: 3,
});

/** What the main API and the gateway say in a GraphQL error's `extensions.statusCode`. */
export const HttpErrorCodes = withReverse({
  BadRequest: 400,
  InternalServerError: 500,
  TooManyRequests: 429,
  Unauthorized: 401,
  Conflict: 409,
});
