/*
 * Connects the shared payment step to Orbital. A card that pays once is encrypted first, and the
 * result goes to both the payment context and the request. Gift cards can't be added or reloaded
 * here, so the shared preparePayment is exposed unchanged.
 */
import { useImperativeHandle } from 'react';
import { useCartContext } from '@/cart/cartContext';
import {
  type OneTimePayment,
  useOrbitalOneTimePayment,
  useOrbitalVaultedPayment,
} from '../hooks/cardPayments';
import { useOrbitalCard } from '../hooks/useOrbitalCard';
import { usePaymentContext } from '../paymentContext';
import { CollectorView } from './CollectorView';
import type { PaymentCollectorProps } from './collectorProps';
import { usePaymentCollector } from './usePaymentCollector';

/** The payment step with Chase Orbital. */
export function OrbitalPaymentCollector({ ref, ...props }: PaymentCollectorProps) {
  const orxOrderId = useCartContext().serverOrder.orxOrderId ?? '';
  const { setEncryptionResult } = usePaymentContext();
  const { encryptCard, storeCard, encryptionView } = useOrbitalCard();
  const { requestOneTimePayment } = useOrbitalOneTimePayment(orxOrderId);
  const { requestVaultedPayment } = useOrbitalVaultedPayment(orxOrderId);

  async function payOnce(payment: OneTimePayment) {
    // If this rejects, the function ends here and no payment is requested.
    const encryptionData = await encryptCard(payment.creditCardFormValues);
    setEncryptionResult(encryptionData);
    return requestOneTimePayment({ ...payment, encryptionData });
  }

  const collector = usePaymentCollector({ storeCard, payOnce, payWithStored: requestVaultedPayment });
  useImperativeHandle(ref, () => ({ preparePayment: collector.preparePayment }));

  // The encryption view stands outside CollectorView, so it stays mounted even when that shows
  // only its failure message.
  return (
    <>
      <CollectorView {...props} collector={collector} enableAddGiftCardOption={false} />
      {encryptionView}
    </>
  );
}
