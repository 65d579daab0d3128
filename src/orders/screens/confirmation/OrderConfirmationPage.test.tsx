/*
 * Checks that the toast about earned points waits until the order is placed and then appears once.
 * The Page wrapper holds the status in state and exposes its setter, so the test can play the part
 * of the polling.
 */
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { polledOrder } from '#tests/cartFixtures';
import { renderInNavigator } from '#tests/renderInNavigator';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ToastContext } from '@/ui/toasts/toastContext';
import { theme, UclProvider } from '@/universal-components';
import { OrderConfirmationPage } from './OrderConfirmationPage';

const createToast = jest.fn();
let follow: (status: ServerOrder['status']) => void;

function Page() {
  const [status, setStatus] = useState<ServerOrder['status']>('INSERT_REQUESTED');
  // Assigned during render, so `follow` is usable only after the page has been rendered.
  follow = setStatus;
  const serverOrder = { ...polledOrder(status), loyaltyTransaction: { pointsEarned: 17 } } as ServerOrder;
  return (
    <UclProvider theme={theme}>
      <ToastContext value={{ createToast }}>
        <OrderConfirmationPage loyaltyEnabled serverOrder={serverOrder} />
      </ToastContext>
    </UclProvider>
  );
}

it('tells of the points once the store has the order, and not again when the order is updated', async () => {
  await renderInNavigator(<Page />, []);
  // The order is still INSERT_REQUESTED at this point, so asking for the toast must not show it
  // yet.
  await act(async () => navigationRef.setParams({ showToast: true }));
  // One that this version doesn't know.
  await act(async () => follow('PAYMENT_REVIEW' as never));
  expect(createToast).not.toHaveBeenCalled();
  // Each status gets its own act, so each is rendered. Set together, they would be batched and the
  // test would see only the last.
  for (const status of ['INSERT_SUCCESSFUL', 'UPDATE_REQUESTED', 'UPDATE_SUCCESSFUL'] as const)
    await act(async () => follow(status));
  expect(createToast.mock.calls).toEqual([['success', 'You earned 17 points']]);
});
