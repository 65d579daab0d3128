/*
 * Rewrites each operation's query for the language in its context headers, so whatever sets that
 * header must run before this link.
 */
import { ApolloLink } from '@apollo/client/link';
import { PROD_DEFAULT_LANGUAGE, PROD_DEFAULT_REGION } from '@/core/locale/localeTables';
import { localizeDocument } from '../content-system/localizeDocument';
import { Header } from '../headers';

/** Asks the content system for texts in the guest's language. */
export const withLocalizedQueries = () =>
  new ApolloLink((operation, forward) => {
    const language = operation.getContext().headers?.[Header.LANGUAGE];
    // An empty or absent language falls back to the default region's.
    operation.query = localizeDocument(
      operation.query,
      language || PROD_DEFAULT_LANGUAGE[PROD_DEFAULT_REGION],
    );
    return forward(operation);
  });
