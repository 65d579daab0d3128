export const Status = { Login: 'Log In' } as const;

export const CART_MISSING_REQS = '#cart - missing required plus';

/** If true, signed-out guests could redeem offers, and the phone would store which. */
export const UNAUTHENTICATED_REDEMPTIONS_ENABLED: boolean = false;

/** Only concerns signed-out guests. They have no offers, so none are loaded. */
export const shouldSkipOffersQuery = true;
