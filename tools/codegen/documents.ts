import type { PluginFunction, Types } from '@graphql-codegen/plugin-helpers';
import { plugin as typedDocuments } from '@graphql-codegen/typed-document-node';
import { print, stripIgnoredCharacters } from 'graphql';

const SYNTAX_TREE = /= (\{"kind":"Document".*\}) as unknown as DocumentNode(<.*>);/g;

/** The typed documents as texts. As syntax trees they are ten times the size, and a file builds all of them at once. */
export const plugin: PluginFunction = async (...request) => {
  const { content } = (await typedDocuments(...request)) as Types.ComplexPluginOutput;
  const asText = (_: string, tree: string, types: string) =>
    `= lazyDocument${types}(${JSON.stringify(stripIgnoredCharacters(print(JSON.parse(tree))))});`;
  return {
    prepend: ["import { lazyDocument } from '../../lazyDocument.ts';"],
    content: content.replace(SYNTAX_TREE, asText),
  };
};
