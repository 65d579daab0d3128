/*
 * Collects what can hold a guest back in the cart and moves on to the payment page once nothing
 * does. The exported hook joins small private hooks for the pickup time, the vehicle, offers, day
 * parts and open discounts, and returns one object of state and handlers. A press on continue runs
 * in a fixed order: a cart line outside its day part sends the guest back to the menu, then errors
 * are shown, and without errors the vehicle is checked and the route changes. The handlers work
 * with the values of the render that made them.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ComponentRef } from 'react';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { TextInput } from 'react-native';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { ServiceMode } from '@/core/constants/ordering';
import { announceToast } from '@/core/events/toastChannel';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { StorageKeys } from '@/core/storage/storageKeys';
import WebLocalStorage from '@/core/storage/webLocalStorage';
import { useNow } from '@/core/time/clock';
import { IncentiveEvaluationErrorCodes } from '@/loyalty/model/offerEvaluation';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useVqRewardsManagementContext } from '@/loyalty/rewards/rewardsManagementContext';
import { useIsMenuDataAvailableByDayPart } from '@/menu/hooks/useIsMenuDataAvailableByDayPart';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { maybeMapCartEntryToMenuObjectIdentifier } from '@/menu/model/identifiers';
import { isCateringDelivery, isDelivery } from '@/restaurants/model/serviceModes';
import { useStoreContext } from '@/restaurants/storeContext';
import { selectors, useAppSelector } from '@/state/store';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { useGetPaymentErrors } from '../../accessors/useGetPaymentErrors';
import { useOrderTimedFire } from '../../accessors/useOrderTimedFire';
import { logCartContinue } from '../../model/cartClicks';
import { type CheckoutError, isVehicleDescriptionValid } from '../../model/checkoutErrors';
import { getOpenOptions, OPTION_NOW } from '../../model/pickupTimes';
import { useOrderContext } from '../../orderContext';
import type { CartPrice } from '../cart-page/useCartPrice';
import { codesUnderway } from '../promo-codes/codesUnderway';
import { useIsPickupTooLate } from './useIsPickupTooLate';
import type { Vehicle } from './VehicleDescription';

/** Whether the guest chooses when the order is started, and whether the store is too near its closing for that. */
function usePickupTime() {
  const { store, noStoreSelected } = useStoreContext();
  const { serviceMode, fireOrderIn, setFireOrderIn } = useOrderContext();
  const timedFire = useOrderTimedFire({ selectedStorePosVendor: store.pos?.vendor });
  const offered = getOpenOptions(store.diningRoomHours, useNow());
  // `includes` compares by identity, so this relies on getOpenOptions handing out the OPTION_NOW
  // constant itself and not an equal copy.
  const isClosing = !offered.includes(OPTION_NOW);

  // The offered times are those of the dining room, which may close before the drive-through.
  const isInside = serviceMode === ServiceMode.TAKEOUT || serviceMode === ServiceMode.EAT_IN;
  // Curbside needs just the general timed-fire setting below, while the drive-through needs its
  // own setting as well.
  const isTimedOutside =
    serviceMode === ServiceMode.CURBSIDE ||
    (serviceMode === ServiceMode.DRIVE_THRU && timedFire.enableDriveThruOrderTimedFire);
  // Near closing, the inside modes keep the choice, so that storeIsClosing can be reported for
  // them. Takeout without OPTION_NOW on offer gives true for both results. Curbside then gives
  // false for both, so the dining room's hours don't hold that order back.
  const showsPickupTime =
    !noStoreSelected && timedFire.enableOrderTimedFire && (isInside || (isTimedOutside && !isClosing));
  // The chosen delay must match an option to the second. With 1800 chosen and only 900 and 2700
  // still open, this is false and the effect below puts the delay back to 0.
  const isDelayOffered = showsPickupTime && offered.some(({ inSeconds }) => inSeconds === fireOrderIn);

  // On the payment page the guest wouldn't see the change. If the store can't meet their time, it refuses the order.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !isDelayOffered) setFireOrderIn(0);
  }, [isFocused, isDelayOffered, setFireOrderIn]);

  return { showsPickupTime, storeIsClosing: showsPickupTime && isClosing };
}

/** Begins with the last order's: most guests come in the same car. */
function useVehicle() {
  const maxLength = useFlag(LaunchDarklyFlag.CURBSIDE_VEHICLE_DESCRIPTION_MAX_LENGTH);
  const vehicleField = useRef<ComponentRef<typeof TextInput>>(null);
  // The initializer runs on the first render only, so storage isn't read again while the guest
  // types.
  const [vehicle, setVehicle] = useState<Vehicle>(() => {
    const saved = WebLocalStorage.getItem(StorageKeys.VEHICLE_DESCRIPTION);
    return { value: typeof saved === 'string' ? saved : '', hasError: false };
  });
  const isVehicleValid = isVehicleDescriptionValid(vehicle.value, maxLength);

  /** Stores a valid description, and marks an invalid one as an error. */
  const acceptVehicle = () => {
    // Validity comes from the text as typed, but the trimmed text is stored. The field itself
    // keeps what the guest wrote.
    if (isVehicleValid) {
      WebLocalStorage.setItem(StorageKeys.VEHICLE_DESCRIPTION, vehicle.value.trim());
    } else {
      setVehicle({ ...vehicle, hasError: true });
      // Takes the guest to the field that needs correcting. Nothing happens if the field isn't
      // mounted, as the ref is then null.
      vehicleField.current?.focus();
    }
    return isVehicleValid;
  };
  return { vehicle, setVehicle, vehicleField, isVehicleValid, acceptVehicle };
}

function useHasInvalidOffer() {
  const { selectedOffer, offerValidationErrors } = useOffersContext();
  const { isCartTotalNegative } = useOrderContext().calculateCartTotalWithDiscount();
  const unmetRules = useAppSelector((state) =>
    selectors.loyalty.selectIncentiveErrorsFilteredByCode(
      state,
      IncentiveEvaluationErrorCodes.INVALID_PAYMENT_METHOD,
    ),
  );
  // One cause is enough. Validation errors count only while an offer is selected, whereas a
  // negative total or an unmet rule counts without one.
  return (
    isCartTotalNegative ||
    unmetRules.length > 0 ||
    (selectedOffer !== null && offerValidationErrors.length > 0)
  );
}

/**
 * Returns a function instead of a result, so the availability check runs when the guest presses
 * continue and not on each render. It finds the first offending line and stops there.
 */
function useLineOutOfDayPart() {
  const { cartEntries } = useOrderContext();
  const { getMenuObject } = useMenuOptionsContext();
  const { isAvailableNow } = useIsMenuDataAvailableByDayPart();
  return () =>
    cartEntries.find((line) => {
      // A donation gives false here and skips the lookup. A line without an identifier or without
      // menu data is passed over too, so missing data never blocks the guest.
      const id = !line.isDonation && maybeMapCartEntryToMenuObjectIdentifier(line);
      const data = id && getMenuObject(id).data;
      return data && !isAvailableNow(data);
    });
}

/** Whether the servers have yet to say if a promo code or the guest's points take something off. */
function useIsDiscountOpen() {
  const { updatingRewardTier = false } = useVqRewardsManagementContext();
  // The count lives outside React, and the subscription renders this hook again when it changes.
  // Keep the hook call on the left of `||`: on the right it would be skipped in some renders,
  // which breaks React's order of hooks.
  return useSyncExternalStore(codesUnderway.subscribe, codesUnderway.get) > 0 || updatingRewardTier;
}

/** What must be settled before the guest leaves the cart, and the way on to the payment page. */
export function usePaymentStep({
  price,
  hasUnavailableOffers,
}: {
  price: CartPrice;
  hasUnavailableOffers: boolean;
}) {
  const { navigate } = useNavigation();
  const analytics = useMParticleContext();
  const logElementClick = useLogElementClick();
  const order = useOrderContext();
  const { serviceMode, checkoutDeliveryPriceMinimum, calculateCartTotalWithoutOffers } = order;
  const { showsPickupTime, storeIsClosing } = usePickupTime();
  const isPickupTooLate = useIsPickupTooLate();
  const { isVehicleValid, acceptVehicle, ...vehicle } = useVehicle();
  // The hook call has to stay first here too, so that it runs whatever hasUnavailableOffers says.
  const hasInvalidOffer = useHasInvalidOffer() || hasUnavailableOffers;
  const isDiscountOpen = useIsDiscountOpen();
  const findLineOutOfDayPart = useLineOutOfDayPart();
  // Starts as valid, so no delivery error counts until the setter returned below is called with
  // false.
  const [areDeliveryDetailsValid, setAreDeliveryDetailsValid] = useState(true);
  const [checkoutErrors, setCheckoutErrors] = useState<CheckoutError[]>([]);
  const [needsOtherPayment, setNeedsOtherPayment] = useState(false);

  const isCurbside = serviceMode === ServiceMode.CURBSIDE;
  // Uses the total before offers, so a discount can't push a cart under the minimum. With a
  // minimum of 1000, a total of 999 is too low and 1000 is enough.
  const cartPriceTooLow =
    isDelivery(serviceMode) && calculateCartTotalWithoutOffers() < checkoutDeliveryPriceMinimum;
  const { getErrorMessages, getLoyaltyPaymentErrorMessages } = useGetPaymentErrors({ cartPriceTooLow });
  // An invalid offer suppresses the price error, so the guest isn't told of both at once. A price
  // that is still pending counts as not priced.
  const conditions = {
    invalidOfferError: hasInvalidOffer,
    pricedAndAvailableError: price.status !== 'priced' && !hasInvalidOffer,
    areDeliveryDetailsWithError:
      (isDelivery(serviceMode) || isCateringDelivery(serviceMode)) && !areDeliveryDetailsValid,
    storeIsClosing,
    isPickupTooLate,
  };

  /** Returns whether there was an error to show. */
  function showErrors() {
    // Counted without the vehicle error. On its own that error opens no list, since acceptVehicle
    // marks the field instead; it joins the list only when something else is wrong.
    const errors = getErrorMessages(conditions);
    const paymentRule = getLoyaltyPaymentErrorMessages();
    if (errors.length === 0 && paymentRule.length === 0) return false;
    // An offer needs another way to pay, which is chosen on the next page.
    setNeedsOtherPayment(errors.length === 0);
    // A minimum that is the sole message gets its own alert in place of the list. With two or more
    // messages, all go into the list together.
    if (cartPriceTooLow && errors.length === 1) order.alertOrderDeliveryMinimum();
    else if (order.cartCateringPriceTooLow && errors.length === 1) order.alertOrderCateringMinimum();
    else
      setCheckoutErrors([
        ...getErrorMessages({ ...conditions, curbsideOrderError: isCurbside && !isVehicleValid }),
        ...paymentRule,
      ]);
    return true;
  }

  // Reached from continue when there are no errors, and from the error list through choosePayment
  // when only the payment rule is unmet. The vehicle check comes before the logging, so a guest
  // who is stopped by it isn't logged as having continued.
  function goToPayment() {
    setCheckoutErrors([]);
    if (isCurbside && !acceptVehicle()) return;
    logCartContinue(analytics);
    analytics.logCheckoutEvent(order.cartPreviewEntries, order.serviceMode);
    navigate(routes.cartPayment);
  }

  function handleContinueClick() {
    logElementClick({ element: 'button', element_name: 'begin_checkout' });
    const lateLine = findLineOutOfDayPart();
    // Takes precedence over the other errors, which aren't worked out in this case. The single
    // line is wrapped in an array because the setter takes a list.
    if (lateLine) {
      navigate(routes.menu, { popCurrent: true });
      order.setUnavailableCartEntries([lateLine]);
      announceToast({ variant: 'error', messageId: 'cartItemOutOfDayPart' });
      return;
    }
    if (!showErrors()) goToPayment();
  }

  return {
    ...vehicle,
    isCurbside,
    showsPickupTime,
    isPickupTooLate,
    isLoading: price.status === 'pending',
    isPriced: price.status === 'priced',
    isDiscountOpen,
    setAreDeliveryDetailsValid,
    checkoutErrors,
    // Leaves needsOtherPayment as it is; showErrors sets it anew whenever it finds something to
    // show.
    closeErrors: () => setCheckoutErrors([]),
    choosePayment: needsOtherPayment ? goToPayment : undefined,
    handleContinueClick,
  };
}

/**
 * Derived from the hook, so a change to what it returns reaches the code that uses this type.
 */
export type PaymentStep = ReturnType<typeof usePaymentStep>;
