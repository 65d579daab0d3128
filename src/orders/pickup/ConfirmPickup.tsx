import { useIntl } from 'react-intl';
import { OrderSuccessFailureStatuses } from '@/cart/model/order/pollOutcomes';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { fullBrandName } from '@/core/config/environment';
import { Page } from '@/payments/components/layout';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { hasSucceeded } from '../model/orderStatus';
import { useOrderNumber } from '../status/useOrderNumber';
import { PickupCard } from './PickupCard';

/** The body of a pickup order's page until the store has the order. */
export function ConfirmPickup({ serverOrder }: { serverOrder: ServerOrder }) {
  const { formatMessage } = useIntl();
  const orderNumber = useOrderNumber(serverOrder) ?? '';
  const { addressLine1, addressLine2 } = serverOrder.cart.storeAddress ?? {};
  const address = [addressLine1, addressLine2].filter(Boolean).join(' ');
  const values = { orderNumber, brand: fullBrandName(), address };
  return (
    <Page>
      <PickupCard serverOrder={serverOrder} />
      {hasSucceeded(serverOrder, OrderSuccessFailureStatuses.success) && (
        <VisuallyHidden
          role="alert"
          accessibilityLabel={formatMessage({ id: 'pickUpOrderSuccessfulAlert' }, values)}
        />
      )}
    </Page>
  );
}
