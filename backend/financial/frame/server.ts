/*
 * Turns an HTTP request under `BASE` into a call of the endpoint that fits, and what its handler
 * gives back into a response. `financialHandler` first finds the endpoint and asks whether a test
 * wants a failure. It then identifies the guest by token, turns frozen users away, and only after
 * that reads the body and calls the handler. A request that carries an id goes through
 * `carryOutOnce`, so that a repeat doesn't act twice. Refusals are thrown, mostly as `BadRequest`,
 * and leave this handler uncaught.
 */
import { HOST_TOKEN_HEADER, REQUEST_ID_HEADER } from '../../../src/vq-fs-app/api/table/endpoint.ts';
import { BadRequest, type Handler, isRecord, json, parseJson } from '../../servers/httpServer.ts';
import type { Failure } from '../../world/disturbances.ts';
import { findGuest, type Guest } from '../../world/guests.ts';
import type { World } from '../../world/world.ts';
import { bankOf } from './bank.ts';
import { found } from './fields.ts';
import type { ServedEndpoint, Visit } from './flow.ts';
import { carryOutOnce } from './requestIds.ts';

export const BASE = '/financial';

/** When a test asks for a failure with this code, the request is carried out but gets no answer. */
const LOST_ANSWER = 'LOST_ANSWER';

const FROZEN = { isAllowedFlag: false, customerFlag: 'FROZEN', message: 'Access is frozen.' };

function readParams(pattern: string, path: string): Record<string, string> | undefined {
  // Each `:name` becomes a named group that takes exactly one segment: "/cards/:id" fits
  // "/financial/cards/7" with id "7", but not "/financial/cards/7/pin". The rest of the pattern is
  // used as regular expression source.
  const form = new RegExp(`^${BASE}${pattern.replace(/:(\w+)/g, '(?<$1>[^/]+)')}$`);
  const match = form.exec(path);
  if (!match) return undefined;
  try {
    // Decoded only after the match, so an encoded slash stays within its segment: "a%2Fb" arrives
    // as "a/b". Malformed escapes such as "%E0" make `decodeURIComponent` throw.
    return Object.fromEntries(Object.entries(match.groups ?? {}).map(([k, v]) => [k, decodeURIComponent(v)]));
  } catch {
    throw new BadRequest('That is no address.');
  }
}

/** Of several that fit, the one with the fewest parameters. */
function findEndpoint(endpoints: ServedEndpoint[], method: string, path: string) {
  const fitting = endpoints.flatMap((endpoint) => {
    // A pattern without parameters gives an empty record, which is truthy and so still counts as a
    // fit.
    const params = endpoint.method === method && readParams(endpoint.path, path);
    return params ? { endpoint, params } : [];
  });
  // "/cards/active" (no parameter) wins over "/cards/:id" (one). The sort is stable, so a tie goes
  // to the endpoint listed first; when nothing fits, the result is undefined.
  return fitting.sort((a, b) => Object.keys(a.params).length - Object.keys(b.params).length).at(0);
}

/**
 * The host token is needed for every endpoint, the financial one only where the endpoint asks for
 * it. When both are read, they must lead to the same id.
 */
function identify(world: World, { headers }: Request, needsFsToken: boolean): Guest {
  const { host, financial } = world.userPools;
  const guest = findGuest(world, host.userOf(headers.get(HOST_TOKEN_HEADER) ?? '')?.id);
  if (!guest) throw new BadRequest('The host token is missing, forged or out of date.', 401);
  if (!needsFsToken) return guest;
  const signedIn = financial.userOf(headers.get('authorization')?.replace(/^Bearer /, ''));
  if (!signedIn) throw new BadRequest('The financial token is missing, forged or out of date.', 401);
  if (signedIn.id !== guest.id) throw new BadRequest('The two tokens belong to two people.', 403);
  return guest;
}

/**
 * An empty body counts as an empty record, so handlers can read its members without a check. A
 * bare string, number or null is refused.
 */
function readBody(text: string) {
  const body = text ? parseJson(text) : {};
  if (!isRecord(body) && !Array.isArray(body)) throw new BadRequest('The body must be a record or a list.');
  return body;
}

/** The real bank names what a record lacks, where others in the list have it. */
function withNulls(answer: unknown): unknown {
  if (Array.isArray(answer)) {
    const members = answer.filter(isRecord).flatMap((record) => Object.keys(record));
    // [{a: 1}, {b: 2}] becomes [{a: 1, b: null}, {a: null, b: 2}]: the nulls are spread first, so
    // that an entry's own values replace them.
    const nothing = Object.fromEntries(members.map((name) => [name, null]));
    return answer.map((entry) => (isRecord(entry) ? { ...nothing, ...(withNulls(entry) as object) } : entry));
  }
  if (!isRecord(answer)) return answer ?? null;
  return Object.fromEntries(Object.entries(answer).map(([name, value]) => [name, withNulls(value)]));
}

function toResponse(answer: unknown, { harder }: World) {
  // A ready response, such as a PDF, must pass before the other cases, or it would be written out
  // as JSON.
  if (answer instanceof Response) return answer;
  if (answer === undefined) return new Response(null, { status: 204 });
  return json(harder.has('bankNulls') ? withNulls(answer) : answer);
}

/**
 * The codes "FROZEN", "PENDING", "OPEN" and "CLOSED" answer 403 with the flag of that name, others an ordinary error.
 */
function failOnRequest({ code, status = 500, message = 'Failed on request' }: Failure) {
  if (code === 'FROZEN') return json(FROZEN, 403);
  const isAccountFlag = code !== undefined && ['PENDING', 'OPEN', 'CLOSED'].includes(code);
  return isAccountFlag
    ? json({ isAllowedFlag: false, accountFlag: code, message }, 403)
    : json({ code, message }, status);
}

export const financialHandler =
  (world: World, endpoints: ServedEndpoint[]): Handler =>
  async (request) => {
    const url = new URL(request.url);
    const { endpoint, params } = found(findEndpoint(endpoints, request.method, url.pathname), 'endpoint');
    // Asked before the tokens are read, so a chosen failure is answered even to a request that
    // would not pass `identify`.
    const failure = await world.disturbances.meet('financial', endpoint.name);
    if (failure && failure.code !== LOST_ANSWER) return failOnRequest(failure);

    const guest = identify(world, request, endpoint.needsFsToken);
    const bank = bankOf(world);
    const user = bank.users.find(({ id }) => id === guest.id);
    if (user?.isFrozen) return json(FROZEN, 403);

    // Kept as raw text because it is also part of what `carryOutOnce` compares: the same id with
    // another body is refused.
    const text = await request.text();
    const visit: Visit = {
      world,
      bank,
      guest,
      // A getter, so a guest without a bank user is refused only by handlers that read `user`; the
      // others still work.
      get user() {
        return found(user, 'user');
      },
      params,
      query: Object.fromEntries(url.searchParams),
      body: readBody(text),
    };
    const requestId = request.headers.get(REQUEST_ID_HEADER);
    const carryOut = () => endpoint.handle(visit);
    const answer = await (requestId
      ? carryOutOnce(visit, requestId, `${request.method} ${url.pathname} ${text}`, carryOut)
      : carryOut());
    // The handler has finished by now, so its changes stay although the caller sees a 504. A
    // repeat with the same request id then gets the stored answer.
    return failure ? json({ message: 'The answer was lost on its way.' }, 504) : toResponse(answer, world);
  };
