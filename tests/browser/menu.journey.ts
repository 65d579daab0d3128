import type { Page } from '@playwright/test';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { startWithStore } from './support/chosenStore.ts';
import { startAt } from './support/clock.ts';
import { readStoredCart } from './support/coffee.ts';
import { goBack, tab } from './support/find.ts';
import { startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

/** Only visible tiles, because covered screens stay in the page. */
const tile = (page: Page, id: string) => page.getByTestId(`menu-tile-${id}`).locator('visible=true');

test('leads from the main menu through the sections’ tabs, and back', async ({ page }) => {
  await startWithStore(page);
  await page.goto('/');
  await page.getByTestId('order-tile-icon-ca').click();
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

test('shows a section within a section under a heading, or on a page of its own', async ({ page }) => {
  await startWithStore(page);
  await page.goto('/menu');
  await tile(page, 'bakery').click();
  await expect(page.getByRole('heading', { name: 'Pastries & cookies' })).toBeVisible();
  await expect(tile(page, 'butter-croissant')).toContainText('$');
  await expect(tile(page, 'pastries')).toHaveCount(0);
  await expectAccessible(page);

  await tab(page, 'Cold drinks').click();
  await tile(page, 'bottles').click();
  await expect(tile(page, 'orange-juice')).toContainText('$2.79');
  await expectAccessible(page);
  await goBack(page);
  await expect(tab(page, 'Cold drinks')).toHaveAttribute('aria-selected', 'true');
  await expect(tile(page, 'bottles')).toBeVisible();
});

test('gives a product at the top of the catering menu a tab with its one tile', async ({ page }) => {
  await startWithStore(page, { serviceMode: 'CATERING_PICKUP' });
  await page.goto('/menu');
  await tile(page, 'bakery').click();
  await page.getByRole('tab').last().click();
  await expect(tile(page, 'coffee-carafe')).toContainText('$');
  await expectAccessible(page);
  await tile(page, 'coffee-carafe').click();
  await expect(page.getByTestId('product-main-button')).toBeVisible();
});

test('sells what a combo’s slot has no room for as a line of its own', async ({ page }) => {
  // No page lets a guest overfill a slot. An editor can, by its default amounts.
  await page.route(/\/v1\/graphql\//, async (route) => {
    const response = await route.fetch();
    const body = await response.text();
    await route.fulfill({ response, body: body.replaceAll('"defaultAmount":1', '"defaultAmount":3') });
  });
  await startWithStore(page);
  await page.goto('/menu/combo-coffee-break');
  await expect(page.getByTestId('product-main-button')).toHaveText('Add to cart • $6.67');
  await page.getByTestId('product-main-button').click();

  await expect(tab(page, 'Full menu')).toBeVisible();
  await expect
    .poll(() => readStoredCart(page))
    .toMatchObject([
      {
        _id: 'coffee-break',
        price: 329,
        children: [{}, { children: [{ _id: 'honey-glazed', quantity: 1 }] }],
      },
      { _id: 'honey-glazed', quantity: 2, price: 338 },
    ]);
  await page.unrouteAll({ behavior: 'ignoreErrors' });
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

test('changes to delivery: other prices, and nothing that a courier can’t carry', async ({ page, app }) => {
  await startWithStore(page);
  await startSignedIn(page, app.backend);
  await page.goto('/menu');
  await tile(page, 'doughnuts').click();
  await expect(tile(page, 'maple-dip')).toContainText('$1.79');
  await expect(tab(page, 'To share')).toHaveCount(1);

  await page.getByTestId('sticky-store-address-info').locator('visible=true').click();
  await page.getByRole('radio', { name: 'Delivery' }).click();
  await page.getByText('25 Portland Street').click();
  await page.getByTestId('select-delivery-address').click();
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
  await page.goto('/menu');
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
