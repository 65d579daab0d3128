/*
 * Decides whether something keeps the restaurant from taking the order, and shows one notice for
 * it. A closed, unavailable or offline restaurant is checked first and so takes precedence over a
 * refused price. Both cases use the same notice, which offers a change of restaurant; its second
 * button retries where a retry was given and otherwise closes the notice.
 */
import { type ComponentProps, useState } from 'react';
import { useIntl } from 'react-intl';
import { DeliveryStatus } from '@/core/constants/ordering';
import { useRestaurantPosConnectivityStatus } from '@/restaurants/queries/useRestaurantPosConnectivityStatus';
import { useStoreContext } from '@/restaurants/storeContext';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { useCartContext } from '../../cartContext';
import { CartError, SelectNewRestaurantActionButton } from '../../components/errors/CartError';
import { useDeliveryErrorModalCopy } from '../../components/errors/useDeliveryErrorModalCopy';
import type { CartPrice } from './useCartPrice';

type NoticeProps = Pick<ComponentProps<typeof CartError>, 'title' | 'body' | 'additionalLoggingContext'> & {
  onRetry?: () => void;
};

/** Closing the notice leaves the cart open, so that the guest can change the order. */
function Notice({ onRetry, ...props }: NoticeProps) {
  const { formatMessage } = useIntl();
  // Open from the start, because mounting the notice is what shows it. Once dismissed, it stays
  // closed until it is mounted afresh. A press on retry doesn't touch this state: the notice goes
  // away when the price is no longer refused.
  const [isOpen, setIsOpen] = useState(true);
  return (
    <CartError
      {...props}
      actionButtons={
        <>
          <SelectNewRestaurantActionButton />
          <ActionButton
            flexShrink={1}
            fullWidth
            onPress={onRetry ?? (() => setIsOpen(false))}
            variant={ActionButtonVariants.OUTLINE}
          >
            {formatMessage({ id: onRetry ? 'tryAgain' : 'backToCart' })}
          </ActionButton>
        </>
      }
      isModalOpen={isOpen}
      onDismiss={() => setIsOpen(false)}
    />
  );
}

/** Tells the guest when the restaurant can't take this order. */
export function CartObstacle({ price }: { price: CartPrice }) {
  const { formatMessage } = useIntl();
  const { store, noStoreSelected, isStoreOpenAndAvailable } = useStoreContext();
  const { serverOrder, serviceMode } = useCartContext();
  const deliveryStatus = serverOrder.delivery?.status;
  const { errorModalTitle, errorModalBody } = useDeliveryErrorModalCopy(serverOrder, [
    { deliveryQuote: deliveryStatus === DeliveryStatus.QUOTE_ERROR },
  ]);
  const { isRestaurantPosOnline, hasAnswered } = useRestaurantPosConnectivityStatus({
    storeId: store.number,
  });
  // Until the first answer is in, the restaurant counts as online, so that no notice flashes up
  // while the check is running.
  const isOffline = hasAnswered && !isRestaurantPosOnline;
  const context = { storeNumber: store.number, serviceMode };

  // Without a chosen store or a service mode there is nothing to judge yet. The two notices have
  // different keys, so React mounts a new one when the reason changes; with a shared key,
  // dismissing the first would keep the second hidden.
  if (!noStoreSelected && serviceMode && (!isStoreOpenAndAvailable || isOffline)) {
    return (
      <Notice
        additionalLoggingContext={context}
        body={formatMessage({ id: 'cartRestaurantClosed' })}
        key="closed"
      />
    );
  }
  // A server that couldn't be reached gives isRefused false and so no notice; the strip in the
  // page's header covers that case.
  if (!price.isRefused) return null;
  return (
    <Notice
      additionalLoggingContext={{ ...context, orxOrderId: serverOrder.orxOrderId, deliveryStatus }}
      body={errorModalBody}
      key="refused"
      onRetry={price.retry}
      title={errorModalTitle}
    />
  );
}
