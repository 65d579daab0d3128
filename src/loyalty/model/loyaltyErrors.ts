export class LoyaltyError extends Error {
  override name = 'LoyaltyError';
}

export class CustomizableContentError extends Error {
  override name = 'CustomizableContentError';
}

export class LiftTheLidError extends Error {
  override name = 'LiftTheLidError';
}

/** Shown in place of a loyalty value that failed to load. */
export const LOYALTY_ERROR_PLACEHOLDER = '-';
