import { type DocumentNode, type FieldNode, Kind, type NameNode, type StringValueNode, visit } from 'graphql';

const MARKER = '_LANG_';
const ALIAS = /^locale(Raw)?$/;
const ENGLISH_MEMBER = /^en(?=(Raw)?$)/;

function rewrite(document: DocumentNode, language: string): DocumentNode {
  const replaceMarker = <Node extends NameNode | StringValueNode>(node: Node): Node | undefined =>
    node.value.includes(MARKER) ? { ...node, value: node.value.replaceAll(MARKER, language) } : undefined;
  return visit(document, {
    Name: replaceMarker,
    StringValue: replaceMarker,
    [Kind.FIELD]: {
      leave(field: FieldNode) {
        const member = field.name.value.replace(ENGLISH_MEMBER, language);
        if (!ALIAS.test(field.alias?.value ?? '') || member === field.name.value) return undefined;
        return { ...field, name: { ...field.name, value: member } };
      },
    },
  });
}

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
