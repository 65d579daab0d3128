import type { Page } from '@playwright/test';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { startWithStore } from './support/chosenStore.ts';
import { startAt } from './support/clock.ts';
import { expect, expectAccessible, test } from './support/test.ts';

/** Screens that lie beneath the top one have tiles too. */
const tile = (page: Page, id: string) => page.getByTestId(`menu-tile-${id}`).locator('visible=true');
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const goBack = (page: Page) => page.getByTestId('back-button').locator('visible=true').click();

test.afterEach(({ app }) => app.backend.world.reset());

test('leads from the main menu through the sections’ tabs, and back', async ({ page }) => {
  await startWithStore(page);
  await page.goto('/');
  await page.getByTestId('order-widget').click();
  await expect(tile(page, 'hot-drinks')).toContainText('Coffee, espresso and tea');
  await expect(page.getByTestId('adaptable-menu-card').first()).toBeVisible();
  await expectAccessible(page);

  await tile(page, 'doughnuts').click();
  await expect(tab(page, 'Doughnuts')).toHaveAttribute('aria-selected', 'true');
  await expect(tab(page, 'Doughnuts')).toBeInViewport({ ratio: 1 });
  await expect(tile(page, 'maple-dip')).toContainText(/\$1\.79\s*220 Cals/);
  await expectAccessible(page);

  await tab(page, 'Cold drinks').click();
  await expect(tile(page, 'iced-caramel-latte')).toBeVisible();
  await expect(tile(page, 'maple-dip')).toBeHidden();
  await goBack(page);
  await expect(tab(page, 'Full menu')).toBeVisible();
});

test('puts a coffee into the cart, and is back on the one main menu', async ({ page }) => {
  await startWithStore(page);
  await page.goto('/menu');
  await tile(page, 'hot-drinks').click();
  await expect(tile(page, 'latte')).toContainText('$3.99');
  await tile(page, 'latte').click();
  await expect(page.getByTestId('product-main-button')).toContainText('$3.99');
  await page.getByTestId('product-main-button').click();

  await expect(tab(page, 'Full menu')).toBeVisible();
  await expect(page.getByRole('button', { name: /Review order \(1/ })).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'Welcome to' })).toBeVisible();
});

test('has other prices for delivery, and nothing that a courier can’t carry', async ({ page }) => {
  await startWithStore(page, { serviceMode: 'DELIVERY' });
  await page.goto('/menu');
  await tile(page, 'doughnuts').click();
  await expect(tile(page, 'maple-dip')).toContainText('$2.00');
  await expect(tab(page, 'To share')).toHaveCount(0);

  await page.goto('/menu/item-doughnut-dozen');
  await expect(page.getByTestId('menu-item-unavailable-title')).toBeVisible();
  await page.getByTestId('menu-item-unavailable-cta').click();
  await expect(tile(page, 'doughnuts')).toBeVisible();
  await expect(tile(page, 'sharing')).toHaveCount(0);
});

for (const [source, byConnector] of [
  ['the day parts', false],
  ['the tills’ hours', true],
] as const) {
  test(`changes from breakfast to lunch while it is open, by ${source}`, async ({ page, app }) => {
    app.backend.world.flags.switch(LaunchDarklyFlag.ENABLE_MENU_DAY_PART_VIA_CONNECTOR, byConnector);
    await startAt(page, '10:00');
    await startWithStore(page);
    await page.goto('/menu');
    await expect(tile(page, 'breakfast')).toBeVisible();
    await expect(tile(page, 'sandwiches')).toHaveCount(0);

    await page.clock.fastForward('35:00');
    await expect(tile(page, 'sandwiches')).toBeVisible();
    await tile(page, 'breakfast').click();
    await expect(tile(page, 'maple-bacon-muffin')).toContainText('$');

    await page.clock.fastForward('01:00:00');
    await expect(page.getByTestId('menu-item-unavailable-title')).toBeVisible();
    await expect(tab(page, 'Breakfast')).toHaveCount(0);
    await expectAccessible(page);
    await tab(page, 'Sandwiches & wraps').click();
    await expect(tile(page, 'turkey-club')).toBeVisible();
  });
}

test('lets a guest without a store look around, without prices', async ({ page }) => {
  await page.goto('/');
  // A busy machine may bring the flags so late that the app has gone on without them.
  await page.waitForFunction(
    (flag) => JSON.stringify(localStorage).includes(flag),
    LaunchDarklyFlag.ENABLE_STATIC_MENU,
  );
  await page.getByTestId('order-widget').click();
  await expect(page.getByTestId('sticky-store-address-info')).toContainText('Choose a restaurant');
  await tile(page, 'doughnuts').click();
  await expect(tile(page, 'maple-dip')).toHaveText('Maple Dip Doughnut');
  await expectAccessible(page);

  await tile(page, 'maple-dip').click();
  const order = page.getByRole('button', { name: 'Check availability' });
  await expect(order).toBeVisible();
  await expect(page.getByText('$').locator('visible=true')).toHaveCount(0);
  await order.click();
  await expect(order).toBeHidden();
});

test('shows no prices under the path for browsing, also with a store', async ({ page }) => {
  await startWithStore(page);
  await page.goto('/explore-menu');
  await tile(page, 'doughnuts').click();
  await expect(tile(page, 'maple-dip')).toHaveText(/^Maple Dip Doughnut\s*220 Cals$/);
  await goBack(page);
  await expect(tile(page, 'hot-drinks')).toBeVisible();
});

for (const operation of ['AllFeatureIds', 'FeatureMenu', 'GetMenuSections', 'storeMenu']) {
  test(`says so when ${operation} fails, and tries again`, async ({ page, app }) => {
    const { disturbances } = app.backend.world;
    disturbances.failNext({ operation, code: 'INTERNAL_SERVER_ERROR', times: 20 });
    await startWithStore(page);
    await page.goto('/menu');
    await expect(page.getByRole('heading', { name: 'We couldn’t load the menu' })).toBeVisible();
    await expectAccessible(page);

    disturbances.reset();
    disturbances.delay({ operation, ms: 1500 });
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
    await expect(tile(page, 'hot-drinks')).toBeVisible();
  });
}

test('says so when a product can’t be loaded, and tries again', async ({ page, app }) => {
  const { disturbances } = app.backend.world;
  disturbances.failNext({ operation: 'GetPickerAvailability', code: 'INTERNAL_SERVER_ERROR', times: 20 });
  await startWithStore(page);
  await page.goto('/menu/picker-latte');
  await expect(page.getByRole('heading', { name: 'We couldn’t load this item' })).toBeVisible();
  await expectAccessible(page);
  disturbances.reset();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('product-main-button')).toContainText('$3.99');
});
