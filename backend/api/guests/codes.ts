/*
 * Limits how often a code may be asked for and turns the outcome of a code check into an error.
 * The times of requests are kept per recipient, so sign-in codes, links and phone codes for the
 * same recipient share one limit.
 */
import { apiError } from '../../servers/serverContext.ts';
import type { CodeCheck } from '../../world/sign-in/oneTimeCodes.ts';
import type { World } from '../../world/world.ts';
import { badInput } from '../errors.ts';

const WINDOW_MS = 60_000;
const REQUESTS = 10;

/** Counts the requests for a code to one recipient and refuses the one too many. */
export function countCodeRequest({ books, clock }: World, recipient: string): void {
  const now = clock.now().getTime();
  // The window slides: ten requests within a minute pass and the eleventh throws. A refused
  // request is not recorded, so it does not lengthen the wait.
  const recent = (books.signIn.codeRequests.get(recipient) ?? []).filter((time) => time > now - WINDOW_MS);
  if (recent.length >= REQUESTS) throw apiError('TOO_MANY_REQUESTS', 429);
  books.signIn.codeRequests.set(recipient, [...recent, now]);
}

export const codeExpired = () => apiError('OTP_EXPIRED', 400, 'The code has expired');

/**
 * Returns only for a right code. An outcome that is neither wrong nor one attempt too many counts
 * as expired.
 */
export function requireRight(check: CodeCheck): void {
  if (check === 'right') return;
  if (check === 'tooManyAttempts') throw apiError('TOO_MANY_REQUESTS', 429);
  throw check === 'wrong' ? badInput('Invalid code') : codeExpired();
}
