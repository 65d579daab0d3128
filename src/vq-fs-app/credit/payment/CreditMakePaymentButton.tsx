import { useCreditAccount } from '../../accounts/accountSelectors';
import { CTAButton } from '../../components/controls/CTAButton';
import { useToast } from '../../components/controls/useToast';
import { CreditPaymentSheet, PAYMENT_TITLE } from './CreditPaymentSheet';
import { CreditPaymentSheetReviewBtn } from './paymentButtons';
import { useCreditPaymentSheet } from './useCreditPaymentSheet';

/** Gives the function that opens the payment sheet. */
export function useMakePayment() {
  const account = useCreditAccount();
  const toast = useToast();
  const { openCreditPaymentSheet } = useCreditPaymentSheet();
  return () => {
    if (!account) return toast.caution({ message: 'No open credit account for user' });
    openCreditPaymentSheet(
      <CreditPaymentSheet />,
      PAYMENT_TITLE,
      <CreditPaymentSheetReviewBtn paymentCents={500} />,
    );
  };
}

export function CreditMakePaymentButton() {
  const makePayment = useMakePayment();
  return <CTAButton label="Credit Make a Payment" onPress={makePayment} />;
}
