import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import { Kind, parse } from 'graphql';

/** A document whose text is parsed when somebody first looks into it. The generated documents are these. */
export function lazyDocument<Data, Variables>(text: string): TypedDocumentNode<Data, Variables> {
  return {
    kind: Kind.DOCUMENT,
    get definitions() {
      const { definitions } = parse(text, { noLocation: true });
      // Replaces the getter by a writable value, since `visit` copies a document and then assigns to `definitions`.
      Object.defineProperty(this, 'definitions', { value: definitions, writable: true });
      return definitions;
    },
  };
}
