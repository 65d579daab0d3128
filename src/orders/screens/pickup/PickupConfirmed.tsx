/*
 * Builds the confirmation page for an order the store has received. Two separate timings steer it:
 * whether the order was placed with a delay picks the heading, and whether the kitchen is still
 * being waited for drives the cup, the progress bar and the subheading. The rest is assembled from
 * the order passed in, with each card receiving the part it needs. Returning to the page asks the
 * server for the order again.
 */
import { useApolloClient } from '@apollo/client/react';
import { format } from 'date-fns/format';
import { type ComponentProps, useState } from 'react';
import { useIntl } from 'react-intl';
import { GetOrderDocument } from '@/api/main/generated/orders';
import { useOrderTimedFire } from '@/cart/accessors/useOrderTimedFire';
import { OrderIssues } from '@/cart/components/errors/OrderIssues';
import { FutureOrderTimeCard } from '@/cart/components/FutureOrderTimeCard';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { fullBrandName } from '@/core/config/environment';
import { CartPaymentType, type ServiceMode } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import type { MessageId } from '@/core/locale/messageId';
import { logFailure } from '@/core/logging/logFailure';
import { useOnReturnToSight } from '@/core/navigation/useIsInSight';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { formatTimeOfDay } from '@/core/time/dateTexts';
import { useAuthContext } from '@/identity/authContext';
import { TWELVE_HOUR_TIME_PARSE_FORMAT } from '@/restaurants/model/timeFormats';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { Header, VStack } from '@/universal-components';
import { CashPaymentReminder } from '../../components/CashPaymentReminder';
import { Card, CardColumn, Divider } from '../../components/cardParts';
import { OrderProgress } from '../../components/OrderProgress';
import { PickupCard } from '../../pickup/PickupCard';
import { useOrderNumber } from '../../status/useOrderNumber';
import { CartConfirmation } from './CartConfirmation';
import { ClosingHourDialog } from './ClosingHourDialog';
import { OrderCup } from './OrderCup';
import { PickupPin, PickupQrCode } from './PickupCodes';
import { PrepareNowButton } from './PrepareNowButton';
import { IS_ORDER_METHOD_VISIBLE, ORDER_WILL_BE_READY, StyledText, SubheadingText } from './SubheadingText';
import { useIsWaitingForKitchen } from './usePrepareNow';

const STEPS = ['stepPlaced', 'stepPreparing'] as const;

const modeTextKeys: Partial<Record<ServiceMode, MessageId>> = {
  EAT_IN: 'dineIn',
  TAKEOUT: 'pickUp',
  CURBSIDE: 'curbside',
  DRIVE_THRU: 'driveThru',
};

/**
 * Modes missing from the table give an empty string, which callers have to check before using it
 * as a message id.
 */
export const getServiceModeTextKey = (serviceMode: ServiceMode) => modeTextKeys[serviceMode] ?? '';

/** French doesn't capitalise each word. */
function InfoLine(props: ComponentProps<typeof StyledText>) {
  const { language } = useLocale();
  // Props are spread last, so a caller can still override the text transform.
  return <StyledText textTransform={language === 'fr' ? 'none' : 'capitalize'} {...props} />;
}

/**
 * French gets the locale's own time format, other languages a fixed twelve-hour pattern.
 */
function useReadyTime(serverOrder: ServerOrder) {
  const { locale } = useIntl();
  const { language } = useLocale();
  const { pickupDate } = useOrderTimedFire({ serverOrder });
  const text =
    language === 'fr'
      ? formatTimeOfDay(pickupDate, locale)
      : format(pickupDate, TWELVE_HOUR_TIME_PARSE_FORMAT);
  // A string pattern replaces the first match only. In `5:30 PM` the no-break space keeps the time
  // and its suffix on one line.
  return text.replace(' ', '\u00a0');
}

function OrderFacts({ serverOrder }: { serverOrder: ServerOrder }) {
  const { formatMessage } = useIntl();
  const orderNumber = useOrderNumber(serverOrder);
  const modeKey = getServiceModeTextKey(serverOrder.cart.serviceMode);
  // This element is passed into formatMessage as a value, so the result can be a list of text and
  // elements; the key is there for React's sake. An empty mode key leaves the element blank
  // instead of looking up a message without an id.
  const serviceMode = (
    <InfoLine bold key="mode">
      {modeKey && formatMessage({ id: modeKey })}
    </InfoLine>
  );
  return (
    <VStack space="1">
      {orderNumber && (
        <InfoLine testID="order-number">
          {`${formatMessage({ id: 'orderNumber' })}${formatMessage({ id: 'colon' })} `}
          <InfoLine bold>{orderNumber}</InfoLine>
        </InfoLine>
      )}
      {IS_ORDER_METHOD_VISIBLE && (
        <InfoLine testID="order-method">{formatMessage({ id: 'method' }, { serviceMode })}</InfoLine>
      )}
    </VStack>
  );
}

/** The store has the order: when it is ready, and how and where the guest collects it. */
export default function PickupConfirmed({ serverOrder }: { serverOrder: ServerOrder }) {
  const { formatMessage } = useIntl();
  // Guests without a user or a name get an empty string, which goes into the heading and the
  // subheading alike.
  const name = useAuthContext().user?.details.name ?? '';
  const showsHelp = useFlag(LaunchDarklyFlag.SHOW_ORDERING_ISSUE);
  // Read from storage once, so the card for a scheduled time stays on this page even if the stored
  // value is cleared later.
  const [futureTime] = useState(() => WebLocalStorage.getItem<string>(StorageKeys.TEMP_FUTURE_ORDERING_TIME));
  // A missing delay counts as 0 minutes or seconds alike: no delay at all.
  const isWaiting = useIsWaitingForKitchen(serverOrder.createdAt, serverOrder.fireOrderIn ?? 0);
  const readyAtTime = useReadyTime(serverOrder);
  const number = useOrderNumber(serverOrder);

  const { cart, fulfillmentDetails, orxOrderId } = serverOrder;
  const { serviceMode, storeAddress } = cart;
  // True when the delay is 0, null or missing. It doesn't change as time passes, so a delayed
  // order keeps the heading with its ready time even after the wait is over, while `isWaiting`
  // moves the cup and the progress on.
  const isOrderFiredIn = !serverOrder.fireOrderIn;
  const headingId = isOrderFiredIn ? ORDER_WILL_BE_READY : 'orderXWillBeReadyAtY';
  // Without an order number the text has two spaces in a row.
  const heading = formatMessage(
    { id: headingId },
    { name, readyAtTime, orderNumber: number ? `#${number}` : '', linebreak: isOrderFiredIn ? '\n' : '' },
  ).replaceAll('  ', ' ');
  // Filtering first avoids a trailing space when there is no second address line.
  const address = [storeAddress.addressLine1, storeAddress.addressLine2].filter(Boolean).join(' ');
  // Spoken rather than shown: it goes into the visually hidden alert at the end of the page, so
  // screen readers hear the order number, brand and address together.
  const announcement = formatMessage(
    { id: 'pickUpOrderSuccessfulAlert' },
    { orderNumber: number ?? '', brand: fullBrandName(), address },
  );

  // Once the store has the order, nothing follows it any more. It may still be refunded while the guest is elsewhere.
  const client = useApolloClient();
  // The result isn't used here. With `network-only`, Apollo skips reading its cache but still
  // writes the answer to it, so queries watching this order can pick up the change. A failed read
  // is logged as a warning and leaves the page as it is.
  useOnReturnToSight(() =>
    client
      .query({ query: GetOrderDocument, variables: { orxOrderId }, fetchPolicy: 'network-only' })
      .catch(logFailure('The order could not be read', 'warn')),
  );

  // While the kitchen is waited for, the bar stands at 15 percent and the cup is empty; afterwards
  // it jumps to 100 and the cup is full. An order without payment data simply shows no cash
  // reminder.
  return (
    <CardColumn pb="8">
      <OrderCup isWaiting={isWaiting} />
      <Header m="0" testID="order-preparation-confirmation" textAlign="center" variant="headerOne">
        {heading}
      </Header>
      {cart.payment?.cardType === CartPaymentType.CASH && <CashPaymentReminder serviceMode={serviceMode} />}
      <Card pt="1">
        <OrderProgress percent={isWaiting ? 15 : 100} steps={STEPS} />
        <Divider />
        <VStack space="3">
          <PickupQrCode fulfillmentDetails={fulfillmentDetails} />
          <SubheadingText
            isOrderFiredIn={!isWaiting}
            name={name}
            pickupTime={readyAtTime}
            serviceMode={serviceMode}
          />
          <PickupPin fulfillmentDetails={fulfillmentDetails} />
          <OrderFacts serverOrder={serverOrder} />
        </VStack>
        <PrepareNowButton serverOrder={serverOrder} />
      </Card>
      {futureTime ? <FutureOrderTimeCard dateString={futureTime} /> : null}
      <PickupCard confirmed serverOrder={serverOrder} />
      <CartConfirmation entries={cart.cartEntries} orxOrderId={orxOrderId} totalPrice={cart.totalCents} />
      {showsHelp && <OrderIssues />}
      <VisuallyHidden accessibilityLabel={announcement} role="alert" />
      <ClosingHourDialog serviceMode={serviceMode} />
    </CardColumn>
  );
}
