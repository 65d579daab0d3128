import { screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { findEnabled } from '#tests/findEnabled';
import { openApp, passFirstRun, press, signIn } from './openApp';

const tap = async (testID: string, area: Pick<typeof screen, 'findByTestId'> = screen) =>
  userEvent.press(await findEnabled(() => area.findByTestId(testID)));

it('orders a doughnut for pickup, from the choice of the store to the confirmation', async () => {
  const servers = await openApp();
  // The order widget has its place on the home page only without the financial services.
  await servers.control('flag', { key: 'fs-enabled', value: false });
  await passFirstRun();
  await signIn(servers);

  await tap('order-widget');
  await press(/^602 King Street West/);
  await press('Order');
  await tap('pickupmode-take-out');

  await tap('menu-tile-doughnuts');
  await tap('menu-tile-maple-dip');
  await waitFor(async () =>
    expect(await screen.findByTestId('product-main-button')).toHaveTextContent(/\$1\.79/),
  );
  await tap('product-main-button');

  await tap('menu-review-order-button');
  await waitFor(async () => expect(await screen.findByTestId('grand-total')).toHaveTextContent(/\$2\.02/));
  await tap('cart-continue');
  await screen.findByTestId('checkout-totals');
  await tap('place-order');
  await tap('place-order', within(await screen.findByTestId('store-confirmation-modal')));

  const confirmation = within(await screen.findByTestId('order-confirmation'));
  expect(await confirmation.findByText(/Maple Dip Doughnut/)).toBeOnTheScreen();
  expect(await confirmation.findByText(/\$2\.02/)).toBeOnTheScreen();
});
