import { ApolloLink } from '@apollo/client/link';
import { BaseHttpLink } from '@apollo/client/link/http';
import { RetryLink } from '@apollo/client/link/retry';
import type { Observable } from 'rxjs';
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
    // Once more, for the question that is repeated in another language.
    withHeaders(inputs.headers),
    withLocalizedQueries(),
    new RetryLink({ attempts: { max: ATTEMPTS } }),
    removeNestedTypenameFromMenuQueriesLink,
    new BaseHttpLink({
      credentials: 'omit',
      print: printCompressed,
      // Looking for unused ones would be another pass through the document.
      includeUnusedVariables: true,
      // In this form a status of failure counts as a failed exchange, and is worth another attempt.
      headers: { accept: 'application/json' },
      fetchOptions: { referrerPolicy: 'no-referrer' },
      fetch: sanityFetch(inputs.fetch),
    }),
  ]);
