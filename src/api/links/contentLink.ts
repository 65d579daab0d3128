import { ApolloLink } from '@apollo/client/link';
import { BaseHttpLink } from '@apollo/client/link/http';
import { RetryLink } from '@apollo/client/link/retry';
import { type Observable, tap } from 'rxjs';
import { isTimeout } from '@/platform/services/http';
import { dropUnpublished } from '../content-system/dropUnpublished';
import { printCompressed, sanityFetch } from '../content-system/sanityFetch';
import type { Headers } from '../headers';
import { followLocale } from './followLocale';
import { removeNestedTypenameFromMenuQueriesLink } from './typenames';
import { withHeaders } from './withHeaders';
import { withLocalizedQueries } from './withLocalizedQueries';

const ATTEMPTS = 3;

/** The way to the content system, at the address that the operation's context names. */
export const createContentLink = (inputs: {
  fetch: typeof fetch;
  headers: Headers;
  localeChanges: Observable<void>;
}) =>
  ApolloLink.from([
    followLocale(inputs.localeChanges, inputs.headers),
    // `followLocale` may repeat the request in another language, which then needs the new headers.
    withHeaders(inputs.headers),
    withLocalizedQueries(),
    new RetryLink({ attempts: { max: ATTEMPTS, retryIf: (failure) => !isTimeout(failure) } }),
    removeNestedTypenameFromMenuQueriesLink,
    new ApolloLink((operation, forward) => forward(operation).pipe(tap(({ data }) => dropUnpublished(data)))),
    new BaseHttpLink({
      credentials: 'omit',
      print: printCompressed,
      // Saves another pass through the document in search of unused variables.
      includeUnusedVariables: true,
      // With this header the library reports an HTTP error status as a network error, which `RetryLink` tries again.
      headers: { accept: 'application/json' },
      fetchOptions: { referrerPolicy: 'no-referrer' },
      fetch: sanityFetch(inputs.fetch),
    }),
  ]);
