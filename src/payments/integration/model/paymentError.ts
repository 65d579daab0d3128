import { CombinedGraphQLErrors, LinkError } from '@apollo/client/errors';
import type { MessageId } from '@/core/locale/messageId';

/** `message` is for the log; the guest is shown the text of `failureMessageKey`. */
export class PaymentError extends Error {
  readonly failureMessageKey: MessageId;

  constructor(message: string, failureMessageKey: MessageId, options?: ErrorOptions) {
    super(message, options);
    this.name = 'PaymentError';
    this.failureMessageKey = failureMessageKey;
  }
}

/** The commit itself has failed, and not a step before it. Its `cause` is the GraphQL client's error. */
export class CommitError extends PaymentError {}

/** The server refused the request, or could not be reached. */
export const isClientError = (error: unknown): error is Error =>
  CombinedGraphQLErrors.is(error) || LinkError.is(error);
