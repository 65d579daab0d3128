import { useRef } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { ServiceMode } from '@/core/constants/ordering';
import { getCountryAndCurrencyCodes } from '@/core/locale/countryCodes';
import { useLocale } from '@/core/locale/intlContext';
import { logFailure } from '@/core/logging/logFailure';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import { useLoyaltyContext } from '@/loyalty/loyaltyContext';
import type { EvaluatedOffer } from '@/loyalty/model/offers/evaluatedOffer';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useIsLoyaltyEnabled } from '@/loyalty/useIsLoyaltyEnabled';
import { usePaymentContext } from '@/payments/paymentContext';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { actions, selectors, useAppStore } from '@/state/store';
import type { CartEntry } from '../model/cartEntry';
import { getPurchaseDetails } from '../model/order/orderReports';
import type { ServerOrder } from '../model/order/serverOrder';
import type { OrderContextValue } from '../orderContext';

/** An order uses up offers and moves challenges on. */
const REFRESH_OFFERS_AFTER_COMMIT = true;

type CommittedCart = Pick<
  OrderContextValue,
  | 'cartEntries'
  | 'cartPreviewEntries'
  | 'isCartEmpty'
  | 'fireOrderIn'
  | 'setFireOrderIn'
  | 'curbsidePickupOrderId'
  | 'curbsidePickupCartIds'
  | 'setCurbsidePickupOrderId'
  | 'setCurbsidePickupOrderTimePlaced'
> & {
  barcode?: string;
  removeOrdered: (countOrdered: (id: string) => number) => void;
  resetTip: () => void;
  refetchActiveCard: () => Promise<void>;
  keepCommittedOrder: (order: ServerOrder) => void;
};

/** Runs everything that follows a placed order, once for each order. It never rejects. */
export function useCommitSuccess(cart: CommittedCart) {
  const globalStore = useAppStore();
  const { feCountryCode } = useLocale();
  const { refreshCurrentUser } = useAuthContext();
  const { logPurchase } = useMParticleContext();
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { selectedOffer, selectedOfferCartEntry, onConfirmRedemption, refetchOffersList } =
    useOffersContext();
  const { getPaymentMethods, refreshPaymentMethods, clearPaymentDetails } = usePaymentContext({
    loadMethods: false,
  });
  const { refetchLoyaltyUser, refetchRewards } = useLoyaltyContext();
  const loyaltyEnabled = useIsLoyaltyEnabled();
  const handledOrderId = useRef<string>(undefined);

  /** Whether it is the order that awaited the guest's arrival, or takes over some of that order's lines. */
  const endsAwaitedOrder = ({ orxOrderId }: ServerOrder, ordered: CartEntry[]) =>
    orxOrderId === cart.curbsidePickupOrderId ||
    ordered.some(({ cartId }) => cart.curbsidePickupCartIds.includes(cartId));

  function clearOrder(order: ServerOrder, countOrdered: (id: string) => number, lines: CartEntry[]) {
    cart.removeOrdered(countOrdered);
    // The guest may have filled another cart before this order was placed.
    if (lines.length === 0 && !cart.isCartEmpty) return;
    // Pickup time and tip are chosen for each order.
    cart.setFireOrderIn(0);
    cart.resetTip();
    cart.keepCommittedOrder(order);
  }

  function reportPurchase(order: ServerOrder, lines: CartEntry[]) {
    const { fireOrderIn, barcode } = cart;
    const { currencyCode } = getCountryAndCurrencyCodes(feCountryCode);
    const details = getPurchaseDetails({ delivery: order.delivery, currencyCode, fireOrderIn, barcode });
    logPurchase(lines, store, serviceMode, order, details);
  }

  async function refreshAccounts(usedOffer: EvaluatedOffer | null, hasNextCart: boolean) {
    const loyaltyId = selectors.loyalty.selectUser(globalStore.getState())?.id;
    globalStore.dispatch(actions.loyalty.setShouldRefetchRewards(true));
    await Promise.all([
      // `onConfirmRedemption` reloads the offers itself.
      usedOffer ? onConfirmRedemption(usedOffer) : REFRESH_OFFERS_AFTER_COMMIT && refetchOffersList(),
      // What the guest has chosen may be meant for the cart that they have filled since.
      hasNextCart ? refreshPaymentMethods() : getPaymentMethods(),
      // The order may have added to the guest's saved addresses.
      serviceMode === ServiceMode.DELIVERY && refreshCurrentUser(),
      cart.refetchActiveCard(),
      loyaltyEnabled && refetchLoyaltyUser?.(),
      loyaltyEnabled && loyaltyId && refetchRewards?.(loyaltyId),
    ]);
  }

  /** `orderedIds` names the lines and offers of the order, a line once for each unit; without it, all were ordered. */
  async function finishOrder(order: ServerOrder, orderedIds?: readonly string[]) {
    if (order.orxOrderId === handledOrderId.current) return;
    handledOrderId.current = order.orxOrderId;
    const countOrdered = (id: string) =>
      orderedIds?.filter((ordered) => ordered === id).length ?? Number.POSITIVE_INFINITY;
    const wasOrdered = (id: string) => countOrdered(id) > 0;
    const ordered = cart.cartEntries.filter(({ cartId }) => wasOrdered(cartId));
    const hasNextCart = cart.cartPreviewEntries.some(
      ({ cartId, quantity }) => quantity > countOrdered(cartId),
    );
    const usesOffer = selectedOfferCartEntry && wasOrdered(selectedOfferCartEntry.cartId);
    if (endsAwaitedOrder(order, ordered)) {
      cart.setCurbsidePickupOrderId('');
      cart.setCurbsidePickupOrderTimePlaced('');
      clearPaymentDetails();
    }
    const lines = usesOffer ? [...ordered, selectedOfferCartEntry] : ordered;
    clearOrder(order, countOrdered, lines);
    reportPurchase(order, lines);
    await refreshAccounts(usesOffer ? selectedOffer : null, hasNextCart);
  }

  return useStableCallback((order: ServerOrder, orderedIds?: readonly string[]) =>
    finishOrder(order, orderedIds).catch(logFailure('Error after commit success')),
  );
}
