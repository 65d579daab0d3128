import type { Page } from '@playwright/test';
import { claimAtTill, scanAtTill } from '../../backend/api/loyalty/counter.ts';
import { removeMethod } from '../../backend/api/payments/wallet.ts';
import { startWithStore } from './support/chosenStore.ts';
import { button, text } from './support/find.ts';
import { offerWallets } from './support/payments.ts';
import { readCode } from './support/scanner.ts';
import { signIn, startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const rewardsTab = (page: Page) => page.getByTestId('tab-Kelm_Rewards');
const brightness = (page: Page) => page.evaluate(() => document.documentElement.dataset.brightness);
const qrCode = (page: Page) => readCode(page.getByTestId('loyalty-qr-code').last(), 'QRCode');
const openScanTab = (page: Page) => page.getByTestId('scan-tab').click();

async function leaveAndReturn(page: Page) {
  await page.getByTestId('home-tab').click();
  await expect.poll(() => brightness(page)).toBe('0.5');
  await openScanTab(page);
}

// The barcode's bars are finer than a point.
test.use({ deviceScaleFactor: 2 });
test.beforeEach(({ page }) => startWithStore(page));

test('collects points at the till, and then pays with the same code', async ({ page, app }) => {
  const { world } = app.backend;
  const robin = await signIn(page, app.backend);
  const { barcode, points } = robin.loyaltyCard;
  await openScanTab(page);
  await expect(page.getByRole('heading', { name: 'Scan for points' })).toBeVisible();
  await expect.poll(() => qrCode(page)).toBe(`${barcode}|SR|`);
  expect(await brightness(page)).toBe('1');
  const toggle = page.getByRole('switch', { name: 'Scan and pay' });
  await expect(toggle).toBeVisible();
  await expectAccessible(page);

  scanAtTill(world, await qrCode(page), 450);
  const newPoints = (points + 45).toLocaleString('en');
  await page.getByTestId('home-tab').click();
  await expect(page.getByTestId('home-points')).toHaveText(newPoints);
  await openScanTab(page);
  await expect(rewardsTab(page)).toContainText(`${newPoints} points`);

  world.disturbances.failNext({ operation: 'SetLoyaltyScanAndPay' });
  await toggle.click();
  await expect(text(page, /couldn’t confirm the change/)).toBeVisible();
  await expect(toggle).not.toBeChecked();
  await toggle.click();
  const paying = (method: string) => `${barcode}|SR|$U${robin.id}|P${method}|D`;
  await expect(page.getByRole('heading', { name: 'Scan to earn and pay' })).toBeVisible();
  await expect.poll(() => qrCode(page)).toContain(paying('robin-visa'));

  // The card is deleted on another phone.
  removeMethod(robin, 'robin-visa');
  await leaveAndReturn(page);
  await expect(text(page, 'Choose what your code pays with.')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('payment-method-option').filter({ hasText: 'KelmCard' }).click();
  await expect(text(page, 'Your code now pays with this method')).toBeVisible();
  await expect.poll(() => qrCode(page)).toContain(paying('robin-kelm-card'));
  scanAtTill(world, await qrCode(page), 450);
  await leaveAndReturn(page);
  await expect(page.getByTestId('tab-Kelm_Card')).toContainText('$20.50');
});

test('shows the code while the servers are slow, and without a connection', async ({
  page,
  context,
  app,
}) => {
  const { barcode } = (await signIn(page, app.backend)).loyaltyCard;
  await openScanTab(page);
  await expect(page.getByTestId('scan-and-pay-layout')).toBeVisible();
  await expect.poll(() => qrCode(page)).toBe(`${barcode}|SR|`);

  await context.setOffline(true);
  await expect(text(page, /You’re offline/)).toBeVisible();
  await expect(page.getByText('Network Unavailable')).toBeAttached();
  await expect(page.getByTestId('kelm-rewards-loyalty')).toBeAttached();
  await expect(page.getByTestId(/^(scan-and-pay-layout|rewards-management)$/)).toHaveCount(0);
  await expect(page.getByTestId('loyalty-qr-code')).toHaveCount(2);
  await expect.poll(() => qrCode(page)).toBe(`${barcode}|SR|`);
  await context.setOffline(false);

  await page.route(`${app.backend.addresses.main}/**`, () => undefined);
  await page.goto('/scan');
  await expect.poll(() => qrCode(page)).toBe(`${barcode}|SR|`);
  await expect(page.getByTestId('tab-Kelm_Card')).not.toContainText('$');
});

test('shows the code, and why, on a small phone at home when the connection is lost before the first scan', async ({
  page,
  context,
  app,
}) => {
  const fetched = page.waitForEvent('requestfinished', (request) => /\/QrCodeDrawing-/.test(request.url()));
  const { barcode } = (await signIn(page, app.backend)).loyaltyCard;
  await expect(page.getByTestId('home-points')).toBeVisible();
  await fetched;
  await page.setViewportSize({ width: 320, height: 568 });
  await context.setOffline(true);
  await expect(text(page, /You’re offline/)).toBeInViewport({ ratio: 1 });
  await expect(page.getByTestId('loyalty-qr-code')).toBeInViewport({ ratio: 0.99 });
  await expect.poll(() => qrCode(page)).toBe(`${barcode}|SR|`);
});

test('says that a card of another country doesn’t work here', async ({ page, app }) => {
  await signIn(page, app.backend, 'jordan@example.com');
  await openScanTab(page);
  await expect(page.getByTestId('rewards-unavailable')).toContainText('United States');
  await expect(page.getByTestId('loyalty-qr-code')).toHaveCount(0);
  await expectAccessible(page);
});

test('reloads the KelmCard and pays with its barcode', async ({ page, app }) => {
  const robin = await signIn(page, app.backend);
  await openScanTab(page);
  const tab = page.getByTestId('tab-Kelm_Card');
  await expect(tab).toContainText('$25.00');
  await tab.click();
  await text(page, /^\$25$/).click();
  await expectAccessible(page);
  await page.getByTestId('scan-reload-kelm-card').dblclick();
  await expect(text(page, 'Your KelmCard now holds $50.00')).toBeVisible();
  await expect(page.getByTestId('balance')).toHaveText('$50.00');

  expect(await brightness(page)).toBe('1');
  scanAtTill(app.backend.world, await readCode(page.getByTestId('kelm-card-barcode'), 'PDF417'), 300);
  expect(robin.wallet.kelmCards[0].balance).toBe(4700);
});

test('reloads with the phone’s wallet only when the guest pays there', async ({ page, app }) => {
  await offerWallets(page, ['apple']);
  const robin = await startSignedIn(page, app.backend);
  await page.goto('/scan?tab=1');
  await expect(page.getByTestId('payment-methods-container')).toContainText('Apple Pay');
  for (const choice of ['Close', 'Pay']) {
    await page.getByTestId('scan-reload-kelm-card').click();
    await page.getByRole('dialog', { name: 'Apple Pay' }).getByRole('button', { name: choice }).click();
  }
  await expect(page.getByTestId('balance')).toHaveText('$35.00');
  expect(robin.wallet.kelmCards[0].balance).toBe(3500);
});

test('redeems a reward and an offer with a short code, across a restart', async ({ page, context, app }) => {
  const { world } = app.backend;
  const { loyaltyCard } = await signIn(page, app.backend);
  const { points } = loyaltyCard;
  await openScanTab(page);
  await button(page, 'Redeem at the counter').click();
  await expect(page.getByTestId('counter-choices')).toContainText('Your birthday doughnutFree');
  await button(page, 'Add Doughnuts and cookies').click();
  await button(page, 'Add 10% off $15 or more').click();
  const list = page.getByTestId('counter-list');
  // Only for screen readers: a toast would lie over the button that gets the code.
  await expect(page.getByRole('alert')).toHaveText('Added to your list');
  expect(await page.getByTestId('toast').count()).toBe(0);
  await expect(list).toContainText('10% off');
  await expectAccessible(page);

  await page.goto('/redeem');
  await expect(list).toContainText(/Doughnuts and cookies.*10% off/);
  await expect(page.getByTestId('counter-points')).toBeVisible();
  world.disturbances.failNext({ operation: 'CreateOrderSelectionByType' });
  await button(page, 'Get my code').click();
  await expect(text(page, /Your list is kept/)).toBeVisible();
  await button(page, 'Get my code').click();
  const code = page.getByTestId('short-code');
  await expect(code).toBeVisible();
  world.clock.advance(6 * 60_000);
  await expect(text(page, /Your code has expired/)).toBeVisible();

  await button(page, 'Get my code').click();
  await button(page, 'Change my list').click();
  await button(page, 'Keep my code').click();
  await expect(page.getByRole('timer')).toContainText('Good for');
  await expectAccessible(page);

  // The sheet that covers the screen without a connection shows the code, too.
  const digits = await code.innerText();
  await context.setOffline(true);
  await expect(code).toHaveText([digits, digits]);
  await expectAccessible(page);
  await context.setOffline(false);
  await page.getByText('Dismiss', { exact: true }).click();
  claimAtTill(world, digits);
  await expect(page.getByTestId('short-code-confirmation-modal')).toContainText('Enjoy!');
  await expect(page.getByTestId('counter-points')).toContainText(
    `${(points - 300).toLocaleString('en')} points`,
  );
  await expectAccessible(page);
  await button(page, 'Back home').click();
  await expect(page.getByRole('heading', { name: 'Robin' })).toBeVisible();
});

test('registers a plastic card', async ({ page, app }) => {
  const { points } = (await signIn(page, app.backend)).loyaltyCard;
  await openScanTab(page);
  await button(page, 'Register a plastic card').click();
  await expect(page.getByTestId('loyalty-card-number')).toBeVisible();
  await button(page, 'Register a plastic card').locator('visible=true').click();
  const field = page.getByRole('textbox', { name: 'Card number' });
  await field.fill('473000000099');
  await button(page, 'Register card').click();
  await expect(text(page, /don’t know this number/)).toBeVisible();
  await expect(field).toHaveValue('4730-0000-0099');
  await expectAccessible(page);
  await field.fill('473000000015');
  await button(page, 'Register card').click();
  await expect(page.getByTestId('points-balance')).toContainText((points + 350).toLocaleString('en'));
});

test('asks a guest whose session was ended elsewhere to sign in, and leaves them a way home', async ({
  page,
  app,
}) => {
  const { host } = app.backend.world.userPools;
  const { details } = await signIn(page, app.backend);
  await expect(page.getByText(/^Good \w+, Robin/)).toBeVisible();
  host.signOut(host.find(details.email)!);
  await openScanTab(page);
  await expect(page.getByRole('heading', { name: 'Join or sign in' })).toBeVisible();
  await button(page, /close|back/i)
    .first()
    .click();
  await expect(page.getByTestId('home-tab')).toHaveAttribute('aria-selected', 'true');
});
