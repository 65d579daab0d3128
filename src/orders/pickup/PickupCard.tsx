import { useIntl } from 'react-intl';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { OrderStatus, ServiceMode } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useDayPartContext } from '@/menu/dayPartContext';
import { getLocalizedServiceMode } from '@/restaurants/model/serviceModeMessages';
import { useFetchStore } from '@/restaurants/queries/useFetchStore';
import { useTimeFormat } from '@/restaurants/useTimeFormat';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { Currency } from '@/ui/money/Currency';
import { Box, HStack, Text } from '@/universal-components';
import { Card } from '../components/cardParts';
import { isAwaitingCheckIn } from '../model/orderStatus';
import { CardButton } from './CardButton';
import { getHoursText } from './hoursText';
import { useCheckIn } from './useCheckIn';

export const TAP_IM_CLOSE_TRANSLATION_ID = 'tapImClose';
export const TAP_IM_CLOSE_CASH_PAYMENT_TRANSLATION_ID = 'tapImCloseCashPayment';

const ON_ITS_WAY: readonly OrderStatus[] = [
  OrderStatus.PAYMENT_REQUESTED,
  OrderStatus.PAYMENT_SUCCESSFUL,
  OrderStatus.INSERT_REQUESTED,
];

function StoreDetails({ serverOrder: { cart, createdAt } }: { serverOrder: ServerOrder }) {
  const { formatMessage } = useIntl();
  const { data: store } = useFetchStore({ storeNumber: cart.storeId });
  const { dayParts } = useDayPartContext();
  const hasConnectorHours = useFlag(LaunchDarklyFlag.ENABLE_MENU_DAY_PART_VIA_CONNECTOR);
  const timeFormat = useTimeFormat();
  const { addressLine1, city, state, zip } = cart.storeAddress ?? {};
  const hoursText =
    store &&
    getHoursText({
      dayParts: hasConnectorHours ? [] : dayParts,
      formatMessage,
      hours: store,
      orderedAt: new Date(createdAt),
      serviceMode: cart.serviceMode,
      timeFormat,
    });
  return (
    <Box gap="0.5">
      <Text fontSize="sm">{getLocalizedServiceMode(cart.serviceMode, formatMessage)}</Text>
      <Text fontSize="lg" fontWeight="bold">
        {addressLine1}
      </Text>
      <Text>{[city, state, zip].filter(Boolean).join(' ')}</Text>
      {hoursText ? <Text mt="2">{hoursText}</Text> : null}
    </Box>
  );
}

function CheckIn({ serverOrder }: { serverOrder: ServerOrder }) {
  const { formatMessage } = useIntl();
  const { checkIn, isCheckingIn, paysCash, ErrorDialog } = useCheckIn(serverOrder);
  const { cart, status } = serverOrder;
  // In the drive-through guests check in before they arrive, so that they needn't use the phone while driving.
  const isImClose = cart.serviceMode === ServiceMode.DRIVE_THRU;
  const tapImClose = paysCash ? TAP_IM_CLOSE_CASH_PAYMENT_TRANSLATION_ID : TAP_IM_CLOSE_TRANSLATION_ID;
  const tapImHere = paysCash ? 'tapImHereCashPayment' : 'tapImHere';
  return (
    <>
      {isAwaitingCheckIn(status) && (
        <>
          <HStack justifyContent="space-between">
            <Text fontWeight="bold">{formatMessage({ id: 'total' })}</Text>
            <Currency amount={cart.totalCents} isBold testID="check-in-total" />
          </HStack>
          <Text>{formatMessage({ id: isImClose ? tapImClose : tapImHere })}</Text>
          <CardButton
            restaurant={{ number: cart.storeId }}
            orderStatus={status}
            shouldShowImCloseText={isImClose}
            isLoading={isCheckingIn}
            onCommit={checkIn}
          />
        </>
      )}
      {ON_ITS_WAY.includes(status) && (
        <HStack alignItems="center" space="3" testID="sending-order">
          <LoadingAnimation accessibilityLabel={formatMessage({ id: 'loading' })} />
          <Text flex={1} role="alert">
            {formatMessage({ id: 'sendingOrderToStore' })}
          </Text>
        </HStack>
      )}
      <ErrorDialog />
    </>
  );
}

/** Where and until when an order is picked up and, until it is `confirmed`, the way to check in. */
export const PickupCard = ({
  serverOrder,
  confirmed = false,
}: {
  serverOrder: ServerOrder;
  confirmed?: boolean;
}) => (
  <Card gap="4" testID="pickup-card">
    <StoreDetails serverOrder={serverOrder} />
    {!confirmed && <CheckIn serverOrder={serverOrder} />}
  </Card>
);
