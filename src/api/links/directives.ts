import { type DirectiveNode, type DocumentNode, getOperationAST, Kind, type StringValueNode } from 'graphql';
import type { FlagRecord } from '@/core/flags/flagValues';
import { rewriteDocument } from './rewriteDocument';

// Directives that say where an operation goes. They stand on the operation itself, and no server ever sees them.
export const AUTH_REQUIRED_DIRECTIVE = 'authRequired';
const GATEWAY_DIRECTIVE = 'gateway';
const USE_CACHE_DIRECTIVE = 'useCache';

const findDirective = (document: DocumentNode, name: string): DirectiveNode | undefined =>
  getOperationAST(document)?.directives?.find((directive) => directive.name.value === name);

const removeDirectives =
  (...names: string[]) =>
  (document: DocumentNode): DocumentNode => {
    if (!names.some((name) => findDirective(document, name))) return document;
    const definitions = document.definitions.map((definition) =>
      definition.kind === Kind.OPERATION_DEFINITION
        ? {
            ...definition,
            directives: definition.directives?.filter(({ name }) => !names.includes(name.value)),
          }
        : definition,
    );
    return { ...document, definitions };
  };

/** For requests that don't pass through the client. */
export const removeClientDirectives = removeDirectives(
  AUTH_REQUIRED_DIRECTIVE,
  GATEWAY_DIRECTIVE,
  USE_CACHE_DIRECTIVE,
);

export const stripAuthDirective = rewriteDocument(removeDirectives(AUTH_REQUIRED_DIRECTIVE));
export const stripGatewayDirective = rewriteDocument(removeDirectives(GATEWAY_DIRECTIVE));
export const stripUseCacheDirective = rewriteDocument(removeDirectives(USE_CACHE_DIRECTIVE));

export const isRequestAuthProtected = ({ query }: { query: DocumentNode }) =>
  Boolean(findDirective(query, AUTH_REQUIRED_DIRECTIVE));

export const isCacheRequest = (document: DocumentNode) =>
  Boolean(findDirective(document, USE_CACHE_DIRECTIVE));

/** A flag that isn't known yet, or isn't plainly on, leaves the operation to the main API. */
export function isGatewayRequest(document: DocumentNode, flags: FlagRecord | undefined): boolean {
  const directive = findDirective(document, GATEWAY_DIRECTIVE);
  const flag = directive?.arguments?.find(({ name }) => name.value === 'flag');
  if (!directive || !flag) return Boolean(directive);
  return flags?.[(flag.value as StringValueNode).value] === true;
}
