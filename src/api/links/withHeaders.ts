/*
 * Makes Apollo links that add headers to an operation's context before passing it on, from a fixed
 * object or from a function.
 */
import { ApolloLink } from '@apollo/client/link';
import { formatISO } from 'date-fns/formatISO';
import { now } from '@/core/time/clock';
import type { Headers } from '../headers';

const withoutMissing = (headers: Headers) =>
  Object.fromEntries(Object.entries(headers).filter(([, value]) => value !== undefined && value !== null));

/** Reads the source anew for each request. */
export const withHeaders = (source: Headers | (() => Headers)) =>
  new ApolloLink((operation, forward) => {
    const added = typeof source === 'function' ? source() : source;
    // Spread last, so an added header replaces an earlier one under the same key, while a missing
    // value leaves the earlier one.
    operation.setContext(({ headers }) => ({ headers: { ...headers, ...withoutMissing(added) } }));
    return forward(operation);
  });

/** The phone's own time, with its offset. */
export const withDateTimeHeaders = withHeaders(() => ({ 'x-user-datetime': formatISO(now()) }));
