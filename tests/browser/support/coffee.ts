import { expect, type Page } from '@playwright/test';

export interface StoredLine {
  cartId: string;
  _id: string;
  quantity: number;
  price?: number;
  url: string;
  isUpsell?: boolean;
  children: StoredLine[];
}

/** The cart's lines as the phone keeps them. */
export const readStoredCart = (page: Page): Promise<StoredLine[]> =>
  page.evaluate(() => JSON.parse(localStorage.getItem('ORX::ORDER') ?? '{}').cartEntries ?? []);

/**
 * Adds a Medium House Coffee ($2.19 at the usual store, sold all day) from its product page, and ends on the menu. The
 * guest needs a store: see `startWithStore`. It opens the app afresh.
 */
export async function addCoffeeToCart(page: Page, { quantity = 1 } = {}) {
  await page.goto('/menu/picker-house-coffee');
  await page.getByRole('radio', { name: /^(Medium|Moyen)/ }).click();
  for (let count = 1; count < quantity; count += 1) {
    await page.getByTestId('increment-button-for-product-quantity').click();
  }
  const linesBefore = (await readStoredCart(page)).length;
  await page.getByTestId('product-main-button').click();
  await expect.poll(async () => (await readStoredCart(page)).length).toBe(linesBefore + 1);
  await expect(page.getByTestId('product-main-button')).toBeHidden();
}
