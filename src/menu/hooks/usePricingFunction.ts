import { useMemo } from 'react';
import { createPosPricing } from '../model/pricing/posPricing';
import type { Prices, Vendor } from '../model/pricing/vendorConfig';

/** The functions stay the same as long as the prices do, so a change of theirs is a reason to price again. */
export const usePricingFunction = ({ prices, vendor }: { prices: Prices; vendor: Vendor }) =>
  useMemo(() => createPosPricing({ prices, vendor }), [prices, vendor]);
