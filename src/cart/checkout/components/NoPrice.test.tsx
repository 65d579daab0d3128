/*
 * Runs the real cart screens against miniature servers to check what replaces the total when there
 * is none. One case empties the cart under an open payment page, the other moves the delivery
 * address out of reach. Ordering state is reset before each test, so neither sees the other's
 * cart.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { findEnabled } from '#tests/findEnabled';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { Cart } from '../../screens/Cart';

const servers = setUpServers();
beforeEach(() => resetOrdering(servers));

// Run for both payment layers, since each draws its own page around the same notice.
it.each([false, true])(
  'leads back from a payment page whose cart was emptied meanwhile, with the newer layer: %s',
  async (isNew) => {
    const flags = {
      [LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND]: isNew,
    };
    const app = await renderWithOrdering({ servers, screens: { [routes.cart]: Cart }, flags });
    await app.addToCart('item-maple-dip');
    await app.open(routes.cart);
    await userEvent.press(await findEnabled(() => screen.findByTestId('cart-continue')));
    // Waiting for an enabled button makes sure the page has been priced, so the later disabled
    // state comes from emptying the cart and not from loading.
    await findEnabled(() => screen.findByTestId('place-order'));

    // Emptied through the order context and not through the screen, as happens when a cart expires
    // while the guest looks at it.
    await act(async () => app.order.emptyCart());
    expect(screen.getByText('Your cart is empty')).toBeOnTheScreen();
    expect(screen.getByTestId('place-order')).toBeDisabled();
    await userEvent.press(screen.getByText('Back to my cart'));
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.cartMain));
  },
);

it('says that nobody can deliver, as the cart does', async () => {
  const app = await renderWithOrdering({
    servers,
    screens: { [routes.cart]: Cart },
    serviceMode: 'DELIVERY',
  });
  await app.addToCart('item-maple-dip');
  await act(async () =>
    app.order.setDeliveryAddress({ addressLine1: '12 Queen Street', city: 'Toronto', zip: 'M5V 2M9' }),
  );
  await app.open(routes.cart, { screen: routes.cartPayment });
  // The first address must yield a total before the second is set. Otherwise the message could
  // appear without the change from a priced order having been tested.
  await screen.findByTestId('grand-total');
  await act(async () =>
    app.order.setDeliveryAddress({ addressLine1: '12 Queen Street', city: 'Etobicoke', zip: 'M8V 1A1' }),
  );
  // The refusal arrives only after another pricing request, so this waits for the text instead of
  // reading it at once.
  expect(await screen.findByText(/^We can’t deliver to your address/)).toBeOnTheScreen();
});
