import type { Page } from '@playwright/test';
import { removeMethod } from '../../backend/api/payments/wallet.ts';
import type { Backend } from '../../backend/start.ts';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { openCart } from './support/cart.ts';
import { startWithStore } from './support/chosenStore.ts';
import { startAt } from './support/clock.ts';
import { addCoffeeToCart, readStoredCart } from './support/coffee.ts';
import { orderFrom, shareLocation } from './support/locator.ts';
import { loseAnswer } from './support/loseAnswer.ts';
import {
  confirmStoreAndOrder,
  expectOrderPage,
  goToPayment,
  placeOrder,
  placeOrderButton,
  startOrder,
} from './support/ordering.ts';
import { offerWallets, typeCard } from './support/payments.ts';
import { startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const COFFEE_CENTS = 247;

const total = (page: Page) => page.getByTestId('checkout-totals').getByTestId('grand-total');
const confirmButton = (page: Page) => page.getByTestId('store-confirmation-modal').getByTestId('place-order');
const closeDialog = (page: Page) => page.getByTestId('error-dialog-confirm-btn').click();
const expectEmptyCart = (page: Page) => expect.poll(() => readStoredCart(page)).toEqual([]);

/** Collects the variables of each request for this operation from now on. */
function watchRequests(page: Page, name: string) {
  const sent: Record<string, Record<string, unknown>>[] = [];
  page.on('request', (request) => {
    if (request.postData()?.includes(`"operationName":"${name}"`))
      sent.push(request.postDataJSON().variables);
  });
  return sent;
}

async function payWith(
  page: Page,
  name: string | RegExp,
  select = page.getByTestId('payment-methods-container').first(),
) {
  await select.getByTestId('payment-options-display-toggle').click();
  await select.getByTestId('payment-method-option').filter({ hasText: name }).click();
  await expect(select.getByTestId('payment-method-option')).toHaveCount(1);
}

/** Leaves $1.00 on the KelmCard, and chooses it on the payment page. */
async function startWithShortKelmCard(page: Page, backend: Backend) {
  const robin = backend.world.guests[0];
  robin.wallet.kelmCards[0].balance = 100;
  Object.assign(robin.details, { defaultAccountIdentifier: 'robin-kelm-card', defaultReloadAmt: 1000 });
  const order = await startOrder(page, backend);
  await goToPayment(page);
  await expect(placeOrderButton(page)).toHaveText('Reload $10.00 and place order');
  return order;
}

test.beforeEach(({ app }) => app.backend.world.reset());

test('pays for a pickup with a saved card, once for two taps', async ({ page, app }) => {
  const { charges } = await startOrder(page, app.backend);
  const commits = watchRequests(page, 'CommitOrder');
  await openCart(page);
  await page.getByRole('radio', { name: 'Prepare in 10 minutes' }).click();
  await page.getByTestId('cart-continue').click();
  await expect(total(page)).toHaveText('$2.47');
  await expectAccessible(page);

  await placeOrderButton(page).click();
  await expect(page.getByTestId('store-confirmation-location')).toContainText('You’ll pick up at');
  await expectAccessible(page);
  app.backend.world.disturbances.delay({ operation: 'CommitOrder', ms: 500 });
  await confirmButton(page).dblclick();

  const order = await expectOrderPage(page, app.backend);
  await expectEmptyCart(page);
  expect(commits).toMatchObject([
    { input: { fdAccountId: 'robin-visa', chaseProfileId: expect.any(String) } },
  ]);
  await expect(page.getByTestId('order-confirmation')).toContainText(String(order.orderNumberFormatted));
  expect([order.fireOrderIn, ...charges()]).toEqual([600, COFFEE_CENTS]);
});

test('reloads a short KelmCard first, and not again when the commit has failed', async ({ page, app }) => {
  const { kelmCard, charges } = await startWithShortKelmCard(page, app.backend);
  const reloads = watchRequests(page, 'PrepaidsReload');
  await payWith(page, '4444', page.getByTestId('prepaid-method-reload'));
  await expectAccessible(page);

  app.backend.world.disturbances.failNext({ operation: 'CommitOrder', code: 'PAYMENTS_ERROR' });
  await confirmStoreAndOrder(page);
  await closeDialog(page);
  await expect(confirmButton(page)).toHaveText('Place secure order');
  await confirmButton(page).click();

  await expectOrderPage(page, app.backend);
  expect(reloads).toMatchObject([{ input: { fdAccountId: 'robin-mastercard', fundValue: 1000 } }]);
  expect([kelmCard.balance, ...charges()]).toEqual([1100 - COFFEE_CENTS, COFFEE_CENTS]);
});

test('gets a first KelmCard on the way to an order, and pays with it', async ({ page, app }) => {
  const { wallet } = app.backend.world.guests[0];
  wallet.kelmCards = [];
  const { charges } = await startOrder(page, app.backend);
  await goToPayment(page);
  await page.getByRole('button', { name: /KelmCard/ }).click();
  await expect(page.getByTestId('load-kelm-card')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('load-kelm-card').click();
  await expect(page.getByText('Your KelmCard now holds $5.00.')).toBeVisible();
  await page.getByTestId('close-now').click();

  await confirmStoreAndOrder(page);
  await expectOrderPage(page, app.backend);
  expect([wallet.kelmCards[0]?.balance, ...charges()]).toEqual([500 - COFFEE_CENTS, COFFEE_CENTS]);
});

test('asks a wallet for a delivery’s total with the chosen tip, and charges just that', async ({
  page,
  app,
}) => {
  await offerWallets(page, ['apple']);
  const { charges } = await startOrder(page, app.backend, { serviceMode: 'DELIVERY' });
  await page.goto('/store-locator/delivery');
  await page.getByText('25 Portland Street').click();
  await page.getByTestId('select-delivery-address').click();
  await expect(page.getByTestId('sticky-store-address-info').last()).toContainText('25 Portland Street');
  await goToPayment(page);
  const prices = watchRequests(page, 'PriceOrder');
  const shownCents = async () => Number((await total(page).innerText()).replace(/\D/g, ''));

  const tips = page.getByTestId('checkout-totals').getByRole('radio');
  await tips.nth(0).click();
  const withSmallestTip = await shownCents();
  const smallestTip = Number((await page.getByTestId('tip-amount').innerText()).replace(/\D/g, ''));
  await tips.last().click();
  await page.getByTestId('checkout-totals').getByRole('textbox').fill('1.75');
  await expect(page.getByTestId('tip-amount')).toContainText('$1.75');
  const seen = await shownCents();
  expect(seen).toBe(withSmallestTip - smallestTip + 175);
  await payWith(page, 'Apple Pay');
  await expectAccessible(page);

  const sheet = page.getByRole('dialog', { name: 'Apple Pay' });
  await placeOrderButton(page).click();
  await expect(sheet).toContainText(`${(seen / 100).toFixed(2)} CAD`);
  await sheet.getByRole('button', { name: 'Close' }).click();
  await confirmStoreAndOrder(page);
  await expect(sheet).toContainText(`${(seen / 100).toFixed(2)} CAD`);
  await sheet.getByRole('button', { name: 'Pay' }).click();

  const order = await expectOrderPage(page, app.backend);
  await expectEmptyCart(page);
  expect(prices).toMatchObject([{ delivery: { tipCents: 175 } }]);
  expect([order.delivery?.tipCents, ...charges()]).toEqual([175, seen]);
});

test('prices a curbside order again with its vehicle, also without the store’s confirmation', async ({
  page,
  app,
}) => {
  app.backend.world.flags.switch(LaunchDarklyFlag.ENABLE_STORE_CONFIRMATION_MODAL, false);
  const { charges } = await startOrder(page, app.backend, { serviceMode: 'CURBSIDE' });
  await openCart(page);
  await page.getByTestId('vehicle-description').fill('Green van');
  await page.getByTestId('cart-continue').click();
  const prices = watchRequests(page, 'PriceOrder');
  await placeOrderButton(page).click();

  const order = await expectOrderPage(page, app.backend);
  expect(prices).toMatchObject([{ input: { customerName: 'CS-Green van' } }]);
  expect(order.committedAt).toBeDefined();
  expect(charges()).toEqual([COFFEE_CENTS]);
});

test('keeps the cart through a declined card and a failed order, and asks before a second order', async ({
  page,
  app,
}) => {
  const { world } = app.backend;
  const { charges } = await startOrder(page, app.backend);
  await goToPayment(page);
  world.disturbances.failNext({ operation: 'CommitOrder', code: 'PAYMENTS_DECLINED_ERROR' });
  await confirmStoreAndOrder(page);
  await expect(page.getByRole('heading', { name: 'Payment declined' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'here.' })).toBeVisible();
  await expectAccessible(page);
  await closeDialog(page);

  world.books.orders.failures.push({ status: 'VALIDATION_ERROR' });
  await confirmButton(page).click();
  await expect(page.getByText('can’t make this order for that time')).toBeVisible();
  await closeDialog(page);
  expect(charges()).toEqual([]);
  await confirmButton(page).click();
  await expectOrderPage(page, app.backend);
  await expectEmptyCart(page);

  await addCoffeeToCart(page);
  await goToPayment(page);
  world.disturbances.failNext({ operation: 'CommitOrder', code: 'COMMIT_ORDER_COOLING_PERIOD' });
  await confirmStoreAndOrder(page);
  await expect(page.getByTestId('error-dialog-dismiss-btn')).toHaveText('Recent orders');
  await page.getByRole('button', { name: 'Place order', exact: true }).click();
  await expectOrderPage(page, app.backend);
  expect(charges()).toEqual([COFFEE_CENTS, COFFEE_CENTS]);
});

test('leads from a declined payment to the contact page', async ({ page, app }) => {
  await startOrder(page, app.backend);
  await goToPayment(page);
  app.backend.world.disturbances.failNext({ operation: 'CommitOrder', code: 'PAYMENTS_DECLINED_ERROR' });
  await confirmStoreAndOrder(page);
  await page.getByRole('link', { name: 'here.' }).click();
  await expect(page.getByText('The quickest way is')).toBeVisible();
  await expect(page.getByTestId('store-confirmation-modal')).toBeHidden();
});

test('takes a card off the payment page that was removed on another phone', async ({ page, app }) => {
  const { guest, charges } = await startOrder(page, app.backend);
  await goToPayment(page);
  removeMethod(guest, 'robin-visa');
  await confirmStoreAndOrder(page);
  await expect(page.getByRole('heading', { name: 'Check your payment details' })).toBeVisible();
  await closeDialog(page);
  await page.getByTestId('modal-close-button').click();
  const methods = page.getByTestId('payment-method-option');
  await expect(methods.filter({ hasText: '4242' })).toHaveCount(0);
  await methods.filter({ hasText: '4444' }).click();
  await confirmStoreAndOrder(page);
  await expectOrderPage(page, app.backend);
  expect(charges()).toEqual([COFFEE_CENTS]);
});

test('lets the guest leave a store that has gone offline for another, and doesn’t ask again', async ({
  page,
  app,
}) => {
  await startAt(page, '13:00');
  app.backend.world.clock.setHour(13);
  await shareLocation(page);
  const { charges } = await startOrder(page, app.backend, { storeNumber: '101003' });
  await goToPayment(page);
  app.backend.world.offlineStores.add('101003');
  await confirmStoreAndOrder(page);
  await expect(page.getByRole('heading', { name: 'Ordering is unavailable' })).toBeVisible();
  await closeDialog(page);

  await page.getByText('Choose a different restaurant').click();
  await orderFrom(page, '602 King Street West');
  await page.getByRole('button', { name: 'Change restaurant' }).click();
  await page.getByTestId('pickupmode-take-out').click();
  await page.getByTestId('cart-continue').click();
  await placeOrderButton(page).click();
  const order = await expectOrderPage(page, app.backend);
  expect([order.cart.storeId, ...charges()]).toEqual(['101001', COFFEE_CENTS]);
});

for (const isSaved of [false, true]) {
  test(`pays with a typed card that is ${isSaved ? 'saved first' : 'used once'}`, async ({ page, app }) => {
    const { guest, charges } = await startOrder(page, app.backend);
    const commits = watchRequests(page, 'CommitOrder');
    await goToPayment(page);
    await page.getByRole('button', { name: 'Pay with a new card' }).click();
    await placeOrderButton(page).click();
    await expect(page.getByTestId('cardNumber')).toBeFocused();
    await typeCard(page);
    await page.getByRole('checkbox').setChecked(isSaved);
    await expectAccessible(page);
    await confirmStoreAndOrder(page);

    await expectOrderPage(page, app.backend);
    const token = expect.any(String);
    const once = { fdNonce: token, fdAccessToken: token, ccBin: '510510', ccLast4: '5100' };
    expect(commits).toMatchObject([{ input: isSaved ? { fdAccountId: guest.wallet.cards[2].id } : once }]);
    expect(JSON.stringify(commits) + (await page.evaluate(() => JSON.stringify(localStorage)))).not.toContain(
      '5105105105105100',
    );
    expect([guest.wallet.cards.length, ...charges()]).toEqual([isSaved ? 3 : 2, COFFEE_CENTS]);
  });
}

test('charges the card that a new guest has saved with their first order for the second one, too', async ({
  page,
  app,
}) => {
  await startWithStore(page);
  const guest = await startSignedIn(page, app.backend, 'camille@example.com');
  await addCoffeeToCart(page);
  await goToPayment(page);
  await placeOrderButton(page).click();
  await expect(page.getByTestId('checkout-errors-dialog')).toContainText('Choose how to pay');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Okay' }).click();
  await page.getByRole('button', { name: 'Pay with a new card' }).click();
  await typeCard(page);
  await confirmStoreAndOrder(page);
  await expectOrderPage(page, app.backend);
  const [card] = guest.wallet.cards;
  await expect.poll(() => guest.details.defaultAccountIdentifier).toBe(card.id);
  await expectEmptyCart(page);

  await addCoffeeToCart(page);
  const commits = watchRequests(page, 'CommitOrder');
  await goToPayment(page);
  await confirmStoreAndOrder(page);
  await expect.poll(() => commits).toMatchObject([{ input: { fdAccountId: card.id } }]);
  // So soon after the first order, the servers ask whether the guest means it.
  await page.getByRole('dialog').getByRole('button', { name: 'Place order' }).click();
  await expectOrderPage(page, app.backend);
});

test('gives the price of now when an offer has been used on another phone, also after a lost answer', async ({
  page,
  app,
}) => {
  await page.clock.install();
  const { guest, charges } = await startOrder(page, app.backend);
  await openCart(page);
  await page.getByTestId('cart-promo-code-toggle-button').click();
  await page.getByTestId('input-with-submit-field').fill('WELCOME10');
  await page.getByTestId('input-with-submit-button').click();
  await expect(page.getByTestId('cart-promo-code-success-name')).toContainText('10% off');
  await page.getByTestId('cart-continue').click();
  await expect(total(page)).toHaveText('$2.23');

  guest.loyalty.used.set('promo-welcome', new Date());
  await loseAnswer(page, 'CommitOrder');
  await confirmStoreAndOrder(page);
  await expect(page.getByText('can’t tell yet whether your order went through')).toBeVisible();
  await closeDialog(page);
  await confirmButton(page).click();
  await expect(page.getByText('An offer can’t be used any more')).toBeVisible();
  await closeDialog(page);
  await expect(total(page)).toHaveText('$2.47');
  // No other order is paid for while the first may still arrive.
  await page.clock.fastForward('01:00');
  await confirmButton(page).click();
  await expectOrderPage(page, app.backend);
  expect(charges()).toEqual([COFFEE_CENTS]);
});

test('keeps a cash order over a restart, and commits it at the check-in', async ({ page, app }) => {
  const { charges } = await startOrder(page, app.backend);
  await goToPayment(page);
  await payWith(page, 'Cash');
  await confirmStoreAndOrder(page);
  const order = await expectOrderPage(page, app.backend);
  await expect(page.getByTestId('im-here-button')).toHaveText('I’m here');
  await expectAccessible(page);
  expect(charges()).toEqual([]);

  await page.goto('/');
  const tile = page.getByTestId('order-status-tile');
  await expect(tile).toContainText('Your order isn’t sent yet');
  await tile.click();
  await page.getByTestId('im-here-button').click();
  await expectEmptyCart(page);
  await expect(page.getByTestId('im-here-button')).toBeHidden();
  expect([order.cart.payment?.cardType, ...charges()]).toEqual(['CASH', COFFEE_CENTS]);
});

test.describe('when an answer is lost', () => {
  for (const operation of ['PrepaidsReload', 'CommitOrder']) {
    test(`finds out that ${operation} went through, and goes on`, async ({ page, app }) => {
      const { kelmCard, charges } = await startWithShortKelmCard(page, app.backend);
      const line = await loseAnswer(page, operation);
      await confirmStoreAndOrder(page);

      await expectOrderPage(page, app.backend);
      await expectEmptyCart(page);
      await expect(page.getByTestId('error-dialog-confirm-btn')).toBeHidden();
      expect([line.isLost, kelmCard.balance, ...charges()]).toEqual([
        true,
        1100 - COFFEE_CENTS,
        COFFEE_CENTS,
      ]);
    });
  }

  test('holds a second try back until a reload that was on its way has arrived', async ({ page, app }) => {
    const { kelmCard, charges } = await startWithShortKelmCard(page, app.backend);
    const reloads = watchRequests(page, 'PrepaidsReload');
    await page.route('**/graphql', (route) =>
      route.request().postData()?.includes('"PrepaidsReload"') ? route.abort() : route.fallback(),
    );
    await confirmStoreAndOrder(page);
    await closeDialog(page);
    const reads = watchRequests(page, 'UserAccounts');
    await confirmButton(page).click();
    await expect.poll(() => reads.length).toBeGreaterThan(1);

    kelmCard.balance += 1000;
    await expectOrderPage(page, app.backend);
    expect([reloads.length, kelmCard.balance, ...charges()]).toEqual([1, 1100 - COFFEE_CENTS, COFFEE_CENTS]);
  });

  test('doesn’t order hours later, when the phone has slept during a reload', async ({ page, app }) => {
    await page.clock.install();
    const { kelmCard, charges } = await startWithShortKelmCard(page, app.backend);
    const line = await loseAnswer(page, 'PrepaidsReload', 'hang');
    await confirmStoreAndOrder(page);
    await expect.poll(() => line.isLost).toBe(true);
    await page.clock.fastForward('03:00:00');

    await expect(page.getByText('Your KelmCard was reloaded, but your order wasn’t placed')).toBeVisible();
    await expectAccessible(page);
    expect([kelmCard.balance, ...charges()]).toEqual([1100]);
    await closeDialog(page);
    await confirmButton(page).click();
    await expectOrderPage(page, app.backend);
    expect([kelmCard.balance, ...charges()]).toEqual([1100 - COFFEE_CENTS, COFFEE_CENTS]);
  });

  test('says that it can’t tell while the line is down, and then shows the order', async ({ page, app }) => {
    const { charges } = await startOrder(page, app.backend);
    await goToPayment(page);
    const line = await loseAnswer(page, 'CommitOrder');
    line.goesDown = true;
    await confirmStoreAndOrder(page);
    await expect(page.getByText('can’t tell yet whether your order went through')).toBeVisible();

    line.isDown = false;
    await expectOrderPage(page, app.backend);
    await expectEmptyCart(page);
    expect(charges()).toEqual([COFFEE_CENTS]);
  });

  test('shows the order, not the old cart, after a restart in that moment', async ({ page, app }) => {
    const { charges } = await startOrder(page, app.backend);
    await goToPayment(page);
    const line = await loseAnswer(page, 'CommitOrder', 'hang');
    await confirmStoreAndOrder(page);
    await expect.poll(() => line.isLost).toBe(true);
    app.backend.world.clock.advance(30 * 60_000);

    await page.goto('/');
    await expectOrderPage(page, app.backend);
    await expectEmptyCart(page);
    expect(charges()).toEqual([COFFEE_CENTS]);
  });

  test('doesn’t reload again after a restart between the reload and the commit', async ({ page, app }) => {
    const { kelmCard, charges } = await startWithShortKelmCard(page, app.backend);
    const line = await loseAnswer(page, 'PrepaidsReload', 'hang');
    await confirmStoreAndOrder(page);
    await expect.poll(() => line.isLost).toBe(true);

    await page.goto('/menu');
    await placeOrder(page, app.backend);
    expect([kelmCard.balance, ...charges()]).toEqual([1100 - COFFEE_CENTS, COFFEE_CENTS]);
  });
});
