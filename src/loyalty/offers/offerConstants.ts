export const Status = { Login: 'Log In' } as const;

export const CART_MISSING_REQS = '#cart - missing required plus';

/** Turns on the display filter, and the storing of what a signed-out guest redeems. */
export const UNAUTHENTICATED_REDEMPTIONS_ENABLED: boolean = false;

/** Holds for signed-out guests, who have no offers to select. */
export const shouldSkipOffersQuery = true;
