import { readToken, signToken } from '../../world/sign-in/tokens.ts';
import type { World } from '../../world/world.ts';
import { bankOf } from './bank.ts';

const VALID_SECONDS = 15 * 60;

/** Opens one thing for one purpose, for a page or a file that is asked for without the two tokens. */
export const issueShortToken = (world: World, purpose: string, subject: string) =>
  signToken(
    { purpose, sub: subject, exp: Math.floor(Date.now() / 1000) + VALID_SECONDS },
    bankOf(world).secret,
  );

/** The token's subject; nothing when it is forged, out of date or meant for something else. */
export function readShortToken(world: World, purpose: string, token: unknown): string | undefined {
  const claims = typeof token === 'string' ? readToken(token, bankOf(world).secret) : undefined;
  return claims?.purpose === purpose ? String(claims.sub) : undefined;
}
