/*
 * Follows a delivery and shows its state, courier, payment reminder and order lines.
 * DeliveryDetails holds the newest delivery, which comes either from its props or from the poll it
 * mounts while the delivery isn't over. The status, the outcome and the visible cards are all
 * derived from that one record at each render. It also puts the courier's tracking ids in the
 * shared context, from which the map beside it takes them.
 */
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ServerDelivery, ServerOrder } from '@/cart/model/order/serverOrder';
import { CartPaymentType, DeliveryStatus } from '@/core/constants/ordering';
import { logFailure } from '@/core/logging/logFailure';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { Header, Text } from '@/universal-components';
import { useEtaCounter } from '../../accessors/useEtaCounter';
import { usePolling } from '../../accessors/usePolling';
import { CashPaymentReminder } from '../../components/CashPaymentReminder';
import { Card, CardHeading, CardText, Divider } from '../../components/cardParts';
import { OrderCancelledModal } from '../../components/OrderCancelledModal';
import { DeliveryProgress } from '../../components/OrderProgress';
import { LinesAndAmounts } from '../../components/ReceiptDetails';
import { ReorderButton } from '../../components/ReorderButton';
import { useDeliveryConfirmationContext } from '../../deliveryConfirmationContext';
import {
  getDeliveryHeading,
  hasDeliveryFailed,
  isDeliveryCancelled,
  STATUS_MESSAGES,
  STATUS_PERCENTS,
  toKnownStatus,
} from '../../model/deliveryProgress';
import { fetchDeliveryStatus } from '../../model/fetchDeliveryStatus';
import { getOutcome } from '../../model/orderStatus';
import { useOrderNumber } from '../../status/useOrderNumber';
import { CourierDetail } from './CourierDetail';

const RETRIES = 5;

interface PollProps {
  orxOrderId: string;
  onDelivery: (delivery: ServerDelivery) => void;
}

/**
 * A component without output, so that mounting and unmounting it starts and ends the polling.
 */
function Poll({ orxOrderId, onDelivery, onGiveUp }: PollProps & { onGiveUp: () => void }) {
  usePolling({
    queryOptions: fetchDeliveryStatus(orxOrderId),
    retry: RETRIES,
    // A response without a delivery is dropped, and the last known one stays on screen.
    onResponse: ({ delivery }) => delivery && onDelivery(delivery),
    // Giving up makes the parent replace this component with the failure message.
    onError: (error) => {
      logFailure('A delivery could not be followed')(error);
      onGiveUp();
    },
  });
  return null;
}

/** Follows the delivery unseen, and says so when it has lost touch. */
function DeliveryUpdates(props: PollProps) {
  // Retrying sets this back to false, which mounts a new Poll with a fresh start.
  const [hasGivenUp, setHasGivenUp] = useState(false);
  if (hasGivenUp)
    return <LoadFailure messageId="deliveryUpdatesStopped" onRetry={() => setHasGivenUp(false)} />;
  return <Poll {...props} onGiveUp={() => setHasGivenUp(true)} />;
}

/**
 * Lends the tracking ids to the map for as long as this screen is in sight and takes them back
 * afterwards, which also ends the watch on the courier.
 */
function useCourierOnMap(tracking: ServerDelivery['tracking']) {
  const { setBringgUuids } = useDeliveryConfirmationContext();
  const isInSight = useIsInSight();
  // Taken out as plain strings, because each poll may bring a new tracking object; with the same
  // ids the effect doesn't run again and the map keeps its connection.
  const [order_uuid, share_uuid] = [tracking?.orderUuid, tracking?.shareUuid];
  useEffect(() => {
    // Both ids are needed; with one alone nothing is set.
    if (!isInSight || !order_uuid || !share_uuid) return;
    setBringgUuids({ order_uuid, share_uuid });
    return () => setBringgUuids(undefined);
  }, [isInSight, order_uuid, share_uuid, setBringgUuids]);
}

/**
 * Expects a status that has been through toKnownStatus, as it is the key into the message and
 * percent tables.
 */
function StatusCard({
  delivery: { status, dropoff },
  outcome,
}: {
  delivery: ServerDelivery;
  outcome: ReturnType<typeof getOutcome>;
}) {
  const { formatMessage } = useIntl();
  const eta = useEtaCounter(status, dropoff);
  // A failed delivery keeps its status text even when there is an outcome; otherwise the outcome's
  // own texts replace it.
  const hasFailed = hasDeliveryFailed(status);
  const unitNumber = dropoff.addressLine2;
  const unit = unitNumber && formatMessage({ id: 'unitNumber' }, { unitNumber });
  // The arrival time is shown only before the courier is at the customer, measured by percent and
  // not by the order in which the statuses are declared.
  const isUnderWay = !outcome && STATUS_PERCENTS[status] < STATUS_PERCENTS.DRIVER_AT_CUSTOMER;
  return (
    <Card>
      <Header m="0" variant="headerOne">
        {formatMessage({ id: outcome?.state ?? getDeliveryHeading({ deliveryStatus: status }) })}
      </Header>
      {(hasFailed || !outcome) && (
        <CardText aria-live="polite" mt="1">
          {formatMessage({ id: STATUS_MESSAGES[status] })}
        </CardText>
      )}
      {outcome?.money && <CardText mt="1">{formatMessage({ id: outcome.money })}</CardText>}
      {isUnderWay && (
        <CardText bold mt="1" testID="delivery-eta">
          {formatMessage({ id: 'estimatedArrival' }, { eta })}
        </CardText>
      )}
      {!outcome && <DeliveryProgress status={status} />}
      <Divider />
      <Text variant="copyTwo">{formatMessage({ id: 'deliverTo' })}</Text>
      <CardText>{[dropoff.addressLine1, unit, dropoff.city].filter(Boolean).join(', ')}</CardText>
    </Card>
  );
}

export function DeliveryDetails({
  serverOrder,
}: {
  serverOrder: ServerOrder & { delivery: ServerDelivery };
}) {
  const { formatMessage } = useIntl();
  // Renamed to tell the delivery passed in from the one on display, which may be a newer polled
  // one.
  const { orxOrderId, cart, delivery: given } = serverOrder;
  const orderNumber = useOrderNumber(serverOrder);
  const [hasSeenCancellation, setHasSeenCancellation] = useState(false);

  // Both the page around this panel and the panel itself load the order. The one that has changed last is shown.
  const [latest, setLatest] = useState({ given, delivery: given });
  // Set while rendering, so the old delivery is never painted. If the page gives A and the poll
  // brings B, B shows; when the page then gives C, C replaces it. The check is by identity and
  // must stay: without it each render would set state again.
  if (latest.given !== given) setLatest({ given, delivery: given });
  const delivery = { ...latest.delivery, status: toKnownStatus(latest.delivery.status) };
  // Judged with the newest delivery in place of the one in the order, so a polled change counts at
  // once.
  const outcome = getOutcome({ ...serverOrder, delivery });
  // While the cancellation modal is open the reorder button is held back; dismissing the modal
  // lets it appear if the outcome has a money text.
  const asksToReorder = isDeliveryCancelled(delivery.status) && !hasSeenCancellation;
  // Once true this unmounts the poll and hides the courier and the cash reminder.
  const isOver = Boolean(outcome) || delivery.status === DeliveryStatus.ORDER_DROPPED_OFF;
  // After DRIVER_UNASSIGNED the order still names the courier who has given it back.
  const hasCourier = !isOver && delivery.courier && delivery.status !== DeliveryStatus.DRIVER_UNASSIGNED;
  // Null stands for no ids, so the effect's cleanup empties the context when the delivery is over.
  useCourierOnMap(isOver ? null : delivery.tracking);

  return (
    <>
      {!isOver && (
        <DeliveryUpdates
          onDelivery={(polled) => setLatest((known) => ({ ...known, delivery: polled }))}
          orxOrderId={orxOrderId}
        />
      )}
      <StatusCard delivery={delivery} outcome={outcome} />
      {outcome?.money && !asksToReorder && <ReorderButton order={serverOrder} />}
      {hasCourier && <CourierDetail driver={delivery.courier} />}
      {!isOver && cart.payment?.cardType === CartPaymentType.CASH && (
        <CashPaymentReminder serviceMode={cart.serviceMode} />
      )}
      <Card>
        <CardHeading>{formatMessage({ id: 'yourOrder' })}</CardHeading>
        {orderNumber && (
          <Text testID="order-number" variant="copyTwo">
            {`${formatMessage({ id: 'orderNumber' })}${formatMessage({ id: 'colon' })} ${orderNumber}`}
          </Text>
        )}
        <Divider />
        <LinesAndAmounts order={serverOrder} />
      </Card>
      {asksToReorder && (
        <OrderCancelledModal onDismiss={() => setHasSeenCancellation(true)} orxOrderId={orxOrderId} />
      )}
    </>
  );
}
