import type {
  DocumentNode,
  ExecutableDefinitionNode,
  FieldNode,
  InlineFragmentNode,
  SelectionNode,
  SelectionSetNode,
} from 'graphql';

type Owner = ExecutableDefinitionNode | FieldNode | InlineFragmentNode;
type Selections = readonly SelectionNode[];

/** The very same list when no entry changes. */
export function mapOrKeep<Entry>(entries: readonly Entry[], change: (entry: Entry) => Entry) {
  const changed = entries.map(change);
  return changed.every((entry, index) => entry === entries[index]) ? entries : changed;
}

/**
 * The document with each list of selections changed, the innermost first. What doesn't change is kept as it is. The
 * library's `visit` stops at every name on its way, which is too slow for the menu's documents.
 */
export function mapSelections(
  document: DocumentNode,
  change: (selections: Selections, owner: Owner) => Selections,
): DocumentNode {
  function rewrite<Node extends object>(node: Node): Node {
    const { selectionSet } = node as { selectionSet?: SelectionSetNode };
    if (!selectionSet) return node;
    const selections = change(mapOrKeep(selectionSet.selections, rewrite), node as Owner);
    if (selections === selectionSet.selections) return node;
    return { ...node, selectionSet: { ...selectionSet, selections } };
  }
  const definitions = mapOrKeep(document.definitions, rewrite);
  return definitions === document.definitions ? document : { ...document, definitions };
}
