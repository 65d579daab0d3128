import type { Page } from '@playwright/test';
import { addCoffeeToCart, readStoredCart } from '../../tests/browser/support/coffee.ts';

type Entries = [name: string, value: string][];

const CART = 'ORX::ORDER';

let storedCart: Entries | undefined;

/** Runs in the page. The lines, and when they were last changed. */
const readCart = (cart: string): Entries =>
  Object.entries(localStorage).filter(([name]) => name.startsWith(cart));

/** Runs in the page. */
function storeOnce(entries: Entries) {
  if (window !== window.top || sessionStorage.getItem('hasCoffee')) return;
  sessionStorage.setItem('hasCoffee', 'yes');
  for (const [name, value] of entries) localStorage.setItem(name, value);
}

/**
 * Makes the app start with a coffee in the cart. Only the first journey of a worker adds it in the menu, because that
 * takes time. `details` are other things that the cart remembers, such as the address of a delivery.
 */
export async function startWithCoffee(page: Page, details = {}) {
  if (!storedCart) {
    await addCoffeeToCart(page);
    storedCart = await page.evaluate(readCart, CART);
  }
  const withDetails = storedCart.map(([name, value]): Entries[number] => [
    name,
    name === CART ? JSON.stringify({ ...JSON.parse(value), ...details }) : value,
  ]);
  await page.addInitScript(storeOnce, withDetails);
}

/** False, too, while the page is being loaded and can't be asked. */
export const isCartEmpty = (page: Page) =>
  readStoredCart(page).then(
    (lines) => lines.length === 0,
    () => false,
  );
