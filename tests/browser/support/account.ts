import type { Page } from '@playwright/test';

/** From the home page to an entry of the account page. */
export async function openFromAccount(page: Page, entry: string) {
  await page.getByTestId('profile-button').click();
  await page.getByRole('button', { name: entry, exact: true }).click();
}

export async function signOut(page: Page) {
  await openFromAccount(page, 'Sign out');
  await page.getByRole('button', { name: 'Yes' }).click();
}
