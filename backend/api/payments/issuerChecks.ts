import { randomUUID } from 'node:crypto';
import { GraphQLError } from 'graphql';
import type { World } from '../../world/world.ts';

/** Cards whose issuer wants to see the guest first, by their last four digits. */
export const FRICTIONLESS = '0044';
export const CHALLENGE = '0051';

/** The main API asks for a three-domain secure step by failing. */
export function requireNoIssuerCheck({ servicesAddress }: World, last4: string): void {
  if (last4 !== FRICTIONLESS && last4 !== CHALLENGE) return;
  const step =
    last4 === CHALLENGE
      ? { type: 'CHALLENGE', acsUrl: `${servicesAddress}/card-issuer`, challengeRequest: randomUUID() }
      : { type: 'METHOD', iframeContent: '<!doctype html><title>Card check</title>' };
  const extensions = { code: 'THREEDS_PAYMENT_METHOD_ERROR', transactionId: randomUUID(), ...step };
  throw new GraphQLError('The issuer wants to see the guest', { extensions });
}
