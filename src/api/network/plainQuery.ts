/*
 * Turns a query document and its variables into the body of a plain request, and the answer into
 * the flat shape that callers read. Both kinds of message drop variables that the document doesn't
 * use and print it without the client's own directives. One for the content system is localised
 * first.
 */
import { filterOperationVariables } from '@apollo/client/link/utils';
import { type DocumentNode, getOperationAST, print } from 'graphql';
import { localizeDocument } from '../content-system/localizeDocument';
import { removeClientDirectives } from '../links/directives';

interface PlainQuery {
  query: DocumentNode;
  variables?: Record<string, unknown>;
}

/**
 * An anonymous document, or one with several operations, has no operationName here, and JSON then
 * leaves the member out.
 */
const toMessage = <Variables>(query: DocumentNode, variables: Variables) => ({
  operationName: getOperationAST(query)?.name?.value,
  variables,
  query: print(removeClientDirectives(query)),
});

export const toApiMessage = ({ query, variables = {} }: PlainQuery) =>
  toMessage(query, filterOperationVariables(variables, query));

/** The content system takes its variables as JSON text. */
export const toContentMessage = ({ query, variables = {} }: PlainQuery, language: string) =>
  toMessage(localizeDocument(query, language), JSON.stringify(filterOperationVariables(variables, query)));

export interface GraphQLAnswer {
  data?: Record<string, unknown> | null;
  errors?: readonly { message: string }[];
}

/** The root fields at the top, beside the errors if there are any. */
export const flattenAnswer = ({ data, errors }: GraphQLAnswer) => ({ ...data, ...(errors && { errors }) });
