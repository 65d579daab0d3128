import type { Locator, Page } from '@playwright/test';
import { seededUser } from '../../backend/financial/members/seedMembers.ts';
import { startTransfer, transfersOf } from '../../backend/financial/p2p/transfers.ts';
import { markFirstRunAsDone } from './support/firstRun.ts';
import { centsOf, dollars, openMoney, typeMoneyPassword } from './support/money.ts';
import { expect, expectAccessible, test } from './support/test.ts';

test.beforeEach(({ app }) => app.backend.world.reset());

/** The last match, because a sheet comes after the screen that it covers. */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true }).last();

async function typeAmount(page: Page, amount: string) {
  for (const key of amount) await button(page, key === '.' ? 'Decimal point' : key).click();
  await expect(page.getByTestId('typed-amount')).toContainText(amount);
}

async function enterAmount(page: Page, amount: string) {
  await button(page, /Select an amount/).click();
  await typeAmount(page, amount);
  await expectAccessible(page);
  await button(page, 'Continue').click();
}

async function openPendingList(page: Page) {
  await text(page, /Everyday Account/).click();
  await text(page, /^Pending Requests \(\d+\)$/).click();
}

test('a guest sends money to a recent person, once, though the answer is lost', async ({ page, app }) => {
  const [robin, priya] = ['robin', 'priya'].map((name) => centsOf(app.backend, name));
  await openMoney(page, app.backend);
  await button(page, /KelmPay/).click();
  await expect(button(page, 'Confirm')).toBeDisabled();
  await expectAccessible(page);

  await enterAmount(page, '12.50');
  await button(page, 'Deny').click();
  await page.getByRole('radio', { name: /@priya/ }).click();
  await expectAccessible(page);
  await button(page, 'Sync contacts').click();
  await button(page, 'Allow').click();
  await expect(page.getByRole('radio', { name: /@camille/ })).toBeVisible();
  await button(page, 'Done').click();

  await button(page, /Add a message/).click();
  await page.getByRole('textbox', { name: 'Message' }).fill('Two lattes');
  await expectAccessible(page);
  await button(page, 'Done').click();

  await button(page, 'Confirm').click();
  await expect(text(page, `Balance: ${dollars(robin)}`)).toBeVisible();
  await expectAccessible(page);
  app.backend.world.disturbances.failNext({ operation: 'postTransaction', code: 'LOST_ANSWER' });
  // Presses "Close" and "Send" at the same moment.
  await button(page, 'Send $12.50').evaluate((send: HTMLElement) => {
    document.querySelector<HTMLElement>('[data-testid$="sheetHeader-close"]')?.click();
    send.click();
  });

  await expect(text(page, 'You sent $12.50 to @priya.')).toBeVisible();
  await expect(page.getByTestId('fs-home')).toContainText(dollars(robin - 1250));
  expect([centsOf(app.backend, 'robin'), centsOf(app.backend, 'priya')]).toEqual([
    robin - 1250,
    priya + 1250,
  ]);
});

test('a payment that was never confirmed is not made twice after a restart', async ({ page, app }) => {
  const { disturbances } = app.backend.world;
  const robin = centsOf(app.backend, 'robin');
  async function sendToTheo() {
    await page.getByRole('radio', { name: /@theo/ }).click();
    await button(page, 'Done').click();
    await button(page, 'Confirm').click();
    await button(page, 'Send $5.00').dblclick();
  }

  await openMoney(page, app.backend, 'robin', '/kelmpay/send');
  disturbances.failNext({ operation: 'postTransaction', code: 'LOST_ANSWER' });
  disturbances.failNext({ operation: 'resolveRequest', status: 503 });
  await enterAmount(page, '5');
  await button(page, 'Deny').click();
  await sendToTheo();
  await expect(text(page, /^We couldn’t tell whether this went through/)).toBeVisible();
  await expect(button(page, /Add a message/)).toBeDisabled();
  await expectAccessible(page);

  await page.goto('/kelmsfinancial/kelmpay/send');
  await typeMoneyPassword(page);
  await enterAmount(page, '5');
  await sendToTheo();
  await expect(text(page, 'You sent $5.00 to @theo. This and your earlier try count as one.')).toBeVisible();
  expect(centsOf(app.backend, 'robin')).toBe(robin - 500);
});

test('a guest scrolls to the oldest of many requests, and pays it once', async ({ page, app }) => {
  const { world } = app.backend;
  const robin = centsOf(app.backend, 'robin');
  const parties = { initiator: seededUser(world, 'camille'), addressee: seededUser(world, 'robin') };
  for (let day = 1; day <= 20; day++) {
    startTransfer(world, { ...parties, kind: 'Request', cents: 200, memo: `Coffee ${day}` });
  }
  const scrollTo = (goal: Locator) =>
    expect(async () => {
      await page.mouse.move(195, 400);
      await page.mouse.wheel(0, 2000);
      await expect(goal).toBeInViewport({ timeout: 500 });
    }).toPass();

  await openMoney(page, app.backend);
  await openPendingList(page);
  await expect(text(page, '”Coffee 20”')).toBeVisible();
  world.disturbances.failNext({ operation: 'getPendingTransactions', status: 500 });
  await scrollTo(button(page, 'Try again'));
  await button(page, 'Try again').click();
  await scrollTo(text(page, '”Concert ticket”'));

  await button(page, 'Send').click();
  world.disturbances.failNext({ operation: 'putAcceptRequest', code: 'LOST_ANSWER' });
  await button(page, 'Send $45.00').dblclick();
  await expect(text(page, 'You’ve sent $45.00 to @priya.')).toBeVisible();
  expect(centsOf(app.backend, 'robin')).toBe(robin - 4500);
});

test('a guest asks someone who is no member, and withdraws the request', async ({ page, app }) => {
  await openMoney(page, app.backend, 'robin', '/kelmpay/request');
  await enterAmount(page, '20');
  await button(page, 'Allow').click();
  await page.getByRole('textbox', { name: 'Search people' }).fill('416 555 0199');
  await page.getByRole('radio', { name: '(416) 555-0199' }).click();
  await expectAccessible(page);
  await button(page, 'Done').click();

  await button(page, 'Confirm').click();
  await expect(page.getByText('This recipient is currently not a Kelm Pay member.')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Request $20.00').click();
  await expect(page.getByTestId('fs-home')).toBeVisible();
  expect(app.backend.world.outbox.messages.filter(({ to }) => to === '+14165550199')).toHaveLength(1);

  await openPendingList(page);
  await expect(text(page, 'You sent a request to (416) 555-0199')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Cancel' }).first().click();
  await expectAccessible(page);
  await button(page, 'Yes').click();
  await expect(text(page, 'You cancelled your request to (416) 555-0199')).toBeVisible();
  await expect(text(page, 'You sent a request to (416) 555-0199')).toBeHidden();

  await button(page, /received a request from @priya/).click();
  await button(page, 'Decline').click();
  await button(page, 'Yes').click();
  await expect(text(page, /^You declined this request on/)).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Back').click();
  await expect(text(page, 'You sent a request to @noor')).toBeVisible();
  await expect(button(page, /received a request from @priya/)).toBeHidden();
});

test('one guest splits a bill, another pays her share on her own phone, and is thanked', async ({
  page,
  app,
  browser,
}) => {
  const [robin, camille] = ['robin', 'camille'].map((name) => centsOf(app.backend, name));
  const otherPhone = await browser.newContext();
  await otherPhone.addInitScript(markFirstRunAsDone);
  const camillesPage = await otherPhone.newPage();

  await openMoney(page, app.backend);
  await button(page, /Split bill/).click();
  await button(page, /Total Bill/).click();
  await typeAmount(page, '24.07');
  await expectAccessible(page);
  await button(page, 'Next').click();

  await button(page, 'Allow').click();
  for (const name of ['@camille', '@mei', '@noor', '@owen', '@priya', '@theo', 'Aunt Bea', '@robin']) {
    await page.getByRole('checkbox', { name }).click();
  }
  await expectAccessible(page);
  await button(page, 'Next').click();

  await button(page, 'Distribute Evenly').click();
  await expect(text(page, '$0.00 Remaining')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Share of Robin Ames (Me)' })).toHaveValue('3');
  await expectAccessible(page);
  await button(page, 'Confirm').click();
  await expect(text(page, 'Allocate Amounts')).toBeHidden();
  await expectAccessible(page);

  await button(page, 'Confirm').click();
  await expect(text(page, '$21.07')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Send Requests').click();
  await expect(text(page, 'Your requests were sent.')).toBeVisible();
  const requests = transfersOf(app.backend.world).filter(({ splitBillId }) => splitBillId);
  expect(requests.map(({ cents }) => cents)).toEqual(Array(7).fill(301));

  await openMoney(camillesPage, app.backend, 'camille');
  await openPendingList(camillesPage);
  await expect(text(camillesPage, 'You’ve received a bill split request from @robin')).toBeVisible();
  await button(camillesPage, 'Send').click();
  await expectAccessible(camillesPage);
  await button(camillesPage, 'Send $3.01').click();
  await expect(text(camillesPage, 'You’ve sent $3.01 to @robin.')).toBeVisible();
  await button(camillesPage, 'Back').click();
  await expect(text(camillesPage, dollars(camille - 301))).toBeVisible();

  const link = `/fs/transactionDetails/p2p/${requests[0].id}`;
  await openMoney(page, app.backend, 'robin', link);
  await expect(text(page, '@camille sent you $3.01')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Say thanks!').click();
  await expect(text(page, 'You thanked @camille! 🎉')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByTestId('fs-home')).toContainText(dollars(robin + 301));

  await text(camillesPage, 'Payment sent').click();
  await expect(text(camillesPage, '@robin thanks you for the $3.01! 🎉')).toBeVisible();
  await otherPhone.close();
});
