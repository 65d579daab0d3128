import { expect, type Page } from '@playwright/test';

/** From the menu, where adding something ends. It waits for the total. */
export async function openCart(page: Page) {
  await page.getByTestId('menu-review-order-button').locator('visible=true').click();
  await expect(page.getByTestId('grand-total')).toBeVisible();
}
