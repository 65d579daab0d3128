import type { CodegenConfig } from '@graphql-codegen/cli';
import { schemaGlobs } from './backend/schema/schemaFolders.ts';
import { clientDirectives } from './backend/servers/clientDirectives.ts';

const SCHEMA_TABLES = 'tools/codegen/schemaTables.ts';
const DOCUMENTS = 'tools/codegen/documents.ts';
const ACCESSORS = 'tools/codegen/accessors.ts';

const scalars = { DateTime: 'string', Date: 'string', JSON: 'unknown', LoyaltyID: 'string' };

/**
 * Types for one server's schema and, for each of its `.graphql` files, the typed documents and, apart from them,
 * the accessors. Documents stay free of hooks, so that the client itself can know them.
 */
const forServer = (server: string): CodegenConfig['generates'] => ({
  [`src/api/${server}/generated/schema.ts`]: {
    schema: [...schemaGlobs(server), clientDirectives],
    plugins: ['typescript'],
    config: { scalars, enumsAsConst: true, useTypeImports: true },
  },
  [`./src/api/${server}/`]: {
    schema: [...schemaGlobs(server), clientDirectives],
    documents: [`src/api/${server}/**/*.graphql`],
    preset: 'near-operation-file',
    presetConfig: { baseTypesPath: 'generated/schema.ts', folder: 'generated', extension: '.hooks.ts' },
    plugins: [ACCESSORS],
    config: {
      useTypeImports: true,
      accessorsFrom: server === 'content' ? '../../contentAccessors' : '../../accessors',
    },
  },
  [`src/api/${server}/`]: {
    schema: [...schemaGlobs(server), clientDirectives],
    documents: [`src/api/${server}/**/*.graphql`],
    preset: 'near-operation-file',
    presetConfig: { baseTypesPath: 'generated/schema.ts', folder: 'generated', extension: '.ts' },
    plugins: ['typescript-operations', DOCUMENTS],
    config: {
      scalars,
      useTypeImports: true,
      enumsAsConst: true,
      dedupeOperationSuffix: true,
    },
  },
});

/** For the cache. The gateway's schema holds the main API's as well. */
const schemaTables = (server: string, withNames: boolean): CodegenConfig['generates'] => ({
  [`src/api/${server}/generated/schemaTables.ts`]: {
    schema: [...schemaGlobs(server), clientDirectives],
    plugins: [{ [SCHEMA_TABLES]: { withNames } }],
  },
});

/** For the miniature servers: names, arguments and results of their resolvers. */
const resolverTypes = (server: string): CodegenConfig['generates'] => ({
  [`backend/schema/generated/${server}.ts`]: {
    schema: schemaGlobs(server),
    plugins: ['typescript', 'typescript-resolvers'],
    config: {
      scalars,
      enumsAsTypes: true,
      useTypeImports: true,
      maybeValue: 'T | null | undefined',
      contextType: '../../servers/serverContext.ts#ServerContext',
      mappers: { User: '../../world/guests.ts#Guest' },
    },
  },
});

const config: CodegenConfig = {
  generates: {
    ...resolverTypes('main'),
    ...resolverTypes('gateway'),
    ...forServer('main'),
    ...forServer('gateway'),
    ...forServer('content'),
    ...schemaTables('gateway', false),
    ...schemaTables('content', true),
  },
};

export default config;
