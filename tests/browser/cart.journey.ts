/*
 * Takes a cart from the menu towards payment and checks its prices, offers, delivery details and
 * the ways out when something is unavailable. Most journeys start with one medium coffee, $2.19 or
 * $2.47 with tax, so the sums below can be followed from there. The cart is read back from the
 * phone's storage where the page alone can't prove a point, and price requests are recorded where
 * their number or content matters. The backend's world, the store's sold-out list and the coupon
 * list are shared between tests, so changes to them have to be undone.
 */
import type { Page } from '@playwright/test';
import { coupons } from '../../backend/content/loyalty/offers.ts';
import { findStore } from '../../backend/world/stores.ts';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { openCart } from './support/cart.ts';
import { startWithStore, USUAL_STORE } from './support/chosenStore.ts';
import { startAt } from './support/clock.ts';
import { addCoffeeToCart, readStoredCart } from './support/coffee.ts';
import { button, doubleTap } from './support/find.ts';
import { orderFrom, shareLocation } from './support/locator.ts';
import { startOrder } from './support/ordering.ts';
import { startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const UNION = '65 Front Street West';

const total = (page: Page) => page.getByTestId('grand-total');
const goOn = (page: Page) => page.getByTestId('cart-continue').click();

/** Changes what the phone keeps, as an earlier run would have left it, and starts the app again on the menu. */
async function restartWith(page: Page, change: () => void) {
  // The script runs in the browser ahead of the app's own code, so the app finds the changed
  // storage when it starts. It can't use variables of the test, and it runs again on later page
  // loads, not just on the next one.
  await page.addInitScript(change);
  await page.goto('/menu');
}

/**
 * Writes the list onto the shared store record, where the backend finds it. It stays there until
 * replaced, which is why an empty list is set after each test. For an unknown store the change
 * goes to a throwaway object.
 */
const sellOut = (soldOut: string[]) => Object.assign(findStore(USUAL_STORE) ?? {}, { soldOut });

/**
 * Picks another restaurant, confirms the change and chooses take-out. The locator must be open
 * already, and the location shared before that.
 */
async function moveTo(page: Page, street: string) {
  await orderFrom(page, street);
  await page.getByTestId('dialog-confirm-btn').click();
  await page.getByTestId('pickupmode-take-out').click();
}

/**
 * Records the bodies of price requests sent from now on. The returned array keeps growing, so
 * where the call stands decides which requests count: before opening the cart it includes the
 * first pricing, afterwards it doesn't.
 */
function watchPriceRequests(page: Page) {
  const bodies: string[] = [];
  page.on('request', (request) => {
    const body = request.postData() ?? '';
    if (body.includes('"operationName":"PriceOrder"')) bodies.push(body);
  });
  return bodies;
}

// A fixed early afternoon, since what is on offer depends on the time; one test below needs
// breakfast to be over.
test.beforeEach(({ page }) => startAt(page, '13:00'));
test.afterEach(({ app }) => {
  app.backend.world.reset();
  sellOut([]);
});

test('prices the cart, counts quick presses once, and goes on to pay in ten minutes', async ({
  page,
  app,
}) => {
  await startOrder(page, app.backend);
  const priceRequests = watchPriceRequests(page);
  await openCart(page);
  await expect(total(page)).toHaveText('$2.47');
  await expectAccessible(page);

  // Three quick presses on top of one coffee make four: 4 × $2.19 = $8.76, and $1.14 tax brings it
  // to $9.90.
  await button(page, 'One more: Medium House Coffee').click({ clickCount: 3 });
  await expect(page.getByTestId('cart-item')).toContainText('$8.76');
  await expect(total(page)).toHaveText('$9.90');
  await expect(page.getByTestId('totalTax')).toHaveText('$1.14');
  // One request for opening the cart and one for the three presses together. A request for each
  // press would make four.
  expect(priceRequests).toHaveLength(2);

  await page.getByRole('radio', { name: 'Prepare in 10 minutes' }).click();
  await goOn(page);
  await expect(page.getByRole('heading', { name: 'Payment', exact: true })).toBeVisible();
  // Screens beneath the current one can keep their back buttons in the page, so the visible one is
  // picked.
  await page.getByTestId('back-button').locator('visible=true').click();
  await expect(page.getByRole('radio', { name: 'Prepare in 10 minutes' })).toBeChecked();
});

test('edits a line in its place, takes a suggestion and an extra, and keeps them over a restart', async ({
  page,
  app,
}) => {
  await page.clock.install();
  await startOrder(page, app.backend);
  await openCart(page);
  // Remembered before the edit: the changed line has to keep this id and its first place, instead
  // of being removed and added anew.
  const [{ cartId }] = await readStoredCart(page);
  // A double tap must add the suggestion once. The stored cart below has room for a single such
  // line.
  await doubleTap(page, page.getByTestId('upsell-add-to-order-btn').first());
  await button(page, 'Edit Medium House Coffee').click();
  await page.getByRole('radio', { name: /^Large/ }).click();
  await page.getByRole('button', { name: /^Update cart/ }).click();
  await expect(page.getByTestId('cart-item').first()).toContainText('Large House Coffee');

  await button(page, 'Add extras').click();
  await button(page, 'One more: Chocolate Chunk Cookie').click();
  await page.getByRole('checkbox', { name: 'Napkins' }).click();
  await expectAccessible(page);
  await button(page, 'Done').click();
  await expect(page.getByTestId('foodware')).toContainText('Napkins');
  // Storing happens a little after the page changes, so this is polled. The array must match in
  // length and order: the coffee, the suggestion, then the cookie and the napkins as extras.
  await expect
    .poll(() => readStoredCart(page))
    .toMatchObject([{ cartId }, { isUpsell: true }, { isExtra: true }, { isExtra: true }]);

  await page.goto('/menu');
  await openCart(page);
  // Three lines for four entries, because the napkins are listed under the foodware instead.
  await expect(page.getByTestId('cart-item')).toContainText([/Large House Coffee/, /Maple Dip/, /Cookie/]);
  await expect(button(page, 'One more: Chocolate Chunk Cookie')).toBeDisabled();
});

test('lets a curbside order go on only with its vehicle', async ({ page, app }) => {
  app.backend.world.flags.switch(LaunchDarklyFlag.ENABLE_SERVICE_MODE_CART_SELECTION, true);
  await startOrder(page, app.backend);
  await openCart(page);
  await page.getByTestId('cart-service-mode').click();
  await expectAccessible(page);
  await page.getByRole('radio', { name: 'Curbside' }).click();
  // Without a description this must not leave the cart, but put the focus on the field that is
  // lacking.
  await goOn(page);
  await expect(page.getByText('Enter 1 to 60 characters.')).toBeVisible();
  await expect(page.getByTestId('vehicle-description')).toBeFocused();

  await page.getByTestId('vehicle-description').fill('Green van');
  await goOn(page);
  await expect(page.getByRole('heading', { name: 'Payment', exact: true })).toBeVisible();
  // Stored values are JSON, so the text has quotes of its own.
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('ORX::VEHICLE_DESCRIPTION')))
    .toBe('"Green van"');
});

test('gathers what a delivery needs, and explains its fees', async ({ page, app }) => {
  // In cents: 1500 shows up below as "$15.00".
  app.backend.world.flags.switch(LaunchDarklyFlag.DISCOUNTED_DELIVERY_THRESHOLD_CENTS, 1500);
  await startOrder(page, app.backend, { serviceMode: 'DELIVERY' });
  // Adds an address and a phone number to the order that is already stored, so the cart in it is
  // kept. The order has to be started first, or there would be nothing to extend.
  await restartWith(page, () => {
    const street = { addressLine1: '25 Portland Street', addressLine2: '4' };
    const deliveryAddress = { ...street, city: 'Toronto', state: 'ON', zip: 'M5V 2M9', country: 'CAN' };
    const order = JSON.parse(localStorage.getItem('ORX::ORDER') ?? '{}');
    localStorage.setItem(
      'ORX::ORDER',
      JSON.stringify({ ...order, deliveryAddress, orderPhoneNumber: '+14165550123' }),
    );
  });
  const priceRequests = watchPriceRequests(page);
  await openCart(page);
  await expect(page.getByTestId('cart-place')).toContainText('25 Portland Street Unit 4');
  await expect(page.getByTestId('free-delivery-progress')).toContainText('Free delivery over $15.00');
  // Ticked but locked at first. Further down, with a new phone number and instructions filled in,
  // it can be changed.
  const saveAddress = page.getByRole('checkbox', { name: /Save this address/ });
  await expect(saveAddress).toBeChecked();
  await expect(saveAddress).toBeDisabled();
  await button(page, 'Why do you need my phone number?').click();
  await expect(page.getByTestId('phoneNumberDisclaimer')).toBeVisible();
  await expectAccessible(page);

  await button(page, 'About the delivery fees').click();
  await expect(page.getByTestId('service-fee-item')).toContainText('10%');
  await expect(page.getByTestId('small-cart-fee-item')).toContainText('$10.00');
  await expectAccessible(page);
  await button(page, 'Okay').click();

  // Too short for a phone number, but this is reported on going on, not while typing.
  await page.getByTestId('delivery-phone-number').fill('416');
  await goOn(page);
  await expect(page.getByTestId('checkout-errors-dialog')).toContainText('check your phone number');
  await button(page, 'Okay').click();
  await page.getByTestId('delivery-phone-number').fill('416 555 0188');
  await page.getByTestId('delivery-instructions').fill('Ring twice');
  await expect(saveAddress).toBeEnabled();
  // Both parts must be in the latest request, in either order, which is what the two lookaheads
  // test. The number typed as "416 555 0188" has to be sent as +14165550188.
  await expect.poll(() => priceRequests.at(-1)).toMatch(/(?=.*\+14165550188)(?=.*Ring twice)/);
});

test('says from which amount on a catering order is taken', async ({ page, app }) => {
  await startWithStore(page, { serviceMode: 'CATERING_PICKUP' });
  await startSignedIn(page, app.backend);
  await page.goto('/menu/item-coffee-carafe');
  await page.getByTestId('product-main-button').click();
  await openCart(page);
  // Fifteen cents below the $25.00 minimum, so going on is refused. A second carafe makes 2 ×
  // $24.85 = $49.70, which is enough.
  await expect(total(page)).toHaveText('$24.85');
  await goOn(page);
  await expect(page.getByText('Catering orders start at $25.00')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('dialog-confirm-btn').click();

  await button(page, 'One more: Coffee Carafe').click();
  await expect(total(page)).toHaveText('$49.70');
  await goOn(page);
  await expect(page.getByTestId('checkout-totals')).toContainText('$49.70');
});

test('prices the cart again when the guest turns to spending points', async ({ page, app }) => {
  await startOrder(page, app.backend);
  await openCart(page);
  // Set up after the cart has opened, so that the one request expected is the one that the switch
  // causes.
  const priceRequests = watchPriceRequests(page);
  await page.getByRole('switch', { name: /Redeem my points/ }).click();
  await expect.poll(() => priceRequests).toHaveLength(1);
});

test('adds a round-up and a chosen donation to the total', async ({ page, app }) => {
  const { guest } = await startOrder(page, app.backend);
  // Set on the live record before the cart opens, so that the first total is already rounded up:
  // $2.47 + $0.53 = $3.00. The chosen $2 then makes it $5.00.
  guest.loyaltyCard.donationUpcharge = true;
  await openCart(page);
  await expect(total(page)).toHaveText('$3.00');
  await page.getByTestId('donation-at-checkout-checkbox').click();
  await page.getByRole('radio', { name: '$2' }).click();
  await expect(page.getByTestId('total-donation')).toHaveText(['$0.53', '$2.00']);
  await expect(total(page)).toHaveText('$5.00');

  // Starts the app again, to show that the chosen donation is kept.
  await page.goto('/menu');
  await openCart(page);
  await expect(page.getByRole('radio', { name: '$2' })).toBeChecked();
  await button(page, 'More information').click();
  await expect(page.getByTestId('kelms-camps-donation-modal')).toContainText('next dollar');
  await expectAccessible(page);
  await page.getByTestId('kelms-rewards-faq-link').click();
  await expect(page.getByTestId('kelms-camps-donation-modal')).toBeHidden();
  await expect(total(page)).toBeHidden();
});

test('applies one promo code at a time, and keeps the other for later', async ({ page, app }) => {
  // Just submits a code. What follows differs, a refusal, a discount or a question, so the caller
  // checks it.
  const enter = async (code: string) => {
    await page.getByTestId('input-with-submit-field').fill(code);
    await page.getByTestId('input-with-submit-button').click();
  };
  const applied = page.getByTestId('cart-promo-code-success-name');
  await startOrder(page, app.backend);
  await openCart(page);
  await page.getByTestId('cart-promo-code-toggle-button').click();
  await enter('SUMMER25');
  await expect(page.getByText('This code has expired.')).toBeVisible();
  await enter('WELCOME10');
  await expect(applied).toContainText('10% off');
  // 10% of $2.19 is 21.9 cents, rounded to 22.
  await expect(page.getByTestId('discount-savings')).toHaveText('- $0.22');

  // A second code doesn't simply replace the first: the app asks. "No" keeps the 10%, and the
  // refused code can then be found among the saved promotions, where "Yes" puts it in place.
  await enter('COFFEE20');
  await expect(page.getByText('One offer per order')).toBeVisible();
  await button(page, 'No').click();
  await expect(applied).toContainText('10% off');
  await button(page, 'Show saved promotions').click();
  await page.getByRole('radio', { name: /coffee lovers/ }).click();
  await expectAccessible(page);
  await page.getByTestId('apply-promotion-button').click();
  await button(page, 'Yes').click();
  await expect(applied).toContainText('20% off');
  await expect(page.getByTestId('cart-promo-code-offer-error-message')).toBeVisible();

  await button(page, 'Remove the promo code').click();
  await expect(total(page)).toHaveText('$2.47');
});

test('leaves a breakfast code unused after breakfast', async ({ page, app }) => {
  const { guest } = await startOrder(page, app.backend);
  await openCart(page);
  await page.getByTestId('cart-promo-code-toggle-button').click();
  const muffin = 'maple-bacon-muffin';
  const benefit = { kind: 'price' as const, items: [muffin], opens: muffin, cents: 199 };
  // The list is declared read-only; the cast allows a coupon to be added for this test.
  const offers = coupons as (typeof coupons)[number][];
  // Copies an existing coupon and clears its conditions, so that they can't be the reason for the
  // refusal. What remains is that its single item isn't sold at this hour.
  offers.push({ ...coupons[0], id: 'promo-muffin', promoCode: 'MUFFIN', benefit, conditions: undefined });
  try {
    await page.getByTestId('input-with-submit-field').fill('MUFFIN');
    await page.getByTestId('input-with-submit-button').click();
    await expect(page.getByTestId('cart-promo-code-error-message')).toHaveText(/offer (not|is) available/i);
  } finally {
    // The list is shared content, so the coupon is taken off again even when a check fails. It is
    // the last entry, as nothing else is added in between.
    offers.pop();
  }
  // The refused code must not be noted on the guest, or it would count as used.
  expect([...guest.promoCodes]).toEqual([]);
});

test('says in the offer’s own words that it needs another way to pay', async ({ page, app }) => {
  await startOrder(page, app.backend);
  await restartWith(page, () => {
    // The line's id is made when the coffee is added, so it is read from the stored order. One
    // offer is tied to that line and the other to the cart as a whole, which is why the message is
    // expected in two places.
    const [{ cartId }] = JSON.parse(localStorage.getItem('ORX::ORDER') ?? '{}').cartEntries;
    const offers = [
      { id: 'engine-phone-wallet', cmsId: 'phone-wallet', cartId: 'discount-offer', isStackable: true },
      { id: 'engine-big-order', cmsId: 'big-order', cartId, isStackable: true },
    ];
    // Encoded twice on purpose: the stored value is a JSON text which itself holds JSON.
    localStorage.setItem('ORX::APPLIED_LOYALTY_OFFERS', JSON.stringify(JSON.stringify(offers)));
  });
  await openCart(page);
  await expect(page.getByTestId('cart-item')).toContainText('Offer not applied');
  await expect(page.getByTestId('cart-offer')).toContainText('Offer not applied');
  // Neither offer applies, so the total is that of the plain coffee.
  await expect(total(page)).toHaveText('$2.47');
  await expectAccessible(page);
  await goOn(page);
  const dialog = page.getByTestId('checkout-errors-dialog');
  await expect(dialog).toContainText(/An offer doesn’t apply.*pay/);
  await expect(dialog.getByTestId('checkout-error-dot')).toHaveCount(2);
  await expectAccessible(page);
});

// Makes one test for each answer.
for (const action of ['Remove items', 'Empty cart', 'Back']) {
  test(`takes "${action}" as the answer to lines that the restaurant lacks`, async ({ page, app }) => {
    await startOrder(page, app.backend);
    const lacking = ['maple-dip', 'latte-medium'];
    for (const id of lacking) {
      await page.goto(`/menu/item-${id}`);
      await page.getByTestId('product-main-button').click();
      // Waits until the item is in storage before the next page load, which could otherwise cut
      // off the saving.
      await expect.poll(async () => (await readStoredCart(page)).at(-1)?._id).toBe(id);
    }
    // Sold out only now, because the items had to be added while the restaurant still had them.
    sellOut(lacking);
    await page.getByTestId('menu-review-order-button').locator('visible=true').click();
    await expect(page.getByText('Items unavailable')).toBeVisible();
    await expectAccessible(page);

    // In a browser, Escape stands for the phone's back button.
    if (action === 'Back') await page.keyboard.press('Escape');
    else await button(page, action).click();
    // Both removing the items and going back leave the coffee alone in the cart, and these two
    // tests end here. Emptying the cart goes on to check that the restaurant is let go of as well.
    if (action !== 'Empty cart') return expect(total(page)).toHaveText('$2.47');
    await expect(page.getByText('Your cart is empty')).toBeVisible();
    await expect
      .poll(() => page.evaluate(() => localStorage.getItem('ORX::STORE') ?? ''))
      .not.toContain(USUAL_STORE);
  });
}

test('prices again after a lost request, and leads to another restaurant when this one is offline', async ({
  page,
  app,
}) => {
  await shareLocation(page);
  await startOrder(page, app.backend);
  // Queued before the cart opens, so that the first pricing meets it.
  app.backend.world.disturbances.failNext({ operation: 'PriceOrder', code: 'INTERNAL_SERVER_ERROR' });
  await openCart(page);
  await expect(page.getByText('We couldn’t work out your total.')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(total(page)).toHaveText('$2.47');

  // The restaurant goes offline after a successful pricing. Leaving the cart and returning makes
  // the app check again.
  app.backend.world.offlineStores.add(USUAL_STORE);
  await page.getByTestId('back-button').locator('visible=true').click();
  await page.getByTestId('menu-review-order-button').locator('visible=true').click();
  await expect(page.getByText('Restaurant unavailable')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Choose another restaurant').click();
  await moveTo(page, UNION);
  // The new restaurant must take over completely: its name, a fresh tax amount, and no error left
  // from the old one.
  await expect(page.getByTestId('cart-place')).toContainText(UNION);
  await expect(page.getByTestId('totalTax')).toContainText('$');
  await expect(page.getByTestId('cart-error')).toBeHidden();
});

test('comes back to the cart from a change of restaurant', async ({ page }) => {
  await shareLocation(page);
  await startWithStore(page);
  await addCoffeeToCart(page);
  await openCart(page);
  await page.getByTestId('cart-place').click();
  await moveTo(page, UNION);
  // The cart isn't opened again by the test, so seeing the new street here means that the app
  // returned to it.
  await expect(page.getByTestId('cart-place')).toContainText(UNION);
});

test('shows a signed-out guest the sum, and the way to sign up', async ({ page }) => {
  await startWithStore(page);
  await addCoffeeToCart(page);
  await openCart(page);
  // Signed out, the sum is the bare price. The tax that makes it $2.47 elsewhere is left to the
  // next step.
  await expect(total(page)).toHaveText('$2.19');
  await expect(page.getByTestId('totalTax')).toHaveText('At the next step');
  await page.getByRole('link', { name: 'Sign up to continue' }).click();
  await expect(total(page)).toBeHidden();
});
