import { FsClientError } from '../api/answers';
import { FSAPIClient } from '../api/FSAPIClient';
import type { Endpoint, Method } from '../api/table/endpoint';

/** What the client rejects with for that status. */
export const refusal = (status: number, data?: unknown) =>
  new FsClientError(`Request failed with status code ${status}`, { response: { status, data } });

/** Stands in for the back end. What nobody has answered is a 404; a later answer replaces an earlier one. */
export function fakeApi() {
  const rows: { method: Method; form: RegExp; reply: jest.Mock }[] = [];
  for (const verb of ['get', 'post', 'put', 'patch'] as const) {
    jest.spyOn(FSAPIClient, verb).mockImplementation((async (path: string, body: unknown) => {
      const row = rows.findLast(({ method, form }) => method === verb.toUpperCase() && form.test(path));
      if (!row) throw refusal(404);
      return { status: 200, data: await row.reply(verb === 'get' ? undefined : body, path) };
    }) as never);
  }

  /** Gives the mock that is called with each request's body and path. */
  return function answer<Body, Answer>(
    { method, path }: Endpoint<string, Body, Answer>,
    reply: (body: Body, path: string) => NoInfer<Answer> | Promise<NoInfer<Answer>>,
  ) {
    const mock = jest.fn(reply);
    rows.push({ method, form: new RegExp(`^${path.replace(/:\w+/g, '[^/]+')}(\\?|$)`), reply: mock });
    return mock;
  };
}
