import { GraphQLError } from 'graphql';
import type { createSchema } from 'graphql-yoga';
import type { Guest } from '../world/guests.ts';
import type { World } from '../world/world.ts';

/** What every resolver gets as its third argument. */
export interface ServerContext {
  world: World;
  request: Request;
  /** The guest whose valid id token came along. */
  guest?: Guest;
}

/** What a server runs. Those that are written by hand have the types of `schema/generated/`. */
export type AnyResolvers = NonNullable<Parameters<typeof createSchema<ServerContext>>[0]['resolvers']>;

/** An error that reaches the app with its code and status, as the chain's servers send them. */
export const apiError = (code: string, statusCode: number, message: string = code) =>
  new GraphQLError(message, { extensions: { code, statusCode } });

/** For operations that make sense only for somebody who is signed in. */
export function requireGuest({ guest }: ServerContext): Guest {
  if (!guest) throw apiError('UNAUTHENTICATED', 401, 'Unauthorized');
  return guest;
}
