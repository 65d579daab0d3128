import { getMethodId } from '../../model/paymentMethod';
import { usePaymentContext } from '../../paymentContext';

/** Moves a card's balance onto the guest's KelmCard. A guest who has none gets that card as theirs. */
export function useKelmCardMerge() {
  const { getPrepaidPaymentMethod, mergePrepaidCardBalances } = usePaymentContext();
  return (sourceCardNumber: string, sourcePin?: string) =>
    mergePrepaidCardBalances({
      destinationFdAccountId: getMethodId(getPrepaidPaymentMethod()),
      sourceCardNumber,
      sourcePin,
    });
}
