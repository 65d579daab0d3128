import type { Locator, Page } from '@playwright/test';
import { LINKING_MS } from '../../backend/financial/bank-link/bankLinkFlow.ts';
import { doubleTap } from './support/find.ts';
import { openMoney } from './support/money.ts';
import { startSignedIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();
const text = (page: Page, words: string) => page.getByText(words).filter({ visible: true }).first();

/** Gives the addresses to which the app has posted something since the first tap. */
async function postsAfterDoubleTap(page: Page, first: Locator, next: Locator) {
  const posts: string[] = [];
  page.on('request', (request) => {
    if (request.method() === 'POST') posts.push(request.url());
  });
  await doubleTap(page, first, () => expect(next).toBeVisible());
  await page.waitForTimeout(3000);
  return posts;
}

test.beforeEach(async ({ page, app }) => {
  app.backend.world.reset();
  await page.clock.install();
});

test('transfers no deposit for a double tap on “Review increase”', async ({ page, app: { backend } }) => {
  await openMoney(page, backend, 'sasha', '/credit-card/settings');
  await button(page, /^Increase your credit limit/).click();
  await page.getByLabel('Credit limit', { exact: true }).fill('750');
  await button(page, 'Link a bank account').click();
  await button(page, 'Next').click();
  const bank = page.locator('iframe').filter({ visible: true }).contentFrame();
  await bank.getByRole('button', { name: 'Connect account' }).click();
  await expect(text(page, 'We’re checking with your bank')).toBeVisible();
  backend.world.clock.advance(LINKING_MS);
  await page.clock.fastForward(20_000);
  await expect(text(page, 'Tamarack Bank')).toBeVisible();
  await expect(text(page, 'Your bank account is linked.')).toBeHidden();

  const posts = await postsAfterDoubleTap(
    page,
    button(page, 'Review increase'),
    button(page, 'Transfer $250'),
  );
  expect(posts.filter((address) => address.includes('secured-funding'))).toEqual([]);
});

test('deactivates no card for a double tap on “Next”', async ({ page, app: { backend } }) => {
  await openMoney(page, backend);
  await button(page, /^Kelms Everyday Account/).click();
  await button(page, 'Settings').click();
  await button(page, /^Report Card as Lost or Stolen/).click();
  await page.getByRole('radio', { name: 'I lost it' }).click();
  // The first time, the next step still has to load.
  await button(page, /^Next/).click();
  await expect(button(page, /^Deactivate/)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();
  await expect(page.getByRole('radio', { name: 'I lost it' })).toBeVisible();

  const posts = await postsAfterDoubleTap(page, button(page, /^Next/), button(page, /^Deactivate/));
  expect(posts.filter((address) => address.endsWith('/reissue'))).toEqual([]);
});

test('removes no card for a double tap on its bin, and removes it when the guest confirms', async ({
  page,
  app,
}) => {
  const { wallet } = await startSignedIn(page, app.backend);
  const [card] = wallet.cards;
  // The question’s button lies over the fifth card’s bin.
  for (const last4 of ['1001', '1002', '1003']) wallet.cards.push({ ...card, id: `robin-${last4}`, last4 });
  await page.goto('/account/payments');
  const bin = page.getByRole('button', { name: /^Remove the card ending in/ }).nth(4);
  const confirm = page.getByRole('button', { name: 'Remove', exact: true });
  await bin.waitFor();
  await postsAfterDoubleTap(page, bin, confirm);
  expect(wallet.cards).toHaveLength(5);
  await confirm.tap();
  await expect.poll(() => wallet.cards).toHaveLength(4);
});
