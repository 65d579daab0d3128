import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import { Kind, parse } from 'graphql';

/** A document whose text is parsed when somebody first looks into it. The generated documents are these. */
export function lazyDocument<Data, Variables>(text: string): TypedDocumentNode<Data, Variables> {
  return {
    kind: Kind.DOCUMENT,
    get definitions() {
      const { definitions } = parse(text, { noLocation: true });
      // A plain member from now on: `visit` copies a document and then assigns to it.
      Object.defineProperty(this, 'definitions', { value: definitions, writable: true });
      return definitions;
    },
  };
}
