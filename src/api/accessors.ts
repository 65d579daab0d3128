import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useMutation, type useQuery } from '@apollo/client/react';
import { useQueryWhenWanted } from './useQueryWhenWanted';

/** Options may be left out when no variable must be given. */
export type QueryArguments<Data, Variables extends OperationVariables> =
  Partial<Variables> extends Variables
    ? [options?: useQuery.Options<Data, Variables>]
    : [options: useQuery.Options<Data, Variables>];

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

// The generated accessors are made of these, one for each operation of the main API and the gateway.

export const createQuery =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (...[options]: QueryArguments<Data, Variables>): QueryResult<Data, Variables> =>
    useQueryWhenWanted(document, options);

export const createLazyQuery =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (options?: useLazyQuery.Options<Data, Variables>): LazyQueryResult<Data, Variables> =>
    useLazyQuery(document, options);

export const createMutation =
  <Data, Variables extends OperationVariables>(document: TypedDocumentNode<Data, Variables>) =>
  (options?: useMutation.Options<Data, Variables>): useMutation.ResultTuple<Data, Variables> =>
    useMutation<Data, Variables>(document, options);
