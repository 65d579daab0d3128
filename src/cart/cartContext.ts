import { createQuietContext } from '@/core/utils/quietContext';
import type { Item } from '@/menu/model/menuObject';
import type { CartEntry } from './model/cartEntry';
import type { ServerOrder } from './model/order/serverOrder';
import type { SwapRequest } from './model/suggestions/swapOfferItem';
import type { OrderContextValue } from './orderContext';
import type { PriceFields } from './providers/pricingContext';

export interface CartContextValue
  extends Pick<
    OrderContextValue,
    | 'cartEntries'
    | 'addItemToCart'
    | 'removeFromCart'
    | 'removeAllFromCart'
    | 'emptyCart'
    | 'selectServiceMode'
    | 'unavailableCartEntries'
    | 'setUnavailableCartEntries'
    | 'serverOrder'
    | 'serviceMode'
  > {
  /** `serverOrder` is the price of the cart as it is now. Only then may it be shown as such, or be committed. */
  priceOrderSuccess: boolean;
  /** Why the cart as it is now could not be priced. */
  priceMutationError: unknown;
  /** A price is on its way. */
  isPricing: boolean;
  /**
   * Prices the cart anew, as the provider does by itself whenever the cart changes, and never rejects. Gives the
   * priced order; nothing when it failed, when the cart can't be priced, or was left or changed meanwhile.
   */
  tryPricing: (
    extraInput?: PriceFields,
    card?: { barcode?: string | null } | null,
  ) => Promise<ServerOrder | undefined>;
  selectedDonationCartEntry: CartEntry | undefined;
  swapOfferItem: (item: Item, request: SwapRequest) => void;
}

/** Empty outside `CartProvider`. */
const context = createQuietContext({} as CartContextValue);

export const CartContext = context.Provider;
export const useCartContext = context.useMembers;
