/*
 * Shows the tracking of one order in a modal, loading the order by its id. Until the order is
 * there the modal holds a skeleton, or a failure message if the loading ended in an error. The
 * order itself is drawn by DeliveryConfirmation, in the order's own currency.
 */
import { useIsFocused } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { OrderSuccessFailureStatuses } from '@/cart/model/order/pollOutcomes';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { Modal as DetailsModalWrapper } from '@/ui/modal/Modal';
import { ModalHeading } from '@/ui/modal/modalParts';
import { CardSkeleton } from '../../components/CardSkeleton';
import { CardColumn } from '../../components/cardParts';
import { InOrderCurrency } from '../../components/InOrderCurrency';
import { useOrderStatus } from '../../status/useOrderStatus';
import { DeliveryConfirmation } from '../delivery/DeliveryConfirmation';

interface IsEnRouteModalProps {
  orxOrderId: string;
  /**
   * This modal passes an empty string when it is dismissed, not the id of the order it showed.
   */
  onModalDismiss: (orxOrderId: string) => void;
}

/** Tracks a delivery that is under way. */
export function IsEnRouteModal({ orxOrderId, onModalDismiss }: IsEnRouteModalProps) {
  const { formatMessage } = useIntl();
  // A modal lies over every screen, so this one is hidden while the help screen is open.
  const isFocused = useIsFocused();
  // The order is looked at before the error, so once there is an order it stays on screen even if
  // an error is reported with it. Without one, isUnknown picks between the 'orderUnknown' text and
  // 'orderStillLoading'. Neither message is given a retry handler.
  const { serverOrder, error, isUnknown } = useOrderStatus({
    orxOrderId,
    successStatuses: OrderSuccessFailureStatuses.success,
    failureStatuses: OrderSuccessFailureStatuses.failures,
  });
  return (
    <DetailsModalWrapper
      header={<ModalHeading>{formatMessage({ id: 'trackOrder' })}</ModalHeading>}
      isOpen={isFocused}
      mParticleEventData={{ modalAppearanceEventMessage: 'Order Details' }}
      onDismiss={() => onModalDismiss('')}
    >
      {serverOrder ? (
        <InOrderCurrency order={serverOrder}>
          <DeliveryConfirmation isInsideModal serverOrder={serverOrder} />
        </InOrderCurrency>
      ) : (
        <CardColumn>
          {error ? (
            <LoadFailure messageId={isUnknown ? 'orderUnknown' : 'orderStillLoading'} />
          ) : (
            <CardSkeleton />
          )}
        </CardColumn>
      )}
    </DetailsModalWrapper>
  );
}
