import { basename } from 'node:path';
import type { Types } from '@graphql-codegen/plugin-helpers';
import { type GraphQLSchema, Kind, type OperationDefinitionNode } from 'graphql';

const toAccessors = ({ operation, name }: OperationDefinitionNode) => {
  // As the documents are named: "featureLoyaltyUI" becomes `FeatureLoyaltyUi`.
  const words = name!.value.replace(/(?<=[A-Z])[A-Z]+(?![a-z])/g, (capitals) => capitals.toLowerCase());
  const title = words.charAt(0).toUpperCase() + words.slice(1);
  const kinds = operation === 'mutation' ? ['Mutation'] : ['Query', 'LazyQuery'];
  return kinds.map((kind) => `export const use${title}${kind} = create${kind}(Documents.${title}Document);`);
};

/** An accessor for each operation of a file, named after the operation. */
export function plugin(
  _schema: GraphQLSchema,
  documents: Types.DocumentFile[],
  { accessorsFrom }: { accessorsFrom: string },
) {
  const definitions = documents.flatMap(({ document }) => document?.definitions ?? []);
  const accessors = definitions
    .filter((definition) => definition.kind === Kind.OPERATION_DEFINITION)
    .flatMap(toAccessors);
  if (accessors.length === 0) return 'export {};';
  const file = basename(documents[0].location!, '.graphql');
  const creators = ['createQuery', 'createLazyQuery', 'createMutation'].filter((name) =>
    accessors.some((line) => line.includes(`${name}(`)),
  );
  return [
    `import { ${creators.join(', ')} } from '${accessorsFrom}';`,
    `import * as Documents from './${file}';`,
    '',
    ...accessors,
    '',
  ].join('\n');
}
