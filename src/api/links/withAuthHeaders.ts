/*
 * Adds the session's token to a request and marks the operation as authorized for the links that
 * ask later.
 */
import type { ApolloLink } from '@apollo/client/link';
import { SetContextLink } from '@apollo/client/link/context';

export type GetSession = () => Promise<{ idToken: string } | null>;

export const AUTHORIZED_KEY = 'isAuthorized';

export const isUserLoggedIn = (operation: ApolloLink.Operation): boolean =>
  operation.getContext()[AUTHORIZED_KEY] === true;

export const withAuthHeaders = (getSession: GetSession) =>
  new SetContextLink(async ({ headers }) => {
    const session = await getSession();
    // Leaves the context as it is, without the mark, so `isUserLoggedIn` answers false.
    if (!session) return {};
    return { headers: { ...headers, authorization: `Bearer ${session.idToken}` }, [AUTHORIZED_KEY]: true };
  });
