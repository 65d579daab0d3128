import { ApolloLink } from '@apollo/client/link';
import type { DocumentNode } from 'graphql';

/** A link that sends another document in place of the caller's, worked out once per document. */
export function rewriteDocument(rewrite: (document: DocumentNode) => DocumentNode) {
  const known = new WeakMap<DocumentNode, DocumentNode>();
  return new ApolloLink((operation, forward) => {
    const { query } = operation;
    const rewritten = known.get(query) ?? rewrite(query);
    known.set(query, rewritten);
    operation.query = rewritten;
    return forward(operation);
  });
}
