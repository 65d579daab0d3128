import { type GraphQLSchema, isAbstractType, isIntrospectionType, isObjectType } from 'graphql';

const nameOf = ({ name }: { name: string }) => name;

/**
 * Writes what the cache needs to know of a schema: the types in each union and interface and, with `withNames`, the
 * names of all object types and queries.
 */
export function plugin(schema: GraphQLSchema, _documents: unknown, { withNames }: { withNames: boolean }) {
  const types = Object.values(schema.getTypeMap()).filter((type) => !isIntrospectionType(type));
  const rootTypes = [schema.getQueryType(), schema.getMutationType()];
  const tables = {
    possibleTypes: Object.fromEntries(
      types.filter(isAbstractType).map((type) => [type.name, schema.getPossibleTypes(type).map(nameOf)]),
    ),
    ...(withNames && {
      objectTypes: types.filter((type) => isObjectType(type) && !rootTypes.includes(type)).map(nameOf),
      queryFields: Object.keys(schema.getQueryType()?.getFields() ?? {}),
    }),
  };
  return Object.entries(tables)
    .map(([name, table]) => `export const ${name} = ${JSON.stringify(table, null, 2)};\n`)
    .join('\n');
}
