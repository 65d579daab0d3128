/*
 * Picks the fee table by service mode and finds the tier for a platform and subtotal; every mode
 * but catering delivery, null included, uses the ordinary delivery table.
 */
import { ServiceMode } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { findFeeTier } from '../../model/delivery/feeTiers';

interface TierQuestion {
  platform: string;
  serviceMode: ServiceMode | null;
  subTotalCents: number;
}

export function useActiveTieredDeliveryFees({ platform, serviceMode, subTotalCents }: TierQuestion) {
  const table = useFlag(
    serviceMode === ServiceMode.CATERING_DELIVERY
      ? LaunchDarklyFlag.TIERED_CATERING_DELIVERY_FEES
      : LaunchDarklyFlag.TIERED_DELIVERY_FEES,
  );
  return findFeeTier(table, platform, subTotalCents);
}
