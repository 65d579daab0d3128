import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import { isUserLoggedIn } from './withAuthHeaders';

/** Tells when a server doesn't take the guest's token. The caller still gets the failure. */
export const onTokenRefused = (tell: () => void) =>
  new ApolloLink((operation, forward) =>
    forward(operation).pipe(
      tap(({ errors }) => {
        const isRefused = errors?.some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED');
        if (isRefused && isUserLoggedIn(operation)) tell();
      }),
    ),
  );
