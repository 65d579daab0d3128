/*
 * Runs store selection against the miniature servers to check that late answers change nothing
 * they shouldn't, and that a switch to delivery is explained to the guest. Each test renders the
 * app with ordering, slows or holds an answer where timing matters, then reads the chosen store,
 * the path or the cart. The servers are shared by all the tests here, so they are reset before
 * each one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { setUpServers } from '#tests/miniatureServers';
import { findStore, renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { ToastProvider } from '@/ui/toasts/ToastProvider';
import { kit } from '@/vq-design-system/src/kit';
import { StoreActions } from '../components/store-actions/StoreActions';

/**
 * The order starts at this store, so finding it again after an abandoned choice shows that nothing
 * was selected.
 */
const KING = '101001';
const UNION = '101003';
const AIRPORT = '101004';
const Empty = () => null;
const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const servers = setUpServers();
beforeEach(() => resetOrdering(servers));
afterEach(() => jest.restoreAllMocks());

it('takes the store that the guest chose last, though the one before answers later', async () => {
  const app = await renderWithOrdering({ servers, email: null });
  const [first, second] = await Promise.all([findStore(servers, UNION), findStore(servers, AIRPORT)]);
  // Only answers about the first store wait 500 ms, so the second choice finishes first and the
  // late answer gets its chance to overwrite it.
  await servers.control('delay', { about: UNION, ms: 500 });
  await act(() => Promise.all([app.order.selectStore(first), app.order.selectStore(second)]));
  expect(app.stores.store.number).toBe(AIRPORT);
});

let union: Restaurant;
const UnionOnly = () => <StoreActions restaurant={union} />;

it('leaves guests where they went, though the store that they had pressed answers only then', async () => {
  union = await findStore(servers, UNION);
  const screens = { [routes.storeLocator]: UnionOnly, [routes.account]: Empty, [routes.pickupMode]: Empty };
  const app = await renderWithOrdering({ servers, email: null, screens });
  await app.open(routes.storeLocator);
  // Keeps the answer back until `letGo` is called, so that the guest can move on while the
  // selection still waits.
  const letGo = await servers.hold({ operation: 'GetRestaurant' });
  // The press ends only with the answer, so the guest's next steps can't stand in `act`, and React complains.
  jest.spyOn(console, 'error').mockImplementation();
  const press = fireEvent.press(await screen.findByRole('button', { name: 'Order' }));
  await sleep(300);
  navigationRef.goBack();
  navigationRef.navigate(routes.account);
  await sleep(100);
  await letGo();
  await press;
  // Gives the released answer time to take effect, or the check below could pass merely by running
  // too early.
  await act(() => sleep(500));
  expect([getCurrentPathname(), app.stores.store.number]).toEqual([routes.account, KING]);
});

const Toasts = ({ children }: PropsWithChildren) => (
  <ToastProvider>
    {children}
    <kit.ToastOutlet />
  </ToastProvider>
);

it('names what leaves the cart when the same store is to deliver', async () => {
  const app = await renderWithOrdering({ servers, email: null, Around: Toasts });
  const { name } = await app.addToCart('item-doughnut-dozen');
  const store = await findStore(servers, KING);
  // The store stays the same here, so it is the change to delivery that empties the cart.
  await act(() => app.order.selectStore(store, () => app.order.selectServiceMode('DELIVERY'), 'DELIVERY'));
  await waitFor(() => expect(app.order.cartEntries).toEqual([]));
  expect(await screen.findByText(new RegExp(name))).toBeOnTheScreen();
});
