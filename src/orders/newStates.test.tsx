import { screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { polledOrder } from '#tests/cartFixtures';
import { renderInNavigator } from '#tests/renderInNavigator';
import type { ServerDelivery, ServerOrder } from '@/cart/model/order/serverOrder';
import { UIProvider } from '@/ui/ui-helpers/UIProvider';
import { theme, UclProvider } from '@/universal-components';
import { OrderOverview } from './screens/confirmation/OrderOverview';
import { DeliveryDetails } from './screens/delivery/DeliveryDetails';
import { orderInProgress } from './service-card/orderInProgress';

// The servers may be newer than the app.

const show = (page: ReactElement) =>
  renderInNavigator(
    <UclProvider theme={theme}>
      <UIProvider>{page}</UIProvider>
    </UclProvider>,
    [],
  );

function orderIn(...states: unknown[]) {
  const { cart, delivery, ...order } = polledOrder(...(states as Parameters<typeof polledOrder>));
  return {
    ...order,
    orxOrderId: 'a',
    createdAt: new Date().toISOString(),
    cart: { ...cart, cartEntries: [], storeAddress: {}, subTotalCents: 500, taxCents: 0, totalCents: 500 },
    delivery: delivery && { ...delivery, dropoff: { addressLine1: '25 Portland Street' } },
  } as unknown as ServerOrder & { delivery: ServerDelivery };
}

it('takes a delivery in a state that it doesn’t know for one just placed', async () => {
  const serverOrder = orderIn('INSERT_SUCCESSFUL', 'DELIVERY', 'DRIVER_NEARBY');
  await show(<DeliveryDetails serverOrder={serverOrder} />);
  expect(screen.getByText('The restaurant has your order.')).toBeOnTheScreen();
  expect(orderInProgress({ recentOrder: serverOrder })).toMatchObject({
    headingId: 'orderPlaced',
    detailsId: 'deliveryStatusCreated',
  });
});

it.each([
  ['SHELVED', true],
  ['REFUND_SUCCESSFUL', false],
])('shows what hands over an order that may be ready: %s, %s', async (status, isShown) => {
  const fulfillmentDetails = { pickupQrCode: 'code', pickupPin: '4711' };
  await show(<OrderOverview serverOrder={{ ...orderIn(status, 'CURBSIDE'), fulfillmentDetails }} />);
  expect([screen.queryByTestId('qr-code'), screen.queryByText('4711')].map(Boolean)).toEqual([
    isShown,
    isShown,
  ]);
});
