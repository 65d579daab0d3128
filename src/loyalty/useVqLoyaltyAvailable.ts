import useLoyaltyCardRegion from './useLoyaltyCardRegion';

/** False once it is known that the guest has no card of the app's region. */
export function useVqLoyaltyAvailable() {
  const { loading, isInSameRegion } = useLoyaltyCardRegion();
  return loading || isInSameRegion;
}
