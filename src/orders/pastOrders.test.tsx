import { act, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { mapBackendToFrontend } from '@/cart/model/order/serverForm';
import * as toasts from '@/core/events/toastChannel';
import type { FlagRecord } from '@/core/flags/flagValues';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { actions } from '@/state/store';
import { useAddToCartRecentItem } from './accessors/useAddToCartRecentItem';
import { useReorder } from './accessors/useReorder';
import { type PastOrder, useUserOrders } from './accessors/useUserOrders';
import { useBottomServiceModeDetails, useRewardQuantity } from './service-card/useBottomServiceModeDetails';
import { useHelpLinkUrlGenerator } from './support/useHelpLinkUrlGenerator';
import {
  useRedirectToSupportFormIfRefundIneligible,
  useRefundEligibility,
} from './support/useRefundEligibility';

const { ENABLE_PYPESTREAM, ENABLE_GUEST_AND_MULTI_STEP_SUPPORT_PAGE: HAS_TOPICS } = LaunchDarklyFlag;
const Empty = () => null;

const servers = setUpServers();
beforeEach(() => resetOrdering(servers));

const reader = { useHook: (_orders: PastOrder[]): unknown => undefined, latest: {} };

function Reader({ orders }: { orders: PastOrder[] }) {
  const current = reader.useHook(orders);
  useEffect(() => void Object.assign(reader.latest, { current }));
  return null;
}

function Screen() {
  const { orders } = useUserOrders();
  return orders.length > 0 && <Reader orders={orders} />;
}

/** Runs a hook on a screen, once Robin's orders are there: the newest first, the refunded one last. */
async function withOrders<Result>(
  useHook: (orders: PastOrder[]) => Result,
  options: { flags?: FlagRecord; storeNumber?: null } = {},
) {
  const latest = {} as { current: Result };
  Object.assign(reader, { useHook, latest });
  const others = [routes.cart, routes.storeLocator, routes.support, routes.supportForm];
  const screens = { [routes.orders]: Screen, ...Object.fromEntries(others.map((route) => [route, Empty])) };
  const app = await renderWithOrdering({ servers, screens, ...options });
  await app.open(routes.orders);
  await waitFor(() => expect(latest).toHaveProperty('current'));
  return { app, latest };
}

test('reorders without the donation, and offers no reorder of an offer', async () => {
  const { app, latest } = await withOrders(([, order]) => {
    const [club, coffee] = order.cart.reorderCartEntries;
    const reorderCartEntries = [{ ...club, isDonation: true }, coffee];
    return {
      plain: useReorder({ ...order, cart: { ...order.cart, reorderCartEntries } }),
      withOffer: useReorder({ ...order, cart: { ...order.cart, cartEntries: [{ type: 'OfferItem' }] } }),
    };
  });
  await waitFor(() => expect(latest.current.plain.disabled).toBe(false));
  expect(latest.current.withOffer.disabled).toBe(true);
  await act(() => latest.current.plain.handleReorderClick());
  expect(app.order.cartEntries).toMatchObject([{ _id: 'house-coffee-large', quantity: 2 }]);
});

test('keeps a recent item for later while no store is chosen', async () => {
  const { app, latest } = await withOrders(
    ([order]) =>
      useAddToCartRecentItem({ cartEntry: mapBackendToFrontend(order.cart.reorderCartEntries[0]) }),
    { storeNumber: null },
  );
  await act(async () => latest.current.addToCart());
  expect(app.order.cartEntries).toEqual([]);
  expect(app.order.recent.pendingRecentItem).toMatchObject({ _id: 'latte-medium' });
  expect(navigationRef.getCurrentRoute()?.name).toBe(routes.storeLocator);
});

test.each([
  [{ [ENABLE_PYPESTREAM]: true }, /^\/support\?orderId=.+/],
  [{ [HAS_TOPICS]: true }, /^\/support\/categories\/.+\?orderId=.+/],
  [{ [HAS_TOPICS]: false }, /^\/report-order-issue\/.+/],
])('leads to help by the flags %j', async (flags, path) => {
  const { latest } = await withOrders((orders) => useHelpLinkUrlGenerator(orders[0].orxOrderId), { flags });
  await waitFor(() => expect(latest.current).toMatch(path));
});

test.each([
  [true, routes.supportForm],
  [false, routes.support],
])('sends a refunded order to support with the reason (topics: %s)', async (hasTopics, name) => {
  await withOrders(
    (orders) =>
      useRedirectToSupportFormIfRefundIneligible({
        orderId: orders[2].orxOrderId,
        categoryId: 'a',
        subcategoryId: 'b',
      }),
    { flags: { [HAS_TOPICS]: hasTopics } },
  );
  const params = { refundIneligibilityReason: 'This order has already been refunded.' };
  await waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({ name, params }));
});

test('asks again whether an order can be refunded, each time that it is opened', async () => {
  const { app, latest } = await withOrders(([{ orxOrderId }]) =>
    useRefundEligibility({ orderId: orxOrderId }),
  );
  await waitFor(() => expect(latest.current.isOrderEligibleForRefund).toBe(true));
  await app.goBack();
  await servers.control('failure', { operation: 'CheckRefundEligibility', code: 'RESOURCE_NOT_FOUND' });
  await app.open(routes.orders);
  await waitFor(() =>
    expect(latest.current).toMatchObject({
      isOrderEligibleForRefund: false,
      isDeterminingRefundEligibility: false,
    }),
  );
});

test('has the latest order for home’s tile, though its first reading has failed', async () => {
  await servers.control('failure', { operation: 'GetUserOrders', about: '"limit":1,' });
  const { latest } = await withOrders(() => useBottomServiceModeDetails().recentOrder);
  expect(latest.current).toBeUndefined();
  await waitFor(() => expect(latest.current).toHaveProperty('orxOrderId'));
});

test('says so when a past order can’t be ordered again', async () => {
  const announceToast = jest.spyOn(toasts, 'announceToast');
  const { app, latest } = await withOrders(([, order]) =>
    useReorder({
      ...order,
      cart: {
        ...order.cart,
        reorderCartEntries: [{ ...order.cart.reorderCartEntries[0], children: 7 as never }],
      },
    }),
  );
  await act(() => latest.current.handleReorderClick());

  expect(announceToast).toHaveBeenCalledWith({ variant: 'error', messageId: 'addToCartError' });
  expect(app.order.cartEntries).toEqual([]);
});

test('counts each use of a reward, and each offer', async () => {
  const { app, latest } = await withOrders(useRewardQuantity);
  expect(latest.current).toBe(0);

  const { cartId } = await app.addToCart('item-maple-dip', 2);
  const { applyOffer, applyReward, createAvailableLoyaltyRewardsMap } = actions.loyalty;
  const reward = applyReward({ cartId, rewardBenefitId: 'dip', loyaltyUser: { points: 100 } });
  await act(async () => {
    const { dispatch } = app.globalStore;
    dispatch(createAvailableLoyaltyRewardsMap([{ id: 'free', rewardBenefitId: 'dip', pointCost: 20 }]));
    dispatch(reward);
    dispatch(reward);
    dispatch(applyOffer({ id: 'offer', cartId: 'discount-offer' }));
  });
  expect(latest.current).toBe(3);
});
