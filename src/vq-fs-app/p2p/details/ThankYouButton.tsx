/*
 * Shows the thanks for a completed transfer from either side. The payer only reads them, while the
 * one who was paid gets a button that turns into a confirmation. The state starts from the
 * transfer and then follows the request: sending, then said, or back to unsaid if it fails.
 */
import { useState } from 'react';
import { Text } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { postThankYou } from '../../api/banking/p2p';
import type { Transfer } from '../../api/table/banking/p2p';
import { CTAButton } from '../../components/controls/CTAButton';
import { useToast } from '../../components/controls/useToast';
import { getCopy, interpolate } from '../../copy/copy';
import { centsText } from '../model/composer/typedAmount';
import type { TransactionStatus } from '../model/transfers/transferKinds';

const FAILURE_TOAST_MS = 2000;

const ThankedMessage = ({ message }: { message: string }) => (
  <Text variant="labelMd" color="success" textAlign="center" accessibilityLiveRegion="polite">
    {message} 🎉
  </Text>
);

interface ThankYouButtonProps {
  transfer: Transfer;
  /** The other party's. */
  name: string;
  status: TransactionStatus;
}

/** Whoever was paid can say thanks, and both sides see that they did. */
export function ThankYouButton({ transfer, name, status }: ThankYouButtonProps) {
  const toast = useToast();
  const copy = getCopy().p2pTransfers;
  // The transfer is read for the first render only. A later change of `thanked` in the prop
  // doesn't reach this state.
  const [thanks, setThanks] = useState<'unsaid' | 'sending' | 'said'>(transfer.thanked ? 'said' : 'unsaid');

  function sayThanks() {
    setThanks('sending');
    accepted(postThankYou(transfer.transactionId)).then(
      () => setThanks('said'),
      (error: unknown) => {
        logFsFailure('The thanks were not sent')(error);
        // Going back to unsaid ends the button's loading state and offers it again for another
        // try.
        setThanks('unsaid');
        toast.caution({ message: getCopy().Global.Error.toast, duration: FAILURE_TOAST_MS });
      },
    );
  }

  // The user paid in these two cases, so there is nothing to press. Until thanks have been said
  // the expression is false, which renders nothing.
  if (status === 'CashSent' || status === 'PaymentSent') {
    // The sign is dropped because the sentence already tells the direction: -1250 cents reads as
    // $12.50.
    const amount = centsText(Math.abs(transfer.amount.valueCents));
    return thanks === 'said' && <ThankedMessage message={interpolate(copy.thanksYou, { name, amount })} />;
  }
  if (thanks === 'said') return <ThankedMessage message={interpolate(copy.youThanked, { name })} />;
  return <CTAButton label={copy.sayThanks} isLoading={thanks === 'sending'} onPress={sayThanks} />;
}
