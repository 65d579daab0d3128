import type { Page } from '@playwright/test';
import type { Backend } from '../../backend/start.ts';
import type { FrontendIntegration } from '../../src/api/gateway/generated/schema.ts';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { openCart } from './support/cart.ts';
import { startWithStore } from './support/chosenStore.ts';
import { addCoffeeToCart } from './support/coffee.ts';
import { radio } from './support/find.ts';
import { loseAnswer } from './support/loseAnswer.ts';
import { confirmStoreAndOrder, expectOrderPage, placeOrderButton } from './support/ordering.ts';
import { expectDialog, offerWallets, typeCard } from './support/payments.ts';
import { signIn, startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const PAYMENTS = '/account/payments';
const COFFEE_CENTS = 247;

const dropdown = (page: Page) => page.getByTestId('payment-method-dropdown').first();
const total = (page: Page) => page.getByTestId('payment-totals').getByTestId('grand-total');

async function choose(list: ReturnType<typeof dropdown>, name: string, role: 'radio' | 'button' = 'radio') {
  await list.getByTestId('display-toggle-payment-method').click();
  await list.getByRole(role, { name }).click();
}

/**
 * Collects the names of the GraphQL operations, and everything that leaves the phone except for requests to WorldPay.
 */
function watchRequests(page: Page) {
  const sent = { operations: [] as string[], texts: [] as string[] };
  page.on('console', (message) => sent.texts.push(message.text()));
  page.on('request', (request) => {
    const body = request.postData() ?? '';
    if (!request.url().includes('/worldpay/')) sent.texts.push(request.url(), body);
    const name = /"operationName":"(\w+)"/.exec(body)?.[1];
    if (name && request.url().endsWith('/graphql')) sent.operations.push(name);
  });
  return sent;
}

function switchLayerOn({ world }: Backend, integration: FrontendIntegration) {
  world.reset();
  world.flags.switch(LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND, true);
  world.books.payments.integration = integration;
}

/** Robin, signed in and with a store. `paid` are the orders paid for since. */
async function startOrder(page: Page, backend: Backend, store?: Parameters<typeof startWithStore>[1]) {
  const earlier = new Set(backend.world.orders);
  await startWithStore(page, store);
  const guest = await startSignedIn(page, backend);
  const paid = () =>
    backend.world.orders
      .filter((order) => order.committedAt && !earlier.has(order))
      .map(({ cart }) => `${cart.payment?.cardType} ${cart.totalCents}`);
  return { guest, kelmCard: guest.wallet.kelmCards[0], paid };
}

async function goToPayment(page: Page) {
  await openCart(page);
  await page.getByTestId('cart-continue').click();
  await expect(total(page)).toBeVisible();
  await expect(dropdown(page)).toBeVisible();
}

test('pays a delivery with a chosen card and tip, once, and reads the order before it goes on', async ({
  page,
  app,
}) => {
  switchLayerOn(app.backend, 'FIRSTDATA');
  const { paid } = await startOrder(page, app.backend, { serviceMode: 'DELIVERY' });
  await addCoffeeToCart(page, { quantity: 3 });
  await page.goto('/store-locator/delivery');
  await page.getByText('25 Portland Street').click();
  await page.getByTestId('select-delivery-address').click();
  await expect(page.getByTestId('sticky-store-address-info').last()).toContainText('25 Portland Street');
  await goToPayment(page);
  await expect(dropdown(page)).toContainText('4242');
  await dropdown(page).getByTestId('display-toggle-payment-method').click();
  await expect(dropdown(page)).not.toContainText('cash');
  await expectAccessible(page);
  await dropdown(page).getByRole('radio', { name: '4444' }).click();

  await radio(page, 'Other tip').click();
  await expect(page.getByTestId('customTipInput')).toBeFocused();
  await page.getByTestId('customTipInput').fill('49');
  await expect(page.getByText('A tip can’t be more than the subtotal')).toBeVisible();
  await page.getByTestId('customTipInput').fill('1,75');
  await expect(page.getByTestId('tip-amount')).toContainText('$1.75');
  const seen = Number((await total(page).innerText()).replace(/\D/g, ''));

  const { operations } = watchRequests(page);
  await placeOrderButton(page).dblclick();
  const order = await expectOrderPage(page, app.backend);
  expect([order.delivery?.tipCents, ...paid()]).toEqual([175, `MASTERCARD ${seen}`]);
  const fromCommit = operations.slice(operations.indexOf('CommitOrder'));
  expect(fromCommit.slice(0, 3).sort()).toEqual(['CommitOrder', 'GetOrder', 'GetUserOrders']);
  expect(operations.filter((name) => name === 'CommitOrder')).toHaveLength(1);
});

test('reloads a short KelmCard once, whatever fails on the way to the order', async ({ page, app }) => {
  switchLayerOn(app.backend, 'FIRSTDATA');
  const { disturbances } = app.backend.world;
  const { kelmCard, paid } = await startOrder(page, app.backend);
  kelmCard.balance = 0;
  await addCoffeeToCart(page);
  await goToPayment(page);
  await choose(dropdown(page), 'My KelmCard');
  await expect(page.getByTestId('prepaid-reload')).toContainText('You will be charged $5.00');
  await expect(placeOrderButton(page)).toContainText('Reload $5.00');
  await expectAccessible(page);

  disturbances.failNext({ operation: 'ReloadPrepaid', code: 'PAYMENTS_DECLINED_ERROR' });
  await confirmStoreAndOrder(page);
  await expectDialog(page, /declined/i);
  expect([kelmCard.balance, ...paid()]).toEqual([0]);

  // This reload goes through, but its answer is lost; then the order is refused.
  await loseAnswer(page, 'ReloadPrepaid');
  disturbances.failNext({ operation: 'CommitOrder', code: 'PAYMENTS_ERROR' });
  await confirmStoreAndOrder(page);
  await expectDialog(page, /declined/i);
  expect([kelmCard.balance, ...paid()]).toEqual([500]);
  await expect(page.getByTestId('prepaid-reload')).toBeHidden();

  await confirmStoreAndOrder(page);
  await expectOrderPage(page, app.backend);
  expect([kelmCard.balance, ...paid()]).toEqual([500 - COFFEE_CENTS, `PREPAID ${COFFEE_CENTS}`]);
});

test('reloads with a typed card only while that card is valid', async ({ page, app }) => {
  switchLayerOn(app.backend, 'FIRSTDATA');
  const { guest, kelmCard, paid } = await startOrder(page, app.backend);
  guest.wallet.cards = [];
  kelmCard.balance = 100;
  await addCoffeeToCart(page);
  await goToPayment(page);
  await typeCard(page);
  await page.getByTestId('cardNumber').fill('4111');
  await confirmStoreAndOrder(page);
  await expectDialog(page, 'complete the card that pays for the reload');
  expect(kelmCard.balance).toBe(100);

  await page.getByTestId('cardNumber').fill('4111111111111111');
  await confirmStoreAndOrder(page);
  await expectOrderPage(page, app.backend);
  expect(paid()).toEqual([`PREPAID ${COFFEE_CENTS}`]);
  expect(kelmCard.balance).toBe(100 + (guest.details.defaultReloadAmt ?? 500) - COFFEE_CENTS);
});

test('reloads with Google Pay only when the guest pays there', async ({ page, app }) => {
  switchLayerOn(app.backend, 'FIRSTDATA');
  await offerWallets(page, ['google']);
  const { kelmCard, paid } = await startOrder(page, app.backend);
  kelmCard.balance = 0;
  await addCoffeeToCart(page);
  await goToPayment(page);
  await choose(dropdown(page), 'My KelmCard');
  await expect(page.getByTestId('prepaid-reload')).toContainText('Google Pay');
  const sheet = page.getByRole('dialog', { name: 'Google Pay' });

  await confirmStoreAndOrder(page);
  await sheet.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByTestId('store-confirmation-modal')).toBeHidden();
  expect([kelmCard.balance, ...paid()]).toEqual([0]);

  await confirmStoreAndOrder(page);
  await sheet.getByRole('button', { name: 'Pay', exact: true }).click();
  await expectOrderPage(page, app.backend);
  expect([kelmCard.balance, ...paid()]).toEqual([500 - COFFEE_CENTS, `PREPAID ${COFFEE_CENTS}`]);
});

test('doesn’t order hours later, when the phone has slept during a reload with Google Pay', async ({
  page,
  app,
}) => {
  switchLayerOn(app.backend, 'FIRSTDATA');
  await page.clock.install();
  await offerWallets(page, ['google']);
  const { kelmCard, paid } = await startOrder(page, app.backend);
  kelmCard.balance = 0;
  await addCoffeeToCart(page);
  await goToPayment(page);
  await choose(dropdown(page), 'My KelmCard');
  const line = await loseAnswer(page, 'ReloadPrepaid', 'hang');
  await confirmStoreAndOrder(page);
  await page
    .getByRole('dialog', { name: 'Google Pay' })
    .getByRole('button', { name: 'Pay', exact: true })
    .click();
  await expect.poll(() => line.isLost).toBe(true);
  await page.clock.fastForward('03:00:00');

  await expectDialog(page, 'Your KelmCard was reloaded, but your order wasn’t placed');
  expect([kelmCard.balance, ...paid()]).toEqual([500]);
});

test('asks again for the processor when that has failed, and takes a cash order', async ({ page, app }) => {
  switchLayerOn(app.backend, 'FIRSTDATA');
  const { paid } = await startOrder(page, app.backend);
  await addCoffeeToCart(page);
  await openCart(page);
  app.backend.world.disturbances.failNext({ operation: 'UserPaymentInformation', status: 500 });
  await page.getByTestId('cart-continue').click();
  await page.getByTestId('blank-screen').getByRole('button', { name: 'Reload' }).click();
  await choose(dropdown(page), 'Cash');
  await confirmStoreAndOrder(page);
  await expectOrderPage(page, app.backend);
  expect(paid()).toEqual([`CASH ${COFFEE_CENTS}`]);
});

test('offers another try when the account’s pages can’t learn the processor', async ({ page, app }) => {
  switchLayerOn(app.backend, 'FIRSTDATA');
  const { disturbances } = app.backend.world;
  await startSignedIn(page, app.backend);
  const fail = (operation: string) => disturbances.failNext({ operation, status: 500 });
  const reload = page.getByTestId('blank-screen').getByRole('button', { name: 'Reload' });
  fail('UserPaymentInformation');
  await page.goto(PAYMENTS);
  await expect(reload).toBeVisible();
  fail('UserPaymentInformation');
  const secondFailure = page.waitForResponse((response) => response.status() === 500);
  await reload.click();
  await secondFailure;
  await reload.click();
  await expect(radio(page, '4242')).toBeChecked();

  fail('paymentConfig');
  await page.goto(`${PAYMENTS}/add-card`);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('cardNumber')).toBeVisible();
});

for (const [wallet, name, cardType] of [
  ['google', 'Google Pay', 'GOOGLE_PAY'],
  ['apple', 'Apple Pay', 'APPLE_PAY'],
] as const) {
  test(`orders nothing until ${name} has paid`, async ({ page, app }) => {
    switchLayerOn(app.backend, 'FIRSTDATA');
    await offerWallets(page, [wallet]);
    const { paid } = await startOrder(page, app.backend);
    await addCoffeeToCart(page);
    await goToPayment(page);
    await choose(dropdown(page), name);
    const { operations } = watchRequests(page);
    const answer = async (button: string) => {
      await confirmStoreAndOrder(page);
      await page.getByRole('dialog', { name }).getByRole('button', { name: button, exact: true }).click();
    };
    await answer('Close');
    await expect(page.getByTestId('store-confirmation-modal')).toBeHidden();
    await answer('Refuse');
    // Apple Pay refuses by authorising nothing, and then closes.
    if (wallet === 'google') await expectDialog(page, 'Your Google Pay payment didn’t go through');
    await expect(page.getByTestId('store-confirmation-modal')).toBeHidden();
    expect(operations).not.toContain('CommitOrder');
    await answer('Pay');
    await expectOrderPage(page, app.backend);
    expect(paid()).toEqual([`${cardType} ${COFFEE_CENTS}`]);
  });
}

for (const integration of ['FIRSTDATA', 'CHASE_ORBITAL'] as const) {
  test(`with ${integration}, refuses a declined card typed once, and stores a new one only once`, async ({
    page,
    app,
  }) => {
    switchLayerOn(app.backend, integration);
    const { guest, paid } = await startOrder(page, app.backend);
    await addCoffeeToCart(page);
    await goToPayment(page);
    await choose(dropdown(page), 'Add a new card', 'button');
    await placeOrderButton(page).click();
    await expect(page.getByTestId('cardNumber')).toBeFocused();

    const saveCard = page.getByRole('checkbox', { name: 'Save this card' });
    await typeCard(page, { number: '4000000000000002' });
    await saveCard.click();
    await confirmStoreAndOrder(page);
    await expectDialog(page, /declined/i);

    await typeCard(page);
    await saveCard.click();
    app.backend.world.disturbances.failNext({ operation: 'CommitOrder', code: 'PAYMENTS_ERROR' });
    await confirmStoreAndOrder(page);
    await expectDialog(page, /declined/i);
    await expect(dropdown(page)).toContainText('5100');
    await confirmStoreAndOrder(page);
    await expectOrderPage(page, app.backend);
    await expect(page.getByTestId('blank-screen')).toBeHidden();
    expect(paid()).toEqual([`MASTERCARD ${COFFEE_CENTS}`]);
    expect(guest.wallet.cards.map(({ last4 }) => last4)).toEqual(['4242', '4444', '5100']);
  });
}

for (const integration of ['FIRSTDATA', 'CHASE_ORBITAL', 'WORLDPAY'] as const) {
  test(`stores a card with ${integration}, and tells its number to nobody else`, async ({ page, app }) => {
    switchLayerOn(app.backend, integration);
    const { wallet } = await signIn(page, app.backend);
    const { texts } = watchRequests(page);
    await page.goto(PAYMENTS);
    await page.getByTestId('add-new-payment-method').click();
    await page.getByTestId('save-and-continue').click();
    await expect(page.getByText('There are 7 errors in this form')).toBeAttached();
    await expectAccessible(page);

    await typeCard(page, { number: '371449635398431', cvv: '7391' });
    app.backend.world.disturbances.failNext({
      operation: 'addPaymentMethod',
      code: 'TOO_MANY_REQUESTS',
      status: 429,
    });
    await page.getByTestId('save-and-continue').click();
    await expectDialog(page, 'too many times');
    await loseAnswer(page, 'addPaymentMethod');
    await page.getByTestId('save-and-continue').dblclick();

    await expect(radio(page, 'AMEX ends in 8431')).toBeVisible();
    expect(wallet.cards.map(({ last4 }) => last4)).toEqual(['4242', '4444', '8431']);
    await expect.poll(() => texts.join()).toMatch(/Save New Payment Method[^}]*Successful/);
    const stores = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
    expect([stores, ...texts].join('\n')).not.toMatch(/3714.{0,6}496353.{0,6}98431|[":]7391[\\",}]/);
  });
}

test('changes the default and removes a card, and says when it can’t', async ({ page, app }) => {
  switchLayerOn(app.backend, 'CHASE_ORBITAL');
  const { disturbances } = app.backend.world;
  await startSignedIn(page, app.backend);
  disturbances.failNext({ operation: 'storedPaymentMethods', status: 500 });
  await page.goto(PAYMENTS);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(radio(page, '4242')).toBeChecked();
  await expectAccessible(page);
  await radio(page, '4444').click();
  await expect(radio(page, '4444')).toBeChecked();

  const remove = async () => {
    await page.getByRole('button', { name: 'Remove the card ending in 4242' }).click();
    await page.getByTestId('dialog-confirm-btn').click();
  };
  disturbances.failNext({ operation: 'DeletePaymentMethod', status: 500 });
  await remove();
  await expectDialog(page, 'We couldn’t remove this card');
  await loseAnswer(page, 'DeletePaymentMethod');
  await remove();
  await expect(radio(page, '4444')).toBeVisible();
  await expect.poll(() => page.getByRole('radio').count()).toBe(2);
});

test('adds one gift card, and looks up and transfers another', async ({ page, app }) => {
  switchLayerOn(app.backend, 'FIRSTDATA');
  const { wallet } = await startSignedIn(page, app.backend, 'camille@example.com');
  await page.goto(PAYMENTS);
  await page.getByTestId('add-new-gift-card').click();
  await page.getByTestId('add-giftcard-input').fill('6006 0000 0000 0013');
  await expectAccessible(page);
  await page.getByTestId('save-and-continue').click();
  await expect(page.getByText('Your KelmCard now holds $25.00.')).toBeVisible();
  await page.getByTestId('close-now').click();

  const lookUp = async (number: string) => {
    await page.getByTestId('transfer-gift-card').click();
    await page.getByTestId('transfer-giftcard-input').fill(number);
    await page.getByTestId('transfer-now').click();
  };
  for (const unknownOrOwn of ['6006 0000 0000 0099', '6006 0000 0000 0013']) {
    await lookUp(unknownOrOwn);
    await expectDialog(page, 'We couldn’t use this gift card');
  }
  await lookUp('6006 0000 0000 0021');
  await expect(page.getByTestId('transfer-balance')).toHaveText('$10.00');
  await expect(page.getByText('Your KelmCard holds $25.00.')).toBeVisible();
  await expectAccessible(page);

  app.backend.world.disturbances.failNext({ operation: 'MergePrepaid', code: 'VOUCHER_ERROR' });
  await page.getByTestId('confirm-now').click();
  await expectDialog(page, 'We couldn’t use this gift card');
  await loseAnswer(page, 'MergePrepaid');
  await page.getByTestId('confirm-now').dblclick();
  await expect(page.getByText('The balance has been transferred')).toBeVisible();
  await expect(radio(page, 'My KelmCard')).toContainText('$35.00');
  expect(wallet.kelmCards.map(({ balance }) => balance)).toEqual([3500]);

  await lookUp('6006 0000 0000 0021');
  await page.getByRole('button', { name: 'Yes, try another card' }).click();
  await expect(radio(page, 'My KelmCard')).toBeVisible();
});
