import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { findEnabled } from '#tests/findEnabled';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { Cart } from '../Cart';

const servers = setUpServers();
beforeEach(() => resetOrdering(servers));

const untilTwo = Object.fromEntries(
  ['sun', 'mon', 'tue', 'wed', 'thr', 'fri', 'sat'].flatMap((day) => [
    [`${day}Open`, '06:00:00'],
    [`${day}Close`, '14:00:00'],
  ]),
);

/** As after a look at another app, which also moves the shown time on. */
it('keeps the chosen pickup time while the guest pays, though it is no longer offered', async () => {
  await servers.control('edit', { id: 'store-101001', changes: { diningRoomHours: untilTwo } });
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: Cart } });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await userEvent.press(await screen.findByTestId('20min'));
  await userEvent.press(await findEnabled(() => screen.findByTestId('cart-continue')));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.cartPayment));

  jest.setSystemTime(Date.now() + 20 * 60_000);
  await act(async () => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
  });
  expect(app.order.fireOrderIn).toBe(1200);

  await app.goBack();
  await waitFor(() => expect(app.order.fireOrderIn).toBe(0));
});

it('leads on to the payment though the description of the vehicle is damaged', async () => {
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: Cart } });
  await app.addToCart('item-maple-dip');
  WebLocalStorage.setItem(StorageKeys.VEHICLE_DESCRIPTION, {});
  await app.open(routes.cart);
  await userEvent.press(await findEnabled(() => screen.findByTestId('cart-continue')));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.cartPayment));
});
