/*
 * Signs claims as JWTs with HMAC-SHA256 and reads them back. Reading checks the signature over the
 * received text first, and parses the payload only once that matches.
 */
import { createHmac, timingSafeEqual } from 'node:crypto';

export type Claims = Record<string, unknown> & { exp: number };

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

const signatureOf = (text: string, secret: Buffer) => createHmac('sha256', secret).update(text).digest();

export function signToken(claims: Claims, secret: Buffer): string {
  const text = `${HEADER}.${encode(claims)}`;
  return `${text}.${signatureOf(text, secret).toString('base64url')}`;
}

/** The token's claims, or nothing when it is forged, broken or out of date. */
export function readToken(token: string, secret: Buffer): Claims | undefined {
  const [header, payload, signature = ''] = token.split('.');
  const expected = signatureOf(`${header}.${payload}`, secret);
  const given = Buffer.from(signature, 'base64url');
  // `timingSafeEqual` throws on buffers of different lengths, so the lengths are compared first. A
  // token without a signature ends here too.
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
  // `exp` counts seconds, `Date.now()` milliseconds.
  return claims.exp * 1000 > Date.now() ? claims : undefined;
}
