/*
 * Checks where `CartButton` leads, what it reports on a press and how it shows the number of
 * items. `show` renders the button in a navigator with contexts that carry just the fields the
 * tests need. The cases vary the count and whether a store is selected.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { OrderContext, type OrderContextValue } from '@/cart/orderContext';
import { AppContext } from '@/core/container/appContext';
import { addEventListener } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import { ROUTES } from '@/core/navigation/routes';
import { StoreContext, type StoreContextValue } from '@/restaurants/storeContext';
import { CartButton } from './CartButton';

const logged = jest.fn();
const emitted = jest.fn();
// Registered once for the whole file, so calls would pile up from case to case without the
// `mockClear` before each press.
addEventListener(EventName.CART_BUTTON_PRESSED, emitted);

const show = (numCartPreviewEntries: number, noStoreSelected = false) =>
  renderInNavigator(
    <AppContext value={{ logger: { event: logged } } as never}>
      <StoreContext value={{ noStoreSelected } as StoreContextValue}>
        <OrderContext value={{ numCartPreviewEntries } as OrderContextValue}>
          <CartButton />
        </OrderContext>
      </StoreContext>
    </AppContext>,
    [ROUTES.STORE_LOCATOR.ROOT, ROUTES.CART.ROOT, ROUTES.MENU.MAIN],
  );

// The first row has 3 items and no store, which proves that the missing store outweighs a filled
// cart.
it.each([
  ['the store locator without a store', 3, true, ROUTES.STORE_LOCATOR.ROOT],
  ['the cart', 3, false, ROUTES.CART.ROOT],
  ['the menu while the cart is empty', 0, false, ROUTES.MENU.MAIN],
])('leads to %s', async (_, count, noStoreSelected, route) => {
  emitted.mockClear();
  await show(count, noStoreSelected);
  await fireEvent.press(screen.getByLabelText(/^Go to cart/));
  expect(getCurrentScreen()).toBe(route);
  // One call with one argument, or no call at all when a store is selected.
  expect(emitted.mock.calls).toEqual(noStoreSelected ? [[{ route }]] : []);
  // The button itself passes only the two element fields; `path` is added on the way to the
  // logger.
  const click = { path: ROUTES.HOME, element_name: 'cart', element: 'icon' };
  expect(logged).toHaveBeenLastCalledWith('element_clicked', click, ['analytics']);
});

// Covers both sides of the limit: 99 is still shown in full, 100 becomes `99+`, and the spoken
// label keeps the exact count.
it.each([
  [1, '1', 'Go to cart, 1 item'],
  [99, '99', 'Go to cart, 99 items'],
  [100, '99+', 'Go to cart, 100 items'],
])('shows %d items as %s', async (count, text, label) => {
  await show(count);
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: label })).toBeOnTheScreen();
});
