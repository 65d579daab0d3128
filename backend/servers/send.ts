import { request } from 'node:http';
import { text } from 'node:stream/consumers';

export interface Answer<Body> {
  status: number | undefined;
  headers: NodeJS.Dict<string | string[]>;
  text: string;
  /** The body as it was read from JSON; nothing when it is something else. */
  json: Body;
}

interface Options {
  method?: string;
  headers?: Record<string, string>;
  /** Sent as JSON, by POST. */
  body?: object;
}

const readJson = (body: string) => {
  try {
    return JSON.parse(body);
  } catch {
    return undefined;
  }
};

/** Asks a running server. For unit tests, whose `fetch` is a phone's and reaches nobody. */
export function send<Body = unknown>(
  address: string,
  { body, method = body ? 'POST' : 'GET', headers }: Options = {},
) {
  return new Promise<Answer<Body>>((resolve, reject) => {
    const outgoing = request(
      address,
      { method, headers: { 'content-type': 'application/json', ...headers } },
      (response) => {
        text(response).then((answer) => {
          const { statusCode: status, headers } = response;
          resolve({ status, headers, text: answer, json: readJson(answer) });
        }, reject);
      },
    );
    outgoing.on('error', reject).end(body && JSON.stringify(body));
  });
}
