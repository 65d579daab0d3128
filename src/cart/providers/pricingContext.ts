import noop from '@/core/utils/noop';
import { createQuietContext } from '@/core/utils/quietContext';
import type { ServerOrder } from '../model/order/serverOrder';
import type { PriceRecord } from '../model/pricing/orderInputs';
import type { PricingState } from '../model/pricing/pricingClient';

/** What a caller may set of a price request. The cart itself is always the one that the guest sees. */
export type PriceFields = Partial<Omit<PriceRecord, 'cartEntries' | 'serviceMode' | 'store'>>;

export interface CartPricing {
  /** Changes with everything that a price depends on. */
  fingerprint: string;
  /** Of the guest's loyalty card, without which the servers price nothing. */
  barcode?: string;
  /** The last request, if it was made for the cart as it is now. */
  request: PricingState['request'];
  /** Rejects on failure. Gives nothing when the guest has left the cart or changed it meanwhile. */
  priceCart: (fields: PriceFields) => Promise<ServerOrder | undefined>;
  /** Ends a running request, and lets no earlier price count. */
  forgetPrice: () => void;
}

// Made like the order context, so that a component that reads both sees their changes in the same render.
const context = createQuietContext<CartPricing>({
  fingerprint: '',
  barcode: undefined,
  request: null,
  priceCart: async () => undefined,
  forgetPrice: noop,
});

/** How the cart screens' provider reaches the order provider's pricing client. */
export const PricingContext = context.Provider;
export const useCartPricing = context.useMembers;
