import { enterMoney, typeMoneyPassword } from './support/money.ts';
import { expect, expectAccessible, test } from './support/test.ts';

test.beforeEach(({ app }) => app.backend.world.reset());

test('a guest sees the balances, reads an agreement, saves it and returns to the coffee shop', async ({
  page,
  app,
}) => {
  const home = page.getByTestId('fs-home');
  const back = () => page.getByRole('button', { name: 'Back' }).click();
  await enterMoney(page, app.backend, 'robin');
  await typeMoneyPassword(page);
  await expect(home.getByRole('button', { name: /Kelms Everyday Account.*\$[\d,]+\.\d\d/ })).toBeVisible();
  await expectAccessible(page);

  await home.getByRole('button', { name: 'Profile and settings' }).click();
  await page.getByRole('button', { name: 'Documents' }).click();
  await page.getByRole('button', { name: 'Account agreement' }).click();
  await expect(page.getByRole('img', { name: /Account Agreement.*Sample text/ })).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Share' }).click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Save' }).click();
  expect((await download).suggestedFilename()).toBe('Account_Agreement.pdf');

  await back();
  await expect(page.getByTestId('documents-screen')).toBeVisible();
  await back();
  app.backend.world.disturbances.failNext({ server: 'financial', operation: 'getAccountsNoFilter' });
  await back();
  const warning = home.getByText('We couldn’t update your balances.');
  await expect(warning).toBeVisible();
  await home.getByText('Try again').click();
  await expect(warning).toBeHidden();

  await home.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('heading', { name: 'Robin' })).toBeVisible();
});
