/*
 * Renders the checkout's main button and derives its label, icon and test id from one question:
 * does this press place the order or lead to a further step? The answer starts from the
 * confirmation prop and is reversed for VR payments. The text hook is exported separately, so
 * other components can show the same wording. An empty cart disables the button whatever the
 * caller says.
 */
import { useIntl } from 'react-intl';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { usePaymentContext } from '@/payments/paymentContext';
import ActionButton from '@/ui/buttons/ActionButton';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Icon } from '@/universal-components';
import { useOrderContext } from '../../orderContext';
import { showPlaceOrderText } from '../model/placeOrderText';

interface PlaceOrderText {
  /** True if the button places the order, false if it leads to the next step. */
  confirmation?: boolean;
  /** Cents. */
  reloadAmount?: number;
}

export function usePlaceOrderText({ confirmation = false, reloadAmount = 0 }: PlaceOrderText) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForUser } = useUIContext();
  const id = showPlaceOrderText({ reloadAndPlaceOrder: reloadAmount, confirmation, secureOrderText: true });
  // The lock appears only on a button that places the order without a reload: with 0 and
  // confirmation it shows, with 500 it doesn't. The message gets an empty string for its icon,
  // since the icon is drawn as a component.
  return {
    text: formatMessage({ id }, { amount: formatCurrencyForUser(reloadAmount), secureOrderIcon: '' }),
    showIcon: !reloadAmount && confirmation,
  };
}

interface PlaceOrderButtonProps extends PlaceOrderText {
  placeOrderAriaLabel?: string;
  disabled?: boolean;
  isLoading?: boolean;
  onPress: () => void;
}

export function PlaceOrderButton({
  confirmation = false,
  reloadAmount,
  placeOrderAriaLabel,
  disabled,
  onPress,
  ...props
}: PlaceOrderButtonProps) {
  const { logEvent } = useMParticleContext();
  const { isVrPayment } = usePaymentContext();
  const { isCartEmpty } = useOrderContext();
  // With VR payments the step that normally confirms leads onward, and the earlier one places the
  // order. So confirmation true gives false here, and the button reads and is tested as
  // continue-order.
  const placesOrder = isVrPayment ? !confirmation : confirmation;
  const { text, showIcon } = usePlaceOrderText({ confirmation: placesOrder, reloadAmount });
  const eventName = CustomEventNames.BUTTON_CLICK_PLACE_ORDER;
  // Logs before calling the handler, so the press is recorded even if the handler leaves the page
  // or stops at a check.
  const press = () => {
    // The label would differ between languages.
    logEvent(eventName, EventTypes.Other, { Name: eventName });
    onPress();
  };
  // The event is logged in press, hence skipLogEvent beside the event name. The aria label is used
  // only when the press places the order, as it would misdescribe a step onward. The remaining
  // props, such as isLoading, are spread last.
  return (
    <ActionButton
      fullWidth
      accessibilityRole="button"
      accessibilityLabel={placesOrder ? placeOrderAriaLabel : undefined}
      disabled={disabled || isCartEmpty}
      eventName={eventName}
      onPress={press}
      skipLogEvent
      startIcon={showIcon ? <Icon variant="locked" size={18} /> : undefined}
      testID={placesOrder ? 'place-order' : 'continue-order'}
      _text={{ textAlign: 'center' }}
      {...props}
    >
      {text}
    </ActionButton>
  );
}
