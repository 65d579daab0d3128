/*
 * Renders the banner and the review button together, with contexts filled by hand, and follows
 * presses to the store locator and the cart. The first test covers both kinds of address and the
 * empty cart. The second steps a fake clock through the debounce and the time the button stays
 * disabled.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { OrderContext, type OrderContextValue } from '@/cart/orderContext';
import { ServiceMode } from '@/core/constants/ordering';
import { AppContext } from '@/core/container/appContext';
import { ROUTES } from '@/core/navigation/routes';
import { ServiceModeContext, type ServiceModeContextValue } from '@/restaurants/serviceModeContext';
import { StoreContext, type StoreContextValue } from '@/restaurants/storeContext';
import { OrderReviewButton } from './OrderReviewButton';
import { StoreInfoBanner } from './StoreInfoBanner';

const logged = jest.fn();
/**
 * `SafeAreaProvider` draws its children only when it knows the insets, and nothing measures them
 * in a test.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
/**
 * The null zip checks that a missing part leaves no trailing comma.
 */
const order = {
  serviceMode: ServiceMode.DELIVERY,
  deliveryAddress: { addressLine1: '1 Main St', city: 'Guelph', state: 'ON', zip: null },
};

/**
 * The contexts hold only what these components read, hence the casts. The store has a city and
 * nothing else, so its address is just 'Toronto'.
 */
const show = (numCartPreviewEntries: number, isDelivery: boolean) =>
  renderInNavigator(
    <SafeAreaProvider initialMetrics={metrics}>
      <AppContext value={{ logger: { event: logged } } as never}>
        <StoreContext value={{ store: { physicalAddress: { city: 'Toronto' } } } as StoreContextValue}>
          <ServiceModeContext value={{ isDelivery } as ServiceModeContextValue}>
            <OrderContext value={{ ...order, numCartPreviewEntries } as OrderContextValue}>
              <StoreInfoBanner />
              <OrderReviewButton />
            </OrderContext>
          </ServiceModeContext>
        </StoreContext>
      </AppContext>
    </SafeAreaProvider>,
    [ROUTES.STORE_LOCATOR.ROOT, ROUTES.CART.ROOT],
  );

afterEach(() => jest.useRealTimers());

it('says where the order goes, and lets the guest change that', async () => {
  await show(0, false);
  expect(screen.getByText('Toronto')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Your cart is empty' })).toBeDisabled();
  // The first tree is taken away so that the queries below find only the delivery banner.
  await screen.unmount();
  await show(0, true);
  await fireEvent.press(screen.getByText('1 Main St, Guelph, ON'));
  expect(getCurrentScreen()).toBe(ROUTES.STORE_LOCATOR.ROOT);
});

it('opens the cart once, and can be pressed again later', async () => {
  // Set before rendering, so that the timers of the press run on the fake clock.
  jest.useFakeTimers();
  await show(2, true);
  const button = screen.getByTestId('menu-review-order-button');
  await fireEvent.press(screen.getByText('Review order (2 items)'));
  // The clock hasn't moved yet, so it is the press itself that disables the button and not the
  // debounced step.
  expect(button).toBeDisabled();
  await act(() => jest.advanceTimersByTime(300));
  expect(getCurrentScreen()).toBe(ROUTES.CART.ROOT);
  // The first argument of each call is left out of the comparison. `toEqual` ignores undefined
  // properties, which is why the first entry shows no `path`. Two entries are what a single press
  // logs.
  expect(logged.mock.calls.map(([, attributes, destinations]) => [attributes, destinations])).toEqual([
    [{ element: 'button', element_name: 'review button', service_mode: ServiceMode.DELIVERY }, ['analytics']],
    [{ path: '/menu/section', element: 'button', element_name: 'review_order' }, ['analytics', 'marketing']],
  ]);
  // The release timer started within the 300 ms above, so another 1000 are enough for it to end.
  await act(() => jest.advanceTimersByTime(1000));
  expect(button).toBeEnabled();
});
