/*
 * Decides where a press on the payment page's button leads. Closed mode, the checkout errors and
 * the card form are asked in that order, and the first to object ends the press. After that, a
 * typed card that must be kept is stored first and an effect carries on, while other presses go on
 * at once. Both ways meet in `goOn`, which opens the store's confirmation, turns down a press that
 * is too old, or commits.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { now } from '@/core/time/clock';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { usePrepaidsPaymentMethods } from '@/payments/hooks/usePrepaidsPaymentMethods';
import { describeStoringFailure } from '@/payments/model/cards/storingFailure';
import { isPhoneWallet } from '@/payments/model/paymentMethod';
import { usePaymentContext } from '@/payments/paymentContext';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { useGetPaymentErrors } from '../../accessors/useGetPaymentErrors';
import { logCartContinueOrder, logCartPlaceOrder } from '../../model/cartClicks';
import type { CheckoutError } from '../../model/checkoutErrors';
import { ORDER_FAILURE_MESSAGE_KEY } from '../model/commitErrors';
import { isPressTooOld } from '../placement/orderFate';
import type { useAmountsDue } from './useAmountsDue';
import { useCheckoutMethods } from './useCheckoutMethods';
import { useClosedModeMessage } from './useClosedModeMessage';
import type { TypedCardEntry } from './useTypedCard';

interface PaymentPage {
  amounts: ReturnType<typeof useAmountsDue>;
  typedCard: TypedCardEntry;
  pricedAndAvailable: boolean;
  isTipInvalid: boolean;
  commitOrder: () => Promise<void>;
}

/** What the guest has to put right before the order can be placed. */
function useCheckoutErrors({ amounts, typedCard, pricedAndAvailable, isTipInvalid }: PaymentPage) {
  const { getErrorMessages, getLoyaltyPaymentErrorMessages } = useGetPaymentErrors();
  const { selectedMethod: method, hasKelmCard, isDirectPayAllowed } = useCheckoutMethods();
  const { selectedReloadPaymentMethod } = usePrepaidsPaymentMethods();
  // Such a guest gets the error about the missing KelmCard in place of the one about an invalid
  // method, so the two never show together.
  const needsKelmCard = !isDirectPayAllowed && !hasKelmCard;
  // A phone wallet is left out here, so it is never asked for a `chaseProfileId`, even if its
  // record has `credit`.
  const isStoredCard = Boolean(method?.credit) && !isPhoneWallet(method?.fdAccountId);
  // Returns a function, so the errors are worked out at the press and not on each render. With a
  // reload of 25 and no reload method there is an error, with a reload of 0 there is none.
  return () => [
    ...getErrorMessages({
      invalidPaymentMethodError: !method && !typedCard.isAddingNewCard && !needsKelmCard,
      invalidTipAmountError: isTipInvalid,
      orderExceedsKelmCard: amounts.exceedsKelmCard,
      unableToReloadCardError: amounts.reloadAmount > 0 && !selectedReloadPaymentMethod,
      pricedAndAvailableError: !pricedAndAvailable,
      noDirectPayAndNoPrepaidMethodError: needsKelmCard,
      checkoutPaymentMethodNeedRevaultError: isStoredCard && !method?.chaseProfileId,
    }),
    ...getLoyaltyPaymentErrorMessages(),
  ];
}

/** The tap on the payment page's button: it ends in a dialog, the store's confirmation, or the commit. */
export function usePlaceOrderClick(page: PaymentPage) {
  const { amounts, typedCard, commitOrder } = page;
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const analytics = useMParticleContext();
  const { confirmStoreOnCheckout } = useUIContext();
  const getClosedModeMessage = useClosedModeMessage();
  const {
    checkoutPaymentMethodId,
    cleanThreeDSFlow,
    prepaidReloadPaymentMethodId,
    setCheckoutPaymentMethodId,
    setPrepaidReloadPaymentMethodId,
  } = usePaymentContext();
  const findCheckoutErrors = useCheckoutErrors(page);
  const [checkoutErrors, setCheckoutErrors] = useState<CheckoutError[]>([]);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Payment Page',
  });
  // Skips the store's confirmation after a new tip, since the order is then priced and committed in one step.
  const confirmsStore = confirmStoreOnCheckout && !amounts.isTipUnpriced;

  // A plain press counts from now. After a card was stored, the time of the original press is
  // passed in, so slow storing makes the press older.
  function goOn(pressedAt = now()) {
    // The age of the press matters only for a commit, so the way to the confirmation doesn't check
    // it.
    if (confirmsStore) return navigate(routes.cartStoreConfirmation);
    if (isPressTooOld(pressedAt))
      return openErrorDialog({ message: formatMessage({ id: ORDER_FAILURE_MESSAGE_KEY }) });
    logCartPlaceOrder(analytics);
    void commitOrder();
  }

  // Continues in an effect, because `commitOrder` must see the newly stored card as the chosen method.
  const [savedFor, setSavedFor] = useState<{ pressedAt: Date }>();
  // The effect event calls the `goOn` of the latest render without being a dependency. If `goOn`
  // itself were one, each render would run the effect again and could commit twice.
  const goOnWithSavedCard = useEffectEvent(goOn);
  useEffect(() => {
    // Nothing is saved on the first render, so mounting the page commits nothing. Each stored card
    // sets a new object, so the effect runs once for each.
    if (savedFor) goOnWithSavedCard(savedFor.pressedAt);
  }, [savedFor]);
  const [saveCard, isSavingCard] = useBusyAction(() => {
    // Taken before the storing begins, since that may wait for the network.
    const pressedAt = now();
    // The failure handler stands beside the success handler and not after it, so it deals with a
    // failed storing only.
    return typedCard.addNewCard().then(
      () => setSavedFor({ pressedAt }),
      (error: unknown) => {
        cleanThreeDSFlow();
        const id = describeStoringFailure(error);
        openErrorDialog({ error, message: formatMessage({ id }) });
      },
    );
  });

  function onPlaceOrderClick() {
    // Logged before the checks, so a press that ends in an error is counted too.
    // `logCartPlaceOrder` is logged only right before a commit.
    if (confirmsStore) logCartContinueOrder(analytics);
    const message = getClosedModeMessage();
    if (message) return openErrorDialog({ message });
    const errors = findCheckoutErrors();
    if (errors.length > 0) return setCheckoutErrors(errors);
    if (!typedCard.validateCreditCardForm()) return;
    // From the press on, what pays counts as chosen: if it is gone by the confirmation, nothing else pays in its place.
    setCheckoutPaymentMethodId(checkoutPaymentMethodId);
    // Without a reload, the reload method is left as it was.
    if (amounts.reloadAmount > 0) setPrepaidReloadPaymentMethodId(prepaidReloadPaymentMethodId);
    if (typedCard.mustBeSaved) void saveCard();
    else goOn();
  }

  const closeCheckoutErrors = () => setCheckoutErrors([]);
  return { onPlaceOrderClick, isSavingCard, checkoutErrors, closeCheckoutErrors, ErrorDialog };
}
