import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { findEnabled } from '#tests/findEnabled';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { OrderSuccessFailureStatuses } from '@/cart/model/order/pollOutcomes';
import type { OrderStatus } from '@/core/constants/ordering';
import { LaunchDarklyFlag, LDContext, useLDContext } from '@/core/flags/flagContext';
import { routes } from '@/core/navigation/routes';
import { now } from '@/core/time/clock';
import { createObservable } from '@/core/utils/observable';
import { useOrderStatus } from '../status/useOrderStatus';
import { CardButton } from './CardButton';
import { ConfirmPickup } from './ConfirmPickup';

const onSuccess = jest.fn();
const servers = setUpServers();
let orxOrderId: string | undefined;

function OrderPage() {
  const { success: successStatuses, failures: failureStatuses } = OrderSuccessFailureStatuses;
  const statuses = { successStatuses, failureStatuses };
  const { serverOrder } = useOrderStatus({
    orxOrderId,
    ...statuses,
    orderStatusPollInterval: 100,
    onSuccess,
  });
  return serverOrder && <ConfirmPickup serverOrder={serverOrder} />;
}

const Empty = () => null;
const screens = { [routes.cart]: Empty, [routes.menu]: Empty, [routes.orderConfirmation]: OrderPage };
const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

/** Prices an order that is to be paid at the pickup, restarts the app and opens the order's page. */
async function openPricedOrder() {
  const first = await renderWithOrdering({ servers, screens });
  const { cartId } = await first.addToCart('item-maple-dip');
  await first.open(routes.cart);
  await act(() => first.order.price());
  orxOrderId = first.order.serverOrder.orxOrderId;
  await act(async () => first.payments.storePaymentDetails({ accountIdentifier: 'robin-visa' }));
  await act(async () => {
    first.order.setCurbsidePickupOrderId(orxOrderId ?? '');
    first.order.setCurbsidePickupOrderTimePlaced(now().toISOString());
    first.order.setCurbsidePickupCartIds([cartId]);
  });
  await first.unmount();

  const app = await renderWithOrdering({ servers, screens });
  await app.open(routes.orderConfirmation, { orxOrderId });
  await screen.findByText('I’m here');
  return app;
}

beforeEach(async () => {
  onSuccess.mockClear();
  await resetOrdering(servers);
});

it('commits with the kept card at the second try, and follows the order until the store has it', async () => {
  const app = await openPricedOrder();
  const addedSince = await app.addToCart('item-maple-dip');
  await servers.control('failure', { operation: 'CommitOrder', code: 'PAYMENTS_DECLINED_ERROR' });
  await userEvent.press(screen.getByTestId('im-here-button'));
  await userEvent.press(await screen.findByTestId('error-dialog-confirm-btn'));
  expect(app.payments.paymentDetails).toEqual({ accountIdentifier: 'robin-visa' });

  await userEvent.press(screen.getByTestId('im-here-button'));
  await screen.findByText(/^Sending your order/);
  // Nor is it said to a screen reader.
  expect(screen.queryByText(/has been sent/)).toBeNull();
  await waitFor(() => expect(app.order.cartEntries).toEqual([addedSince]));
  expect(app.payments.paymentDetails).toEqual({});
  await waitFor(() =>
    expect(onSuccess.mock.calls).toMatchObject([
      [{ status: 'INSERT_SUCCESSFUL', cart: { payment: { cardType: 'VISA' } } }],
    ]),
  );
  expect(screen.getByText(/has been sent to .*, 602 King Street West\.$/)).toBeOnTheScreen();
  const reads = app.sent('GetOrder').length;
  await pause(500);
  expect(app.sent('GetOrder')).toHaveLength(reads);
});

it('tells a guest who has left the order’s page that the check-in was refused, and leads back', async () => {
  const app = await openPricedOrder();
  await servers.control('failure', { operation: 'CommitOrder', code: 'PAYMENTS_DECLINED_ERROR' });
  await servers.control('delay', { operation: 'CommitOrder', ms: 300 });
  await userEvent.press(screen.getByTestId('im-here-button'));
  await app.open(routes.menu);
  expect(await screen.findByText(/Your payment was declined/)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Details' }));
  expect(await screen.findByTestId('im-here-button')).toBeOnTheScreen();
});

it('polls on after a failed read, and not while its page is covered', async () => {
  const app = await openPricedOrder();
  await servers.control('failure', { operation: 'GetOrder', status: 500, times: 2 });
  const before = app.sent('GetOrder').length;
  await waitFor(() => expect(app.sent('GetOrder').length).toBeGreaterThan(before + 1));
  expect(screen.getByTestId('im-here-button')).toBeOnTheScreen();
  await waitFor(() => expect(app.sent('GetOrder').length).toBeGreaterThan(before + 3));

  await app.open(routes.menu);
  await pause(200);
  const reads = app.sent('GetOrder').length;
  await pause(500);
  expect(app.sent('GetOrder')).toHaveLength(reads);
  await app.goBack();
  await waitFor(() => expect(app.sent('GetOrder').length).toBeGreaterThan(reads));
});

it('announces no success for an order that the store can’t take', async () => {
  const app = await openPricedOrder();
  await servers.control('order', { failure: 'VALIDATION_ERROR' });
  await userEvent.press(screen.getByTestId('im-here-button'));
  await screen.findByText(/can’t make this order/);
  await userEvent.press(screen.getByTestId('error-dialog-confirm-btn'));
  expect(screen.queryByLabelText(/has been sent/)).toBeNull();
  expect([app.order.isCartEmpty, onSuccess.mock.calls]).toEqual([false, []]);
});

const status = createObservable<OrderStatus>('PRICE_SUCCESSFUL');
const props = { onCommit: jest.fn(), isLoading: false, shouldShowImCloseText: false };
const Button = ({ number = '101001' }) => (
  <CardButton
    {...props}
    restaurant={{ number }}
    orderStatus={useSyncExternalStore(status.subscribe, status.get)}
  />
);

it('tells of an insert that fails while the button is shown', async () => {
  const app = await renderWithOrdering({ servers, screens: { [routes.menu]: Button } });
  await app.open(routes.menu);
  await screen.findByText('I’m here');
  expect(screen.queryByText('Payment failed')).toBeNull();
  await act(async () => status.set('INSERT_ERROR'));
  expect(await screen.findByText('Payment failed')).toBeOnTheScreen();
});

it('calls no restaurant unavailable that hasn’t answered yet', async () => {
  const app = await renderWithOrdering({
    servers,
    screens: { [routes.menu]: () => <Button number="101003" /> },
  });
  await servers.control('failure', { operation: 'GetRestaurant', about: '101003', status: 500, times: 9 });
  await app.open(routes.menu);
  await waitFor(() => expect(app.sent('GetRestaurant').length).toBeGreaterThan(0));
  await pause(200);
  expect(screen.queryByText('Restaurant unavailable')).toBeNull();
  expect(screen.getByTestId('im-here-button')).toBeDisabled();
});

const ordering = createObservable<boolean | undefined>(undefined);

function OrderingSwitch({ children }: PropsWithChildren) {
  const context = useLDContext();
  const isOn = useSyncExternalStore(ordering.subscribe, ordering.get);
  const flags = { ...context.flags, [LaunchDarklyFlag.ENABLE_ORDERING]: isOn };
  return <LDContext value={{ ...context, flags }}>{children}</LDContext>;
}

it('takes check-ins while the flags are missing, none while ordering is off, and some again afterwards', async () => {
  const screens = { [routes.menu]: Button };
  const app = await renderWithOrdering({ servers, screens, providers: [OrderingSwitch] });
  await app.open(routes.menu);
  await userEvent.press(await screen.findByText('I’m here'));
  expect(props.onCommit).toHaveBeenCalledTimes(1);

  await act(async () => ordering.set(false));
  await userEvent.press(screen.getByText('Restaurant unavailable'));
  expect(props.onCommit).toHaveBeenCalledTimes(1);

  await act(async () => ordering.set(true));
  await userEvent.press(await findEnabled(() => screen.findByTestId('im-here-button')));
  expect(props.onCommit).toHaveBeenCalledTimes(2);
});
