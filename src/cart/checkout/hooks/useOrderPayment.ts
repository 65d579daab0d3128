/*
 * Drives a try to place an order, from the press to the dialog if it fails. `handleOrderCommit`
 * calls `tryToOrder`, which clears the last failure and hands `runSteps` to the placement
 * context's `attempt`. `runSteps` gathers the screen's figures, the payment steps and the request
 * builders into one object for `placeOrder`. Obstacles are thrown, so they meet refusals and other
 * errors in the one catch of `tryToOrder`, where the cart may be priced again before the guest is
 * told. The loading flags come from the placement context and aren't kept here.
 */
import { ServiceMode } from '@/core/constants/ordering';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { useIsMounted } from '@/core/utils/useIsMounted';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import type { PaymentCollectorHandle } from '@/payments/integration/collectors/collectorProps';
import { PaymentIntegrationType } from '@/payments/integration/model/integrationType';
import { CommitError } from '@/payments/integration/model/paymentError';
import { usePaymentContext as useNewerPaymentContext } from '@/payments/integration/paymentContext';
import { isApplePay, isGooglePay } from '@/payments/model/paymentMethod';
import { usePaymentContext } from '@/payments/paymentContext';
import { isCatering } from '@/restaurants/model/serviceModes';
import { useStoreContext } from '@/restaurants/storeContext';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import type { CartContextValue } from '../../cartContext';
import type { ServerOrder } from '../../model/order/serverOrder';
import {
  buildCommitDeliveryInput,
  buildCommitOrderInput,
  type CommitOrderPayload,
} from '../../model/pricing/orderInputs';
import { useOrderContext } from '../../orderContext';
import { isOrderRefusal } from '../model/commitErrors';
import { mapCardType } from '../model/commitPayload';
import { findPriceChange, ObstacleError, placeOrder } from '../model/placeOrder';
import { OrderFailedError, OrderUnknownError } from '../placement/orderFate';
import type { Attempt } from '../placement/orderPlacement';
import { useOrderPlacement } from '../placementContext';
import { useAmountsDue } from './useAmountsDue';
import { useOrderFailure } from './useOrderFailure';
import { usePaymentSteps } from './usePaymentSteps';
import { useSeenOrder } from './useSeenOrder';
import { useSendCommit } from './useSendCommit';
import { cardToPayOnce } from './useTypedCard';

interface OrderPaymentInputs {
  /** The price of the cart as it is now. */
  serverOrder: Partial<ServerOrder>;
  /**
   * Called with just the fields that the new price must take in, or with none.
   */
  onPriceOrder: CartContextValue['tryPricing'];
  enableOrderTimedFire: boolean;
  /** The integration layer's collector, when that pays. */
  preparePayment?: PaymentCollectorHandle['preparePayment'];
}

/** For curbside pickup the store finds the car by its description, which is sent as the customer's name. */
const getVehicleFields = (serviceMode: ServiceMode | null) =>
  serviceMode === ServiceMode.CURBSIDE
    ? { customerName: `CS-${WebLocalStorage.getItem<string>(StorageKeys.VEHICLE_DESCRIPTION) ?? ''}` }
    : undefined;

/** Builds the requests that commit the order: for the main API, and for the newer payment layer. */
function useCommitRequests(tipAmount: number, enableOrderTimedFire: boolean) {
  const { user } = useAuthContext();
  const { email: storeEmail } = useStoreContext();
  const { serviceMode, fireOrderIn, deliveryAddress, deliveryInstructions, orderPhoneNumber } =
    useOrderContext();
  const order = { serviceMode, deliveryAddress, deliveryInstructions, orderPhoneNumber, tipAmount };
  // Both requests share this delay. With timed fire off it is undefined, even if the order context
  // holds a `fireOrderIn`.
  const delay = enableOrderTimedFire ? fireOrderIn : undefined;

  return {
    order,
    // A mapped card type wins over the payload's own `creditType`, which stays when there is no
    // mapping. `skipCoolingPeriod` is true only once the guest has confirmed a second order.
    toVariables(payload: CommitOrderPayload, skipCoolingPeriod?: boolean) {
      const creditType = mapCardType(payload) ?? payload.creditType;
      const input = buildCommitOrderInput({ ...payload, creditType, fireOrderIn: delay });
      return { input: { ...input, skipCoolingPeriod }, delivery: buildCommitDeliveryInput(order, user) };
    },
    // `runCommit` carries the attempt's own `commit`, which ties a commit made by the newer layer
    // to the attempt that is running. The store's email goes along for catering alone.
    toOrderInformation: ({ orxOrderId }: ServerOrder, { commit }: Attempt, skipCoolingPeriod?: boolean) => ({
      orxOrderId,
      serviceMode,
      skipCoolingPeriod,
      fireOrderIn: delay,
      storeEmail: (isCatering(serviceMode) && storeEmail) || undefined,
      delivery: buildCommitDeliveryInput(order, user),
      runCommit: commit,
    }),
  };
}

/** The servers' own answer, also while it is unknown what became of an earlier try. */
const getRefusal = (error: unknown): unknown =>
  error instanceof CommitError || error instanceof OrderUnknownError ? getRefusal(error.cause) : error;

/** Runs the place-order sequence with what the screen shows, and tells the guest if it stops. */
export function useOrderPayment({
  serverOrder,
  onPriceOrder,
  enableOrderTimedFire,
  preparePayment,
}: OrderPaymentInputs) {
  const { shouldConfirmStoreOnCheckout } = useUIContext();
  const { store, email: storeEmail, isRestaurantAvailable } = useStoreContext();
  const { serviceMode, isDelivery } = useOrderContext();
  const { prepaidReloadPaymentMethodId } = usePaymentContext();
  const seen = useSeenOrder(serverOrder);
  const { checkoutPaymentMethod, checkoutPaymentMethodId } = seen;
  const { tipAmount, isTipUnpriced, exceedsKelmCard } = useAmountsDue(serverOrder);
  const { paymentIntegration } = useNewerPaymentContext();
  const { attempt, phase, isPlacing } = useOrderPlacement();
  const paymentSteps = usePaymentSteps(tipAmount);
  const sendCommit = useSendCommit();
  const isStillWanted = useIsMounted();
  const { order, toVariables, toOrderInformation } = useCommitRequests(tipAmount, enableOrderTimedFire);
  // The id helps to choose the failure's text, and is left out when a collector pays.
  const { ErrorDialog, clearFailure, tellFailure } = useOrderFailure(
    preparePayment ? '' : checkoutPaymentMethodId,
  );

  async function runSteps(running: Attempt, skipCoolingPeriod?: boolean) {
    // The collector is asked before anything is priced or paid. If it gives nothing to pay with,
    // the try ends here without an error, so no dialog opens.
    const pay = preparePayment?.();
    if (preparePayment && !pay) return;
    shouldConfirmStoreOnCheckout(true);
    // A repeated try of the same order has sent the vehicle before.
    const vehicle =
      running.openOrderId === serverOrder.orxOrderId ? undefined : getVehicleFields(serviceMode);
    // An unpriced tip comes before the vehicle: 300 against 200 priced gives `{ tipCents: 300 }`.
    // When there is neither, this is undefined and `placeOrder` gets no `priceAgain`.
    const priceFields = isTipUnpriced ? { tipCents: tipAmount } : vehicle;
    const checkout = {
      ...seen,
      ...paymentSteps,
      order,
      storeEmail,
      typedCard: cardToPayOnce.get(),
      isStillWanted,
      payThroughCollector:
        pay &&
        ((priced: ServerOrder) =>
          pay({
            orderInformation: toOrderInformation(priced, running, skipCoolingPeriod),
            enter: running.enter,
            isStillWanted,
          })),
      // Passed as a function, so the store is checked when `placeOrder` asks and not when this
      // object is built.
      isRestaurantAvailable: () => isRestaurantAvailable(store),
      priceAgain: priceFields && (() => onPriceOrder(priceFields)),
      mayPayFor: running.mayPayFor,
      // Bound to the running attempt and to this press's answer about the cooling period.
      commitOrder: (payload: CommitOrderPayload) =>
        sendCommit(running, toVariables(payload, skipCoolingPeriod)),
    };
    // `placeOrder` returns an obstacle instead of throwing it. Without the throw the attempt would
    // count as a success and the guest would hear nothing.
    const obstacle = await placeOrder(checkout, running.enter);
    if (obstacle) throw new ObstacleError(obstacle);
  }

  async function tryToOrder(skipCoolingPeriod?: boolean, onCooldown?: () => void) {
    clearFailure();
    // A delivery sends the tip along, so that the new price includes what the guest chose.
    const priceAnew = () => onPriceOrder(isDelivery ? { tipCents: tipAmount } : undefined);
    // Chase Orbital reloads no KelmCard, and takes one that holds too little.
    const isShort =
      paymentIntegration === PaymentIntegrationType.ORBITAL && (seen.reloadAmount > 0 || exceedsKelmCard);
    // With Orbital, a chosen KelmCard and a reload of 1500, `isShort` is true and this is false.
    // With another integration the same reload leaves it true.
    const withKelmCard = Boolean(checkoutPaymentMethod?.prepaid) && !isShort;
    const running = attempt((own) => runSteps(own, skipCoolingPeriod), { withKelmCard });
    // Only a refusal leads to a comparison. The cart is priced again and held against `seen`, the
    // order as the screen showed it, and a difference found there is told in place of the refusal.
    // In other cases the guest gets the error itself.
    await running.catch(async (error: unknown) => {
      // An offer may have been used on another phone. The guest learns what has changed, and can order at that price.
      const change = isOrderRefusal(getRefusal(error)) && findPriceChange(seen, await priceAnew());
      // The guest is told before a failed order is replaced, and that pricing isn't awaited, so it
      // can't hold up the dialog.
      tellFailure(change ? new ObstacleError(change) : error, onCooldown);
      // A failed order can't be committed again, so a new one is priced for the next try.
      if (error instanceof OrderFailedError) void priceAnew();
    });
  }
  // The confirmed try skips the cooling period and passes no `onCooldown`. The first press passes
  // this function, which the dialog runs if the guest says yes.
  const orderAgain = useStableCallback(() => tryToOrder(true));
  const handleOrderCommit = useStableCallback(() => tryToOrder(undefined, orderAgain));

  // An id counts only while a sheet is open. With a KelmCard chosen the sheet belongs to its
  // reload, so the reload method's id is tested too. A card that reloads by Apple Pay sets
  // `prepaidIsApplePayLoading`, not `isApplePayLoading`.
  const sheetId = phase === 'sheetOpen' ? checkoutPaymentMethodId : '';
  const reloadSheetId = sheetId && checkoutPaymentMethod?.prepaid ? prepaidReloadPaymentMethodId : '';
  return {
    handleOrderCommit,
    isLoading: isPlacing,
    isApplePayLoading: isApplePay(sheetId),
    prepaidIsApplePayLoading: isApplePay(reloadSheetId),
    isGooglePayLoading: isGooglePay(sheetId) || isGooglePay(reloadSheetId),
    ErrorDialog,
  };
}
