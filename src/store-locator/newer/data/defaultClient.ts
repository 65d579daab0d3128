/*
 * Builds the Apollo client that sends the locator's queries, as a chain of links ending in the
 * HTTP call. A request passes the authorization link first, then those for the guest's time, the
 * language and region, and the session id. The chain is also exported without authorization, for a
 * client that must not send it.
 */
import { ApolloClient, InMemoryCache } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { SetContextLink } from '@apollo/client/link/context';
import { HttpLink } from '@apollo/client/link/http';
import { formatISO } from 'date-fns/formatISO';
import { getGraphqlApiUrl } from '@/api/endpoints';
import { Header, headers } from '@/api/headers';
import { withAuthHeaders } from '@/api/links/withAuthHeaders';
import { withHeaders } from '@/api/links/withHeaders';
import { getCurrentSession } from '@/core/session/session';
import { now } from '@/core/time/clock';
import { fetchInTime } from '@/platform/services/http';

export const USER_DATETIME_HEADER = 'x-user-datetime';

/** A request that brings its own time keeps it. */
export const userDateTimeHeader = new SetContextLink((context) => ({
  headers: { [USER_DATETIME_HEADER]: formatISO(now()), ...context.headers },
}));

/**
 * The lookup sits inside the callback, so the values are read when withHeaders calls it and aren't
 * fixed here.
 */
const sharedHeaders = (...names: string[]) =>
  withHeaders(() => Object.fromEntries(names.map((name) => [name, headers[name]])));
const i18nHeaders = sharedHeaders(Header.LANGUAGE, Header.REGION);
const sessionIdHeader = sharedHeaders(Header.SESSION_ID);
const authHeader = withAuthHeaders(getCurrentSession);

export const apiLink = new HttpLink({ uri: getGraphqlApiUrl(), fetch: fetchInTime });
/**
 * The HTTP link has to stay last, since it ends the chain and forwards to no other link.
 */
export const allHeadersWithoutAuth = ApolloLink.from([
  userDateTimeHeader,
  i18nHeaders,
  sessionIdHeader,
  apiLink,
]);
export const allHeaders = ApolloLink.from([authHeader, allHeadersWithoutAuth]);

/** Speaks straight to the main API. */
export const defaultClient = new ApolloClient({ link: allHeaders, cache: new InMemoryCache() });
