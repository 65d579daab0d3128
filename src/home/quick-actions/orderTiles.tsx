/*
 * Renders the tile of an order in progress, in one form each for orders awaiting check-in, pickup
 * and delivery. Each form works out its title, picture, body and pill, and leaves the layout and
 * the link to the order's confirmation page to `QuickActionTile`. The delivery tile also queries
 * the order itself, because the drop-off address and arrival time come from there.
 */
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { useGetOrderQuery } from '@/api/main/generated/orders.hooks';
import { useLocalization } from '@/core/locale/localizationContext';
import type { MessageId } from '@/core/locale/messageId';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useEtaCounter } from '@/orders/accessors/useEtaCounter';
import type { PastOrder } from '@/orders/accessors/useUserOrders';
import { countUnits } from '@/orders/model/orderLines';
import { getOutcome } from '@/orders/model/orderStatus';
import { Chip } from '@/vq-design-system/src';
import { HomeScene, OrderCancelled, type SceneName } from '../components/pictures';
import { getDeliveryStage, getPillText, SERVICE_MODE_TEXTS } from '../model/orderTile';
import { ActionCard } from './ActionCard';

/**
 * Must be even. Each repeat runs the other way from the last, so six of them go 0 to 6 degrees and
 * back three times and end upright; an odd number would leave the picture tilted. At 450 ms each,
 * the whole movement takes 2.7 seconds.
 */
const SWAYS = 6;

/** Sways a few times when the order reaches its stage. */
function StageAnimation({ name }: { name: SceneName }) {
  const angle = useSharedValue(0);
  // Starts once per mount, since the shared value stays the same object. To play it again, the
  // component has to be mounted anew, which the delivery tile does through its key.
  useEffect(() => angle.set(withRepeat(withTiming(6, { duration: 450 }), SWAYS, true)), [angle]);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));
  return (
    <Animated.View style={style}>
      <HomeScene name={name} size={72} />
    </Animated.View>
  );
}

interface QuickActionTileProps {
  title: string;
  orderId: string;
  imageSrc: ReactNode;
  bodyText: string;
  variant: ComponentProps<typeof Chip>['variant'];
  /**
   * If empty, no chip is drawn.
   */
  pillText: string;
}

function QuickActionTile({ title, orderId, imageSrc, bodyText, variant, pillText }: QuickActionTileProps) {
  const { navigateToPath } = useNavigation();
  return (
    <ActionCard
      title={title}
      body={bodyText}
      bodyLines={2}
      picture={imageSrc}
      action="order_status"
      testID="order-status-tile"
      onPress={() => navigateToPath(`${ROUTES.ORDER_CONFIRMATION}/${orderId}`)}
    >
      {pillText ? (
        <Chip
          variant={variant}
          alignSelf="flex-start"
          maxWidth="100%"
          height="auto"
          minHeight={24}
          mt="1"
          // Three lines, because the time of arrival stands at the end of the text.
          _text={{ numberOfLines: 3 }}
          testID="order-status-chip"
        >
          {pillText}
        </Chip>
      ) : null}
    </ActionCard>
  );
}

/**
 * Joins the number of units and the address, as in "3 items • 12 Main Street". It calls a hook, so
 * the tiles must call it on each render and never inside a condition.
 */
function useBodyText({ cart }: PastOrder, address?: string | null) {
  const { getLocalizedStringByIdWithValues } = useLocalization();
  const items = countUnits(cart.cartEntries);
  return `${getLocalizedStringByIdWithValues('itemText', { items: String(items) })} • ${address ?? ''}`;
}

/**
 * Gives "Delivery #42" for ticket 42, and the bare title as long as the order has no ticket
 * number.
 */
const withTicket = (title: string, { cart }: PastOrder) =>
  cart.ticketNumber ? `${title} #${cart.ticketNumber}` : title;

interface AwaitedTileProps {
  orderId: string;
  /**
   * Ids rather than finished texts, so the tile follows the current language.
   */
  texts: Record<'headingId' | 'detailsId' | 'buttonContentTextId', MessageId>;
}

/** An order that the store gets when the guest checks in. */
export function AwaitedTile({ orderId, texts }: AwaitedTileProps) {
  const { getLocalizedStringById } = useLocalization();
  return (
    <QuickActionTile
      title={getLocalizedStringById(texts.headingId)}
      orderId={orderId}
      imageSrc={<StageAnimation name="orderPlaced" />}
      bodyText={getLocalizedStringById(texts.detailsId)}
      variant="important"
      pillText={getLocalizedStringById(texts.buttonContentTextId)}
    />
  );
}

export function PickupTile({ order }: { order: PastOrder }) {
  const { getLocalizedStringById } = useLocalization();
  // A service mode without an entry gets the general order title and no chip, rather than breaking
  // the tile.
  const texts = SERVICE_MODE_TEXTS[order.cart.serviceMode ?? ''];
  return (
    <QuickActionTile
      title={withTicket(getLocalizedStringById(texts?.title ?? 'order'), order)}
      orderId={order.orxOrderId}
      imageSrc={<StageAnimation name="pickup" />}
      bodyText={useBodyText(order, order.cart.storeAddress?.addressLine1)}
      variant="success"
      pillText={texts ? getLocalizedStringById(texts.pill) : ''}
    />
  );
}

export function DeliveryTile({ order }: { order: PastOrder }) {
  const { getLocalizedStringById, getCurrentLanguage } = useLocalization();
  // The tile doesn't wait for this answer. Until it arrives, the drop-off is undefined and the
  // body has no address yet.
  const { data } = useGetOrderQuery({ variables: { orxOrderId: order.orxOrderId } });
  const dropoff = data?.order?.delivery?.dropoff;
  // An order without a delivery status is treated as just created.
  const status = order.delivery?.status ?? 'ORDER_CREATED';
  // When the outcome has a text about money, it replaces the item count and address in the body.
  const money = getOutcome(order)?.money;
  const contents = useBodyText(order, dropoff?.addressLine1);
  const estimate = useEtaCounter(status, dropoff);
  // `pill` does three jobs: it names the scene, goes into the chip's text and is the animation's
  // key. A new stage therefore mounts a new animation, which sways again, while a status change
  // within the same stage leaves it at rest. A cancelled order gets a still picture.
  const { pill, variant } = getDeliveryStage(status);
  return (
    <QuickActionTile
      title={withTicket(getLocalizedStringById('delivery'), order)}
      orderId={order.orxOrderId}
      imageSrc={
        pill === 'orderCancelled' ? (
          <OrderCancelled color="error" />
        ) : (
          <StageAnimation key={pill} name={pill} />
        )
      }
      bodyText={money ? getLocalizedStringById(money) : contents}
      variant={variant}
      pillText={getPillText(
        estimate,
        pill,
        dropoff?.arrivalTime,
        getLocalizedStringById,
        getCurrentLanguage(),
      )}
    />
  );
}
