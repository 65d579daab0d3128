import { useEffect, useSyncExternalStore } from 'react';
import { useIntl } from 'react-intl';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { PaymentMethodsGate } from '../../components/PaymentMethodsGate';
import { cardAdded } from '../../model/handOver';
import { PaymentScreen } from '../PaymentScreen';
import { PaymentMethodFlatListWithButton } from './PaymentMethodFlatListWithButton';

function PaymentMethods() {
  const { formatMessage } = useIntl();
  const wasCardAdded = useSyncExternalStore(cardAdded.subscribe, cardAdded.get);
  useEffect(() => () => cardAdded.set(false), []);
  return (
    <>
      {wasCardAdded && (
        <VisuallyHidden
          role="alert"
          accessibilityLabel={formatMessage({ id: 'yourNewPaymentMethodHasBeenSuccessfullySaved' })}
        />
      )}
      <PaymentMethodsGate>
        <PaymentMethodFlatListWithButton />
      </PaymentMethodsGate>
    </>
  );
}

export const Payments = () => (
  <PaymentScreen title="paymentMethods" noScrollView>
    <PaymentMethods />
  </PaymentScreen>
);
