/** A table that reads both ways: the number of a name, and the name of a number. */
type TwoWay<Table extends Record<string, number>> = Readonly<Table> & Readonly<Record<number, string>>;

const twoWay = <const Table extends Record<string, number>>(table: Table): TwoWay<Table> => ({
  ...table,
  ...Object.fromEntries(Object.entries(table).map(([name, code]) => [code, name])),
});

/** The servers that a plain request of the network context can go to. */
export const QUERY_TYPE = twoWay({
  LambdaGraphqlQuery: 0,
  SanityGroqQuery: 1,
  SanityGraphqlQuery: 2,
  SanityGraphqlV2Query: 3,
});

/** What the main API and the gateway say in a GraphQL error's `extensions.statusCode`. */
export const HttpErrorCodes = twoWay({
  BadRequest: 400,
  InternalServerError: 500,
  TooManyRequests: 429,
  Unauthorized: 401,
  Conflict: 409,
});
