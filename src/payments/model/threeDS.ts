/*
 * Tells from a failed request whether the card's issuer wants a further step, and provides the
 * errors that signal such a flow to callers. The step is read from the first server error alone.
 */
import { getServerErrors } from '@/core/errors/graphQLErrors';

export const ThreeDSType = { METHOD: 'METHOD', CHALLENGE: 'CHALLENGE' } as const;
export type ThreeDSType = keyof typeof ThreeDSType;

export const ThreeDSGraphQLErrorsCode = {
  THREEDS_PAYMENT_METHOD_ERROR: 'THREEDS_PAYMENT_METHOD_ERROR',
} as const;

export class ThreeDSMethodError extends Error {
  constructor() {
    super('Method flow activated');
  }
}

export class ThreeDSChallengeError extends Error {
  constructor() {
    super('Challenge flow activated');
  }
}

/**
 * The class decides, not the text, so a plain Error with the same message is no signal.
 */
export const isThreeDSSignal = (error: unknown) =>
  error instanceof ThreeDSMethodError || error instanceof ThreeDSChallengeError;

/** What a card's issuer asks for before it accepts the card. */
export interface ThreeDSStep {
  type: ThreeDSType;
  transactionId?: string;
  iframeContent?: string;
  acsUrl?: string;
  challengeRequest?: string;
}

/** The `extensions` of the first error that the server reported. */
export const handleThreeDSPayment = (error: unknown) => getServerErrors(error)?.[0]?.extensions ?? null;

export function getThreeDSError(error: unknown): ThreeDSStep | null {
  const extensions = handleThreeDSPayment(error);
  // `type` is all that is checked before the cast. The other fields may be missing, so callers
  // have to test them before use.
  const isStep = extensions?.type === ThreeDSType.METHOD || extensions?.type === ThreeDSType.CHALLENGE;
  return isStep ? (extensions as unknown as ThreeDSStep) : null;
}
