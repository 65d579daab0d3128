/*
 * Starts a credit payment, from the button or from any caller of the hook. With a credit account
 * it opens the payment sheet, and without one it shows a caution instead.
 */
import { useCreditAccount } from '../../accounts/accountSelectors';
import { CTAButton } from '../../components/controls/CTAButton';
import { useToast } from '../../components/controls/useToast';
import { getCopy } from '../../copy/copy';
import { CreditPaymentSheet } from './CreditPaymentSheet';
import { CreditPaymentSheetReviewBtn } from './paymentButtons';
import { useCreditPaymentSheet } from './useCreditPaymentSheet';

/** Gives the function that opens the payment sheet. */
export function useMakePayment() {
  const account = useCreditAccount();
  const toast = useToast();
  const { openCreditPaymentSheet } = useCreditPaymentSheet();
  return () => {
    if (!account) return toast.caution({ message: getCopy().creditPayment.noAccount });
    // The title and the button given here are the starting ones; CreditPaymentSheet sets its own
    // header and footer when it renders, with the amount chosen there.
    openCreditPaymentSheet(
      <CreditPaymentSheet />,
      getCopy().creditPayment.titles.amount,
      <CreditPaymentSheetReviewBtn paymentCents={500} />,
    );
  };
}

export function CreditMakePaymentButton() {
  const makePayment = useMakePayment();
  return <CTAButton label="Credit Make a Payment" onPress={makePayment} />;
}
