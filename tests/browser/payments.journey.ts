import type { Page } from '@playwright/test';
import { openFromAccount } from './support/account.ts';
import { startWithStore } from './support/chosenStore.ts';
import { addCoffeeToCart } from './support/coffee.ts';
import { radio, shown } from './support/find.ts';
import { loseAnswer } from './support/loseAnswer.ts';
import { confirmStoreAndOrder, expectOrderPage, goToPayment } from './support/ordering.ts';
import { expectDialog, offerWallets, typeCard } from './support/payments.ts';
import { signIn, startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const PAYMENTS = '/account/payments';
const KELM_CARD = '/account/kelm-card';
const CAMILLE = 'camille@example.com';

async function openCardForm(page: Page) {
  await openFromAccount(page, 'Payment methods');
  await page.getByTestId('add-new-payment-method').click();
  await expect(page.getByTestId('cardNumber')).toBeVisible();
}

/** Everything on the phone that could have kept a card: its stores, its address, and the client's cache. */
function readPhone() {
  interface Fiber {
    child?: Fiber;
    sibling?: Fiber;
    memoizedProps?: { client?: { extract?: () => object }; state?: { routes?: object } };
  }
  const root = document.getElementById('root') as unknown as Record<
    string,
    { stateNode: { current: Fiber } }
  >;
  const key = Object.keys(root).find((name) => name.startsWith('__reactContainer')) ?? '';
  const found = { cache: {}, routes: [] as object[] };
  for (const waiting = [root[key].stateNode.current]; waiting.length > 0; ) {
    const { child, sibling, memoizedProps } = waiting.pop() as Fiber;
    found.cache = memoizedProps?.client?.extract?.() ?? found.cache;
    if (memoizedProps?.state?.routes) found.routes.push(memoizedProps.state.routes);
    waiting.push(...[child, sibling].filter((fiber) => fiber != null));
  }
  return JSON.stringify({ ...found, localStorage, sessionStorage, address: location.href });
}

test.beforeEach(({ app }) => app.backend.world.reset());

for (const { how, integration, algorithm } of [
  { how: 'the vault', integration: 'FIRSTDATA', algorithm: 'RSA/NONE/PKCS1Padding' },
  { how: 'the vault’s newer padding', integration: 'FIRSTDATA', algorithm: 'RSA/ECB/OAEPWithSHA512' },
  { how: 'a hidden page', integration: 'CHASE_ORBITAL', algorithm: '' },
] as const) {
  test(`stores a card through ${how}, and its number stays nowhere`, async ({ page, app }) => {
    const { books, disturbances } = app.backend.world;
    books.payments.integration = integration;
    books.payments.vault.algorithm = algorithm;
    // Everything that leaves the phone, such as logs and analytics.
    const sent: string[] = [];
    page.on('request', (request) => sent.push(request.url(), request.postData() ?? ''));
    page.on('console', (message) => sent.push(message.text()));
    const guest = await signIn(page, app.backend);
    expect(sent.join()).not.toContain('UserAccounts');

    await openCardForm(page);
    await typeCard(page, { number: '371449635398431', cvv: '7391' });
    // Failures are logged with the most details.
    disturbances.failNext({ operation: 'AddCreditAccount', code: 'PAYMENTS_DECLINED_ERROR' });
    await page.getByTestId('save-payment-method').click();
    await expectDialog(page, 'We couldn’t save this card');
    await page.getByTestId('save-payment-method').dblclick();

    await expect(radio(page, 'AMEX ends in 8431')).toBeVisible();
    await expect(page.getByText('Your new payment method has been saved')).toBeAttached();
    expect(guest.wallet.cards.map(({ last4 }) => last4)).toEqual(['4242', '4444', '8431']);

    await expect.poll(() => sent.join()).toContain('Add Credit Account Failure');
    await expect.poll(() => sent.join()).toMatch(/Save New Payment Method[^}]*Successful/);
    const phone = await page.evaluate(readPhone);
    expect(phone).toContain('"alias":"8431"');
    expect(phone).toContain(`"name":"${PAYMENTS}"`);
    const everything = [phone, ...sent].join('\n');
    expect(everything).not.toMatch(/3714.{0,6}496353.{0,6}98431|3714.{0,6}4963.{0,6}5398/);
    expect(everything).not.toMatch(/[":]7391[\\",}]/);
  });
}

test('pays with a typed card by its nonce, and its number stays nowhere', async ({ page, app }) => {
  await startWithStore(page);
  await startSignedIn(page, app.backend);
  await addCoffeeToCart(page);
  await goToPayment(page);
  const sent: string[] = [];
  page.on('request', (request) => sent.push(request.url(), request.postData() ?? ''));
  page.on('console', (message) => sent.push(message.text()));
  await page.getByRole('button', { name: 'Pay with a new card' }).click();
  await typeCard(page, { number: '371449635398431', cvv: '7391' });
  await page.getByRole('checkbox').setChecked(false);
  app.backend.world.disturbances.failNext({ operation: 'CommitOrder', code: 'PAYMENTS_DECLINED_ERROR' });
  await confirmStoreAndOrder(page);
  await expectDialog(page, 'declined');
  await page.getByTestId('store-confirmation-modal').getByTestId('place-order').click();
  await expectOrderPage(page, app.backend);

  const everything = [await page.evaluate(readPhone), ...sent].join('\n');
  expect(everything).toMatch(/GetEncryptionDetails.*account-tokens.*"CommitOrder".*"fdNonce"/s);
  expect(everything).not.toMatch(/3714.{0,6}496353.{0,6}98431|3714.{0,6}4963.{0,6}5398|[":]7391[\\",}]/);
});

test('says what is wrong with a card, and keeps what was typed', async ({ page, app }) => {
  await signIn(page, app.backend);
  await openCardForm(page);
  await page.getByTestId('save-payment-method').click();
  await expect(page.getByText('There are 7 errors in this form')).toBeAttached();
  await expect(page.getByTestId('cardNumber')).toBeFocused();
  await expectAccessible(page);

  await typeCard(page, { number: '4000000000000051' });
  app.backend.world.disturbances.failNext({ server: 'cardVault', status: 503 });
  await page.getByTestId('save-payment-method').click();
  await expectDialog(page, 'We couldn’t save this card');
  await page.getByTestId('save-payment-method').click();
  await expectDialog(page, 'its bank asks for an extra check');
  app.backend.world.disturbances.failNext({ operation: 'AddCreditAccount', code: 'MAX_CREDIT_CARDS' });
  await page.getByTestId('save-payment-method').click();
  await expectDialog(page, 'Please remove one first');
  await expect(page.getByTestId('billingZip')).toHaveValue('M5V 2M9');
});

test('keeps the default method, and says when it can’t', async ({ page, app }) => {
  const { flags, disturbances } = app.backend.world;
  const guest = await startSignedIn(page, app.backend);
  disturbances.failNext({ operation: 'UserAccounts', status: 500 });
  await page.goto(PAYMENTS);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(radio(page, '4242')).toBeChecked();
  await expectAccessible(page);

  await radio(page, '4444').click();
  await expect.poll(() => guest.details.defaultAccountIdentifier).toBe('robin-mastercard');
  await page.reload();
  await expect(radio(page, '4444')).toBeChecked();

  disturbances.failNext({ operation: 'UpdateMe', status: 500 });
  await radio(page, 'My KelmCard').click();
  await expect(page.getByText('We couldn’t save your changes')).toBeVisible();
  await expect(radio(page, '4444')).toBeChecked();

  flags.switch('enable-vq-direct-pay', false);
  await expect(radio(page, 'My KelmCard')).toBeHidden();
  await radio(page, '4444').click();
  await expect.poll(() => guest.details.defaultPaymentAccountId).toBe('robin-mastercard');
  await expect(radio(page, '4444')).toBeChecked();
});

test('removes one card, and stores another again', async ({ page, app }) => {
  const { wallet } = await startSignedIn(page, app.backend);
  wallet.cards[0].isInOneVault = true;
  app.backend.world.flags.switch('enable-double-vaulting-from-payment-methods', true);
  await page.goto(PAYMENTS);
  await page.getByRole('button', { name: 'Remove the card ending in 4444' }).click();
  await page.getByTestId('dialog-confirm-btn').click();
  await expect(radio(page, '4444')).toBeHidden();

  await page.getByTestId('unverified-method-badge').click();
  await typeCard(page);
  await page.getByTestId('save-payment-method').click();
  await expect(radio(page, '5100')).toBeVisible();
  await expect(radio(page, '4242')).toBeHidden();
});

test('gets a first KelmCard with a typed card, and no second one', async ({ page, app }) => {
  const guest = await startSignedIn(page, app.backend, CAMILLE);
  const { wallet } = guest;
  await page.goto(PAYMENTS);
  await page.getByTestId('add-new-kelm-card').click();
  await typeCard(page);
  await expectAccessible(page);
  app.backend.world.disturbances.failNext({ operation: 'AddGiftAccount', code: 'PAYMENTS_ERROR' });
  await page.getByTestId('load-kelm-card').click();
  await expectDialog(page, 'We couldn’t load your KelmCard');

  await expect(shown(page, 'payment-methods-container')).toContainText('5100');
  await page.getByTestId('load-kelm-card').click();
  await expect(page.getByText('Your KelmCard now holds $5.00.')).toBeVisible();
  await expect(radio(page, 'My KelmCard $5.00')).toBeChecked();
  await expect.poll(() => guest.details.defaultAccountIdentifier).toBe(wallet.kelmCards[0]?.id);

  await page.goto(`${PAYMENTS}/load-prepaid-card`);
  await page.getByTestId('load-kelm-card').click();
  await expectDialog(page, 'You already have a KelmCard');
  expect([wallet.cards.length, wallet.kelmCards.length]).toEqual([1, 1]);
});

test('makes one KelmCard when the first request arrives late', async ({ page, app }) => {
  const { wallet } = await startSignedIn(page, app.backend);
  wallet.kelmCards = [];
  await page.goto(`${PAYMENTS}/load-prepaid-card`);
  const held: (() => Promise<unknown>)[] = [];
  await page.route('**/graphql', async (route) => {
    const request = route.request();
    if (held.length > 0 || !request.postData()?.includes('"operationName":"AddGiftAccount"'))
      return route.fallback();
    held.push(() => page.request.fetch(request));
    await route.abort();
  });
  await page.getByTestId('load-kelm-card').click();
  await expectDialog(page, 'We couldn’t load your KelmCard');
  await page.getByTestId('load-kelm-card').click();
  await held[0]?.();
  await expect(page.getByText('Your KelmCard now holds $5.00.')).toBeVisible();
  expect(wallet.kelmCards).toHaveLength(1);
});

test('reloads the KelmCard once for two taps, and stays when the bank refuses', async ({ page, app }) => {
  const { disturbances } = app.backend.world;
  const guest = await startSignedIn(page, app.backend);
  const { wallet } = guest;
  await page.goto(PAYMENTS);
  await expect(radio(page, 'My KelmCard $25.00')).toBeVisible();
  // The till has taken $5 meanwhile.
  wallet.kelmCards[0].balance = 2000;
  await page.getByTestId('manage-kelm-card').click();
  await expect(page.getByRole('img', { name: '$20.00' })).toBeVisible();
  await page.getByRole('radio', { name: '$25' }).click();
  await page.getByTestId('payment-options-display-toggle').click();
  await expectAccessible(page);
  await radio(page, 'MASTERCARD ends in 4444').click();
  await expect.poll(() => guest.details.defaultPaymentAccountId).toBe('robin-mastercard');

  disturbances.failNext({ operation: 'PrepaidsReload', code: 'PAYMENTS_DECLINED_ERROR' });
  await page.getByTestId('reload-kelm-card').click();
  await expectDialog(page, 'Your payment was declined');

  disturbances.delay({ operation: 'PrepaidsReload', ms: 400 });
  await page.getByTestId('reload-kelm-card').dblclick();
  await expect(page.getByText('Your KelmCard now holds $45.00.')).toBeVisible();
  await expect(page.getByRole('img', { name: '$45.00' })).toBeVisible();
  expect(wallet.kelmCards[0].balance).toBe(4500);
});

test('adds a card in a sheet, to reload with', async ({ page, app }) => {
  await startSignedIn(page, app.backend);
  await page.goto(KELM_CARD);
  await page.getByTestId('payment-options-display-toggle').click();
  await page.getByTestId('add-new-card-link').click();
  await typeCard(page);
  await page.getByTestId('save-payment-method').click();
  await expect(page.getByTestId('cardNumber')).toBeHidden();
  await expect(radio(page, 'ends in 5100')).toBeVisible();
});

for (const [wallet, name] of [
  ['apple', 'Apple Pay'],
  ['google', 'Google Pay'],
] as const) {
  test(`reloads with ${name} only when the guest pays there`, async ({ page, app }) => {
    await offerWallets(page, [wallet]);
    const guest = await startSignedIn(page, app.backend);
    await page.goto(KELM_CARD);
    await expect(page.getByTestId('payment-methods-container')).toContainText(name);
    const sheet = page.getByRole('dialog', { name });
    for (const choice of ['Close', 'Refuse', 'Pay']) {
      await page.getByTestId('reload-kelm-card').click();
      await expect(sheet).toContainText('To Kelm Dallowby: 10.00 CAD');
      await sheet.getByRole('button', { name: choice }).click();
    }
    await expect(page.getByText('Your KelmCard now holds $35.00.')).toBeVisible();
    expect(guest.wallet.kelmCards[0].balance).toBe(3500);
  });
}

test('moves another card’s balance onto the KelmCard', async ({ page, app }) => {
  await startSignedIn(page, app.backend);
  await page.goto(KELM_CARD);
  await page.getByTestId('transfer-balance').click();
  const review = async (number: string, pin: string) => {
    await page.getByTestId('transfer-card-number').fill(number);
    await page.getByTestId('transfer-card-pin').fill(pin);
    await page.getByTestId('transfer-review').click();
  };
  await review('6006000000000039', '');
  await expect(page.getByText('A KelmCard can hold up to $100')).toBeVisible();
  await expectAccessible(page);
  await review('6006000000000021', '9999');
  await page.getByTestId('transfer-confirm').click();
  await expect(page.getByText('Please check the card’s PIN')).toBeVisible();

  await review('6006000000000021', '1234');
  await expect(page.getByTestId('transfer-summary')).toContainText('New balance$35.00');
  await page.getByTestId('transfer-confirm').click();
  await page.getByTestId('close-now').click();
  await expect(page.getByRole('img', { name: '$35.00' })).toBeVisible();
});

test('adds one gift card, and looks up and transfers another', async ({ page, app }) => {
  const { wallet } = await startSignedIn(page, app.backend, CAMILLE);
  await page.goto(`${PAYMENTS}/add-gift-card`);
  await page.getByTestId('add-giftcard-input').fill('6006 0000 0000 0013');
  await expectAccessible(page);
  await page.getByTestId('add-giftcard').click();
  await expect(page.getByText('Your KelmCard now holds $25.00.')).toBeVisible();

  // After a restart the guest may not know that it is theirs already.
  await page.goto(`${PAYMENTS}/add-gift-card`);
  await page.getByTestId('add-giftcard-input').fill('6006 0000 0000 0013');
  await page.getByTestId('add-giftcard').click();
  await expect(page.getByText('Your KelmCard now holds $25.00.')).toBeVisible();

  await page.goto(`${PAYMENTS}/transfer-gift-card`);
  for (const unknownOrOwn of ['6006 0000 0000 0099', '6006 0000 0000 0013']) {
    await page.getByTestId('transfer-giftcard-input').fill(unknownOrOwn);
    await page.getByTestId('transfer-now').click();
    await expectDialog(page, 'We couldn’t use this gift card');
  }
  await page.getByTestId('transfer-giftcard-input').fill('6006 0000 0000 0021');
  await page.getByTestId('transfer-now').click();
  await expect(page.getByTestId('transfer-summary')).toContainText('Card ending in 0021$10.00');
  expect(await page.evaluate(readPhone)).not.toMatch(/6006.{0,3}0000.{0,3}0000.{0,3}0021/);

  app.backend.world.disturbances.failNext({ operation: 'PrepaidsMerge', status: 500 });
  await page.getByTestId('transfer-confirm').click();
  await expectDialog(page, 'We couldn’t finish this');
  await page.getByTestId('transfer-confirm').click();
  await expect(page.getByText('The balance has been transferred')).toBeVisible();
  expect(wallet.kelmCards.map(({ balance }) => balance)).toEqual([3500]);
});

test('asks for a verified address before a card is added', async ({ page, app }) => {
  const { details } = await startSignedIn(page, app.backend, CAMILLE);
  details.emailVerified = false;
  app.backend.world.flags.switch('enable-unverified-saved-payments', false);
  await page.goto(PAYMENTS);
  await page.getByTestId('add-new-payment-method').click();
  await page.getByTestId('user-verification-modal-verify-button').click();
  await expect(page.getByText('We’ve sent you a link')).toBeVisible();
  await expect(page.getByTestId('cardNumber')).toBeHidden();
});

test('sends a treat for points', async ({ page, app }) => {
  const { outbox, disturbances } = app.backend.world;
  const { loyaltyCard } = await startSignedIn(page, app.backend);
  loyaltyCard.points = 260;
  await page.goto('/gift');
  await expect(page.getByText('Make someone’s day')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Send a treat' }).click();
  await expect(radio(page, 'A breakfast sandwich')).toBeDisabled();
  await page.getByTestId('send-gift').click();
  await expect(page.getByText('Please choose a gift')).toBeVisible();
  await expectAccessible(page);

  await radio(page, 'A doughnut').click();
  await page.getByTestId('gift-email').fill('sam@example.com');
  disturbances.failNext({ operation: 'SendGift', code: 'LOYALTY_ERROR' });
  await page.getByTestId('send-gift').click();
  await expect(page.getByText('We couldn’t send A doughnut to sam@example.com')).toBeVisible();
  await page.getByTestId('dialog-confirm-btn').click();

  const lostTry = page.waitForRequest((request) => Boolean(request.postData()?.includes('SendGift')));
  const line = await loseAnswer(page, 'SendGift');
  line.goesDown = true;
  await page.getByTestId('send-gift').click();
  await expect(page.getByRole('alertdialog')).toContainText('We couldn’t confirm that A doughnut was sent');
  await page.getByTestId('dialog-confirm-btn').click();
  line.isDown = false;
  await expect(page.getByTestId('gift-email')).not.toBeEditable();
  await page.getByTestId('send-gift').click();
  await expect(page.getByRole('alertdialog')).toContainText('You now have 210 points');
  // The request may also be delivered a second time, and late.
  await page.request.fetch(await lostTry);
  expect(outbox.messages.filter(({ to }) => to === 'sam@example.com')).toHaveLength(1);
});

for (const { locale, offersTreats, terms } of [
  { locale: 'en-CA', offersTreats: true, terms: '/kelm-card-terms' },
  { locale: 'en-US', offersTreats: false, terms: '/kelm-card-terms-us' },
]) {
  test.describe(locale, () => {
    test.use({ locale });
    test('shows the ways to give, and the country’s terms', async ({ page }) => {
      await page.goto('/gift');
      await expect(page.getByText('Round up for good')).toBeVisible();
      await expect(page.getByRole('button', { name: 'Send a treat' })).toBeVisible({ visible: offersTreats });
      await page.getByRole('link', { name: 'Terms and conditions' }).first().click();
      await expect.poll(() => page.evaluate(readPhone)).toContain(`"name":"${terms}"`);
      await expect(page.getByRole('heading', { name: /KelmCard terms/i }).first()).toBeVisible();

      await page.goto('/kelms-gift-card');
      await expect(page.getByTestId('kelms-gift-cards-carousel-item-2')).toHaveCount(3);
      await expectAccessible(page);
      const shop = page.waitForEvent('popup');
      await page.getByTestId('send-kelms-gift-card').click();
      await expect((await shop).getByText('Give a KelmCard')).toBeVisible();
    });
  });
}
