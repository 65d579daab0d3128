import { readFile } from 'node:fs/promises';
import type { Locator, Page } from '@playwright/test';
import { extractText } from 'unpdf';
import { LINKING_MS } from '../../backend/financial/bank-link/bankLinkFlow.ts';
import { bankOf } from '../../backend/financial/frame/bank.ts';
import { press } from './support/find.ts';
import { openMoney, typeCode } from './support/money.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

async function see(page: Page, text: string | RegExp) {
  await expect(shown(page, text).first()).toBeVisible();
  await expectAccessible(page);
}

async function openEverydayAccount(page: Page) {
  await page
    .getByTestId('fs-home')
    .getByRole('button', { name: /Everyday Account/ })
    .click();
  await see(page, 'Available balance');
}

async function swipeLeft(page: Page, row: Locator) {
  await row.hover({ position: { x: 300, y: 30 } });
  const { y = 0 } = (await row.boundingBox()) ?? {};
  await page.mouse.down();
  await page.mouse.move(150, y + 30, { steps: 8 });
  await page.mouse.up();
}

test.beforeEach(({ app }) => app.backend.world.reset());

test('reads the everyday account to its first day, and shares a void cheque', async ({
  page,
  context,
  app,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openMoney(page, app.backend);
  await openEverydayAccount(page);
  await expect(page.getByTestId('everyday-balance')).toHaveText('$2,400.00');
  await see(page, 'Pending Requests (2)');

  const newest = page.getByTestId('transaction-item').first();
  await expect(newest.getByTestId('running-balance')).not.toBeInViewport();
  await swipeLeft(page, newest);
  await expect(newest.getByText('$2,400.00')).toBeInViewport({ ratio: 1 });

  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(shown(page, 'End of the list')).toBeInViewport({ timeout: 500 });
  }).toPass();
  await see(page, 'Current Balance:');
  // The first deposit is the last row, so its running balance must equal its amount.
  await expect(page.getByTestId('transaction-item').filter({ hasText: '+$2,400.00$2,400.00' })).toBeVisible();

  await page.mouse.wheel(0, -20_000);
  await page.getByRole('tab', { name: 'Details' }).click();
  await see(page, 'Void cheque');
  await press(page, /^Account number/);
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('100204817');

  await press(page, /^Void cheque/);
  await expect(page.frameLocator('iframe:visible').getByText('Robin Ames')).toBeVisible();
  await see(page, 'Set up Direct Deposit');
  await press(page, 'Share');
  const download = page.waitForEvent('download');
  await press(page, 'Save');
  const pdf = await readFile(await (await download).path());
  const { text } = await extractText(new Uint8Array(pdf), { mergePages: true });
  expect(text).toMatch(/Robin Ames[\s\S]*16001[\s\S]*621[\s\S]*100204817/);
});

test('freezes the card, then replaces it and sets a new PIN', async ({ page, app: { backend } }) => {
  const { world } = backend;
  await openMoney(page, backend);
  await openEverydayAccount(page);
  await press(page, 'Settings');
  await see(page, 'Card Management');
  await press(page, 'Learn more');
  await see(page, 'Freezing your card');
  await press(page, 'Close');

  const freeze = page.getByRole('switch');
  world.disturbances.failNext({ server: 'financial', operation: 'freezeCard' });
  await freeze.click();
  await expect(shown(page, /We couldn’t freeze your card/)).toBeVisible();
  await expect(freeze).not.toBeChecked();
  await freeze.click();
  await expect
    .poll(() => bankOf(world).cards.find(({ id }) => id === 'robin-everyday-card')?.isFrozen)
    .toBe(true);
  await press(page, 'Back');
  await expect(page.getByTestId('frozen-overlay')).toBeVisible();

  await press(page, 'Settings');
  await press(page, /^Update\/Reset PIN/);
  await see(page, 'Step 1 of 3');
  await press(page, 'Back');

  await press(page, /^Report Card as Lost or Stolen/);
  await page.getByRole('radio', { name: 'I lost it' }).click();
  await see(page, 'What happened to your card?');
  await press(page, 'Next');
  await see(page, /25 Portland Street, Toronto/);
  world.disturbances.failNext({ server: 'financial', operation: 'reissueCard', code: 'LOST_ANSWER' });
  await press(page, /^Deactivate/);

  await page.getByRole('radio', { name: /Email/ }).click();
  await press(page, 'Send code');
  await expect(shown(page, /We sent a code to/)).toBeVisible();
  await typeCode(page, world.outbox.messages[0]?.code);
  await press(page, 'Submit');
  const form = page.frameLocator('iframe:visible');
  await form.getByLabel('New PIN').fill('2580');
  await form.getByLabel('Confirm PIN').fill('2580');
  await form.getByRole('button', { name: 'Save PIN' }).click();
  await see(page, 'You’re all set!');
  await press(page, 'View Card Details');
  await see(page, 'Your card is on its way!');
  await expect(page.getByTestId('frozen-overlay')).toBeHidden();

  await press(page, 'Settings');
  await press(page, /^Update\/Reset PIN/);
  await see(page, 'Activate your card first');
});

test('links a bank account and adds funds from it, once', async ({ page, app: { backend } }) => {
  const { world } = backend;
  await page.clock.install();
  await openMoney(page, backend, 'camille');
  await page.getByTestId('Add Funds Icon').click();
  await see(page, /Add your bank details/);
  await press(page, /^EFT/);
  await see(page, 'Link a bank account');
  await press(page, 'Link a bank account');
  await see(page, 'Add funds from your bank');
  await press(page, 'Link my account');
  await page.frameLocator('iframe:visible').getByRole('button', { name: 'Connect account' }).click();
  await expect(shown(page, 'We’re checking with your bank')).toBeVisible();
  world.clock.advance(LINKING_MS);
  await expect(async () => {
    await page.clock.fastForward(20_000);
    await expect(shown(page, 'Tamarack Bank')).toBeVisible({ timeout: 3000 });
  }).toPass();

  const amount = page.getByTestId('amount-input');
  await amount.fill('250.01');
  await see(page, /The maximum is \$250/);
  await amount.fill('19.99');
  bankOf(world).switches.set('funding', 'Failed');
  await press(page, 'Transfer $19.99');
  await expect(shown(page, /Your bank declined this deposit/)).toBeVisible();

  // The transfer is made, but neither its answer nor the question after it gets through.
  bankOf(world).switches.set('funding', 'Completed');
  world.disturbances.failNext({ server: 'financial', operation: 'postBankDeposit', code: 'LOST_ANSWER' });
  world.disturbances.failNext({ server: 'financial', operation: 'resolveRequest' });
  await press(page, 'Transfer $19.99');
  await see(page, /We couldn’t confirm this deposit/);
  // The guest leaves, and starts over.
  await press(page, 'Back');
  await page.getByTestId('Add Funds Icon').click();
  await press(page, /^EFT/);
  await amount.fill('19.99');
  await press(page, 'Transfer $19.99');
  await see(page, /was added to your account.*count as one deposit/);
  await press(page, 'Done');

  await openEverydayAccount(page);
  await expect(page.getByTestId('everyday-balance')).toHaveText('$619.99');
  await expect(page.getByTestId('transaction-item').first()).toContainText('Tamarack Bank+$19.99');
});

test('claims an offer from the home screen', async ({ page, app: { backend } }) => {
  await openMoney(page, backend);
  await page.getByRole('button', { name: 'Claim offer' }).scrollIntoViewIfNeeded();
  await see(page, 'More points on your commute');
  await press(page, 'Claim offer');
  await see(page, 'Activated');
  await expect(shown(page, 'robin@example.com')).toBeVisible();
  expect(backend.world.outbox.messages[0]).toMatchObject({
    to: 'robin@example.com',
    subject: 'Your Flicklane code',
  });
});
