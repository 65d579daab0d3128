import { useIntl } from 'react-intl';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { fullBrandName } from '@/core/config/environment';
import { OrderStatus } from '@/core/constants/ordering';
import { Page } from '@/payments/components/layout';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { useOrderNumber } from '../status/useOrderNumber';
import { PickupCard } from './PickupCard';

/** An order that has failed, or waits for the check-in, is no success to announce. */
const NOT_PLACED: readonly OrderStatus[] = [
  OrderStatus.VALIDATION_ERROR,
  OrderStatus.PRICE_SUCCESSFUL,
  OrderStatus.PAYMENT_REQUIRED,
];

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
      {!NOT_PLACED.includes(serverOrder.status) && (
        <VisuallyHidden
          role="alert"
          accessibilityLabel={formatMessage({ id: 'pickUpOrderSuccessfulAlert' }, values)}
        />
      )}
    </Page>
  );
}
