import { addTypenameToDocument } from '@apollo/client/utilities';
import {
  type DirectiveNode,
  type DocumentNode,
  type FragmentDefinitionNode,
  Kind,
  parse,
  type SelectionNode,
} from 'graphql';
import { mapSelections } from './mapSelections';

export const TYPENAME = '__typename';

export const isTypename = (selection: SelectionNode) =>
  selection.kind === Kind.FIELD && selection.name.value === TYPENAME;

export const isExported = (owner: { kind: Kind; directives?: readonly DirectiveNode[] }) =>
  owner.kind === Kind.FIELD && Boolean(owner.directives?.some(({ name }) => name.value === 'export'));

let typenameField: SelectionNode | undefined;

/**
 * The library's own `__typename` field. The cache compares by identity, and tolerates a record without `__typename`
 * only if the query holds this very object.
 */
function getTypenameField() {
  const [sample] = addTypenameToDocument(parse('fragment Sample on Sample { id }')).definitions;
  return (sample as FragmentDefinitionNode).selectionSet.selections[1];
}

const known = new WeakMap<DocumentNode, DocumentNode>();

/** What the library's `addTypenameToDocument` does, in a fraction of its time. Worked out once per document. */
export function addTypenames(document: DocumentNode): DocumentNode {
  typenameField ??= getTypenameField();
  const field = typenameField;
  const typed =
    known.get(document) ??
    mapSelections(document, (selections, owner) =>
      owner.kind === Kind.OPERATION_DEFINITION || isExported(owner) || selections.some(isTypename)
        ? selections
        : [...selections, field],
    );
  known.set(document, typed).set(typed, typed);
  return typed;
}
