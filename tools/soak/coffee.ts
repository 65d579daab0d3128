import type { Page } from '@playwright/test';
import { addCoffeeToCart } from '../../tests/browser/support/coffee.ts';

const CART = 'ORX::ORDER';
let storedCart: string | null = null;

/** Runs in the page. */
function storeOnce([name, cart]: string[]) {
  if (window !== window.top || sessionStorage.getItem('hasCoffee')) return;
  sessionStorage.setItem('hasCoffee', 'yes');
  localStorage.setItem(name, cart);
  localStorage.setItem(`${name}_LAST_UPDATE`, JSON.stringify(new Date()));
}

/** The app next starts with a coffee in the cart. Only a worker's first comes from the menu, which takes a start. */
export async function startWithCoffee(page: Page) {
  if (storedCart) {
    await page.addInitScript(storeOnce, [CART, storedCart]);
    return;
  }
  await addCoffeeToCart(page);
  storedCart = await page.evaluate((name) => localStorage.getItem(name), CART);
}
