import { useIntl } from 'react-intl';
import { CustomEventNames } from '@/core/analytics/analyticsContext';
import { usePaymentContext } from '@/payments/paymentContext';
import ActionButton from '@/ui/buttons/ActionButton';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Icon } from '@/universal-components';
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
  ...props
}: PlaceOrderButtonProps) {
  const { isVrPayment } = usePaymentContext();
  const placesOrder = isVrPayment ? !confirmation : confirmation;
  const { text, showIcon } = usePlaceOrderText({ confirmation: placesOrder, reloadAmount });
  return (
    <ActionButton
      fullWidth
      accessibilityRole="button"
      accessibilityLabel={placesOrder ? placeOrderAriaLabel : undefined}
      eventName={CustomEventNames.BUTTON_CLICK_PLACE_ORDER}
      startIcon={showIcon ? <Icon variant="locked" size={18} /> : undefined}
      testID={placesOrder ? 'place-order' : 'continue-order'}
      _text={{ textAlign: 'center' }}
      {...props}
    >
      {text}
    </ActionButton>
  );
}
