import { ServerError } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import type { GraphQLFormattedError } from 'graphql';
import { catchError, concatMap, map, type Observable, of, throwError } from 'rxjs';
import { AUTHORIZED_KEY, isUserLoggedIn } from './withAuthHeaders';

export const TOKEN_REFUSED = 'JWT is invalid or expired';

/** The servers send a code. The proxy in front of them sends only a message. */
export const isTokenRefused = (errors: readonly Partial<GraphQLFormattedError>[] | null | undefined) =>
  Boolean(
    errors?.some(
      ({ message, extensions }) => extensions?.code === 'UNAUTHENTICATED' || message?.includes(TOKEN_REFUSED),
    ),
  );

/**
 * A token may have run out although it is valid by the phone's clock. A server that refuses it has done nothing else, so
 * the request is sent once more, with the token that `doubtSession` leads to. Stands before the link that adds the token.
 */
export const renewRefusedToken = (doubtSession: () => void) =>
  new ApolloLink((operation, forward) => {
    const { query } = operation;
    const { headers } = operation.getContext();
    const send = (triesLeft: number): Observable<ApolloLink.Result> => {
      // The links behind this one have changed both.
      operation.query = query;
      operation.setContext({ headers, [AUTHORIZED_KEY]: false });
      return forward(operation).pipe(
        map((answer) => ({ outcome: of(answer), isRefused: isTokenRefused(answer.errors) })),
        catchError((failure) =>
          of({
            outcome: throwError(() => failure),
            isRefused: ServerError.is(failure) && failure.statusCode === 401,
          }),
        ),
        concatMap(({ outcome, isRefused }) => {
          if (!isRefused || !isUserLoggedIn(operation)) return outcome;
          doubtSession();
          return triesLeft > 0 ? send(triesLeft - 1) : outcome;
        }),
      );
    };
    return send(1);
  });
