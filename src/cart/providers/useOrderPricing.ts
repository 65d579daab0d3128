/*
 * Prices the cart through one pricing client, kept for as long as the hook is mounted, and follows
 * that client's state for the order last read. On each render the inputs are reduced to a
 * fingerprint. `priceCart` sends its request under the fingerprint of that moment and drops the
 * answer if the cart has changed since. Both `price` and the `cartPricing` object go through
 * `priceCart`, while a committed order is handed straight to the client.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef, useState, useSyncExternalStore } from 'react';
import {
  FireOrderDocument,
  GetOrderDocument,
  PriceOrderDocument,
  type PriceOrderMutationVariables,
} from '@/api/main/generated/orders';
import { queryPastCache } from '@/api/queryPastCache';
import { useLocale } from '@/core/locale/intlContext';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { routes } from '@/core/navigation/routes';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { getPaymentTypeForOffers } from '@/payments/model/paymentMethod';
import { usePaymentContext } from '@/payments/paymentContext';
import { isDelivery } from '@/restaurants/model/serviceModes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { selectors, useAppSelector } from '@/state/store';
import { useSanitizedRewards } from '../accessors/useSanitizedRewards';
import type { ServerOrder } from '../model/order/serverOrder';
import {
  buildPriceDeliveryInput,
  buildPriceOrderInput,
  type PriceRecord,
  toAppliedOfferInput,
} from '../model/pricing/orderInputs';
import { getCartFingerprint, getLinesToPrice } from '../model/pricing/pricedCart';
import { createPricingClient } from '../model/pricing/pricingClient';
import { computeOtherDiscountAmount, makesUpSubtotal } from '../model/pricing/totals';
import type { OrderContextValue } from '../orderContext';
import type { CartPricing, PriceFields } from './pricingContext';

type OrderToPrice = Pick<
  OrderContextValue,
  | 'cartEntries'
  | 'cartVersion'
  | 'calculateCartTotal'
  | 'deliveryAddress'
  | 'orderPhoneNumber'
  | 'deliveryInstructions'
  | 'quoteId'
  | 'updateTipAmount'
> & { barcode?: string; roundsUp?: boolean | null };

function useOrderRequests() {
  const client = useApolloClient();
  return {
    sendPriceOrder: useStableCallback(
      async (variables: PriceOrderMutationVariables) =>
        (await queryPastCache(client, { query: PriceOrderDocument, variables }))?.priceOrder,
    ),
    // Each pricing makes a new order. In the cache they would pile up and overwrite each other's lines.
    readOrder: useStableCallback(
      async (orxOrderId: string) =>
        (await queryPastCache(client, { query: GetOrderDocument, variables: { orxOrderId } }))?.order ??
        undefined,
    ),
    fireOrderInXSeconds: useStableCallback(
      async (variables: { orxOrderId: string; timeInSeconds: number }) => {
        // The answer is not passed on, so the caller learns only that the request ended or failed.
        await client.mutate({ mutation: FireOrderDocument, variables });
      },
    ),
  };
}

/**
 * A function rather than a value, so that the client can ask for the page at the time it needs it.
 * Paths below the cart's count as well.
 */
const isCartShown = () => getCurrentPathname().startsWith(routes.cart);

/** The one way by which the cart is priced, and the order as it was last read. */
export function useOrderPricing(order: OrderToPrice) {
  const { cartEntries, deliveryAddress } = order;
  const { locale } = useLocale();
  const { user } = useAuthContext();
  const { store, refetchPrices } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { selectedOffer, selectedOfferCartEntry, selectedOfferPrice, validateOfferRedeemable } =
    useOffersContext();
  const { methodForOffers } = usePaymentContext({ loadMethods: false });
  // The type of the credit card comes first; if it is missing or empty, the type follows from the
  // payment method.
  const cardType = methodForOffers?.credit?.cardType || getPaymentTypeForOffers(methodForOffers);
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const appliedRewards = useSanitizedRewards({ cartEntries });

  const { sendPriceOrder, readOrder, fireOrderInXSeconds } = useOrderRequests();
  const checkPricedOrder = useStableCallback(async ({ orxOrderId }: ServerOrder) => {
    // The check starts in either case but is awaited only with an offer, so a cart without one is
    // not held up.
    const check = validateOfferRedeemable({ selectedOffer, orxOrderId });
    // Without an offer this only clears what was wrong with an earlier one.
    if (selectedOffer) await check;
  });
  // A client made on each render would lose the order and its subscribers. Since this one keeps
  // the functions it was first given, they have to be stable callbacks.
  const [client] = useState(() =>
    createPricingClient({ sendPriceOrder, readOrder, isCartShown, checkPricedOrder }),
  );
  const { serverOrder, request } = useSyncExternalStore(client.subscribe, client.getState);
  const clearServerOrder = useStableCallback(() => client.replaceOrder());
  const hasReadPrices = useRef(false);
  // Hands the client the order it already holds, where `clearServerOrder` hands it none, and
  // allows the store's prices to be fetched once more.
  const forgetPrice = useStableCallback(() => {
    hasReadPrices.current = false;
    client.replaceOrder(client.getState().serverOrder);
  });
  useSignOutTask(clearServerOrder);

  const lines = getLinesToPrice(cartEntries, { selectedOffer, selectedOfferCartEntry, selectedOfferPrice });
  const storeNumber = store.number;
  // A change in any of these makes an earlier price count as outdated. An input that is left out
  // could change while the old price still passes as current.
  const fingerprint = getCartFingerprint({
    lines,
    serviceMode,
    storeNumber,
    deliveryAddress,
    orderPhoneNumber: order.orderPhoneNumber,
    deliveryInstructions: order.deliveryInstructions,
    barcode: order.barcode,
    rewardTier: user?.details.loyaltyTier,
    roundsUp: order.roundsUp,
    appliedOffers,
    cardType,
    appliedRewards,
  });
  // Gives a running `priceCart` the fingerprint of the latest render, to compare with the one it
  // started from.
  const getFingerprint = useStableCallback(() => fingerprint);

  /** The store may have changed its prices since. Once a visit is enough: the new list may still be on its way. */
  function readPricesIfChanged({ cart }: ServerOrder) {
    // The mark is set before the fetch starts, so a second pricing meanwhile doesn't fetch again.
    // The fetch isn't awaited, and the priced order is returned without it.
    if (hasReadPrices.current || makesUpSubtotal(lines, cart)) return;
    hasReadPrices.current = true;
    void refetchPrices();
  }

  const priceCart = useStableCallback(async (fields: PriceFields) => {
    if (!serviceMode) throw new Error('A cart can’t be priced without a service mode');
    // The order of the spread matters: `fields` may replace what stands above it, such as
    // `cardType`, but not the lines, the service mode or the store below it.
    const record: PriceRecord = {
      rewardsApplied: appliedRewards,
      appliedOffers: appliedOffers.map(toAppliedOfferInput),
      cartVersion: order.cartVersion,
      customerLocale: locale,
      customerName: null,
      deliveryAddress,
      orderPhoneNumber: order.orderPhoneNumber,
      loyaltyBarcode: order.barcode,
      cardType,
      requestedAmountCents: order.calculateCartTotal(),
      ...fields,
      cartEntries: lines,
      serviceMode,
      store,
    };
    // An empty quote id is sent as undefined, and so is a delivery input of null.
    const delivery = buildPriceDeliveryInput(record, user, order.quoteId || undefined) ?? undefined;
    const priced = await client.price({ input: buildPriceOrderInput(record), delivery }, fingerprint);
    // If the guest adds a line while the request is under way, the answer belongs to the cart
    // before it. Stopping here keeps that answer from changing the tip or causing a price fetch.
    if (!priced || getFingerprint() !== fingerprint) return undefined;
    readPricesIfChanged(priced);
    // The tip is worked out from the server's subtotal and discounts, not from the app's own
    // total.
    if (isDelivery(serviceMode)) {
      const { subTotalCents, discounts } = priced.cart;
      order.updateTipAmount({ subTotalCents, otherDiscountAmount: computeOtherDiscountAmount(discounts) });
    }
    return priced;
  });

  // A request made for another state of the cart is given as null, so its outcome isn't shown for
  // the present one.
  const cartPricing: CartPricing = {
    fingerprint,
    barcode: order.barcode,
    request: request?.fingerprint === fingerprint ? request : null,
    priceCart,
    forgetPrice,
  };
  // For `price`, a payment method of null or undefined falls back to `cardType`. The status is
  // undefined when the cart changed during pricing.
  return {
    cartPricing,
    keepCommittedOrder: client.replaceOrder,
    serverOrder,
    clearServerOrder,
    price: useStableCallback(
      async (paymentMethod?: string | null) =>
        (await priceCart({ cardType: paymentMethod ?? cardType }))?.status,
    ),
    query: readOrder,
    fireOrderInXSeconds,
  };
}
