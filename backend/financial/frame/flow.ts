import type { Endpoint, Method, Params } from '../../../src/vq-fs-app/api/table/endpoint.ts';
import type { Route } from '../../servers/httpServer.ts';
import type { Guest } from '../../world/guests.ts';
import type { World } from '../../world/world.ts';
import type { Bank, User } from './bank.ts';
import type { Switch } from './switches.ts';

export interface Visit<Path extends string = string, Body = unknown> {
  world: World;
  bank: Bank;
  /** The host token's owner. */
  guest: Guest;
  /** The same person at the bank. Reading it refuses a guest who has not signed up. */
  user: User;
  params: Params<Path>;
  query: Record<string, string | undefined>;
  /** Typed by the endpoint table, but not checked at run time: use `fields.ts` for what matters. */
  body: Body;
}

type Row = Endpoint<string, unknown, unknown>;

/** A handler that returns nothing answers 204. A `Response` is sent unchanged. */
type Handlers<Table> = {
  [Name in keyof Table]: Table[Name] extends Endpoint<infer Path, infer Body, infer Answer>
    ? (visit: Visit<Path, Body>) => Answer | Response | Promise<Answer | Response>
    : never;
};

export interface ServedEndpoint {
  /** Its name in the table, and its operation for `failure` and `delay`. */
  name: string;
  method: Method;
  path: string;
  needsFsToken: boolean;
  handle(visit: Visit): unknown;
}

/** Gives every row of a table its behaviour. */
export function serve<Table extends Record<string, Row>>(
  table: Table,
  handlers: NoInfer<Handlers<Table>>,
  { hostTokenOnly = [] }: { hostTokenOnly?: (keyof Table)[] } = {},
): ServedEndpoint[] {
  return Object.entries(table).map(([name, { method, path }]) => ({
    name,
    method,
    path,
    needsFsToken: !hostTokenOnly.includes(name),
    handle: handlers[name] as ServedEndpoint['handle'],
  }));
}

/** What one part of the mini-app adds to the server. */
export interface Flow {
  endpoints: ServedEndpoint[];
  /** Runs on every fresh world, in the order of `flows.ts`. */
  seed?(world: World): void;
  switches?: Switch[];
  /** Pages and files that are opened without tokens. Their paths are whole, and lie outside "/financial/". */
  pages?(world: World): Route[];
}
