/*
 * Builds an Apollo link that watches replies on their way back to the caller. GraphQL errors reach
 * the logger by two paths, from the errors list of a normal result or from the JSON body of a
 * ServerError, and one helper treats both. The variables logged beside them are picked per
 * operation, so unlisted operations log none.
 */
import { ServerError } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import type { GraphQLFormattedError } from 'graphql';
import { tap } from 'rxjs';
import type { Logger } from '@/core/logging/logger';
import { parseStringifiedJSON } from '@/core/utils/encoding';
import { REQUEST_CANCELLED_KEY } from './cancelRequestLink';

type Variables = Record<string, unknown>;
/**
 * Drops readonly, so that the message can be rewritten in place.
 */
type ServerErrorRecord = { -readonly [Field in keyof GraphQLFormattedError]: GraphQLFormattedError[Field] };

const cardOnly = ({ cardId }: Variables) => ({ cardId });

/** What the log should know of an operation's variables. */
const contexts: Record<string, (variables: Variables) => Variables> = {
  GetLoyaltyCardTransactions: cardOnly,
  GetLoyaltyCardDetails: cardOnly,
  DeleteLoyaltyCard: cardOnly,
  GetLoyaltyCardDetailsFromBarcode: ({ barcode }) => ({ barcode }),
  // An existingCardId of 'B' is logged as physicalCardId 'B'.
  MergeLoyaltyCards: ({ cardId, existingCardId }) => ({ cardId, physicalCardId: existingCardId }),
};

/** A server that refuses the whole exchange may still say why. */
const readErrors = (failure: unknown) =>
  ServerError.is(failure)
    ? parseStringifiedJSON<{ errors?: unknown } | null>({ value: failure.bodyText })?.errors
    : undefined;

/** Logs what the servers complain of, and names the operation in the messages that the caller gets. */
export const withErrorLogger = (logger: Pick<Logger, 'error'>) =>
  new ApolloLink((operation, forward) => {
    const { operationName = '', variables } = operation;
    const log = (errors: unknown) => {
      if (!Array.isArray(errors)) return;
      const context = contexts[operationName]?.(variables) ?? {};
      for (const error of errors as ServerErrorRecord[]) {
        // A cancelled request is neither logged nor renamed.
        if (error.extensions?.[REQUEST_CANCELLED_KEY]) continue;
        // Changes the object inside the result itself, since tap passes on that same result and
        // ignores return values.
        error.message = `GraphQL error calling ${operationName}: ${error.message}`;
        logger.error({ error, context, operationName });
      }
    };
    return forward(operation).pipe(
      tap({ next: ({ errors }) => log(errors), error: (failure) => log(readErrors(failure)) }),
    );
  });
