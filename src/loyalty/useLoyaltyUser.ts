/*
 * Reads the loyalty user from the app's store.
 */
import { selectors, useAppSelector } from '@/state/store';

export const useLoyaltyUser = () => useAppSelector(selectors.loyalty.selectLoyaltyUser);
