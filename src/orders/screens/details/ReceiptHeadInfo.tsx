/*
 * Lists the facts at the head of a receipt: date, order number, time, service mode, pickup time
 * and restaurant address. It is used both by the receipt and by the order overview, so a change
 * here shows in both. The order number and the pickup time are left out when the order has none.
 */
import { useIntl } from 'react-intl';
import { useOrderTimedFire } from '@/cart/accessors/useOrderTimedFire';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { formatTimeOfDay } from '@/core/time/dateTexts';
import { getLocalizedServiceMode } from '@/restaurants/model/serviceModeMessages';
import { HStack, VStack } from '@/universal-components';
import { CardText } from '../../components/cardParts';
import { useOrderNumber } from '../../status/useOrderNumber';

/**
 * The value may wrap below a long label; growing from its small basis, it then fills the line and
 * stays aligned to the right.
 */
const Row = ({ label, value, testID }: { label: string; value: string; testID?: string }) => (
  <HStack columnGap="4" flexWrap="wrap">
    <CardText>{label}</CardText>
    <CardText flexBasis={56} flexGrow={1} testID={testID} textAlign="right">
      {value}
    </CardText>
  </HStack>
);

export function ReceiptHeadInfo({ order }: { order: ServerOrder }) {
  const { formatMessage, locale } = useIntl();
  const orderNumber = useOrderNumber(order);
  // Called for every order because it is a hook, but its date is shown only if fireOrderIn is set
  // and not 0.
  const { pickupDate } = useOrderTimedFire({ serverOrder: order });
  const labelled = (id: 'orderNumber' | 'orderTime' | 'pickUpTime' | 'location') =>
    `${formatMessage({ id })}${formatMessage({ id: 'colon' })}`;

  const placed = new Date(order.createdAt);
  const dateLocale = formatMessage({ id: 'localeDateTime' });
  const { addressLine1, addressLine2: unitNumber, city, state, zip } = order.cart.storeAddress;
  // Without a second address line this is empty and filtered out before joining: "1 Main St", "",
  // "Miami", "FL" gives "1 Main St, Miami, FL" with no doubled comma.
  const unit = unitNumber && formatMessage({ id: 'unitNumber' }, { unitNumber });
  return (
    <VStack space="1">
      <CardText bold>
        {placed.toLocaleDateString(dateLocale, { month: 'short', day: 'numeric', year: 'numeric' })}
      </CardText>
      {orderNumber && <Row label={labelled('orderNumber')} value={orderNumber} />}
      <Row
        label={labelled('orderTime')}
        value={formatTimeOfDay(placed, dateLocale, { timeZoneName: 'short' })}
      />
      <Row
        label={formatMessage({ id: 'method' }, { serviceMode: '' })}
        value={getLocalizedServiceMode(order.cart.serviceMode, formatMessage)}
      />
      {order.fireOrderIn ? (
        <Row label={labelled('pickUpTime')} value={formatTimeOfDay(pickupDate, locale)} />
      ) : null}
      <Row
        label={labelled('location')}
        testID="receipt-address"
        value={[addressLine1, unit, city, state, zip].filter(Boolean).join(', ')}
      />
    </VStack>
  );
}
