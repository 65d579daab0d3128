/*
 * Turns one server's schema, its resolvers and the world into a handler for HTTP requests. The
 * handler first checks the JSON in the address, then hands the request to Yoga. There the plugins
 * settle the parameters before the query is parsed, and a requested failure can take the place of
 * the execution. Resolvers get the world and the guest through a context made for each request.
 */
import { GraphQLError, getOperationAST } from 'graphql';
import { createSchema, createYoga, maskError, type Plugin } from 'graphql-yoga';
import { readSchema } from '../schema/readSchema.ts';
import type { GraphqlServer } from '../schema/schemaFolders.ts';
import type { Failure, ServerName } from '../world/disturbances.ts';
import { findGuest } from '../world/guests.ts';
import type { World } from '../world/world.ts';
import { clientDirectives } from './clientDirectives.ts';
import { type Handler, parseJson } from './httpServer.ts';
import { persistedQueries } from './persistedQueries.ts';
import type { AnyResolvers, ServerContext } from './serverContext.ts';

/**
 * A failure with a code is an error inside a usual answer: a code with status 402 gives statusCode
 * 402 in the extensions, or 400 if no status is set. Without a code the HTTP status itself
 * changes, to 500 by default.
 */
const toError = ({ code, status, message }: Failure) =>
  new GraphQLError(message ?? code ?? 'Failed on request', {
    extensions: code ? { code, statusCode: status ?? 400 } : { http: { status: status ?? 500 } },
  });

const disturbedBy = ({ disturbances }: World, server: ServerName): Plugin => ({
  async onExecute({ args, setResultAndStopExecution }) {
    const operation = getOperationAST(args.document, args.operationName);
    const failure = await disturbances.meet(
      server,
      operation?.name?.value,
      JSON.stringify(args.variableValues),
    );
    // No resolver runs then, so a mutation that fails on request changes nothing.
    if (failure) setResultAndStopExecution({ errors: [toError(failure)] });
  },
});

/** The content system gets its variables as JSON text. */
const variablesAsText: Plugin = {
  onParams({ params, setParams }) {
    const variables: unknown = params.variables;
    if (typeof variables !== 'string') return;
    try {
      // An empty text counts as no variables, since parsing it would throw.
      setParams({ ...params, variables: JSON.parse(variables || '{}') });
    } catch {
      throw toError({ status: 400, message: 'The variables are no JSON.' });
    }
  },
};

/** Far deeper than any question of the app. The parser would run out of stack. */
const DEEPEST = 100;

function isTooDeep(query: string) {
  let depth = 0;
  for (const [mark] of query.matchAll(/[{[(\]})]/g)) {
    depth += '{[('.includes(mark) ? 1 : -1;
    // Stops at the 101st open bracket, however long the text is. All three kinds share one count:
    // `{a(b:[1])}` reaches 3.
    if (depth > DEEPEST) return true;
  }
  return false;
}

const refuseDeepQueries: Plugin = {
  onParams({ params }) {
    // This plugin must come after the persisted queries, which put in the text for a hash sent
    // alone. A missing query becomes the word "undefined", which has no brackets and passes on.
    if (isTooDeep(String(params.query))) throw toError({ status: 400, message: 'The query is too deep.' });
  },
};

const contextOf = (world: World, request: Request): ServerContext => {
  const token = request.headers.get('authorization')?.replace(/^Bearer /i, '');
  // Without a token there is no user, and the guest is looked up with an undefined id.
  const user = token ? world.userPools.host.userOf(token, 'id') : undefined;
  return { world, request, guest: findGuest(world, user?.id) };
};

/** Answers the operations of one server's schema, by GET and by POST. */
export function graphqlHandler(server: GraphqlServer, world: World, resolvers: AnyResolvers): Handler {
  const yoga = createYoga({
    schema: createSchema<ServerContext>({
      typeDefs: [readSchema(server), clientDirectives],
      resolvers,
    }),
    context: ({ request }) => contextOf(world, request),
    graphqlEndpoint: '*',
    landingPage: false,
    cors: false,
    logging: false,
    // The HTTP server has read the whole body already.
    maxRequestBodySize: false,
    maskedErrors: {
      maskError(error, message, isDev) {
        const masked = maskError(error, message, isDev);
        // An error meant for the asker comes back as the same object. Anything else is replaced by
        // a general message, so the real cause is only in the log.
        if (masked === error) return masked;
        console.error(`${server}:`, error);
        if (masked instanceof GraphQLError) masked.extensions.statusCode = 500;
        return masked;
      },
    },
    plugins: [variablesAsText, persistedQueries(world), refuseDeepQueries, disturbedBy(world, server)],
  });
  return (request) => {
    // The library would take these for a fault of its own.
    const { searchParams } = new URL(request.url);
    // Malformed text throws a BadRequest here, which the HTTP server answers with 400. Missing or
    // empty values pass as an empty object.
    for (const name of ['variables', 'extensions']) parseJson(searchParams.get(name) || '{}');
    return yoga.fetch(request);
  };
}
