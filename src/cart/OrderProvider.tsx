/*
 * Builds the order context for everything below it. The hooks run in the order of their data: cart
 * lines come first, then the details, totals, tip and limits that are derived from them, then the
 * pricing, whose `serverOrder` feeds the availability, reward and logging hooks. Members that
 * serve as wiring between hooks, such as `removeOrdered` and `keepCommittedOrder`, are split off
 * by destructuring and stay out of the published value. The cart's pricing travels in a second
 * context, nested in the first.
 */
import type { PropsWithChildren } from 'react';
import { StorageKeys } from '@/core/storage/storageKeys';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { isCatering as isCateringMode } from '@/restaurants/model/serviceModes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useCartTip } from './accessors/useCartTip';
import { useRewardDiscount } from './accessors/useRewardDiscount';
import { useSetResetCartTimeout } from './accessors/useSetResetCartTimeout';
import { useUnavailableCartEntries } from './accessors/useUnavailableCartEntries';
import { OrderContext, type OrderContextValue } from './orderContext';
import { PricingContext } from './providers/pricingContext';
import { useCartLines } from './providers/useCartLines';
import { useCartTotals } from './providers/useCartTotals';
import { useCheckoutLimits } from './providers/useCheckoutLimits';
import { useCommitSuccess } from './providers/useCommitSuccess';
import { useKnownCard } from './providers/useKnownCard';
import { useOrderDetails } from './providers/useOrderDetails';
import { useOrderLoggingContext } from './providers/useOrderLoggingContext';
import { useOrderPricing } from './providers/useOrderPricing';
import { useRemoveItemDialog } from './providers/useRemoveItemDialog';
import { useRecentItem, useReorder } from './providers/useReorder';
import { useRepricing } from './providers/useRepricing';
import { useStoreSwitch } from './providers/useStoreSwitch';

/** Stands inside the global store and the providers of the store, the offers, loyalty, the menu and payments. */
export function OrderProvider({ children }: PropsWithChildren) {
  const { serviceMode, isDelivery } = useServiceModeContext();
  const isCatering = isCateringMode(serviceMode);
  const { refetchActiveCard } = useLoyaltyActiveCard();
  // Without a known card both values are undefined, and they reach the pricing hook that way.
  const { barcode, donationUpcharge: roundsUp } = useKnownCard() ?? {};

  const { removeOrdered, ...lines } = useCartLines();
  const { cartEntries, emptyCart } = lines;
  const details = useOrderDetails(lines);
  const repricing = useRepricing();
  const totals = useCartTotals(cartEntries);
  // `resetTip` is kept out of `tip`, and so out of the context; here the commit step and the
  // sign-out task receive it.
  const { resetTip, ...tip } = useCartTip();
  const storeSwitch = useStoreSwitch(lines);
  const { LimitDialog, ...limits } = useCheckoutLimits({ ...totals, isCatering });
  const { removeItemDialog, confirmRemoveFromCart } = useRemoveItemDialog(lines.removeFromCart);
  // Where two parts share a name the later spread wins, so a member added to one of these hooks
  // must not reuse a name from another.
  const order = { ...lines, ...details, ...totals, ...tip };

  const { cartPricing, keepCommittedOrder, ...pricing } = useOrderPricing({
    ...order,
    barcode,
    roundsUp,
  });
  const { serverOrder } = pricing;
  const onCommitSuccess = useCommitSuccess({
    ...order,
    barcode,
    removeOrdered,
    refetchActiveCard,
    keepCommittedOrder,
    resetTip,
  });
  const unavailable = useUnavailableCartEntries({ cartEntries, serverOrder });
  const { cartHasRewardEligibleItem } = useRewardDiscount({ cartEntries, serverOrder });
  const reorder = useReorder({ ...unavailable, cartEntries, addToCart: lines.addItemToCart });
  const recent = useRecentItem();

  useSetResetCartTimeout({
    storageKey: StorageKeys.ORDER_LAST_UPDATE,
    cart: cartEntries,
    resetCartCallback: emptyCart,
  });
  useOrderLoggingContext(cartEntries, serverOrder.orxOrderId);
  useSignOutTask(resetTip);

  // All conditions must hold. The minimum counts for delivery alone: with a minimum of 1000, a
  // delivery total of 900 blocks checkout, a total of exactly 1000 passes, and a pickup order of
  // 900 passes too.
  const canUserCheckout =
    !lines.isCartEmpty &&
    unavailable.unavailableCartEntries.length === 0 &&
    !limits.cartPriceLimitExceeded &&
    !limits.cartCateringPriceTooLow &&
    !(isDelivery && totals.calculateCartTotalWithoutOffers() < limits.checkoutDeliveryPriceMinimum);

  const value: OrderContextValue = {
    ...order,
    ...repricing,
    ...storeSwitch,
    ...limits,
    ...pricing,
    ...unavailable,
    serviceMode,
    isDelivery,
    isCatering,
    canUserCheckout,
    cartHasRewardEligibleItem,
    confirmRemoveFromCart,
    onCommitSuccess,
    reorder,
    recent,
  };

  // The dialogs stand inside the order context but outside `PricingContext`, so they can't read
  // this `cartPricing`.
  return (
    <OrderContext value={value}>
      <PricingContext value={cartPricing}>{children}</PricingContext>
      <LimitDialog />
      {removeItemDialog}
    </OrderContext>
  );
}
