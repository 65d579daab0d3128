import type { Page } from '@playwright/test';
import type { Backend } from '../../backend/start.ts';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { openCart } from './support/cart.ts';
import { startAt } from './support/clock.ts';
import { orderFrom, shareLocation } from './support/locator.ts';
import { confirmStoreAndOrder, expectOrderPage } from './support/ordering.ts';
import { signIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

// The same breakfast, ordered with the flags that fork whole screens one way, and then all the other way.

const KING = '602 King Street West';
const MUFFIN = 'maple-bacon-muffin';

const tile = (page: Page, id: string) => page.getByTestId(`menu-tile-${id}`).locator('visible=true');

/** Robin, without a store, on the way to the menu. Gives, by operation, the server that was last asked for it. */
async function openMenu(page: Page, backend: Backend) {
  const askedAt: Record<string, string> = {};
  page.on('request', (request) => {
    const url = new URL(request.url());
    const name =
      url.searchParams.get('operationName') ?? /"operationName":"(\w+)"/.exec(request.postData() ?? '')?.[1];
    if (name) askedAt[name] = url.port === new URL(backend.addresses.gateway).port ? 'gateway' : 'main';
  });
  backend.world.clock.setHour(9);
  await startAt(page, '09:00');
  await shareLocation(page);
  await signIn(page, backend);
  await page.getByTestId('order-tile-icon-ca').click();
  return askedAt;
}

async function addAndPay(page: Page, backend: Backend, totals: string) {
  await expect(page.getByTestId('product-main-button')).toHaveText('Add to cart • $5.29');
  await page.getByTestId('product-main-button').click();
  await openCart(page);
  await page.getByTestId('cart-continue').click();
  await expect(page.getByTestId(totals).getByTestId('grand-total')).toHaveText('$5.98');
  await confirmStoreAndOrder(page);
  const { cart } = await expectOrderPage(page, backend);
  expect(cart).toMatchObject({ totalCents: 598, cartEntries: [{ sanityId: MUFFIN }] });
}

test('orders from the static menu: day parts, the newer product page, the older payments, the main API', async ({
  page,
  app,
}) => {
  const askedAt = await openMenu(page, app.backend);
  await tile(page, 'breakfast').click();
  await expect(tile(page, MUFFIN)).not.toContainText('$');
  await tile(page, MUFFIN).click();
  await page.getByRole('button', { name: 'Check availability' }).click();
  await orderFrom(page, KING);
  await expect(page.getByTestId('product-total-price')).toHaveText('$5.29');
  await addAndPay(page, app.backend, 'checkout-totals');
  expect(askedAt).toMatchObject({ storeMenu: 'gateway', GetRestaurant: 'main', PriceOrder: 'main' });
});

test('orders with a store first: the tills’ hours, the older wizard, the newer payments, the gateway', async ({
  page,
  app,
}) => {
  const { flags } = app.backend.world;
  flags.switch(LaunchDarklyFlag.ENABLE_STATIC_MENU, false);
  flags.switch(LaunchDarklyFlag.ENABLE_MENU_DAY_PART_VIA_CONNECTOR, true);
  flags.switch(LaunchDarklyFlag.ENABLE_NEW_MENU_CUSTOMIZATION_DESIGN, false);
  flags.switch(LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND, true);
  for (const key of Object.keys(flags.all()))
    if (/^enable-(gateway|fulfillment)-/.test(key)) flags.switch(key, true);

  const askedAt = await openMenu(page, app.backend);
  await orderFrom(page, KING);
  await page.getByTestId('pickupmode-take-out').click();
  await expect(tile(page, 'breakfast')).toBeVisible();
  await expect(tile(page, 'sandwiches')).toHaveCount(0);
  await tile(page, 'breakfast').click();
  await expect(tile(page, MUFFIN)).toContainText('$5.29');
  await tile(page, MUFFIN).click();
  await expect(page.getByTestId('product-main-button')).toBeVisible();
  await expect(page.getByTestId('product-total-price')).toHaveCount(0);
  await expectAccessible(page);
  await addAndPay(page, app.backend, 'payment-totals');
  expect(askedAt).toMatchObject({
    storeMenuWithConnectorHours: 'gateway',
    GetRestaurant: 'gateway',
    PriceOrder: 'gateway',
  });
});
