import { ApolloLink } from '@apollo/client/link';
import { type DocumentNode, getOperationAST, Kind } from 'graphql';
import type * as MenuObjects from '../content/generated/menuObjects';
import { isExported, isTypename, TYPENAME } from '../documents/addTypenames';
import { mapSelections } from '../documents/mapSelections';
import { rewriteDocument } from './rewriteDocument';

/** A copy without the type names that came along when the value was read from an answer. */
export const stripTypename = <Value>(value: Value): Value =>
  value
    ? JSON.parse(JSON.stringify(value, (name, member) => (name === TYPENAME ? undefined : member)))
    : value;

export const stripTypenameLink = new ApolloLink((operation, forward) => {
  operation.variables = stripTypename(operation.variables);
  return forward(operation);
});

type OperationOf<Documents> = keyof Documents extends infer Name
  ? Name extends `${infer Operation}Document`
    ? Operation
    : never
  : never;

/** Listed by name, because importing the documents would load them before a menu screen needs them. */
const menuQueries: OperationOf<typeof MenuObjects>[] = [
  'GetPickerAvailability',
  'GetSectionAvailability',
  'GetSection',
  'GetItemAvailability',
  'GetComboAvailability',
];

function removeNestedTypenames(document: DocumentNode): DocumentNode {
  const operation = getOperationAST(document);
  const isMenuQuery = menuQueries.some((name) => name === operation?.name?.value);
  if (!isMenuQuery) return document;
  return mapSelections(document, (selections, owner) =>
    owner.kind === Kind.OPERATION_DEFINITION || isExported(owner)
      ? selections
      : selections.filter((each) => !isTypename(each)),
  );
}

/** Menu objects are many and deeply nested: without the type names their answers are a good deal smaller. */
export const removeNestedTypenameFromMenuQueriesLink = rewriteDocument(removeNestedTypenames);
