/*
 * Holds the parts of the cart page that lead to paying: the cancellation policy, the pickup
 * details, and the bar with the total and the button. Most of the state comes in as `step`, which
 * the pickup details and the bar both take, so they agree on what is loading or priced; the chosen
 * delay and the amounts come from the order context. A signed-in guest gets a button that runs the
 * step's handler, and anyone else gets a link to sign up.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { outsidePath } from '@/core/navigation/destination';
import { routes } from '@/core/navigation/routes';
import { useRumPageView } from '@/core/performance/useRumPageView';
import { useAuthContext } from '@/identity/authContext';
import { useStoreContext } from '@/restaurants/storeContext';
import ActionButton, { ActionLink } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { Currency } from '@/ui/money/Currency';
import { Box, Center, HStack, Text, VStack } from '@/universal-components';
import { CheckoutErrorsModal } from '../../components/errors/CheckoutErrorsModal';
import { useOrderContext } from '../../orderContext';
import { PickupTimeSelector } from './PickupTimeSelector';
import type { PaymentStep } from './usePaymentStep';
import { VehicleDescription } from './VehicleDescription';

export function CancellationPolicy() {
  const { formatMessage } = useIntl();
  const { phoneNumber } = useStoreContext().store;
  // The flag is read on each render before anything returns, which keeps the order of hooks the
  // same whether it is on or off.
  if (!useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_CANCELLATION_POLICY)) return null;
  return (
    <VStack pt="4" px="6" space="1">
      <Text bold textAlign="center" variant="copyTwo">
        {formatMessage({ id: 'cancellationPolicyTitle' })}
      </Text>
      <Text textAlign="center" variant="copyTwo">
        {formatMessage({ id: 'cancellationPolicy' })}
      </Text>
      {phoneNumber ? (
        <LinkBase alignSelf="center" isUnderlined to={outsidePath(`tel:${phoneNumber}`)}>
          {phoneNumber}
        </LinkBase>
      ) : null}
    </VStack>
  );
}

/** When the order is picked up, and in which car. */
export function PickupDetails({ step }: { step: PaymentStep }) {
  const { formatMessage } = useIntl();
  const { showsPickupTime, isPickupTooLate, isCurbside, vehicle, setVehicle, vehicleField } = step;
  const { fireOrderIn, setFireOrderIn } = useOrderContext();
  // The two conditions are independent: a curbside order may show the vehicle alone, and another
  // pickup the time alone. The empty stack is left out because its margin would still take up
  // space.
  if (!showsPickupTime && !isCurbside) return null;
  return (
    <VStack mt="2" space="4">
      {isCurbside && <VehicleDescription {...vehicle} onChange={setVehicle} ref={vehicleField} />}
      {/* The selector reads `value` only when it mounts. The key mounts it anew when the chosen time is no longer
          offered. */}
      {showsPickupTime && (
        <PickupTimeSelector key={String(fireOrderIn > 0)} onChange={setFireOrderIn} value={fireOrderIn} />
      )}
      {isPickupTooLate && (
        <Text color={Styles.color.error} role="alert" textAlign="center" variant="copyTwo">
          {formatMessage({ id: 'pickupTooLateError' })}
        </Text>
      )}
    </VStack>
  );
}

export function SignUpToContinueActionLink() {
  const { formatMessage } = useIntl();
  const { setOriginLocation } = useAuthContext();
  const namesSignUp = useFlag(LaunchDarklyFlag.ENABLE_SIGNUP_CART_BUTTON_TEXT);
  // Records the cart as the place the guest came from as the link to the sign-up page is pressed.
  const handleSignUpToContinuePress = () => setOriginLocation(routes.cart);
  return (
    <ActionLink fullWidth onPress={handleSignUpToContinuePress} testID="cart-sign-up" to={routes.signUp}>
      {formatMessage({ id: namesSignUp ? 'signUpToContinue' : 'continue' })}
    </ActionLink>
  );
}

function ContinueButton({ isLoading, onPress }: { isLoading: boolean; onPress: () => void }) {
  const { formatMessage } = useIntl();
  // Fires on mount if the button is ready by then, and again each time loading ends, so one visit
  // can emit the event several times. `isLoading` here includes an open discount, so settling a
  // discount counts as well.
  useEffect(() => {
    if (!isLoading) emitEvent(AppEventName.CART_CONTINUE_LOAD_FINISHED);
  }, [isLoading]);
  return (
    <ActionButton fullWidth isLoading={isLoading} onPress={onPress} testID="cart-continue">
      {formatMessage({ id: 'continue' })}
    </ActionButton>
  );
}

/** Repeats the total beside the button, since a long order pushes the other one out of sight. */
function TotalAtHand({ isLoading, isPriced }: Pick<PaymentStep, 'isLoading' | 'isPriced'>) {
  const { formatMessage } = useIntl();
  const { serverOrder, calculateCartTotal } = useOrderContext();
  // The tip is taken out of the server's total: 2500 with a tip of 300 shows 2200. A missing cart
  // or delivery counts as 0, which keeps the sum a number before the order has been priced.
  const total = (serverOrder.cart?.totalCents ?? 0) - (serverOrder.delivery?.tipCents ?? 0);
  return (
    <VStack minWidth="16">
      <Text variant="copyTwo">{formatMessage({ id: isPriced || isLoading ? 'total' : 'subtotal' })}</Text>
      <Box height="6" justifyContent="center">
        <Currency
          amount={isPriced ? total : Math.max(calculateCartTotal(), 0)}
          isBold
          isLoading={isLoading}
          testID="cart-total-at-hand"
          textProps={{ fontSize: 'lg' }}
        />
      </Box>
    </VStack>
  );
}

/** The bar with the total and the button, which stays at the bottom while the page scrolls. */
export function Payment({ step }: { step: PaymentStep }) {
  // An open discount holds back only the button. The amount beside it keeps showing, because
  // `TotalAtHand` gets `isLoading` alone. Until the order is priced that amount is the cart's own
  // total, not below zero, and it is labelled as a subtotal once loading is over.
  const { isLoading, isPriced, isDiscountOpen, checkoutErrors, closeErrors, choosePayment } = step;
  const { isAuthenticated } = useAuthContext();
  useRumPageView('cart', 'Cart');
  return (
    <Center
      bg="token.background-pattern"
      borderColor="token.border-color-default"
      borderTopWidth={1}
      px="4"
      py="3"
    >
      <HStack alignItems="center" maxWidth={Styles.layout.smallerSectionMaxWidth} space="4" width="full">
        <TotalAtHand isLoading={isLoading} isPriced={isPriced} />
        <Box flex={1}>
          {isAuthenticated ? (
            <ContinueButton isLoading={isLoading || isDiscountOpen} onPress={step.handleContinueClick} />
          ) : (
            <SignUpToContinueActionLink />
          )}
        </Box>
      </HStack>
      {checkoutErrors.length > 0 && (
        <CheckoutErrorsModal
          checkoutErrors={checkoutErrors}
          closeModal={closeErrors}
          choosePayment={choosePayment}
        />
      )}
    </Center>
  );
}
