import type { Page } from '@playwright/test';
import { planSteps } from '../../backend/api/orders/progress.ts';
import { findStore } from '../../backend/world/stores.ts';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { startWithStore, USUAL_STORE } from './support/chosenStore.ts';
import { startAt } from './support/clock.ts';
import { readStoredCart } from './support/coffee.ts';
import { goBack } from './support/find.ts';
import { orderFrom, shareLocation } from './support/locator.ts';
import { readSaved } from './support/phone.ts';
import { placeOnServer } from './support/placedOrder.ts';
import { signIn, startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const MINUTE = 60_000;

const openOrder = (page: Page, { orxOrderId }: { orxOrderId: string }, query = '') =>
  page.goto(`/order-confirmation/${orxOrderId}${query}`);
const heading = (page: Page) => page.getByTestId('order-preparation-confirmation');
const dollars = (cents: number) => `$${(cents / 100).toFixed(2)}`;

async function openRecentOrders(page: Page) {
  await page.getByRole('button', { name: 'Profile' }).click();
  await page.getByText('Recent orders').locator('visible=true').click();
}

test.beforeEach(({ app }) => app.backend.world.reset());

test('follows a pickup order from its sending until the store has it, and opens its receipt', async ({
  page,
  app,
}) => {
  const { world } = app.backend;
  await startSignedIn(page, app.backend);
  const order = placeOnServer(app.backend, {
    items: ['latte-medium', 'house-coffee-large', 'birthday-sprinkle'],
  });
  planSteps(world, order, []);
  await openOrder(page, order, '?showToast=true');
  await expect(page.getByTestId('sending-order')).toBeVisible();

  planSteps(world, order, [{ after: 0, status: 'INSERT_SUCCESSFUL' }]);
  await expect(page.getByText(/You earned \d+ points/)).toBeVisible();
  await expect(heading(page)).toContainText(`#${order.orderNumberFormatted} will be ready soon`);
  await expect(page.getByTestId('qr-code').locator('svg')).toBeVisible();
  await expect(page.getByTestId('order-line')).toHaveCount(2);
  await page.getByRole('button', { name: 'More' }).click();
  await expect(page.getByTestId('order-line')).toHaveCount(3);
  await expectAccessible(page);

  await page.getByRole('button', { name: 'View receipt' }).click();
  await expect(page.getByTestId('receipt-total')).toHaveText(dollars(order.cart.totalCents));
  await expectAccessible(page);
});

test('keeps an order from abroad in its currency', async ({ page, app }) => {
  await startSignedIn(page, app.backend);
  const order = placeOnServer(app.backend);
  Object.assign(order.cart.storeAddress, { city: 'Buffalo', state: 'NY', zip: '14202' });
  const total = `US${dollars(order.cart.totalCents)}`;
  await openOrder(page, order);
  await expect(page.getByTestId('order-total')).toContainText(total);
  await page.getByRole('button', { name: 'View receipt' }).click();
  await expect(page.getByTestId('receipt-total')).toHaveText(total);
  await page.goto('/');
  await openRecentOrders(page);
  await expect(page.getByTestId('past-order').first()).toContainText(total);
});

test('says so when an order was refunded while its page was out of sight', async ({ page, app }) => {
  const { world } = app.backend;
  await page.clock.install();
  await startSignedIn(page, app.backend);
  const order = placeOnServer(app.backend);
  planSteps(world, order, [{ after: 0, status: 'INSERT_SUCCESSFUL' }]);
  await openOrder(page, order);
  await page.getByRole('button', { name: 'View receipt' }).click();
  await expect(page.getByTestId('receipt')).toBeVisible();
  planSteps(world, order, [{ after: 0, status: 'REFUND_REQUESTED' }]);
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'Refund requested' })).toBeVisible();
  planSteps(world, order, [{ after: 0, status: 'REFUND_SUCCESSFUL' }]);
  await page.clock.fastForward(15_000);
  await expect(page.getByRole('heading', { name: 'Refunded' })).toBeVisible();
  await expect(page.getByTestId('order-total')).toContainText(dollars(order.cart.totalCents));
  await expectAccessible(page);

  const reads: string[] = [];
  page.on('request', (request) => {
    if (/"GetOrder"/.test(request.postData() ?? '')) reads.push(request.url());
  });
  await page.clock.runFor(6000);
  expect(reads).toEqual([]);
});

for (const [status, text] of [
  ['PAYMENT_ERROR', 'Payment declined'],
  ['INSERT_ERROR', 'Restaurant unavailable'],
  ['VALIDATION_ERROR', 'can’t make this order for that time'],
] as const) {
  test(`tells of an order that ends in ${status}`, async ({ page, app }) => {
    await startSignedIn(page, app.backend);
    const order = placeOnServer(app.backend);
    planSteps(app.backend.world, order, [{ after: 0, status }]);
    await openOrder(page, order);
    await expect(page.getByTestId('cart-error')).toContainText(text);
    await page.getByTestId('modal-close-button').click();
    await expect(page.getByTestId('cart-error')).toBeHidden();
  });
}

test('reminds a late guest of the closing time and their cash, and forgets the store afterwards', async ({
  page,
  app,
}) => {
  const readStore = () => page.evaluate(() => localStorage.getItem('ORX::STORE') ?? '');
  app.backend.world.flags.switch(LaunchDarklyFlag.ENABLE_CLEAR_STORE_AFTER_ORDER, true);
  await startAt(page, '00:30');
  await startWithStore(page, { storeNumber: '101005' });
  await startSignedIn(page, app.backend);
  const order = placeOnServer(app.backend);
  order.cart.payment = { cardType: 'CASH' };
  await openOrder(page, order);
  await expect(page.getByTestId('store-closing-hour-dialog')).toContainText('We close at 1:00');
  await page.getByTestId('dialog-confirm-btn').click();
  await expect(page.getByTestId('cash-payment-message')).toBeVisible();
  await expectAccessible(page);

  expect(await readStore()).toContain('101005');
  await page.getByRole('button', { name: 'View receipt' }).click();
  await expect.poll(readStore).not.toContain('101005');
});

test('has an order for later prepared now, at the second try', async ({ page, app }) => {
  await signIn(page, app.backend);
  const order = placeOnServer(app.backend, { fireOrderIn: 600 });
  await openRecentOrders(page);
  await expect(async () => {
    await page.getByRole('button', { name: 'Refresh' }).click();
    await expect(page.getByTestId('finish-order-button')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await page.getByTestId('finish-order-button').click();
  await expect(heading(page)).toContainText('will be ready at');

  app.backend.world.disturbances.failNext({ operation: 'FireOrder' });
  await page.getByRole('button', { name: 'Prepare now' }).click();
  await expect(page.getByText('We couldn’t reach the restaurant')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Prepare now' }).click();
  await expect(page.getByText('Your order is being prepared.')).toBeVisible();
  await expect(page.getByTestId('im-here-button')).toBeHidden();
  expect(order).toMatchObject({ fireOrderIn: 0, status: 'UPDATE_SUCCESSFUL' });
  await expect(heading(page)).toContainText('will be ready soon');
});

test('takes "prepare now" away when the kitchen starts by itself', async ({ page, app }) => {
  await page.clock.install();
  await startSignedIn(page, app.backend);
  await openOrder(page, placeOnServer(app.backend, { fireOrderIn: 600 }));
  await expect(page.getByTestId('im-here-button')).toBeVisible();
  await page.clock.fastForward(11 * MINUTE);
  await expect(page.getByTestId('im-here-button')).toBeHidden();
  await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuetext', 'Preparing');
  await expect(page.getByText('Arriving early?')).toBeHidden();
});

test('tracks a delivery on the map until it has arrived', async ({ page, app }) => {
  const { clock } = app.backend.world;
  await page.clock.install();
  await signIn(page, app.backend);
  placeOnServer(app.backend, { serviceMode: 'DELIVERY' });
  clock.advance(2000);
  await openRecentOrders(page);
  await page.getByTestId('track-order-button').click();
  // Both clocks run on meanwhile, and a busy machine may need a minute or two.
  const eta = page.getByTestId('delivery-eta');
  await expect(eta).toContainText(/2[4-6] minutes/);

  clock.advance(7 * MINUTE);
  await expect(page.getByText('Your courier is heading your way.')).toBeVisible();
  await expect(eta).toContainText(/1[4-6] minutes/);
  await page.clock.fastForward(3 * MINUTE);
  await expect(eta).toContainText(/1[1-3] minutes/);

  const courier = page.getByTestId('map').getByLabel(/courier|driver/i);
  await expect(courier).toBeVisible();
  const start = (await courier.boundingBox())?.x ?? 0;
  clock.advance(5 * MINUTE);
  await expect.poll(async () => (await courier.boundingBox())?.x).toBeLessThan(start - 20);

  await page.getByTestId('driver-contact').click();
  await expect(page.getByTestId('driver-contact')).toBeDisabled();
  await expect(page.getByTestId('driver-phone')).toContainText('416-555-0177');
  await expectAccessible(page);

  clock.advance(5 * MINUTE);
  await expect(page.getByRole('heading', { name: 'Delivered' })).toBeVisible();
});

test('says of a delivery that failed what comes back, and offers it again', async ({ page, app }) => {
  await startWithStore(page);
  await startSignedIn(page, app.backend);
  const order = placeOnServer(app.backend, { serviceMode: 'DELIVERY' });
  planSteps(app.backend.world, order, [
    { after: 0, status: 'INSERT_SUCCESSFUL', deliveryStatus: 'ORDER_TIMEOUT' },
  ]);
  await page.goto('/');
  await expect(page.getByTestId('order-status-tile')).toContainText('Refund within');
  await openRecentOrders(page);
  const row = page.getByTestId('past-order').first();
  await expect(row).toContainText(/Order cancelled.*Refund within/);
  await expect(row.getByTestId('reorder-button')).toBeEnabled();
  await row.getByTestId('view-receipt-button').click();
  await expect(page.getByTestId('receipt')).toContainText('Refund within');
  await expect(page.getByTestId('receipt')).not.toContainText('You earned');

  const read = page.waitForResponse((answer) => /"GetUserOrder"/.test(answer.request().postData() ?? ''));
  await openOrder(page, order);
  await expect(page.getByText('your order has been')).toBeVisible();
  await expectAccessible(page);
  await read;
  await page.getByRole('button', { name: 'Reorder' }).click();
  await expect(page.getByTestId('cart-continue')).toBeVisible();
});

test('tells when the store answers a catering order', async ({ page, app }) => {
  await page.clock.install();
  await startSignedIn(page, app.backend);
  const order = placeOnServer(app.backend, { serviceMode: 'CATERING_PICKUP' });
  planSteps(app.backend.world, order, [{ after: 0, status: 'CATERING_PLACED' }]);
  await openOrder(page, order);
  await expect(page.getByText('still has to accept your order')).toBeVisible();
  planSteps(app.backend.world, order, [{ after: 0, status: 'CATERING_DECLINED' }]);
  await page.clock.fastForward(15_000);
  await expect(page.getByTestId('order-overview')).toContainText('Refund within');
  await expectAccessible(page);
  await page.goto('/');
  await openRecentOrders(page);
  await expect(page.getByTestId('past-order').first()).toContainText('Refund within');
});

test('waits no longer for a store that hasn’t answered a catering order for a month', async ({
  page,
  app,
}) => {
  await startSignedIn(page, app.backend);
  const order = placeOnServer(app.backend, { serviceMode: 'CATERING_PICKUP' });
  planSteps(app.backend.world, order, [{ after: 0, status: 'CATERING_PLACED' }]);
  order.createdAt = new Date(Date.now() - 31 * 24 * 60 * MINUTE).toISOString();
  await page.evaluate((id) => localStorage.setItem('ORX::CATERING_ORDERS', `["${id}"]`), order.orxOrderId);
  await page.goto('/');
  await expect.poll(() => readSaved(page, 'CATERING_ORDERS')).toBeNull();
});

test('promises no arrival of a delivery that has been refunded', async ({ page, app }) => {
  await startSignedIn(page, app.backend);
  const order = placeOnServer(app.backend, { serviceMode: 'DELIVERY' });
  planSteps(app.backend.world, order, [
    { after: 0, status: 'REFUND_SUCCESSFUL', deliveryStatus: 'ORDER_CREATED' },
  ]);
  await openOrder(page, order);
  await expect(page.getByRole('heading', { name: 'Refunded' })).toBeVisible();
  await expect(page.getByTestId('delivery-eta')).toBeHidden();
});

test('lists past orders after a failure, and completes a reorder once a store is chosen', async ({
  page,
  app,
}) => {
  await shareLocation(page);
  await signIn(page, app.backend);
  app.backend.world.disturbances.failNext({ server: 'gateway', operation: 'GetUserOrders' });
  await openRecentOrders(page);
  await expect(page.getByText('We couldn’t load your orders')).toBeVisible();
  await expect(page.getByText('No orders yet')).toBeHidden();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByTestId('past-order')).toHaveCount(3);
  await expectAccessible(page);

  await page.getByTestId('past-order').filter({ hasText: 'Refunded' }).getByTestId('reorder-button').click();
  await orderFrom(page, 'King Street West');
  await expect(page.getByTestId('cart-continue')).toBeVisible();
  await expect(page.getByText('Birthday Sprinkle').locator('visible=true').first()).toBeVisible();
});

test('names what a reorder has left out, and goes on to the cart', async ({ page, app }) => {
  const store = findStore(USUAL_STORE) ?? {};
  await startWithStore(page);
  await startSignedIn(page, app.backend);
  placeOnServer(app.backend, { items: ['latte-medium', 'maple-dip'] });
  app.backend.world.clock.advance(10 * MINUTE);
  Object.assign(store, { soldOut: ['maple-dip'] });
  try {
    await page.goto('/');
    await openRecentOrders(page);
    await page.getByTestId('reorder-button').first().click();
    await expect(page.getByText('Items unavailable')).toBeVisible();
    await page.getByRole('button', { name: 'Remove items' }).click();
    await expect(page.getByTestId('cart-item')).toHaveText([/Latte/]);
  } finally {
    Object.assign(store, { soldOut: [] });
  }
});

test('leads from a closed restaurant to an open one, where orders can be repeated', async ({ page, app }) => {
  await startAt(page, '03:00');
  await shareLocation(page);
  await startWithStore(page, { storeNumber: '101002' });
  await signIn(page, app.backend);
  await openRecentOrders(page);
  await expect(page.getByTestId('reorder-button').first()).toBeDisabled();
  await expect(page.getByTestId('store-closed-note')).toContainText('It isn’t taking orders at this hour');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Choose another restaurant' }).click();
  await orderFrom(page, 'King Street West');
  await page.getByTestId('pickupmode-take-out').click();
  await expect(page.getByTestId('reorder-button').locator('visible=true').first()).toBeEnabled();
  await expect(page.getByTestId('store-closed-note')).toBeHidden();
});

test('invites a guest without orders to the menu', async ({ page, app }) => {
  app.backend.world.orders.length = 0;
  await signIn(page, app.backend);
  await openRecentOrders(page);
  await expect(page.getByRole('heading', { name: 'No orders yet' })).toBeVisible();
  await expectAccessible(page);
});

test('adds a recent item once the guest has chosen a store', async ({ page, app }) => {
  await shareLocation(page);
  await signIn(page, app.backend);
  await openRecentOrders(page);
  await page
    .getByRole('button', { name: /^Add Medium Latte/ })
    .locator('visible=true')
    .last()
    .click();
  await orderFrom(page, 'King Street West');
  await page.getByTestId('pickupmode-take-out').click();
  await expect.poll(() => readStoredCart(page)).toMatchObject([{ _id: 'latte-medium', price: 459 }]);
});

for (const hasTopics of [false, true]) {
  test(`leads from a refunded order to support, with the reason (topics: ${hasTopics})`, async ({
    page,
    app,
  }) => {
    app.backend.world.flags.switch(LaunchDarklyFlag.ENABLE_GUEST_AND_MULTI_STEP_SUPPORT_PAGE, hasTopics);
    await signIn(page, app.backend);
    await openRecentOrders(page);
    await page
      .getByTestId('past-order')
      .filter({ hasText: 'Refunded' })
      .getByTestId('view-receipt-button')
      .click();
    await expect(page.getByTestId('receipt')).toContainText('Refunded');
    await page.getByTestId('need-help-button').click();
    if (hasTopics) {
      await page.getByText('I got the wrong order').click();
      await page.getByTestId('order-list-item-link').last().click();
    }
    await expect(page.getByTestId('refund-ineligibility')).toContainText('already been refunded');
  });
}
