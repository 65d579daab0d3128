import type { CodegenConfig } from '@graphql-codegen/cli';

/** Directives that the app reads and strips before a request leaves the phone. */
const clientDirectives = `
  directive @authRequired on QUERY | MUTATION
  directive @gateway(flag: String) on QUERY | MUTATION
  directive @useCache on QUERY
`;

const scalars = { DateTime: 'string', Date: 'string', JSON: 'unknown' };

/** Types for one server's schema, and a typed document beside each of its `.graphql` files. */
const forServer = (server: string): CodegenConfig['generates'] => ({
  [`src/api/${server}/generated/schema.ts`]: {
    schema: [`backend/schema/${server}.graphql`, clientDirectives],
    plugins: ['typescript'],
    config: { scalars, enumsAsConst: true, useTypeImports: true },
  },
  [`src/api/${server}/`]: {
    schema: [`backend/schema/${server}.graphql`, clientDirectives],
    documents: [`src/api/${server}/**/*.graphql`],
    preset: 'near-operation-file',
    presetConfig: { baseTypesPath: 'generated/schema.ts', folder: 'generated', extension: '.ts' },
    plugins: ['typescript-operations', 'typed-document-node'],
    config: { scalars, useTypeImports: true, enumsAsConst: true },
  },
});

const config: CodegenConfig = {
  generates: { ...forServer('main'), ...forServer('gateway'), ...forServer('content') },
};

export default config;
