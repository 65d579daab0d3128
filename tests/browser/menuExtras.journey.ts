import { randomUUID } from 'node:crypto';
import type { Page } from '@playwright/test';
import type { Backend } from '../../backend/start.ts';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { startWithStore } from './support/chosenStore.ts';
import { readStoredCart } from './support/coffee.ts';
import { button, shown, tab } from './support/find.ts';
import { orderFrom, shareLocation } from './support/locator.ts';
import { placeOrder } from './support/ordering.ts';
import { startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const FAVORITE_FAILED = /We couldn’t update your favou?rites/;

const card = (page: Page, name: string) => shown(page, 'recent-order-card').filter({ hasText: name }).first();
const cartIds = async (page: Page) => (await readStoredCart(page)).map(({ _id }) => _id);

async function expectCardsAccessible(page: Page) {
  await expect(shown(page, 'add-to-cart').first()).toBeVisible();
  await expect(shown(page, 'product-skeleton')).toHaveCount(0);
  await expectAccessible(page);
}

/** Copies Robin's oldest order until there are `count` orders. */
function lengthenHistory({ world }: Backend, count: number) {
  const oldest = world.orders.at(-1);
  while (oldest && world.orders.length < count) world.orders.push({ ...oldest, orxOrderId: randomUUID() });
}

test.describe('recent orders', () => {
  test('come five to a page, and each press adds an item once more', async ({ page, app }) => {
    lengthenHistory(app.backend, 7);
    await startWithStore(page);
    await startSignedIn(page, app.backend);
    await page.goto('/menu');
    await tab(page, 'Recent').click();
    await expect(shown(page, 'recent-order')).toHaveCount(5);
    await expect(card(page, 'Latte')).toContainText(/oat/i);
    await expectCardsAccessible(page);

    app.backend.world.disturbances.failNext({ operation: 'GetUserOrders', code: 'INTERNAL_SERVER_ERROR' });
    await page.getByTestId('load-more-button').click();
    await expect(page.getByText('We couldn’t load more orders')).toBeVisible();
    await expect(shown(page, 'recent-order')).toHaveCount(5);
    await page.getByTestId('load-more-button').click();
    await expect(shown(page, 'recent-order')).toHaveCount(7);
    await expect(page.getByTestId('load-more-button')).toBeHidden();

    for (const count of [1, 2]) {
      await card(page, 'Latte').getByTestId('add-to-cart').click();
      await expect(page.getByRole('button', { name: `Review order (${count}` })).toBeVisible();
    }
    expect(await cartIds(page)).toEqual(['latte-medium', 'latte-medium']);
  });

  test('keep an item while the guest picks a store, and add it at that store’s price', async ({
    page,
    app,
  }) => {
    await shareLocation(page);
    await startSignedIn(page, app.backend);
    await page.goto('/recentitems');
    await card(page, 'Latte').getByTestId('add-to-cart').click();
    await orderFrom(page, '602 King Street West');
    await page.getByTestId('pickupmode-take-out').click();

    await expect(tab(page, 'Recent')).toHaveAttribute('aria-selected', 'true');
    await expect.poll(() => cartIds(page)).toEqual(['latte-medium']);
    await card(page, 'Latte').getByTestId('add-to-cart').click();
    await expect.poll(() => cartIds(page)).toHaveLength(2);
    const prices = (await readStoredCart(page)).map((line) =>
      JSON.stringify(line).match(/"price":[1-9]\d*/g),
    );
    expect(prices[0]).toEqual(prices[1]);
  });

  test('begin with the order just placed, and give its combo back as it was chosen', async ({
    page,
    app,
  }) => {
    await startWithStore(page);
    await startSignedIn(page, app.backend);
    await page.goto('/menu/combo-coffee-break');
    await page.getByTestId('order-summary').getByTestId('next-icon').nth(1).click();
    await page.getByRole('radio', { name: /Apple Fritter/ }).click();
    await page.getByTestId('product-main-button').click();
    await button(page, 'Add to cart • $3.69').click();
    await placeOrder(page, app.backend);
    // Waits until the store has the order. Before that, opening the app again would lead to the order's page.
    await expect.poll(() => readStoredCart(page)).toEqual([]);
    await expect(page.getByText(/will be ready soon/)).toBeVisible();

    await page.goto('/recentitems');
    await expect(shown(page, 'recent-order').first()).toContainText(/Coffee Break.*Apple Fritter/);
    await card(page, 'Coffee Break').getByTestId('add-to-cart').click();
    await expect
      .poll(() => readStoredCart(page))
      .toMatchObject([
        {
          _id: 'coffee-break',
          price: 329,
          children: [{}, { children: [{ _id: 'apple-fritter', price: 40 }] }],
        },
      ]);
  });

  test('lead a guest who has none to the full menu', async ({ page, app }) => {
    await startWithStore(page);
    await startSignedIn(page, app.backend, 'camille@example.com');
    await page.goto('/recentitems');
    await expect(page.getByTestId('text-no-recent-items')).toBeVisible();
    await expectAccessible(page);
    await page.getByText('Order now').locator('visible=true').click();
    await expect(shown(page, 'menu-tile-hot-drinks')).toBeVisible();
  });

  test('ask a signed-out guest to sign in', async ({ page }) => {
    await page.goto('/recentitems');
    await expect(page.getByRole('heading', { name: 'Sign in to see your recent orders' })).toBeVisible();
    await expectAccessible(page);
    await tab(page, 'Favourites').click();
    await expect(page.getByRole('heading', { name: 'Sign in to see your favourites' })).toBeVisible();
  });
});

test.describe('favourites', () => {
  test.beforeEach(async ({ page, app }) => {
    await startWithStore(page);
    await startSignedIn(page, app.backend);
  });

  test('are saved from a past order, changed, and ordered again', async ({ page, app }) => {
    await page.goto('/recentitems');
    await shown(page, 'favorite-order-button').first().click();
    // The dialog puts the focus into the field once it has opened, which takes the message away.
    await expect(async () => {
      await page.getByTestId('save-favorite-order-button').click();
      await expect(page.getByText('Give your favourite a name.')).toBeVisible({ timeout: 1000 });
    }).toPass();
    await expectAccessible(page);
    await page.getByTestId('save-favorite-order-name').fill('Monday');
    app.backend.world.disturbances.failNext({ operation: 'CreateFavorite', code: 'INTERNAL_SERVER_ERROR' });
    await page.getByTestId('save-favorite-order-button').click();
    await expect(page.getByText(FAVORITE_FAILED)).toBeVisible();
    await expect(page.getByTestId('save-favorite-order-name')).toHaveValue('Monday');
    await page.getByTestId('save-favorite-order-button').click();
    await expect(page.getByText('Saved as “Monday”')).toBeVisible();

    await tab(page, 'Favourites').click();
    await expect(page.getByRole('heading', { name: 'Monday' })).toBeVisible();
    await expectCardsAccessible(page);
    await shown(page, 'edit-item-action').first().click();
    await page.getByTestId('favorite-name').fill('Tuesday');
    const lines = shown(page, 'favorite-entry');
    await lines.filter({ hasText: 'Latte' }).getByTestId('edit-item-action').click();
    await page.getByTestId('increment-button-for-product-quantity').click();
    await page.getByTestId('product-main-button').click();
    await expect(lines.last()).toContainText(/2x.*Latte.*oat/i);
    await expectAccessible(page);
    await lines.first().getByTestId('remove-item-action').click();

    await shown(page, 'back-button').last().click();
    await page.getByTestId('save-favorite-order-cancel').click();
    await expect(page.getByTestId('favorite-name')).toHaveValue('Tuesday');
    app.backend.world.disturbances.failNext({ operation: 'UpdateFavorite', code: 'INTERNAL_SERVER_ERROR' });
    await expect(page.getByText(FAVORITE_FAILED)).toHaveCount(0);
    await page.getByTestId('save-favorite').click();
    await expect(page.getByText(FAVORITE_FAILED)).toBeVisible();
    await expect(page.getByTestId('favorite-name')).toHaveValue('Tuesday');
    await shown(page, 'back-button').last().click();
    await page.getByTestId('save-favorite-order-save-changes').click();
    await expect(page.getByRole('heading', { name: 'Tuesday' })).toBeVisible();

    await shown(page, 'reorder-button').first().click();
    await expect(shown(page, 'cart-item')).toContainText('Latte');
    expect(await readStoredCart(page)).toMatchObject([{ _id: 'latte-medium', quantity: 2 }]);
    await expect(button(page, /^Remove .*Latte from your favourites/)).toBeVisible();
  });

  test('stay as they were when changes are discarded, and go with their last line', async ({ page }) => {
    await page.goto('/favorites');
    const removeLine = () => shown(page, 'favorite-entry').getByTestId('remove-item-action').first().click();
    await shown(page, 'edit-item-action').click();
    await removeLine();
    await shown(page, 'back-button').last().click();
    await page.getByTestId('save-favorite-order-discard-changes').click();
    await expect(shown(page, 'favorite-entry')).toHaveCount(0);
    await expect(shown(page, 'recent-order-card')).toHaveCount(2);

    await shown(page, 'edit-item-action').click();
    await expect(shown(page, 'favorite-entry')).toHaveCount(2);
    await removeLine();
    await removeLine();
    await page.getByTestId('dialog-confirm-btn').click();
    await expect(page.getByRole('heading', { name: 'No favourites yet' })).toBeVisible();
  });
});

test.describe('nutrition', () => {
  const forms = [
    { name: 'as the editors lay it out', flags: {}, expected: /Energy220 Cal \/ 920 kJ/ },
    {
      name: 'in the American form',
      flags: { [LaunchDarklyFlag.ENABLE_FEATURE_NUTRITION_INTEGRATION]: false },
      expected: /Per serving.*Calories220 kcal.*Sodium\d+ mg/i,
    },
    {
      name: 'in the European form',
      flags: {
        [LaunchDarklyFlag.ENABLE_FEATURE_NUTRITION_INTEGRATION]: false,
        [LaunchDarklyFlag.ENABLE_EU_NUTRITION_DISPLAY]: true,
      },
      expected: /Energy220 Cals \/ 920\.5 kJ.*Per 100 g or ml/,
    },
  ];
  for (const { name, flags, expected } of forms) {
    test(`opens from a product’s page, ${name}`, async ({ page, app }) => {
      for (const [flag, value] of Object.entries(flags)) app.backend.world.flags.switch(flag, value);
      await startWithStore(page);
      await page.goto('/menu/item-maple-dip');
      await button(page, 'Nutrition information').click();
      await expect(page.getByTestId('item-nutrition')).toContainText(expected);
      await expect(page.getByTestId('allergens')).toContainText(/Contains.*Wheat/);
      await expectAccessible(page);
      await button(page, 'Close').last().click();
      await expect(page.getByTestId('item-nutrition')).toBeHidden();
    });
  }

  test('is explored by calories and category', async ({ page }) => {
    await page.goto('/nutrition-explorer');
    const category = (name: string) => page.getByRole('button', { name: new RegExp(`^${name} ?\\(`) });
    await expect(category('Breakfast')).toHaveAttribute('aria-expanded', 'true');
    await expectAccessible(page);
    const allDoughnuts = await category('Doughnuts').innerText();

    await button(page, 'More filters').click();
    await page.getByRole('checkbox', { name: 'Under 300 calories' }).click();
    await expect(page.getByText(/\d+ items match/)).toBeVisible();
    await expectAccessible(page);
    await button(page, 'Apply').click();
    await expect(category('Doughnuts')).not.toHaveText(allDoughnuts);

    // Closing the dialog takes back what was changed in it.
    await page.getByTestId('tags-container').getByRole('button').click();
    await button(page, 'Reset').click();
    await page.getByTestId('modal-close-button').click();
    await expect(page.getByTestId('tags-container')).toHaveText('Under 300 calories');

    await button(page, /^I feel like/).click();
    await page.getByRole('radio', { name: 'A doughnut' }).click();
    await expect(category('Breakfast')).toContainText(/\(0\).*Nothing here matches/);
    await expect(category('Breakfast')).toBeDisabled();
    await category('Doughnuts').click();
    await page.getByTestId('explorer-product').filter({ hasText: 'Maple Dip' }).click();
    await expect(page.getByTestId('item-nutrition')).toContainText('Maple Dip');
  });
});
