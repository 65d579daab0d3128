import type { CodegenConfig } from '@graphql-codegen/cli';
import { clientDirectives } from './backend/servers/clientDirectives.ts';

const SCHEMA_TABLES = 'tools/codegen/schemaTables.ts';
const ACCESSORS = 'tools/codegen/accessors.ts';

const scalars = { DateTime: 'string', Date: 'string', JSON: 'unknown' };

/**
 * Types for one server's schema and, for each of its `.graphql` files, the typed documents and, apart from them,
 * the accessors. Documents stay free of hooks, so that the client itself can know them.
 */
const forServer = (server: string): CodegenConfig['generates'] => ({
  [`src/api/${server}/generated/schema.ts`]: {
    schema: [`backend/schema/${server}.graphql`, clientDirectives],
    plugins: ['typescript'],
    config: { scalars, enumsAsConst: true, useTypeImports: true },
  },
  [`./src/api/${server}/`]: {
    schema: [`backend/schema/${server}.graphql`, clientDirectives],
    documents: [`src/api/${server}/**/*.graphql`],
    preset: 'near-operation-file',
    presetConfig: { baseTypesPath: 'generated/schema.ts', folder: 'generated', extension: '.hooks.ts' },
    plugins: [ACCESSORS],
    config: {
      useTypeImports: true,
      accessorsFrom: server === 'content' ? '@/api/contentAccessors' : '@/api/accessors',
    },
  },
  [`src/api/${server}/`]: {
    schema: [`backend/schema/${server}.graphql`, clientDirectives],
    documents: [`src/api/${server}/**/*.graphql`],
    preset: 'near-operation-file',
    presetConfig: { baseTypesPath: 'generated/schema.ts', folder: 'generated', extension: '.ts' },
    plugins: ['typescript-operations', 'typed-document-node'],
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
    schema: [`backend/schema/${server}.graphql`, clientDirectives],
    plugins: [{ [SCHEMA_TABLES]: { withNames } }],
  },
});

const config: CodegenConfig = {
  generates: {
    ...forServer('main'),
    ...forServer('gateway'),
    ...forServer('content'),
    ...schemaTables('gateway', false),
    ...schemaTables('content', true),
  },
};

export default config;
