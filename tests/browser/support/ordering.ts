import { expect, type Page } from '@playwright/test';
import type { Backend } from '../../../backend/start.ts';
import { openCart } from './cart.ts';
import { startWithStore } from './chosenStore.ts';
import { addCoffeeToCart } from './coffee.ts';
import { startSignedIn } from './signIn.ts';

/** Only the visible one, because a covered screen may have such a button too. */
export const placeOrderButton = (page: Page) =>
  page.getByTestId('place-order').locator('visible=true').last();

/** From the menu, with something in the cart, to the payment page. */
export async function goToPayment(page: Page) {
  await openCart(page);
  await page.getByTestId('cart-continue').click();
  await expect(page.getByTestId('checkout-totals')).toBeVisible();
}

/** The two taps of a pickup order: on the payment page, and on the store's confirmation. */
export async function confirmStoreAndOrder(page: Page) {
  await placeOrderButton(page).click();
  await page.getByTestId('store-confirmation-modal').getByTestId('place-order').click();
}

/** Waits for the order's page, and gives the newest order as the servers keep it. */
export async function expectOrderPage(page: Page, { world }: Backend) {
  await expect(page.getByTestId('order-confirmation')).toBeVisible();
  return world.orders[0];
}

/** From the menu, orders the cart for pickup with the guest's usual card, and ends on the order's page. */
export async function placeOrder(page: Page, backend: Backend) {
  await goToPayment(page);
  await confirmStoreAndOrder(page);
  return expectOrderPage(page, backend);
}

/** Robin, with one coffee in the cart, on the menu. `charges` are the totals of the orders paid for since. */
export async function startOrder(page: Page, backend: Backend, store?: Parameters<typeof startWithStore>[1]) {
  const earlier = new Set(backend.world.orders);
  await startWithStore(page, store);
  const guest = await startSignedIn(page, backend);
  await addCoffeeToCart(page);
  const charges = () =>
    backend.world.orders
      .filter((order) => order.committedAt && !earlier.has(order))
      .map(({ cart }) => cart.totalCents);
  return { guest, kelmCard: guest.wallet.kelmCards[0], charges };
}
