import type { PluginFunction, Types } from '@graphql-codegen/plugin-helpers';
import { plugin as typedDocuments } from '@graphql-codegen/typed-document-node';
import { print, stripIgnoredCharacters } from 'graphql';

const SYNTAX_TREE = /= (\{"kind":"Document".*\}) as unknown as DocumentNode(<.*>);/g;

/**
 * Writes the typed documents as texts instead of syntax trees. The trees would be ten times as large and built all at
 * once.
 */
export const plugin: PluginFunction = async (...request) => {
  const { content } = (await typedDocuments(...request)) as Types.ComplexPluginOutput;
  const asText = (_: string, tree: string, types: string) =>
    `= lazyDocument${types}(${JSON.stringify(stripIgnoredCharacters(print(JSON.parse(tree))))});`;
  return {
    prepend: ["import { lazyDocument } from '../../lazyDocument.ts';"],
    content: content.replace(SYNTAX_TREE, asText),
  };
};
