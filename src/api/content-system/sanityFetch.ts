import { type ASTNode, type DocumentNode, stripIgnoredCharacters } from 'graphql';
import { printDocument } from '../documents/printDocument';

const LONGEST_GET = 7500;

type Fetch = typeof fetch;

/** Each query's text without white space. There is one entry per document and language. */
const compressed = new Map<string, string>();

function compress(query = '') {
  const known = compressed.get(query) ?? stripIgnoredCharacters(query);
  compressed.set(query, known);
  return known;
}

/** Prints a document for the HTTP link. The text has no white space yet to strip, so it counts as compressed. */
export function printCompressed(document: ASTNode) {
  const text = printDocument(document as DocumentNode);
  compressed.set(text, text);
  return text;
}

/** Turns the HTTP link's request into the form that the content system takes. Short requests go by GET. */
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
