/*
 * Builds the 404 and 400 errors that resolvers share; callers throw them.
 */
import { apiError } from '../servers/serverContext.ts';

export const notFound = (what: string) => apiError('RESOURCE_NOT_FOUND', 404, `${what} not found`);
export const badInput = (message: string) => apiError('BAD_USER_INPUT', 400, message);
