/*
 * Remembers query texts by their SHA-256 hash in the world's books, so servers with the same world
 * share them. It works on the parameters, before parsing, so that later steps see a full query.
 */
import { createHash } from 'node:crypto';
import { GraphQLError } from 'graphql';
import type { GraphQLParams, Plugin } from 'graphql-yoga';
import type { World } from '../world/world.ts';

const hashOf = (query: string) => createHash('sha256').update(query).digest('hex');

/**
 * The HTTP status stays 200; the 400 stands only in the extensions.
 */
const refuse = (message: string, code: string) =>
  new GraphQLError(message, { extensions: { code, statusCode: 400, http: { status: 200 } } });

const readHash = ({ extensions }: GraphQLParams): string | undefined =>
  extensions?.persistedQuery?.sha256Hash;

/** A hash alone is answered once its text has come along with it; until then the app is asked for the text. */
export function persistedQueries(world: World): Plugin {
  return {
    onParams({ params, setParams }) {
      const hash = readHash(params);
      if (!hash) return;
      const known = world.books.persistedQueries;
      if (typeof params.query === 'string' && params.query) {
        // Checked before storing, or a wrong text would answer for this hash from then on.
        if (hashOf(params.query) !== hash) throw refuse('The hash does not fit the query.', 'BAD_REQUEST');
        known.set(hash, params.query);
        return;
      }
      const query = known.get(hash);
      if (!query) throw refuse('PersistedQueryNotFound', 'PERSISTED_QUERY_NOT_FOUND');
      setParams({ ...params, query });
    },
  };
}
