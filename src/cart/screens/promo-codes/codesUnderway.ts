import { createObservable } from '@/core/utils/observable';

/** How many promo codes are being applied. It outlives the cart page, since the guest may leave and come back. */
export const codesUnderway = createObservable(0);
