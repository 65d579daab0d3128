import { ServerError } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import { isUserLoggedIn } from './withAuthHeaders';

interface Complaint {
  message?: string;
  extensions?: { code?: unknown } | null;
}

export const TOKEN_REFUSED = 'JWT is invalid or expired';

/** The servers send a code. The proxy in front of them sends only a message. */
export const isTokenRefused = (errors: readonly Complaint[] | null | undefined) =>
  Boolean(
    errors?.some(
      ({ message, extensions }) => extensions?.code === 'UNAUTHENTICATED' || message?.includes(TOKEN_REFUSED),
    ),
  );

/** Tells when a server doesn't take the guest's token. The caller still gets the failure. */
export const onTokenRefused = (tell: () => void) =>
  new ApolloLink((operation, forward) => {
    const tellIf = (isRefused: boolean) => {
      if (isRefused && isUserLoggedIn(operation)) tell();
    };
    return forward(operation).pipe(
      tap({
        next: ({ errors }) => tellIf(isTokenRefused(errors)),
        error: (failure) => tellIf(ServerError.is(failure) && failure.statusCode === 401),
      }),
    );
  });
