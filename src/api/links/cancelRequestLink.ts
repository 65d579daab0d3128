/*
 * Ends the chain with an answer of its own: `forward` isn't called, so no later link runs.
 */
import { ApolloLink } from '@apollo/client/link';
import { of } from 'rxjs';
import type { Logger } from '@/core/logging/logger';

/**
 * Marks the error in its `extensions`, which tells a cancelled request from a server's refusal.
 */
export const REQUEST_CANCELLED_KEY = 'requestCancelled';

/** Refuses every operation without asking a server. */
export const cancelRequestLink = (reason: string, logger: Pick<Logger, 'warn'>) =>
  new ApolloLink(({ operationName = '' }) => {
    const message = `Fetch query [${operationName}] cancelled. ${reason}`;
    logger.warn({ message, queryName: operationName });
    return of({
      errors: [{ message, path: [operationName], extensions: { [REQUEST_CANCELLED_KEY]: true } }],
    });
  });
