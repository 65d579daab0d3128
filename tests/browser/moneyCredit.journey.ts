import type { Page } from '@playwright/test';
import { LINKING_MS } from '../../backend/financial/bank-link/bankLinkFlow.ts';
import { bankOf } from '../../backend/financial/frame/bank.ts';
import { MONEY_GUESTS } from '../../backend/financial/members/seededGuests.ts';
import type { Backend } from '../../backend/start.ts';
import { findGuestByEmail } from '../../backend/world/guests.ts';
import { dollars, openMoney, typeMoneyPassword } from './support/money.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();
const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true }).first();
const partnerPage = (page: Page) => page.locator('iframe').filter({ visible: true }).contentFrame();
const balanceOf = ({ world }: Backend, accountId: string) => bankOf(world).ledger.balanceOf(accountId);

/** Waits for a screen by its words, and checks it. */
async function see(page: Page, words: string | RegExp) {
  await expect(text(page, words)).toBeVisible();
  await expectAccessible(page);
}

test.beforeEach(({ app }) => app.backend.world.reset());

test('reads the card’s history, reveals the card, pays it and redeems points', async ({
  page,
  app: { backend },
}) => {
  const [owed, held] = [-balanceOf(backend, 'robin-credit'), balanceOf(backend, 'robin-everyday')];
  const balance = page.getByTestId('credit-current-balance');
  findGuestByEmail(backend.world, MONEY_GUESTS.robin)!.loyaltyCard.points = 1240;
  await openMoney(page, backend);
  await button(page, /^Kelms Credit Card/).click();
  await expect(balance).toHaveText(dollars(owed));
  await see(page, 'Pending (2)');

  await button(page, /^Pending/).click();
  await button(page, /Kelm Dallowby.*\$4\.29/).click();
  await see(page, 'You earn 15 points for every $1 in this category.');
  await button(page, 'Back').click();

  const history = page.getByTestId('credit-transactions');
  await expect(async () => {
    await history.evaluate((list) => list.scrollBy(0, 2000));
    await expect(text(page, 'That’s all of your transactions.')).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [100] });

  await page.getByRole('tab', { name: 'Details' }).click();
  await see(page, '20.99%');
  await button(page, 'Reveal card details').click();
  await typeMoneyPassword(page);
  await expect(button(page, 'Reveal card details')).toBeHidden();
  await page.getByRole('tab', { name: 'Overview' }).click();
  await page.getByRole('tab', { name: 'Details' }).click();
  await expect(button(page, 'Reveal card details')).toBeVisible();
  await page.getByRole('tab', { name: 'Overview' }).click();

  await button(page, 'Make a payment').click();
  await page.getByRole('radio', { name: 'Custom amount' }).click();
  await page.getByLabel('Amount in dollars').fill('19.99');
  await see(page, 'Review Payment of $19.99');
  await button(page, 'Review Payment of $19.99').click();
  await see(page, 'Pay $19.99');
  await page.request.post(`${backend.addresses.services}/control/failure`, {
    data: { server: 'financial', operation: 'postDepositToCredit', code: 'LOST_ANSWER' },
  });
  await button(page, 'Pay $19.99').click();
  await expect(text(page, 'Payment received. You’re all set!')).toBeVisible();
  await expect(balance).toHaveText(dollars(owed - 1999));
  expect(balanceOf(backend, 'robin-everyday')).toBe(held - 1999);

  await button(page, 'Back').click();
  await expect(text(page, '1,240 points')).toBeVisible();
  await button(page, /^Redeem$/).click();
  await see(page, 'Available points');
  await button(page, 'Redeem as statement credit').click();
  await page.getByRole('radio', { name: /^\$10/ }).click();
  await see(page, 'Credit amount');
  await button(page, 'Review statement credit').click();
  await see(page, 'Points left afterwards');
  await button(page, 'Redeem for $10.00').click();
  await expect(text(page, '$10.00 has been credited to your card.')).toBeVisible();
  await expect(text(page, /^240 points/)).toBeVisible();
  await button(page, /^Kelms Credit Card/).click();
  await expect(balance).toHaveText(dollars(owed - 2999));
});

test('opens a statement from a link, replaces a stolen card and activates the new one', async ({
  page,
  app: { backend },
}) => {
  await openMoney(page, backend, 'robin', '/credit-card/statement');
  await see(page, /^\w+ 20\d\d$/);
  await button(page, /^\w+ 20\d\d$/).click();
  await expect(page.getByTestId('pdf-view').locator('canvas').first()).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Back').click();
  await expect(text(page, 'Recent statements')).toBeVisible();
  await button(page, 'Back').click();

  await button(page, 'Settings').click();
  await see(page, 'Reset your PIN');
  await button(page, /^Replace your card/).click();
  await page.getByRole('radio', { name: 'It was stolen' }).click();
  await see(page, 'What happened to your card?');
  await button(page, 'Next').click();
  await partnerPage(page).getByLabel('New PIN').fill('4826');
  await partnerPage(page).getByLabel('Confirm PIN').fill('4826');
  await see(page, 'Step 2 of 3');
  await partnerPage(page).getByRole('button', { name: 'Save PIN' }).click();
  await see(page, /Portland Street/);
  await button(page, 'Deactivate and replace card').click();
  await see(page, 'Your new card is on its way');
  await button(page, 'Done').click();

  await button(page, 'I’ve received my card').click();
  const mailed = bankOf(backend.world).cards.findLast(({ accountId }) => accountId === 'robin-credit')!;
  await partnerPage(page).getByLabel('Last 4 digits').fill(mailed.last4);
  await see(page, 'Activate credit card');
  await partnerPage(page).getByRole('button', { name: 'Activate card' }).click();
  await expect(text(page, 'Your card has been activated.')).toBeVisible();
  await expect(text(page, 'Manage your card')).toBeVisible();
  await expect(button(page, 'I’ve received my card')).toBeHidden();
  await button(page, 'Back').click();
  await expect(page.getByTestId('credit-current-balance')).toBeVisible();
  await expect(page.getByTestId('activate-card-action')).toBeHidden();
});

test('links a bank and raises a secured card’s limit', async ({ page, app: { backend } }) => {
  await page.clock.install();
  await openMoney(page, backend, 'sasha', '/credit-card/settings');
  await button(page, /^Increase your credit limit/).click();
  await page.getByLabel('Credit limit', { exact: true }).fill('750');
  await see(page, 'Link a bank account');
  await button(page, 'Link a bank account').click();
  await see(page, 'Connect to your bank');
  await button(page, 'Next').click();

  await partnerPage(page).getByRole('button', { name: 'Connect account' }).click();
  await see(page, 'We’re checking with your bank');
  backend.world.clock.advance(LINKING_MS);
  await page.clock.fastForward(20_000);
  await expect(text(page, 'Your bank account is linked.')).toBeVisible();
  await expect(text(page, 'Tamarack Bank')).toBeVisible();

  await button(page, 'Review increase').click();
  await see(page, 'Transfer $250');
  await button(page, 'Transfer $250').click();
  await see(page, 'Your increase is in progress');
  await button(page, 'Got it').click();
  await button(page, /^Increase your credit limit/).click();
  await expect(text(page, 'Your increase is in progress')).toBeVisible();
});
