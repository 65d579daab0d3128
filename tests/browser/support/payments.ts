import type { Page } from '@playwright/test';
import { expect } from '@playwright/test';
import { addSettings } from './appSettings.ts';

/** Gives the phone these wallets. Their sheet has the buttons Pay, Refuse and Close. Call this before `goto`. */
export const offerWallets = (page: Page, standInWallets: ('apple' | 'google')[]) =>
  addSettings(page, { standInWallets });

/** Fills the card form, for a guest in Canada. */
export async function typeCard(page: Page, { number = '5105105105105100', cvv = '737' } = {}) {
  const fields = {
    cardNumber: number,
    expiry: '1245',
    cvv,
    billingStreetAddress: '25 Portland Street',
    billingCity: 'Toronto',
    billingState: 'Ontario',
    billingZip: 'm5v 2m9',
  };
  for (const [field, text] of Object.entries(fields)) await page.getByTestId(field).fill(text);
}

/** Waits for the dialog about a failure, and closes it. */
export async function expectDialog(page: Page, text: string | RegExp) {
  await expect(page.getByRole('alertdialog').filter({ hasText: text })).toBeVisible();
  await page.getByTestId('error-dialog-confirm-btn').click();
}
