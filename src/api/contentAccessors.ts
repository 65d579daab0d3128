/*
 * Turns a typed document into a hook for the content system. The factories may run at module
 * level, since they merely close over the document; what they return calls a hook and has to
 * follow React's rules for hooks.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { useLazyQuery } from '@apollo/client/react';
import type { LazyQueryResult, QueryArguments, QueryResult } from './accessors';
import { useLazySanityQuery, useSanityQuery } from './content-system/useSanityQuery';

// The generated accessors are made of these, one for each operation of the content system.

export const createQuery =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (...[options]: QueryArguments<Data, Variables>): QueryResult<Data, Variables> =>
    useSanityQuery(document, options);

/**
 * Options are simply optional here, while createQuery leaves that to QueryArguments.
 */
export const createLazyQuery =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (options?: useLazyQuery.Options<Data, Variables>): LazyQueryResult<Data, Variables> =>
    useLazySanityQuery(document, options);
