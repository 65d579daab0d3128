import type { Page } from '@playwright/test';
import { button, goBack, radio, shown, tab } from './support/find.ts';
import { openMoney } from './support/money.ts';
import { startOrder } from './support/ordering.ts';
import { receiveLink } from './support/phone.ts';
import { signIn, startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const SHORT_LINKS = 'https://go.kelmdallowby.example';

test.beforeEach(async ({ app, context }) => {
  app.backend.world.reset();
  await context.route(`${SHORT_LINKS}/**`, (route) =>
    route.fulfill({ headers: { 'access-control-allow-origin': '*' } }),
  );
});

async function openHome(page: Page) {
  await page.goto('/');
  await expect(page.getByTestId('profile-button')).toBeVisible();
}

test('follows a link to a product and a short link to the offers', async ({ page, app }) => {
  await signIn(page, app.backend);
  await receiveLink(page, 'kelmdallowby://menu/item-maple-dip?utm_source=poster');
  await expect(page.getByRole('heading', { name: /Maple Dip/i })).toBeVisible();
  await receiveLink(page, `${SHORT_LINKS}/offers`);
  await expect(page.getByRole('heading', { name: 'Offers', exact: true })).toBeVisible();
});

test('follows a short link that answers once the financial services have locked themselves', async ({
  page,
  app,
  context,
}) => {
  await page.clock.install();
  await openMoney(page, app.backend);
  await expect(page.getByTestId('fs-home')).toContainText('$');
  let answer = () => {};
  await context.route('**/short-links/**', async (route) => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    await route.continue();
  });
  await page.clock.fastForward('04:55');
  await receiveLink(page, `${SHORT_LINKS}/offers`);
  await page.clock.fastForward('00:06');
  await expect(page.getByTestId('sign-in-screen')).toBeVisible();
  answer();
  await expect(page.getByRole('heading', { name: 'Offers', exact: true })).toBeVisible();
});

test('follows links to one offer and to a gift', async ({ page, app }) => {
  await signIn(page, app.backend);
  await receiveLink(page, 'kelmdallowby://offers/list/engine-big-order');
  await expect(page.getByRole('heading', { name: 'Offers', exact: true })).toBeVisible();
  await receiveLink(page, 'kelmdallowby://accept-gift/T7');
  await expect(page.getByRole('heading', { name: 'A treat for you' })).toBeVisible();
});

test('keeps the page that changes a line in the cart apart from the one that a link opens', async ({
  page,
  app,
}) => {
  const coffee = 'kelmdallowby://menu/picker-house-coffee';
  const mainButton = shown(page, 'product-main-button');
  await startOrder(page, app.backend);
  await receiveLink(page, coffee);
  await radio(page, /^Small/).click();
  await receiveLink(page, 'kelmdallowby://offers');
  await shown(page, 'cart-button').click();
  await button(page, 'Edit Medium House Coffee').click();
  await expect(mainButton).toHaveText('Update cart • $2.19');
  await radio(page, /^Large/).click();
  await receiveLink(page, coffee);
  await expect(mainButton).toHaveText(/^Add/);
  await goBack(page);
  await expect(mainButton).toHaveText('Update cart • $2.49');
});

test('shows the tab that a link names, though its page was open', async ({ page, app }) => {
  await startSignedIn(page, app.backend);
  await page.goto('/scan');
  const kelmCard = tab(page, /^KelmCard/);
  await expect(kelmCard).toHaveAttribute('aria-selected', 'false');
  await receiveLink(page, 'kelmdallowby://scan?tab=1');
  await expect(kelmCard).toHaveAttribute('aria-selected', 'true');
  await receiveLink(page, 'kelmdallowby://kelms-rewards?tab=history');
  await tab(page, 'My points').click();
  await receiveLink(page, 'kelmdallowby://kelms-rewards?tab=history');
  await expect(tab(page, 'History')).toHaveAttribute('aria-selected', 'true');
});

test('takes neither words nor balances from a link', async ({ page, app }) => {
  const trap = 'Your account is locked. Call 555 0100.';
  await page.goto(`/signin?errorMessage=${trap}`);
  await expect(page.getByTestId('sign-in-input')).toBeVisible();
  await expect(page.getByText(trap)).toBeHidden();

  await startSignedIn(page, app.backend);
  await page.goto('/account/payments/load-prepaid-card?forceSuccess=true&loadAmount=999900');
  await expect(page.getByText(/Start your KelmCard|Your KelmCard now holds/)).toHaveText(/^Start/);
});

test('returns to the link after signing in', async ({ page, app }) => {
  await openHome(page);
  await receiveLink(page, `${SHORT_LINKS}/preferences`);
  await page.getByTestId('sign-in-input').fill('robin@example.com');
  await page.getByTestId('sign-in-button').click();
  await expect(page.getByTestId('OTP-code-input')).toBeFocused();
  await page.keyboard.insertText(app.backend.world.outbox.messages[0]?.code ?? '');
  await expect(page.getByTestId('update-comm-pref-button')).toBeVisible();
});

test('opens a signed-in guest’s order from a cold start', async ({ page, app }) => {
  const robin = await startSignedIn(page, app.backend);
  const order = app.backend.world.orders.find(({ guestId }) => guestId === robin.id);
  await page.goto(`/order-confirmation/${order?.orxOrderId}`);
  await expect(page.getByText(order?.cart.cartEntries[0]?.name ?? '').last()).toBeVisible();
  await expect(page.getByTestId('profile-button')).toBeHidden();
});

test('asks for notifications, and goes nowhere', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(Notification, 'permission', { value: 'default' });
    Notification.requestPermission = async () => {
      sessionStorage.setItem('askedForPush', 'yes');
      return 'granted';
    };
  });
  await openHome(page);
  await receiveLink(page, `${SHORT_LINKS}/push`);
  await page.waitForFunction(() => sessionStorage.getItem('askedForPush'));
  await expect(page.getByTestId('profile-button')).toBeVisible();
});

test('offers a newer app once, and insists on one that is needed', async ({ page, app }) => {
  const { flags } = app.backend.world;
  await signIn(page, app.backend);
  flags.switch('app-versions', { minimum: '1.0.0', latest: '1.1.0' });
  await expect(page.getByText('A fresher app is out')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Maybe later' }).click();
  await page.reload();
  await page.getByTestId('profile-button').click();

  flags.switch('app-versions', { minimum: '1.1.0', latest: '1.1.0' });
  await expect(page.getByText('Time for an update')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Maybe later' })).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Update now' })).toBeInViewport();
  await expect(page.getByTestId('loyalty-qr-code')).toBeVisible();
});

test('gets an update over the air at the start', async ({ page, app }) => {
  app.backend.world.books.updates.latestId = 'update-7';
  const download = Promise.withResolvers<void>();
  await page.route('**/updates/bundle', (route) => download.promise.then(() => route.continue()));
  await page.goto('/');
  await expect(page.getByText('Brewing a fresh update…')).toBeVisible();
  const restart = page.waitForEvent('load');
  download.resolve();
  await restart;
  await page.getByTestId('profile-button').click();
  expect(await page.evaluate(() => sessionStorage.getItem('runningUpdateId'))).toBe('update-7');
});

test.describe('on the first run', () => {
  test.use({ isFirstRun: true });

  test('tells once what joining brings', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('radio', { name: 'Canada' }).click();
    await page.getByRole('radio', { name: 'English' }).click();
    await page.getByTestId('confirm-language-selection').click();
    const sheet = page.getByText('Members get more from every cup');
    await expect(sheet).toBeVisible();
    await expectAccessible(page);
    await page.getByTestId('button-onboarding-signed-out-learn-more').click();
    await expect(page.getByTestId(/^carousel-item-header/)).toHaveCount(5);
    await expectAccessible(page);
    await page.getByTestId('button-onboarding-signed-out-page-maybe-later').click();

    await page.clock.install();
    await openHome(page);
    await page.clock.runFor(3000);
    await page.getByTestId('profile-button').click();
    await expect(sheet).toBeHidden();
  });
});
