/*
 * Shows the guest's payment methods, from the integration layer or the main layer's list, and
 * announces a card that was added while the screen stayed mounted. The announcement sits outside
 * `ByLayer`, so it works with either.
 */
import { useState, useSyncExternalStore } from 'react';
import { useIntl } from 'react-intl';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { FreshMethodsGate } from '../../components/PaymentMethodsGate';
import { PaymentMethodEntryPoint } from '../../integration/entry-points/accountEntryPoints';
import { cardsAdded } from '../../model/handOver';
import { ByLayer } from '../ByLayer';
import { PaymentScreen } from '../PaymentScreen';
import { PaymentMethodFlatListWithButton } from './PaymentMethodFlatListWithButton';

function PaymentMethods() {
  const { formatMessage } = useIntl();
  // The count at mount is kept as the baseline. With 2 at mount, a card added later makes it 3,
  // and 3 > 2 shows the alert; cards counted earlier don't.
  const [addedBefore] = useState(cardsAdded.get);
  const wasCardAdded = useSyncExternalStore(cardsAdded.subscribe, cardsAdded.get) > addedBefore;
  return (
    <>
      {wasCardAdded && (
        <VisuallyHidden
          role="alert"
          accessibilityLabel={formatMessage({ id: 'yourNewPaymentMethodHasBeenSuccessfullySaved' })}
        />
      )}
      <ByLayer EntryPoint={PaymentMethodEntryPoint}>
        <FreshMethodsGate>
          <PaymentMethodFlatListWithButton />
        </FreshMethodsGate>
      </ByLayer>
    </>
  );
}

export const Payments = () => (
  <PaymentScreen title="paymentMethods" noScrollView>
    <PaymentMethods />
  </PaymentScreen>
);
