import type { Page } from '@playwright/test';

export interface Answer {
  status: number;
  contentType: string;
  body: Buffer;
}

/** A request of the app that is held back until the soak decides what happens to it. */
export interface Call {
  /** A GraphQL operation or an action of a user pool by its name, anything else by method and path. */
  name: string;
  url: URL;
  method: string;
  /** With names in lower case. */
  headers: Record<string, string>;
  body?: string;
  answer(answer: Answer): Promise<unknown>;
  abort(): Promise<unknown>;
}

/** Requests that no guest waits for: pictures, reports, and the open request to the flag service. */
const BACKGROUND = /\/images\/|\/collect\/|\/flags\?.*since=/;

/** Intercepts requests to these servers. Not with Playwright's `route`, which disables the browser's cache. */
export async function holdCalls(page: Page, servers: string[], meet: (call: Call) => void) {
  const session = await page.context().newCDPSession(page);
  session.on('Fetch.requestPaused', ({ requestId, request }) => {
    const { method, postData: body } = request;
    if (method === 'OPTIONS' || BACKGROUND.test(request.url)) {
      // The page that asked may be gone.
      session.send('Fetch.continueRequest', { requestId }).catch(() => {});
      return;
    }
    const url = new URL(request.url);
    const headers = Object.fromEntries(new Headers(request.headers));
    meet({
      name:
        url.searchParams.get('operationName') ??
        body?.match(/"operationName":"(\w+)"/)?.[1] ??
        headers['x-amz-target']?.split('.').at(-1) ??
        `${method} ${url.pathname}`,
      url,
      method,
      headers,
      body,
      answer: (answer) =>
        session.send('Fetch.fulfillRequest', {
          requestId,
          responseCode: answer.status,
          responseHeaders: [
            { name: 'content-type', value: answer.contentType },
            { name: 'access-control-allow-origin', value: '*' },
          ],
          body: answer.body.toString('base64'),
        }),
      abort: () => session.send('Fetch.failRequest', { requestId, errorReason: 'Failed' }),
    });
  });
  await session.send('Fetch.enable', { patterns: servers.map((server) => ({ urlPattern: `${server}/*` })) });
}

/** Sends the request from this process, so that it arrives even if the page is closed meanwhile. */
export async function deliver({ url, method, headers, body }: Call): Promise<Answer> {
  const answer = await fetch(url, { method, headers, body });
  return {
    status: answer.status,
    contentType: answer.headers.get('content-type') ?? 'text/plain',
    body: Buffer.from(await answer.arrayBuffer()),
  };
}
