import { type ASTNode, type DocumentNode, stripIgnoredCharacters } from 'graphql';
import { printDocument } from '../documents/printDocument';

const LONGEST_GET = 7500;

type Fetch = typeof fetch;

/** There is one text per document and language, so that this stays small. */
const compressed = new Map<string, string>();

function compress(query = '') {
  const known = compressed.get(query) ?? stripIgnoredCharacters(query);
  compressed.set(query, known);
  return known;
}

/** The HTTP link's printer. What it gives needn't be read again to be compressed. */
export function printCompressed(document: ASTNode) {
  const text = printDocument(document as DocumentNode);
  compressed.set(text, text);
  return text;
}

/** Sends what the HTTP link has built in the content system's own form; short requests by GET. */
export const sanityFetch =
  (send: Fetch): Fetch =>
  (uri, { body, ...options } = {}) => {
    const request = JSON.parse(body as string);
    const message: Record<string, unknown> = {
      ...request,
      variables: JSON.stringify(request.variables ?? {}),
      query: compress(request.query),
    };
    const text = JSON.stringify(message);
    if (encodeURIComponent(text).length > LONGEST_GET) {
      return send(uri, { ...options, method: 'POST', body: text });
    }
    const parameters = new URLSearchParams();
    for (const [name, value] of Object.entries(message)) {
      parameters.append(name, typeof value === 'string' ? value : JSON.stringify(value));
    }
    return send(`${uri}?${parameters}`, { ...options, method: 'GET' });
  };
