/** What is known of a guest who has just signed in to the identity pool. */
export interface SignUpFacts {
  /** The HTTP status with which the profile was answered. */
  status: number | undefined;
  profile: { agreementConsent?: unknown; isQuebecUserSelected?: unknown };
  claims: { phone_number?: string; phone_number_verified?: boolean };
}

export type NextStep =
  | 'finished'
  | 'phone'
  | 'verifyPhone'
  | 'biometrics'
  /** Skipped while its flag is off. */
  | 'quebecResidency'
  | 'agreements'
  /** The profile couldn't be read. */
  | 'unknown';

export function getNextStep({ status, profile, claims }: SignUpFacts): NextStep {
  if (status === 200 && profile.agreementConsent) return 'finished';
  if (!claims.phone_number) return 'phone';
  if (!claims.phone_number_verified) return 'verifyPhone';
  if (status === 404) return 'biometrics';
  if (status !== 200) return 'unknown';
  return profile.isQuebecUserSelected === undefined ? 'quebecResidency' : 'agreements';
}
