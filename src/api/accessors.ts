/*
 * Turns a typed GraphQL document into a React hook, so that a caller passes only options and gets
 * results typed by that document. Each function takes the document first and returns the hook.
 * Plain queries run through `useQueryWhenWanted`, while lazy queries and mutations go straight to
 * Apollo's own hooks.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, type useQuery } from '@apollo/client/react';
import { useQueryWhenWanted } from './useQueryWhenWanted';

/** `options` is optional unless the query has a required variable. */
export type QueryArguments<Data, Variables extends OperationVariables> =
  Partial<Variables> extends Variables
    ? [options?: useQuery.Options<Data, Variables>]
    : [options: useQuery.Options<Data, Variables>];

/**
 * Apollo's 'partial' state is left out, so the result types don't make callers handle half-filled
 * data.
 */
type DataStates = 'empty' | 'complete' | 'streaming';
export type QueryResult<Data, Variables extends OperationVariables> = useQuery.Result<
  Data,
  Variables,
  DataStates
>;
export type LazyQueryResult<Data, Variables extends OperationVariables> = useLazyQuery.ResultTuple<
  Data,
  Variables,
  DataStates
>;

// The code generator writes one accessor for each operation of the main API and the gateway with these functions.

export const createQuery =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (...[options]: QueryArguments<Data, Variables>): QueryResult<Data, Variables> =>
    useQueryWhenWanted(document, options);

/**
 * Options stay optional even for a query with a required variable, since the variables can still
 * come with the call that executes it.
 */
export const createLazyQuery =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (options?: useLazyQuery.Options<Data, Variables>): LazyQueryResult<Data, Variables> =>
    useLazyQuery(document, options);

export const createMutation =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (options?: useMutation.Options<Data, Variables>): useMutation.ResultTuple<Data, Variables> =>
    useMutation<Data, Variables>(document, options);
