import { expect, type Page } from '@playwright/test';
import { bankOf } from '../../../backend/financial/frame/bank.ts';
import { MONEY_GUESTS, SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import type { Backend } from '../../../backend/start.ts';
import { addSettings } from './appSettings.ts';
import { startSignedIn } from './signIn.ts';

export type MoneyGuest = keyof typeof MONEY_GUESTS;

/** Signs the guest in to the host and enters the financial services, which are still locked. Gives the host's record. */
export async function enterMoney(page: Page, backend: Backend, name: MoneyGuest, link = '') {
  const guest = await startSignedIn(page, backend, MONEY_GUESTS[name]);
  await page.goto(`/kelmsfinancial${link}`);
  return guest;
}

/** Passes the sign-in screen, or the sheet that asks again. */
export async function typeMoneyPassword(page: Page, password = SEEDED_PASSWORD) {
  const field = page.getByTestId('PasswordInput').filter({ visible: true });
  await field.fill(password);
  await field.press('Enter');
}

/** Ends on the financial services' home, or where a link such as "/credit-card/home" leads. */
export async function openMoney(page: Page, backend: Backend, name: MoneyGuest = 'robin', link = '') {
  const guest = await enterMoney(page, backend, name, link);
  await typeMoneyPassword(page);
  await expect(page.getByTestId('sign-in-screen')).toBeHidden();
  return guest;
}

/** Fills the six boxes of a one-time code. */
export async function typeCode(page: Page, code = '') {
  await page.getByTestId('verification').filter({ visible: true }).getByRole('textbox').first().fill(code);
}

/**
 * Gives the phone a fingerprint sensor. Its prompt has the buttons Recognise, Lock out and Cancel. Call this before
 * `goto`.
 */
export const offerBiometrics = (page: Page) => addSettings(page, { standInBiometrics: 'enrolled' });

/** What the guest's everyday account holds, by the bank's books. */
export const centsOf = ({ world }: Backend, name: string) =>
  bankOf(world).ledger.availableIn(`${name}-everyday`);

export const dollars = (cents: number) =>
  (cents / 100).toLocaleString('en-US', { style: 'currency', currency: 'USD' });
