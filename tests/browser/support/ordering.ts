import { expect, type Page } from '@playwright/test';
import type { Backend } from '../../../backend/start.ts';
import { openCart } from './cart.ts';

/** A screen beneath the top one may have such a button too. */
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
  await expect(page.getByTestId('order-confirmation')).toBeVisible({ timeout: 20_000 });
  return world.orders[0];
}

/** From the menu, orders the cart for pickup with the guest's usual card, and ends on the order's page. */
export async function placeOrder(page: Page, backend: Backend) {
  await goToPayment(page);
  await confirmStoreAndOrder(page);
  return expectOrderPage(page, backend);
}
