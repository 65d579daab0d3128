/*
 * Holds the order's details in one state object, restored from the phone at the start and written
 * back with the cart's lines when a saved field changes. The quote and the catering pickup time
 * are not written, so they begin blank in the next run. Signing out or changing region resets the
 * whole object. It also records the cart version of the lines, which decides whether a newly
 * configured version has to empty the cart.
 */
import { useEffect, useState } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useOnRegionChange } from '@/core/locale/useOnRegionChange';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { CartEntry } from '../model/cartEntry';
import type { DeliveryAddress } from '../model/deliveryAddress';
import { preloadedOrder, saveOrder } from '../model/order/savedOrder';

/**
 * Serves as the blank state, as the source of the type and as the pattern against which restored
 * values are checked. A field added here is saved only if the effect below lists it too.
 */
const noDetails = {
  deliveryAddress: {} as DeliveryAddress,
  deliveryInstructions: '',
  orderPhoneNumber: '',
  quoteId: '',
  fireOrderIn: 0,
  curbsidePickupOrderId: '',
  curbsidePickupOrderTimePlaced: '',
  /** The lines and offers of that order. */
  curbsidePickupCartIds: [] as string[],
  cateringPickupDateTime: null as Date | null,
  /** The cart version under which the lines were built. */
  linesVersion: undefined as number | undefined,
};
type Details = typeof noDetails;

/**
 * `typeof` says 'object' for null and arrays as well, so both need a test of their own. A saved
 * `fireOrderIn` of "900" is a string where a number is usual, and gives way to 0.
 */
const isOfSameKind = (value: unknown, usual: unknown) =>
  value !== null && typeof value === typeof usual && Array.isArray(value) === Array.isArray(usual);

/** What lies on the phone may be damaged. */
function restoreDetails(): Details {
  const { cartEntries: _lines, cartVersion, ...saved } = preloadedOrder();
  const readable = Object.entries(saved).filter(([name, value]) =>
    isOfSameKind(value, noDetails[name as keyof Details]),
  );
  // The version is saved under another name than it has in the state, so it is carried over by
  // hand.
  return { ...noDetails, ...Object.fromEntries(readable), linesVersion: cartVersion };
}

function createSetters(setDetails: (update: (details: Details) => Details) => void) {
  // Returning the same object for an equal value lets React skip the update. Arrays and objects
  // are compared by identity, so an equal copy still counts as a change.
  const setter =
    <Name extends keyof Details>(name: Name) =>
    (value: Details[Name]) =>
      setDetails((details) => (details[name] === value ? details : { ...details, [name]: value }));
  return {
    setDeliveryAddress: setter('deliveryAddress'),
    updateShouldSaveDeliveryAddress: (shouldSave: boolean) =>
      setDetails((details) =>
        details.deliveryAddress.shouldSave === shouldSave
          ? details
          : { ...details, deliveryAddress: { ...details.deliveryAddress, shouldSave } },
      ),
    setDeliveryInstructions: setter('deliveryInstructions'),
    setOrderPhoneNumber: setter('orderPhoneNumber'),
    setQuoteId: setter('quoteId'),
    setFireOrderIn: setter('fireOrderIn'),
    setCurbsidePickupOrderId: setter('curbsidePickupOrderId'),
    setCurbsidePickupOrderTimePlaced: setter('curbsidePickupOrderTimePlaced'),
    setCurbsidePickupCartIds: setter('curbsidePickupCartIds'),
    setOrderCateringPickupDateTime: setter('cateringPickupDateTime'),
  };
}

/** The order's details beside its lines. Both are saved for the app's next run, except details that soon go stale. */
export function useOrderDetails({
  cartEntries,
  emptyCart,
}: {
  cartEntries: CartEntry[];
  emptyCart: () => void;
}) {
  const [{ linesVersion, ...details }, setDetails] = useState(restoreDetails);
  // Built once, so each setter keeps its identity and can stand in dependency lists.
  const [setters] = useState(() => createSetters(setDetails));
  // This clears `linesVersion` too, so the next version check records the current version without
  // emptying the cart.
  const forgetDetails = () => setDetails(noDetails);
  useSignOutTask(forgetDetails);
  useOnRegionChange(forgetDetails);

  const { deliveryAddress, deliveryInstructions, orderPhoneNumber, fireOrderIn } = details;
  const { curbsidePickupOrderId, curbsidePickupOrderTimePlaced, curbsidePickupCartIds } = details;
  // The fields are listed one by one because `details` is a new object on each render and would
  // cause a save each time.
  useEffect(() => {
    saveOrder({
      cartEntries,
      cartVersion: linesVersion,
      deliveryAddress,
      deliveryInstructions,
      orderPhoneNumber,
      fireOrderIn,
      curbsidePickupOrderId,
      curbsidePickupOrderTimePlaced,
      curbsidePickupCartIds,
    });
  }, [
    cartEntries,
    linesVersion,
    deliveryAddress,
    deliveryInstructions,
    orderPhoneNumber,
    fireOrderIn,
    curbsidePickupOrderId,
    curbsidePickupOrderTimePlaced,
    curbsidePickupCartIds,
  ]);

  const cartVersion = useFlag(LaunchDarklyFlag.CART_VERSION);
  // Until the flag has a value nothing is judged, and the cart stays as it is.
  const isVersionNew = cartVersion !== undefined && cartVersion !== linesVersion;
  /**
   * Empties the cart when the configured version changes: the servers can't price lines that were built under an
   * older one.
   */
  const verifyCartVersion = useStableCallback(() => {
    if (!isVersionNew) return;
    // Lines under version 3 are dropped when the flag says 4. Lines without a recorded version are
    // kept and take on the current one.
    if (linesVersion !== undefined) emptyCart();
    setDetails((held) => ({ ...held, linesVersion: cartVersion }));
  });
  useEffect(() => {
    if (isVersionNew) verifyCartVersion();
  }, [isVersionNew, verifyCartVersion]);

  return { ...details, ...setters, cartVersion: cartVersion ?? 0, verifyCartVersion };
}
