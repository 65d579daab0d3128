/*
 * Follows a guest through the orders page: with a known order, then asking for the others, then
 * with an order that isn't in the list. The ids come from the miniature servers' own orders, read
 * through a small helper screen.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { useUserOrders } from '@/orders/accessors/useUserOrders';
import { SupportOrders } from './SupportOrders';

const servers = setUpServers();
beforeEach(() => resetOrdering(servers));

const Empty = () => null;
let orderIds: string[] = [];
/**
 * Draws nothing; it copies the loaded ids to the outer variable, from which the test picks one.
 */
function OrderReader() {
  orderIds = useUserOrders().orders.map(({ orxOrderId }) => orxOrderId);
  return null;
}

it('asks about the order from which the guest has come, and shows the others if they say so', async () => {
  const screens = {
    [routes.orders]: OrderReader,
    [routes.supportOrders]: SupportOrders,
    [routes.supportForm]: Empty,
  };
  const app = await renderWithOrdering({ servers, storeNumber: null, screens });
  await app.open(routes.orders);
  // Two orders are the least that works: the test takes the second, and the page offers others
  // only when there are more than one.
  await waitFor(() => expect(orderIds.length).toBeGreaterThan(1));
  const topic = { categoryId: 'a', subcategoryId: 'b' };
  const rows = () => screen.findAllByTestId('order-list-item-link');

  await app.open(routes.supportOrders, { ...topic, orderId: orderIds[1] });
  expect(await rows()).toHaveLength(1);
  await fireEvent.press((await rows())[0]);
  // The form must receive the pressed order's id.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ orderId: orderIds[1] });

  await app.goBack();
  await fireEvent.press(screen.getByRole('button', { name: 'My order isn’t listed' }));
  expect((await rows()).length).toBeGreaterThan(1);

  await app.goBack();
  // An id that matches no order must not leave the page empty; the month's list shows instead.
  await app.open(routes.supportOrders, { ...topic, orderId: 'of long ago' });
  expect((await rows()).length).toBeGreaterThan(1);
});
