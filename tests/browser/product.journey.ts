import type { Page } from '@playwright/test';
import { giveUpsize } from '../../backend/api/loyalty/upsizes.ts';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { openCart } from './support/cart.ts';
import { startWithStore } from './support/chosenStore.ts';
import { startAt } from './support/clock.ts';
import { addCoffeeToCart, readStoredCart, type StoredLine } from './support/coffee.ts';
import { button, goBack, radio } from './support/find.ts';
import { startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const mainButton = (page: Page) => page.getByTestId('product-main-button');
const summary = (page: Page) => page.getByTestId('order-summary');
const openSlot = (page: Page, place = 0) => summary(page).getByTestId('next-icon').nth(place).click();

async function raiseQuantity(page: Page, times: number) {
  for (let count = 0; count < times; count += 1) await button(page, 'Increase quantity').click();
}

/** "3 latte-small 1197 (milk (milk-oat 80))": quantities above one, ids, prices and what lies beneath. */
const describeLine = ({ _id, quantity, price, children }: StoredLine): string =>
  [quantity > 1 && quantity, _id, price, children.length > 0 && `(${children.map(describeLine).join(', ')})`]
    .filter(Boolean)
    .join(' ');

const expectCart = (page: Page, ...lines: string[]) =>
  expect.poll(async () => (await readStoredCart(page)).map(describeLine)).toEqual(lines);

test.describe('the newer page', () => {
  test.beforeEach(({ page }) => startWithStore(page));

  test('adds three of an item with a changed modifier as one line', async ({ page }) => {
    await page.goto('/menu/item-latte-small');
    await expect(summary(page).getByTestId('product')).toHaveCount(1);
    await expect(page.getByTestId('product-total-calories')).toContainText('140');
    await expectAccessible(page);

    await raiseQuantity(page, 2);
    await openSlot(page);
    await radio(page, /Oat drink.*\+\$0\.80/).click();
    await expect(mainButton(page)).toHaveText('Done • $4.79');
    await expect(page.getByTestId('chosen-calories')).toContainText('150');
    await expectAccessible(page);
    await mainButton(page).click();

    await expect(summary(page)).toContainText(/Oat drink.*\+\$0\.80/);
    await expect(page.getByTestId('product-total-price')).toHaveText('$3.99');
    await expect(mainButton(page)).toHaveText('Add to cart • $14.37');
    await mainButton(page).dblclick();
    await expect(page.getByText('Added to your cart')).toBeVisible();
    await expectCart(page, '3 latte-small 1197 (milk (milk-oat 80))');
  });

  test('charges for an addition while its box is ticked', async ({ page }) => {
    await startAt(page, '09:00');
    await page.goto('/menu/item-maple-bacon-muffin');
    await openSlot(page);
    const avocado = page.getByRole('checkbox', { name: /Avocado/ });
    await avocado.click();
    await expect(mainButton(page)).toHaveText('Done • $7.04');
    await expectAccessible(page);
    await avocado.click();
    await expect(mainButton(page)).toHaveText('Done • $5.29');
  });

  test('changes the size at once, and asks first when that would undo choices', async ({ page }) => {
    await page.goto('/menu/picker-iced-coffee');
    await radio(page, 'Large').click();
    await expect(page.getByTestId('product-title')).toHaveText('Large Iced Coffee');
    await expect(mainButton(page)).toHaveText('Add to cart • $3.49');

    await openSlot(page);
    await page.getByTestId('modifier-number-input-increment-button').click();
    await radio(page, 'Vanilla').click();
    await button(page, 'Edit modifier').click();
    await expectAccessible(page);
    await radio(page, 'Less ice').click();
    await expect(mainButton(page)).toHaveText('Done • $4.09');
    await mainButton(page).click();
    await summary(page).getByText('Show more').click();
    await expect(summary(page)).toContainText(/1 Sugar.*Vanilla.*Less Ice/);
    await expectAccessible(page);

    await radio(page, 'Small').click();
    await expect(page.getByText('Reset your choices?')).toBeVisible();
    await button(page, 'Cancel').click();
    await expect(radio(page, /^Large/)).toBeChecked();
    await expect(mainButton(page)).toHaveText('Add to cart • $4.09');

    await radio(page, 'Small').click();
    await button(page, 'Continue').click();
    await expect(radio(page, /^Small/)).toBeChecked();
    await expect(mainButton(page)).toHaveText('Add to cart • $2.49');
  });

  test('fills a combo’s slots, resets one, and leaves no steps in the history', async ({ page }) => {
    await page.goto('/menu/combo-coffee-break');
    await openSlot(page, 1);
    await radio(page, /Apple Fritter.*\+\$0\.40/).click();
    await expectAccessible(page);
    await goBack(page);
    await button(page, 'Save changes').click();
    await expect(summary(page)).toContainText(/Apple Fritter.*\+\$0\.40/);

    await openSlot(page);
    await radio(page, 'Caramel').click();
    await expect(mainButton(page)).toHaveText('Done • $4.29');
    await button(page, 'Reset').click();
    await button(page, 'Continue').click();
    await expect(radio(page, 'No flavour')).toBeChecked();
    await expect(button(page, 'Reset')).toBeHidden();
    await radio(page, 'Hazelnut').click();
    await expect(button(page, 'Reset')).toBeVisible();
    await goBack(page);
    await button(page, 'Discard changes').click();
    await expect(mainButton(page)).toHaveText('Add to cart • $3.69');

    await goBack(page);
    await expect(mainButton(page)).toBeHidden();
  });

  test('says what is missing from a box, and stops at what an order may hold', async ({ page }) => {
    await page.goto('/menu/item-doughnut-dozen');
    await openSlot(page);
    await expect(button(page, 'Increment Maple Dip trio quantity')).toBeDisabled();
    await button(page, 'Decrement Baker’s choice trio quantity').click();
    await expect(mainButton(page)).toHaveText('Doughnuts: choose 1 more');
    await expectAccessible(page);
    await button(page, 'Increment Maple Dip trio quantity').click();
    await mainButton(page).click();
    await raiseQuantity(page, 3);
    await expect(button(page, 'Increase quantity')).toBeDisabled();
    await mainButton(page).click();
    await expectCart(page, '4 doughnut-dozen 6396 (dozen (3 dozen-assorted, dozen-maple))');

    await page.goto('/menu/item-doughnut-dozen');
    await expect(mainButton(page)).toHaveText('Limit of 4 per order reached');
  });

  test('adds a suggestion as a marked line, and stays on the page', async ({ page }) => {
    await page.goto('/menu/picker-latte');
    await page.getByTestId('upsell-add-to-order-btn').first().click();
    await expect.poll(() => readStoredCart(page)).toMatchObject([{ isUpsell: true }]);
    await expect(mainButton(page)).toHaveText('Add to cart • $3.99');
  });

  test('says so when the product can’t be loaded, and tries again', async ({ page, app }) => {
    const { disturbances } = app.backend.world;
    disturbances.failNext({ operation: 'GetItem', status: 500, times: 99 });
    await page.goto('/menu/item-maple-dip');
    await expect(page.getByText('We couldn’t load this item')).toBeVisible();
    await expectAccessible(page);
    disturbances.reset();
    await button(page, 'Try again').click();
    await expect(mainButton(page)).toHaveText('Add to cart • $1.79');
  });

  test('leads to a free upsize in the cart, for which the server charges nothing', async ({ page, app }) => {
    giveUpsize(await startSignedIn(page, app.backend));
    await addCoffeeToCart(page, { quantity: 2 });
    await openCart(page);
    await expect(radio(page, /Large House Coffee/)).toBeChecked();
    await expectAccessible(page);
    await page.getByTestId('upsize-modal-accept-button').click();

    await expectCart(page, 'house-coffee-medium 219', 'house-coffee-large 219');
    await expect(page.getByTestId('cart-item').last()).toContainText(/Offer applied.*A free upsize/);
    // Two medium coffees and tax.
    await expect(page.getByTestId('grand-total')).toContainText('$4.95');
  });

  test('keeps earlier lines when another coffee is added', async ({ page }) => {
    await addCoffeeToCart(page);
    await addCoffeeToCart(page, { quantity: 2 });
    await expectCart(page, 'house-coffee-medium 219', '2 house-coffee-medium 438');
  });
});

test.describe('the older wizard', () => {
  test.beforeEach(async ({ page, app }) => {
    app.backend.world.flags.switch(LaunchDarklyFlag.ENABLE_NEW_MENU_CUSTOMIZATION_DESIGN, false);
    await startWithStore(page);
  });

  test('adds three of an item with a changed modifier as one line', async ({ page }) => {
    await page.goto('/menu/item-latte-small');
    await raiseQuantity(page, 2);
    await button(page, /^Milk/).click();
    await radio(page, '2% milk').click();
    await expect(mainButton(page)).toHaveText('Milk: choose 1 more');
    await radio(page, 'Oat drink').click();
    await expect(mainButton(page)).toHaveText('Add to cart • $14.37');
    await expectAccessible(page);
    await mainButton(page).click();
    await expectCart(page, '3 latte-small 1197 (milk (milk-oat 80))');
  });

  test('takes a quick choice along to another size', async ({ page }) => {
    await page.goto('/menu/picker-house-coffee');
    await button(page, /^Milk or cream/).click();
    await radio(page, 'Cream').click();
    await radio(page, 'Cream').click();
    await expect(radio(page, 'Black')).toBeChecked();
    await radio(page, 'Cream').click();
    await button(page, 'Cream and sugar').click();
    await radio(page, 'Large').click();
    await expect(button(page, 'Cream and sugar')).toHaveAttribute('aria-pressed', 'true');
    await expectAccessible(page);
    await mainButton(page).click();
    await expectCart(page, 'house-coffee-large 249 (sweetener (sugar-1), whitener (whitener-cream))');
  });

  test('walks through a combo step by step', async ({ page }) => {
    await page.goto('/menu/combo-coffee-break');
    await button(page, 'One more: Sugar').click();
    await expect(mainButton(page)).toHaveText('Continue • $3.29');
    await mainButton(page).click();
    await radio(page, 'Apple Fritter').click();
    await expect(mainButton(page)).toHaveText('Add to cart • $3.69');
    await expectAccessible(page);
    await mainButton(page).click();
    await expectCart(
      page,
      'coffee-break 329 (house-coffee-medium (sweetener (sugar-1)), coffee-break-doughnut (apple-fritter 40))',
    );
  });
});

for (const [name, isNewer] of [
  ['newer page', true],
  ['older wizard', false],
] as const) {
  test(`the ${name} opens a cart line with its choices, and saves it in its place`, async ({ page, app }) => {
    app.backend.world.flags.switch(LaunchDarklyFlag.ENABLE_NEW_MENU_CUSTOMIZATION_DESIGN, isNewer);
    await startWithStore(page);
    await startSignedIn(page, app.backend);
    await addCoffeeToCart(page, { quantity: 2 });
    await addCoffeeToCart(page);
    const before = await readStoredCart(page);

    await page.getByTestId('menu-review-order-button').locator('visible=true').click();
    await page.getByTestId('cart-item-edit').first().click();
    await expect(radio(page, /^Medium/)).toBeChecked();
    await expect(mainButton(page)).toHaveText('Update cart • $4.38');
    await radio(page, /^Large/).click();
    await mainButton(page).click();

    await expect(button(page, 'Edit Large House Coffee')).toBeVisible();
    await expectCart(page, '2 house-coffee-large 498', 'house-coffee-medium 219');
    expect((await readStoredCart(page)).map(({ cartId }) => cartId)).toEqual(
      before.map(({ cartId }) => cartId),
    );
  });

  test(`the ${name} sends a guest without a store to choose one`, async ({ page, app }) => {
    app.backend.world.flags.switch(LaunchDarklyFlag.ENABLE_NEW_MENU_CUSTOMIZATION_DESIGN, isNewer);
    await page.goto('/menu/picker-latte');
    await expect(radio(page, 'Large')).toBeVisible();
    await expect(page.getByText('$3.99')).toBeHidden();
    await expectAccessible(page);
    await button(page, 'Check availability').click();
    await expect(mainButton(page).or(button(page, 'Check availability'))).toBeHidden();
  });
}
