/*
 * Draws one past order as a card, with its date, total, products and outcome, and below them one
 * main action and a link to the receipt. The main action is tracking, finishing or reordering,
 * chosen from the order and the current time. Reorder progress comes from the shared order
 * context, which is how the cards know about each other's reorders. Finishing may have to switch
 * the selected store before it navigates, and a failed switch ends in an error dialog on the card.
 */
import { useIntl } from 'react-intl';
import { useLineInMenuWords } from '@/cart/components/lines/useComposeDescription';
import { MODAL_TYPE } from '@/cart/components/totals/orderDetailsConstants';
import type { DescribedLine } from '@/cart/model/lines/describeEntry';
import { useOrderContext } from '@/cart/orderContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useNow } from '@/core/time/clock';
import { getLocalizedServiceMode } from '@/restaurants/model/serviceModeMessages';
import { useStoreContext } from '@/restaurants/storeContext';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { Currency } from '@/ui/money/Currency';
import { HStack, Text, VStack } from '@/universal-components';
import type { OpenDetails } from '../../accessors/useAccountOrdersFlow';
import { useCreateOrderAriaLabel } from '../../accessors/useCreateOrderAriaLabel';
import { useReorder } from '../../accessors/useReorder';
import type { PastOrder } from '../../accessors/useUserOrders';
import { Card, CardHeading, CardText } from '../../components/cardParts';
import { DonationNote } from '../../components/DonationNote';
import { OutcomeNote } from '../../components/RewardText';
import { getProducts } from '../../model/orderLines';
import { chooseOrderAction } from '../../model/orderTimes';
import { useOrderNumber } from '../../status/useOrderNumber';

interface OrderActionProps {
  order: PastOrder;
  /**
   * Shown by the reorder button alone.
   */
  loading: boolean;
  /**
   * Applies to finishing and reordering; tracking ignores it and can be pressed regardless.
   */
  disabled: boolean;
  onTrack: () => void;
  onReorder: () => void;
  onFinish: () => void;
}

export function OrderAction({ order, loading, disabled, onTrack, onReorder, onFinish }: OrderActionProps) {
  const { formatMessage } = useIntl();
  const createLabel = useCreateOrderAriaLabel();
  // The time is an input to the choice, so the same order can be given a different button on a
  // later render.
  const action = chooseOrderAction(order, useNow());
  if (action === 'track') {
    return (
      <ActionButton fullWidth onPress={onTrack} testID="track-order-button">
        {formatMessage({ id: 'trackOrder' })}
      </ActionButton>
    );
  }
  if (action === 'finish') {
    return (
      <ActionButton disabled={disabled} fullWidth onPress={onFinish} testID="finish-order-button">
        {formatMessage({ id: 'finishOrder' })}
      </ActionButton>
    );
  }
  // Reordering is the fallback for whatever is neither tracked nor finished. It gets a spoken
  // label built from the order, since several cards in a list carry the same visible word.
  return (
    <ActionButton
      accessibilityLabel={createLabel({ buttonType: 'reorder', order })}
      disabled={disabled}
      fullWidth
      isLoading={loading}
      onPress={onReorder}
      testID="reorder-button"
    >
      {formatMessage({ id: 'reorder' })}
    </ActionButton>
  );
}

function LineName({
  line,
  isFirst,
}: {
  line: DescribedLine & { name: string; quantity: number };
  isFirst: boolean;
}) {
  // A component rather than a plain helper, because the wording comes from a hook that has to run
  // once per line.
  const { name, quantity } = useLineInMenuWords(line);
  // Returns bare text, so the lines flow on as one sentence inside the surrounding text element.
  // Two fries followed by one cola read `2 × Fries · Cola`: the separator belongs to the later
  // line, and a quantity of 1 isn't written.
  return `${isFirst ? '' : ' · '}${quantity > 1 ? `${quantity} × ` : ''}${name}`;
}

export function Order({
  order,
  handleDisplayDetailsModal,
}: {
  order: PastOrder;
  handleDisplayDetailsModal: OpenDetails;
}) {
  const { formatMessage, formatDate } = useIntl();
  const { linkTo } = useNavigation();
  const { store, fetchStore } = useStoreContext();
  // One reorder is tracked for the whole app part under this context. While order A is being
  // reordered, card A shows the spinner and the reorder buttons on the other cards are disabled.
  const { reordering, reorderedOrderId } = useOrderContext().reorder;
  const { handleReorderClick, disabled: cannotReorder } = useReorder(order);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Could not locate the store of an order',
  });
  const createLabel = useCreateOrderAriaLabel();
  const orderNumber = useOrderNumber(order);
  // Makes the same choice as OrderAction, because the reorder restrictions must not disable the
  // finish button.
  const isReorder = chooseOrderAction(order, useNow()) === 'reorder';
  const { orxOrderId, cart } = order;

  const handleFinishOrder = async () => {
    // With no store selected this is false, so the guest goes straight to the confirmation. With
    // store 100 selected and an order from store 200 it is true, and store 200 is fetched first.
    const isElsewhere = Boolean(store?.number) && store?.number !== cart.storeId;
    try {
      // Awaited so that navigation starts after the store call has settled.
      if (isElsewhere) await fetchStore(cart.storeId);
    } catch (error) {
      // Returning here keeps the guest on the list; without it the confirmation would open
      // although the store couldn't be loaded.
      return openErrorDialog({ message: formatMessage({ id: 'couldNotLocateStore' }), error });
    }
    linkTo(`${routes.orderConfirmation}/${orxOrderId}`);
  };

  const mode = getLocalizedServiceMode(cart.serviceMode, formatMessage);
  // Missing facts are falsy and get filtered out below, so an order without a number reads `Pickup
  // · 1 Main St`, with no stray separator in front.
  const facts = [orderNumber && `#${orderNumber}`, mode, cart.storeAddress.addressLine1];
  // Product names prefer the reorder entry with the same `lineId` and fall back to the line as it
  // was ordered. The donation note gets the entries before getProducts has picked from them.
  return (
    <Card p="4" testID="past-order">
      <HStack alignItems="center" space="3">
        <CardHeading flex={1}>
          {formatDate(order.createdAt, { weekday: 'short', month: 'short', day: 'numeric' })}
        </CardHeading>
        <Currency amount={cart.totalCents} isBold />
      </HStack>
      <Text variant="copyTwo">{facts.filter(Boolean).join(' · ')}</Text>
      <OutcomeNote order={order} />
      <CardText mt="2" numberOfLines={3}>
        {getProducts(cart.cartEntries).map((line, index) => (
          <LineName
            isFirst={index === 0}
            key={line.lineId ?? index}
            line={cart.reorderCartEntries.find(({ lineId }) => lineId === line.lineId) ?? line}
          />
        ))}
      </CardText>
      <DonationNote lines={cart.cartEntries} />
      <VStack mb="-2" mt="4" space="1">
        <OrderAction
          disabled={isReorder && (cannotReorder || (reordering && reorderedOrderId !== orxOrderId))}
          loading={reordering && reorderedOrderId === orxOrderId}
          onFinish={handleFinishOrder}
          onReorder={() => handleReorderClick()}
          onTrack={() => handleDisplayDetailsModal(orxOrderId, MODAL_TYPE.TRACK_ORDER)}
          order={order}
        />
        <ActionButton
          accessibilityLabel={createLabel({ buttonType: 'view', order })}
          fullWidth
          onPress={() => handleDisplayDetailsModal(orxOrderId, MODAL_TYPE.SHOW_DETAILS)}
          testID="view-receipt-button"
          variant={ActionButtonVariants.TEXT_ONLY}
        >
          {formatMessage({ id: 'viewReceipt' })}
        </ActionButton>
      </VStack>
      <ErrorDialog />
    </Card>
  );
}
