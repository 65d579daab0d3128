import type { Page } from '@playwright/test';
import { defaultSignUpFieldsVariation } from '../../src/core/flags/flagVariations.ts';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { startWithStore } from './support/chosenStore.ts';
import { startAt } from './support/clock.ts';
import { addCoffeeToCart } from './support/coffee.ts';
import { button } from './support/find.ts';
import { orderFrom, searchAddress, shareLocation, storeCard, storeCards } from './support/locator.ts';
import { expectOrderPage, goToPayment, placeOrderButton } from './support/ordering.ts';
import { typeCard } from './support/payments.ts';
import { readSaved } from './support/phone.ts';
import { startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const LOCATOR = '/store-locator';
const KING = '602 King Street West';
const QUEEN = '388 Queen Street West';
const UNION = '65 Front Street West';
const BREAKFAST = '09:00';
const AIRPORT = '6200 Airport Road';

const banner = (page: Page) => page.getByTestId('sticky-store-address-info').locator('visible=true');
const heart = (page: Page, street: string) => storeCard(page, street).getByTestId('store-card-favorite');
const savedStore = async (page: Page) => (await readSaved(page, 'STORE'))?.store?.number;

async function startWithCart(page: Page, item: string) {
  await startAt(page, BREAKFAST);
  await startWithStore(page);
  await shareLocation(page);
  await page.goto(`/menu/${item}`);
  await expect(page.getByTestId('product-main-button')).toContainText('$');
  await page.getByTestId('product-main-button').click();
  await expect(button(page, /Review order \(1/)).toBeVisible();
  await banner(page).click();
}

async function browseWithoutStore(page: Page, item = 'item-avocado-toast', size = '') {
  await startAt(page, BREAKFAST);
  await page.goto('/');
  await page.waitForFunction(
    (flag) => JSON.stringify(localStorage).includes(flag),
    LaunchDarklyFlag.ENABLE_STATIC_MENU,
  );
  await page.goto(`/menu/${item}`);
  if (size) await page.getByRole('radio', { name: size }).click();
  await button(page, 'Check availability').click();
}

test('picks a store nearby and a way to pick up, and keeps both over a restart', async ({ page }) => {
  await shareLocation(page);
  await page.goto(LOCATOR);
  await expect(storeCards(page)).toContainText([KING, QUEEN, UNION]);
  await expect(storeCard(page, KING)).toContainText(/230 m • Open/);
  await storeCard(page, KING).click();
  await expect(button(page, 'Info')).toBeVisible();
  await expectAccessible(page);

  await orderFrom(page, KING);
  await expect(page.getByTestId('pickupmode-drive-thru')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('pickupmode-dine-in').click();
  await expect(banner(page)).toContainText(KING);
  expect(await readSaved(page, 'SERVICE_MODE')).toBe('EAT_IN');
  expect(await readSaved(page, 'LAST_TIME_STORE_UPDATED')).toBeGreaterThan(0);

  await page.goto('/menu');
  await banner(page).click();
  await expect(storeCard(page, KING)).toContainText('Your restaurant');
});

test('goes by an address in place of the phone’s position, and back when it is cleared', async ({ page }) => {
  await shareLocation(page);
  await page.goto(LOCATOR);
  await expect(storeCard(page, KING)).toBeVisible();
  const field = page.getByTestId('storelocator-autocomplete');
  const clear = () => button(page, /Clear$/).click();
  const deleteText = () => field.fill('').then(() => field.blur());
  for (const giveUp of [clear, deleteText]) {
    await searchAddress(page, '240 Princess Street');
    await expect(storeCards(page)).toHaveText([/Princess Street.*Closed/]);
    await giveUp();
    await expect(storeCards(page).first()).toContainText(KING);
  }
});

test('leads a guest to the country of a store abroad', async ({ page }) => {
  await page.goto(LOCATOR);
  await searchAddress(page, '350 Delaware Avenue');
  await orderFrom(page, '350 Delaware Avenue');
  await expect(page.getByText('This restaurant is in another country')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Apply').click();
  await expect(storeCard(page, '350 Delaware Avenue')).toContainText('0.6 mi');
  await orderFrom(page, '350 Delaware Avenue');
  await expect(page.getByTestId('pickupmode-take-out')).toBeVisible();
});

test('finds stores by address without the permission, and says when a search fails', async ({
  page,
  app,
}) => {
  await page.goto(LOCATOR);
  await expect(page.getByTestId('share-location-button')).toBeVisible();
  await expectAccessible(page);
  app.backend.world.disturbances.failNext({ operation: 'GetRestaurants', code: 'INTERNAL_SERVER_ERROR' });
  await searchAddress(page, '240 Princess Street');
  await expect(page.getByText('We couldn’t search for restaurants')).toBeVisible();
  await searchAddress(page, '590 King Street West');
  await expect(storeCard(page, KING)).toBeVisible();
});

test('refuses a closed store and one whose tills are offline, and keeps the guest’s own', async ({
  page,
  app,
}) => {
  app.backend.world.offlineStores.add('101003');
  await startWithStore(page);
  await shareLocation(page);
  await page.goto(LOCATOR);
  const refusal = page.getByTestId('ordering-unavailable-dialog');
  await orderFrom(page, UNION);
  await expect(refusal).toContainText('Mobile ordering is unavailable');
  await page.getByTestId('dialog-confirm-btn').click();

  await searchAddress(page, '240 Princess Street');
  await orderFrom(page, '240 Princess Street');
  await expect(refusal).toContainText('This restaurant is closed');
  expect(await savedStore(page)).toBe('101001');
});

test('asks before a change of store takes items out of the cart', async ({ page }) => {
  await startWithCart(page, 'item-avocado-toast');
  await orderFrom(page, UNION);
  await expect(page.getByTestId('unavailable-item')).toHaveText([/Avocado/]);
  await expectAccessible(page);
  await button(page, 'Cancel').click();
  expect(await savedStore(page)).toBe('101001');

  await orderFrom(page, UNION);
  await button(page, 'Remove items').click();
  await page.getByTestId('pickupmode-take-out').click();
  await expect(banner(page)).toContainText(UNION);
  await expect(button(page, /Review order \(1/)).toHaveCount(0);
});

test('warns once that a full cart moves to another store', async ({ page }) => {
  await startWithCart(page, 'item-maple-dip');
  await orderFrom(page, UNION);
  await button(page, 'Keep my restaurant').click();
  expect(await savedStore(page)).toBe('101001');

  await orderFrom(page, UNION);
  await page.getByTestId('pickupmode-take-out').click();
  await expect(banner(page)).toContainText(UNION);
  await expect(button(page, /Review order \(1/)).toBeVisible();
});

for (const [street, outcome] of [
  [KING, 'product-main-button'],
  [UNION, 'menu-item-unavailable-title'],
] as const) {
  test(`leads a guest who was only browsing back to the item, by way of ${street}`, async ({ page }) => {
    await shareLocation(page);
    await browseWithoutStore(page);
    await orderFrom(page, street);
    await expect(page.getByTestId(outcome).first()).toContainText(street === KING ? '$' : /available/i);
  });
}

test('gives a guest who was only browsing their size back, and says how they pick it up', async ({
  page,
}) => {
  await shareLocation(page);
  await browseWithoutStore(page, 'picker-latte', 'Large');
  await orderFrom(page, KING);
  await expect(page.getByText(`Pickup at ${KING}`)).toBeVisible();
  await expect(page.getByRole('radio', { name: /^Large/ })).toBeChecked();
  expect(await readSaved(page, 'SERVICE_MODE')).toBe('TAKEOUT');
});

test('forgets the item of a guest who turns back from the locator', async ({ page, app }) => {
  // The home page shows the order widget only if the financial services are off.
  app.backend.world.flags.switch(LaunchDarklyFlag.ENABLE_FS, false);
  await shareLocation(page);
  await browseWithoutStore(page);
  await expect(storeCard(page, KING)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).locator('visible=true').click();
  await expect(storeCards(page)).toHaveCount(0);
  await page.getByTestId('order-widget').click();
  await orderFrom(page, KING);
  await expect(page.getByTestId('pickupmode-take-out')).toBeVisible();
});

test('keeps favourites, the newest first, also when hearts are pressed quickly', async ({ page, app }) => {
  await shareLocation(page);
  await page.goto(LOCATOR);
  await heart(page, KING).click();
  await expect(page.getByText('first sign up or log in')).toBeVisible();

  const guest = await startSignedIn(page, app.backend);
  const favorites = () => guest.details.favoriteStores?.map(({ storeNumber }) => storeNumber);
  await page.goto(LOCATOR);
  await expect(heart(page, KING)).toHaveAccessibleName(/Remove/);
  app.backend.world.disturbances.failNext({ operation: 'UpdateMe', code: 'INTERNAL_SERVER_ERROR' });
  await heart(page, KING).click();
  await expect(heart(page, KING)).toHaveAccessibleName(/Remove/);

  app.backend.world.disturbances.delay({ operation: 'UpdateMe', ms: 500 });
  await heart(page, QUEEN).click();
  await heart(page, KING).click();
  await expect.poll(favorites).toEqual(['101002', '101003']);

  await page.getByRole('tab', { name: 'Favourites' }).click();
  await expect(storeCards(page)).toContainText([QUEEN, UNION]);
  await expect(storeCards(page)).toHaveCount(2);
  await heart(page, QUEEN).click();
  await heart(page, UNION).click();
  await expect(page.getByText('No Favourites Yet')).toBeVisible();
  expect(favorites()).toEqual([]);
});

test('shows stores on the map, and searches the area that the guest drags it to', async ({ page, app }) => {
  app.backend.world.flags.switch(LaunchDarklyFlag.RADIUS_FOR_STORE_LOCATOR, 700);
  await shareLocation(page);
  await page.goto(LOCATOR);
  await expect(storeCards(page)).toHaveCount(2);
  const toggle = page.getByTestId('store-locator-toggle-button');
  await toggle.click();
  const map = page.getByTestId('store-locator-map');
  await expect(map.getByTestId('map-marker-user')).toBeVisible();
  await map.getByRole('button', { name: KING }).click();
  await expect(page.getByTestId('map-store-card')).toContainText(KING);
  await expectAccessible(page);

  await page.mouse.move(300, 560);
  await page.mouse.down();
  await page.mouse.move(110, 560, { steps: 8 });
  // A finger that rests before it lifts doesn't throw the map.
  await page.waitForTimeout(300);
  await page.mouse.up();
  await page.getByTestId('search-this-area-button').click();
  const union = map.getByRole('button', { name: UNION });
  await expect(union).toBeInViewport();
  await expect(map.getByRole('button', { name: KING })).toHaveCount(0);
  const { x } = (await union.boundingBox())!;

  await toggle.click();
  await expect(storeCard(page, UNION)).toBeVisible();
  await toggle.click();
  await expect.poll(async () => (await union.boundingBox())?.x).toBeCloseTo(x, -1);
});

test('takes a new guest from the Delivery tab to a placed delivery', async ({ page, app }) => {
  await startSignedIn(page, app.backend, 'camille@example.com');
  await page.goto(LOCATOR);
  await page.getByRole('radio', { name: 'Delivery' }).click();
  await page.getByTestId('delivery-address-input').fill('590 King Street West');
  await page.getByTestId('address-suggestion').first().click();
  await page.getByTestId('delivery-phone-input').fill('416 555 0123');
  await page.getByTestId('deliver-here').click();
  await expect(banner(page)).toContainText('590 King Street West');

  await addCoffeeToCart(page);
  await goToPayment(page);
  await button(page, 'Pay with a new card').click();
  await typeCard(page);
  await placeOrderButton(page).click();
  const order = await expectOrderPage(page, app.backend);
  expect(order.cart.serviceMode).toBe('DELIVERY');
});

test('offers pick up or another address where no store delivers', async ({ page }) => {
  const askForDelivery = async () => {
    await page.getByTestId('delivery-address-input').locator('visible=true').fill('240 Princess Street');
    await page.getByTestId('address-suggestion').first().click();
    await page.getByTestId('delivery-phone-input').locator('visible=true').fill('416 555 0123');
    await page.getByTestId('deliver-here').locator('visible=true').click();
    await expect(page.getByTestId('no-delivery-stores')).toBeVisible();
  };
  await page.goto(LOCATOR);
  await page.getByRole('radio', { name: 'Delivery' }).click();
  await askForDelivery();
  await expectAccessible(page);
  await page.getByTestId('no-delivery-stores').getByText('Use a different address').click();
  await expect(page.getByTestId('delivery-modal')).toBeVisible();
  await askForDelivery();
  await page.getByTestId('no-delivery-stores').getByText('Order for pickup').click();
  await expect(page.getByRole('radio', { name: 'Pickup' })).toBeChecked();
});

test('comes back from the delivery form to the stores, by the offer of pick up and by the map', async ({
  page,
}) => {
  await page.goto(LOCATOR);
  const delivery = page.getByRole('radio', { name: 'Delivery' });
  await delivery.click();
  await page.getByTestId('delivery-address-input').fill('300 Dixon Road');
  await page.getByTestId('address-suggestion').first().click();
  await page.getByTestId('delivery-phone-input').fill('416 555 0123');
  await page.getByTestId('deliver-here').click();
  await page.getByTestId('delivery-unavailable-for-address').getByRole('link').click();
  await expect(page.getByTestId('share-location-button')).toBeVisible();

  await delivery.click();
  await page.getByTestId('store-locator-toggle-button').click();
  await expect(page.getByTestId('store-locator-map')).toBeVisible();
  await page.getByRole('radio', { name: 'Catering' }).click();
  await searchAddress(page, '240 Princess Street');
  await expect(page.getByText('No restaurants found').locator('visible=true')).toBeVisible();
});

test('opens a store’s information by its id and by its number, and says when it can’t', async ({
  page,
  app,
}) => {
  const { disturbances } = app.backend.world;
  disturbances.failNext({ operation: 'GetRestaurant', code: 'INTERNAL_SERVER_ERROR', times: 20 });
  await page.goto(`${LOCATOR}/store/store-101004`);
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('error-dialog-confirm-btn').click();
  await expect(page.getByTestId('home-tab')).toBeVisible();
  disturbances.reset();

  await page.goto(`${LOCATOR}/store/no-such-store`);
  await expect(page.getByText('We can’t find this restaurant')).toBeVisible();
  for (const path of ['store-101004', '101004/any-words/at-all']) {
    await page.goto(`${LOCATOR}/store/${path}`);
    await expect(page.getByTestId('store-info')).toContainText(AIRPORT);
  }
  await expect(page.getByText('Open 24 hours').first()).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('store-info-order').click();
  await page.getByTestId('pickupmode-curbside').click();
  await expect(banner(page)).toContainText(AIRPORT);
});

test('lets a guest who signs up pick a favourite store', async ({ page, app }) => {
  const { flags } = app.backend.world;
  flags.switch(LaunchDarklyFlag.SIGN_UP_FIELDS_VARIATIONS, {
    ...defaultSignUpFieldsVariation,
    favoriteStoreSelector: true,
  });
  await page.goto('/');
  await button(page, /Join now/).click();
  await page.getByTestId('signup-name-input').fill('Ada');
  await page.getByTestId('signup-email-input').fill('ada@example.com');
  await page.getByTestId('signup-favorite-location-input').click();
  await searchAddress(page, '590 King Street West');
  await expect(storeCard(page, QUEEN)).toBeVisible();
  await expectAccessible(page);
  await storeCard(page, QUEEN).click();
  await expect(page.getByTestId('signup-favorite-location-input')).toContainText(QUEEN);

  await page.getByTestId('signup-agreesToTermsOfService').click();
  await button(page, 'Create account').click();
  await expect
    .poll(
      () =>
        app.backend.world.guests.find(({ details }) => details.email === 'ada@example.com')?.details
          .favoriteStores,
    )
    .toEqual([{ storeId: 'store-101002', storeNumber: '101002' }]);
});
