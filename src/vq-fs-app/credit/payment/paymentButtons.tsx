/*
 * Draws the review and pay buttons of the payment sheet, with an amount in cents formatted into
 * the label. Neither keeps any state: the amount, the handlers and the loading flag come from the
 * caller.
 */
import { CTAButton } from '../../components/controls/CTAButton';
import { getCopy, interpolate } from '../../copy/copy';
import { formatBalance } from '../../format/cents';

interface ButtonProps {
  paymentCents?: number;
  onPress?: () => void;
}

/**
 * A disabledMsg both replaces the label and disables the button, whatever the amount. Zero and
 * negative amounts disable it too.
 */
export function CreditPaymentSheetReviewBtn({
  paymentCents = 0,
  disabledMsg,
  onPress,
}: ButtonProps & { disabledMsg?: string }) {
  const copy = getCopy().creditPayment;
  // Zero gives the plain label, while 1999 gives the one that names $19.99.
  const label =
    paymentCents === 0
      ? copy.review
      : interpolate(copy.reviewAmount, { amount: formatBalance(paymentCents) });
  return (
    <CTAButton
      label={disabledMsg ?? label}
      isDisabled={disabledMsg !== undefined || paymentCents <= 0}
      onPress={onPress}
    />
  );
}

export const CreditPaymentSheetPayBtn = ({
  paymentCents = 0,
  onPress,
  isLoading,
}: ButtonProps & { isLoading: boolean }) => (
  <CTAButton
    label={interpolate(getCopy().creditPayment.pay, { amount: formatBalance(paymentCents) })}
    isLoading={isLoading}
    onPress={onPress}
  />
);
