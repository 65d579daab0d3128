/*
 * Connects the shared payment step to First Data's ways to store a card, pay once and pay with a
 * stored card. The collector's methods and selection feed the reload logic, whose state is shown
 * between the card form and the totals. On a press, the payment is built first and, for a gift
 * card, then wrapped by the reload.
 */
import { useEffect, useImperativeHandle } from 'react';
import { useCartContext } from '@/cart/cartContext';
import { useFirstDataAddPaymentMethod } from '../hooks/addPaymentMethod';
import { useFirstDataOneTimePaymentMethod, useFirstDataVaultedPayment } from '../hooks/cardPayments';
import { usePrepaidReload } from '../hooks/usePrepaidReload';
import { isGiftCardMethod } from '../model/methods';
import { usePaymentContext } from '../paymentContext';
import { CollectorView } from './CollectorView';
import type { PaymentCollectorProps } from './collectorProps';
import { PrepaidReload } from './PrepaidReload';
import { usePaymentCollector } from './usePaymentCollector';
import { useReloadFirst } from './useReloadFirst';

/** The payment step with First Data, which can also reload a gift card that holds too little. */
export function FirstDataPaymentCollector({ ref, ...props }: PaymentCollectorProps) {
  const { serverOrder } = useCartContext();
  const { setReloadAmount } = usePaymentContext();
  const orxOrderId = serverOrder.orxOrderId ?? '';
  const { addPaymentMethod } = useFirstDataAddPaymentMethod();
  const collector = usePaymentCollector({
    storeCard: (paymentMethodValues) => addPaymentMethod({ paymentMethodValues }),
    payOnce: useFirstDataOneTimePaymentMethod(orxOrderId).requestOneTimePayment,
    payWithStored: useFirstDataVaultedPayment(orxOrderId).requestVaultedPayment,
  });
  const { methods: paymentMethods, selected } = collector;
  const reload = usePrepaidReload({
    paymentMethods,
    selectedPaymentMethod: selected,
    serverOrder,
  });
  const reloadFirst = useReloadFirst(orxOrderId, reload);
  const { reloadAmount } = reload;
  // Done in an effect, since the context must not be changed while this component renders.
  useEffect(() => setReloadAmount(reloadAmount), [reloadAmount, setReloadAmount]);

  // Without a dependency list the handle is renewed at every render, so a press uses the current
  // selection and reload state.
  useImperativeHandle(ref, () => ({
    preparePayment() {
      const pay = collector.preparePayment();
      // An undefined `pay` is passed on as it is, so nothing is reloaded for an order that can't
      // be paid yet.
      return pay && isGiftCardMethod(selected) ? reloadFirst(selected, pay) : pay;
    },
  }));

  return (
    <CollectorView {...props} collector={collector} enableAddGiftCardOption>
      <PrepaidReload {...reload} />
    </CollectorView>
  );
}
