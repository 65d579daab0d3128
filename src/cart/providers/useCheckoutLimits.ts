/*
 * Compares the cart's total with amounts read from feature flags and words the dialog for a total
 * out of bounds. The upper limit is watched by an effect that opens the dialog by itself. The
 * catering minimum is watched too, but only sets a state flag; its dialog, like the one for the
 * delivery minimum, opens when a caller asks. All three alerts share one dialog, so the caller has
 * to render `LimitDialog` for them to show.
 */
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { checkLimitReachedEvent, checkMinimumNotReachedEvent, determineLimit } from '../model/order/limits';

interface WatchedCart {
  calculateCartTotal: () => number;
  isCatering: boolean;
}

export function useAlertOrderLimit({
  calculateCartTotal,
  alertOrderLimit,
  checkoutPriceLimit,
  setCartPriceLimitExceeded,
  isCatering,
}: WatchedCart & {
  alertOrderLimit: () => void;
  checkoutPriceLimit?: number;
  setCartPriceLimitExceeded: (isExceeded: boolean) => void;
}) {
  const total = calculateCartTotal();
  useEffect(() => {
    // A limit of 0 or undefined becomes infinity, which no total exceeds. With a limit of 10000, a
    // total of 10000 still passes and 10001 does not. Catering orders pass here whatever their
    // total.
    const isExceeded = !isCatering && total > (checkoutPriceLimit || Number.POSITIVE_INFINITY);
    // The total is a dependency, so each change of it above the limit opens the dialog again.
    if (isExceeded) alertOrderLimit();
    setCartPriceLimitExceeded(isExceeded);
  }, [total, isCatering, checkoutPriceLimit, alertOrderLimit, setCartPriceLimitExceeded]);
}

export function useAlertOrderCateringMinimum({
  calculateCartTotal,
  setCartCateringPriceTooLow,
  isCatering,
  checkoutCateringPriceMinimum = 0,
}: WatchedCart & {
  setCartCateringPriceTooLow: (isTooLow: boolean) => void;
  checkoutCateringPriceMinimum?: number;
}) {
  // A total equal to the minimum is enough. With the default of 0, no total of 0 or more is too
  // low.
  const isTooLow = isCatering && calculateCartTotal() < checkoutCateringPriceMinimum;
  useEffect(() => setCartCateringPriceTooLow(isTooLow), [isTooLow, setCartCateringPriceTooLow]);
}

/** The amounts between which a cart may be ordered, 0 where there is none, and the dialog that names them. */
export function useCheckoutLimits({ calculateCartTotal, isCatering }: WatchedCart) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForLocale } = useUIContext();
  const analytics = useMParticleContext();
  const checkoutPriceLimit = useFlag(LaunchDarklyFlag.CHECKOUT_PRICE_LIMIT) ?? 0;
  const checkoutDeliveryPriceMinimum = useFlag(LaunchDarklyFlag.CHECKOUT_DELIVERY_PRICE_MINIMUM) ?? 0;
  const checkoutCateringPriceLimit = useFlag(LaunchDarklyFlag.CHECKOUT_CATERING_PRICE_LIMIT) ?? 0;
  const checkoutCateringPriceMinimum = useFlag(LaunchDarklyFlag.CHECKOUT_CATERING_PRICE_MINIMUM) ?? 0;
  const [LimitDialog, openDialog] = useDialogModal<{ title: string; message: string }>({
    modalAppearanceEventMessage: 'Order amount out of bounds',
  });

  // This is a dependency of the effect in `useAlertOrderLimit`. With a new identity on each
  // render, the dialog would open again after each one while the cart is over the limit.
  const alertOrderLimit = useStableCallback(() => {
    const limit = determineLimit({
      maxLimit: checkoutPriceLimit,
      maxCateringLimit: checkoutCateringPriceLimit,
      isCatering,
    });
    openDialog({
      title: formatMessage({ id: 'orderLimitHeading' }),
      message: formatMessage({ id: 'orderLimitMessage' }, { maxLimit: formatCurrencyForLocale(limit) }),
    });
    checkLimitReachedEvent(calculateCartTotal(), analytics);
  });
  const alertMinimum = (id: 'orderDeliveryMinimumMessage' | 'orderCateringMinimumMessage', cents: number) =>
    openDialog({
      title: formatMessage({ id: 'orderMinimumHeading' }),
      message: formatMessage({ id }, { minimum: formatCurrencyForLocale(cents) }),
    });
  const alertOrderDeliveryMinimum = useStableCallback(() => {
    alertMinimum('orderDeliveryMinimumMessage', checkoutDeliveryPriceMinimum);
    checkMinimumNotReachedEvent(calculateCartTotal(), analytics);
  });
  const alertOrderCateringMinimum = useStableCallback(() =>
    alertMinimum('orderCateringMinimumMessage', checkoutCateringPriceMinimum),
  );

  // Both start as false and are set by effects, so the first render reports a cart within bounds
  // even if it is not.
  const [cartPriceLimitExceeded, setCartPriceLimitExceeded] = useState(false);
  const [cartCateringPriceTooLow, setCartCateringPriceTooLow] = useState(false);
  const cart = { calculateCartTotal, isCatering };
  useAlertOrderLimit({ ...cart, alertOrderLimit, checkoutPriceLimit, setCartPriceLimitExceeded });
  useAlertOrderCateringMinimum({ ...cart, setCartCateringPriceTooLow, checkoutCateringPriceMinimum });

  return {
    LimitDialog,
    checkoutPriceLimit,
    checkoutDeliveryPriceMinimum,
    checkoutCateringPriceLimit,
    checkoutCateringPriceMinimum,
    cartPriceLimitExceeded,
    cartCateringPriceTooLow,
    alertOrderLimit,
    alertOrderDeliveryMinimum,
    alertOrderCateringMinimum,
  };
}
