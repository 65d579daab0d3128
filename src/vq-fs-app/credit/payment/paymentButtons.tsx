import { CTAButton } from '../../components/controls/CTAButton';
import { formatBalance } from '../../format/cents';

interface ButtonProps {
  paymentCents?: number;
  onPress?: () => void;
}

export function CreditPaymentSheetReviewBtn({
  paymentCents = 0,
  disabledMsg,
  onPress,
}: ButtonProps & { disabledMsg?: string }) {
  const label = paymentCents === 0 ? 'Review Payment' : `Review Payment of ${formatBalance(paymentCents)}`;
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
  <CTAButton label={`Pay ${formatBalance(paymentCents)}`} isLoading={isLoading} onPress={onPress} />
);
