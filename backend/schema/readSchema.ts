import { readdirSync, readFileSync } from 'node:fs';
import { type GraphqlServer, schemaFolders } from './schemaFolders.ts';

/** The text of all topics of one server. */
export const readSchema = (server: GraphqlServer): string =>
  schemaFolders[server]
    .map((name) => new URL(`${name}/`, import.meta.url))
    .flatMap((folder) => readdirSync(folder).map((file) => new URL(file, folder)))
    .filter((file) => file.pathname.endsWith('.graphql'))
    .map((file) => readFileSync(file, 'utf8'))
    .join('\n');
