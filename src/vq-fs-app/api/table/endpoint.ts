export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH';

/** The names that follow a colon in a path. */
type ParamNames<Path extends string> = Path extends `${string}:${infer Rest}`
  ? Rest extends `${infer Name}/${infer Tail}`
    ? Name | ParamNames<Tail>
    : Rest
  : never;

export type Params<Path extends string> = Record<ParamNames<Path>, string>;

/** One row of the table that the app and the miniature server both go by. */
export class Endpoint<Path extends string = string, Body = undefined, Answer = void> {
  readonly method: Method;
  readonly path: Path;
  /** For the type checker only. */
  readonly types?: { body: Body; answer: Answer };

  constructor(method: Method, path: Path) {
    this.method = method;
    this.path = path;
  }

  takes<Taken>() {
    return new Endpoint<Path, Taken, Answer>(this.method, this.path);
  }

  answers<Answered>() {
    return new Endpoint<Path, Body, Answered>(this.method, this.path);
  }
}

export const get = <Path extends string>(path: Path) => new Endpoint('GET', path);
export const post = <Path extends string>(path: Path) => new Endpoint('POST', path);
export const put = <Path extends string>(path: Path) => new Endpoint('PUT', path);
export const patch = <Path extends string>(path: Path) => new Endpoint('PATCH', path);

export const HOST_TOKEN_HEADER = 'vq-auth-token';
export const REQUEST_ID_HEADER = 'x-request-id';

export const requestTable = {
  /** Tells whether the request with this id was carried out. If not, the server won't carry it out later either. */
  resolveRequest: post('/requests/:requestId/resolve').answers<
    { carriedOut: true; answer?: unknown } | { carriedOut: false }
  >(),
};
