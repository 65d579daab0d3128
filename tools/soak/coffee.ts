import type { Page } from '@playwright/test';
import { addCoffeeToCart } from '../../tests/browser/support/coffee.ts';

type Entries = [name: string, value: string][];

let storedCart: Entries | undefined;

/** Runs in the page. The lines, and when they were last changed. */
const readCart = (): Entries =>
  Object.entries(localStorage).filter(([name]) => name.startsWith('ORX::ORDER'));

/** Runs in the page. */
function storeOnce(entries: Entries) {
  if (window !== window.top || sessionStorage.getItem('hasCoffee')) return;
  sessionStorage.setItem('hasCoffee', 'yes');
  for (const [name, value] of entries) localStorage.setItem(name, value);
}

/**
 * Makes the app start with a coffee in the cart. Only the first journey of a worker adds it in the menu, because that
 * takes time.
 */
export async function startWithCoffee(page: Page) {
  if (storedCart) {
    await page.addInitScript(storeOnce, storedCart);
    return;
  }
  await addCoffeeToCart(page);
  storedCart = await page.evaluate(readCart);
}
