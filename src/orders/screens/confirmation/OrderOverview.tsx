/*
 * Shows an order as one still card: a heading and a detail text chosen from its outcome or status,
 * then the head lines of the receipt. The cart follows below and, behind a flag, the help block.
 * Nothing here loads or polls, so the texts change only when a new order is passed in.
 */
import { useIntl } from 'react-intl';
import { OrderIssues } from '@/cart/components/errors/OrderIssues';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { OrderStatus } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type { MessageId } from '@/core/locale/messageId';
import { Header, VStack } from '@/universal-components';
import { Card, CardColumn, CardText } from '../../components/cardParts';
import { getOutcome, isAwaitingStore } from '../../model/orderStatus';
import { ReceiptHeadInfo } from '../details/ReceiptHeadInfo';
import { CartConfirmation } from '../pickup/CartConfirmation';
import { PickupPin, PickupQrCode } from '../pickup/PickupCodes';

/**
 * Partial, because a status without an entry gets no heading of its own; unless the order has an
 * outcome, the heading is then left out.
 */
const headings: Partial<Record<OrderStatus, MessageId>> = {
  CATERING_PLACED: 'orderPlaced',
  CATERING_SUCCESSFUL: 'cateringAccepted',
};

/**
 * An order that nobody can follow step by step: a catering order, one that is being refunded, or one in a state that
 * this version doesn't know. That one may be ready, so the guest needs what they show at the pickup.
 */
export function OrderOverview({ serverOrder }: { serverOrder: ServerOrder }) {
  const { formatMessage } = useIntl();
  const showsHelp = useFlag(LaunchDarklyFlag.SHOW_ORDERING_ISSUE);
  // A status that isn't a key of OrderStatus makes the QR code and the PIN appear above the head
  // lines.
  const { cart, fulfillmentDetails, orxOrderId, status } = serverOrder;
  const outcome = getOutcome(serverOrder);
  // The outcome wins over the status: CATERING_PLACED without an outcome is headed 'orderPlaced',
  // with one it takes the outcome's state.
  const headingId = outcome?.state ?? headings[status];
  // Here the status comes first, so the text about the money shows only if the order isn't waiting
  // for the store.
  const detailsId = isAwaitingStore(status) ? 'cateringAwaitsStore' : outcome?.money;
  return (
    <CardColumn pb="8">
      <Card testID="order-overview">
        {headingId && (
          <Header aria-live="polite" m="0" mb="3" variant="headerOne">
            {formatMessage({ id: headingId })}
          </Header>
        )}
        {detailsId && <CardText mb="3">{formatMessage({ id: detailsId })}</CardText>}
        <VStack space="3">
          {!(status in OrderStatus) && (
            <>
              <PickupQrCode fulfillmentDetails={fulfillmentDetails} />
              <PickupPin fulfillmentDetails={fulfillmentDetails} />
            </>
          )}
          <ReceiptHeadInfo order={serverOrder} />
        </VStack>
      </Card>
      <CartConfirmation entries={cart.cartEntries} orxOrderId={orxOrderId} totalPrice={cart.totalCents} />
      {showsHelp && <OrderIssues />}
    </CardColumn>
  );
}
