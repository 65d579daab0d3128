/*
 * Rewrites a content query to ask for one language. Markers are replaced throughout the document
 * first, then English members under a `locale` or `localeRaw` alias are swapped. The aliases stay,
 * so the answer has the same shape in every language.
 */
import {
  type DocumentNode,
  Kind,
  type NameNode,
  type SelectionNode,
  type StringValueNode,
  visit,
} from 'graphql';
import { mapOrKeep, mapSelections } from '../documents/mapSelections.ts';
import { printDocument } from '../documents/printDocument.ts';

const MARKER = '_LANG_';
const ALIAS = /^locale(Raw)?$/;
/**
 * Takes only the `en`, and only when nothing or a final `Raw` follows: `enRaw` becomes `frRaw`,
 * `end` stays.
 */
const ENGLISH_MEMBER = /^en(?=(Raw)?$)/;

function replaceMarkers(document: DocumentNode, language: string): DocumentNode {
  // Returning undefined tells `visit` to leave the node as it is.
  const replace = <Node extends NameNode | StringValueNode>(node: Node): Node | undefined =>
    node.value.includes(MARKER) ? { ...node, value: node.value.replaceAll(MARKER, language) } : undefined;
  // One search of the text spares documents without a marker the visit.
  return printDocument(document).includes(MARKER)
    ? visit(document, { Name: replace, StringValue: replace })
    : document;
}

function rewrite(document: DocumentNode, language: string): DocumentNode {
  const localize = (field: SelectionNode): SelectionNode => {
    if (field.kind !== Kind.FIELD || !field.alias || !ALIAS.test(field.alias.value)) return field;
    const member = field.name.value.replace(ENGLISH_MEMBER, language);
    return member === field.name.value ? field : { ...field, name: { ...field.name, value: member } };
  };
  return mapSelections(replaceMarkers(document, language), (selections) => mapOrKeep(selections, localize));
}

/**
 * Weak keys let a document's versions go together with the document.
 */
const known = new WeakMap<DocumentNode, Map<string, DocumentNode>>();

/**
 * The document with each `locale: en`, `localeRaw: enRaw` and `_LANG_` turned into the language; the very same
 * document when nothing changes. Worked out once per document and language.
 */
export function localizeDocument(document: DocumentNode, language: string): DocumentNode {
  const versions = known.get(document) ?? new Map<string, DocumentNode>();
  const localized = versions.get(language) ?? rewrite(document, language);
  known.set(document, versions.set(language, localized));
  return localized;
}
