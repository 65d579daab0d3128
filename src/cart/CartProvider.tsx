import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { routes } from '@/core/navigation/routes';
import { useRoute } from '@/core/navigation/useRoute';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import type { Item } from '@/menu/model/menuObject';
import { usePaymentContext } from '@/payments/paymentContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { actions, selectors, useAppSelector, useAppStore } from '@/state/store';
import { useTotalTipCalculations } from './accessors/useTotalTipCalculations';
import { CartContext, type CartContextValue } from './cartContext';
import { buildLoyaltyBarcode } from './model/pricing/loyaltyBarcode';
import { redeemReward } from './model/pricing/orderInputs';
import { type SwapRequest, swapItemInLines } from './model/suggestions/swapOfferItem';
import { useOrderContext } from './orderContext';
import { type PriceFields, useCartPricing } from './providers/pricingContext';

type Card = { barcode?: string | null } | null;

/** Prices the cart whenever it is shown and has no price yet. */
function usePriceWhileShown() {
  const store = useAppStore();
  const { user } = useAuthContext();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const { checkoutPaymentMethod, loading: areMethodsLoading } = usePaymentContext();
  const hasOffer = useAppSelector(selectors.loyalty.selectAppliedOffers).length > 0;
  const { fingerprint, barcode, request, priceCart, forgetPrice } = useCartPricing();
  const { isCartEmpty, serverOrder, serviceMode, deliveryInstructions, calculateCartTotalWithDiscount } =
    useOrderContext();
  const { additionalDiscountAmount } = useTotalTipCalculations({ serverOrder, serviceMode });
  const { cartTotal, isCartTotalNegative } = calculateCartTotalWithDiscount();

  const canBeOrdered = Boolean(
    isStoreOpenAndAvailable && user && serviceMode && !isCartEmpty && !isCartTotalNegative,
  );

  const tryPricing = useStableCallback(async (extraInput?: PriceFields, card?: Card) => {
    const loyaltyBarcode = buildLoyaltyBarcode(barcode ?? card?.barcode, serviceMode, checkoutPaymentMethod);
    if (!canBeOrdered || (redeemReward && !loyaltyBarcode)) return undefined;
    const priced = priceCart({
      loyaltyBarcode,
      deliveryInstructions,
      requestedAmountCents: cartTotal - additionalDiscountAmount,
      ...extraInput,
    });
    if (selectors.loyalty.selectIsPricingRewardApplication(store.getState())) {
      store.dispatch(actions.loyalty.setIsPricingRewardApplication(false));
    }
    // `priceMutationError` reports the failure.
    return priced.catch(() => undefined);
  });

  const isShown = useRoute().pathname.startsWith(routes.cart);
  const cartToPrice = isShown && canBeOrdered && barcode ? fingerprint : null;
  const priceUnlessPriced = useEffectEvent(() => {
    if (!request || request.status === 'failed') tryPricing();
  });
  // Some offers hold only for certain payment methods, so these must be known first.
  const mustWait = hasOffer && areMethodsLoading;
  useEffect(() => {
    if (cartToPrice && !mustWait) priceUnlessPriced();
  }, [cartToPrice, mustWait]);
  // When the guest leaves the cart its price is dropped, so that the next visit asks for a new one.
  useEffect(() => forgetPrice, [forgetPrice]);

  return {
    tryPricing,
    isPricing: request ? request.status === 'running' : cartToPrice !== null,
    priceOrderSuccess: request?.status === 'priced',
    priceMutationError: request?.error,
  };
}

function useSwapOfferItem() {
  const store = useAppStore();
  const { logEvent } = useMParticleContext();
  return useStableCallback((item: Item, request: SwapRequest) => {
    const swap = swapItemInLines(selectors.ordering.selectCartEntries(store.getState()), item, request);
    if (!swap) return;
    store.dispatch(actions.ordering.setCartEntries(swap.cartEntries));
    store.dispatch(actions.loyalty.applyOffer(swap.appliedOffer));
    logEvent(CustomEventNames.SWAP_OFFER_USED, EventTypes.Other, {
      'Original Item Name': swap.takenOut.name,
      'Original Item Sanity ID': request.from,
      'Swapped Item Name': item.name?.locale,
      'Swapped Item Sanity ID': item._id,
      'Systemwide Offer ID': request.offerId,
    });
  });
}

/** Stands around the cart's screens, inside the screen that holds them. */
export function CartProvider({ children }: PropsWithChildren) {
  const order = useOrderContext();
  const pricing = usePriceWhileShown();
  const swapOfferItem = useSwapOfferItem();
  const value: CartContextValue = {
    cartEntries: order.cartEntries,
    addItemToCart: order.addItemToCart,
    removeFromCart: order.removeFromCart,
    removeAllFromCart: order.removeAllFromCart,
    emptyCart: order.emptyCart,
    selectServiceMode: order.selectServiceMode,
    unavailableCartEntries: order.unavailableCartEntries,
    setUnavailableCartEntries: order.setUnavailableCartEntries,
    serverOrder: order.serverOrder,
    serviceMode: order.serviceMode,
    selectedDonationCartEntry: order.cartEntries.find(({ isDonation }) => isDonation),
    swapOfferItem,
    ...pricing,
  };
  return <CartContext value={value}>{children}</CartContext>;
}
