import type { Page } from '@playwright/test';
import { startWithStore } from './support/chosenStore.ts';
import { readSaved } from './support/phone.ts';
import { startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const DELIVERY = '/store-locator/delivery';

async function enterAddress(page: Page, text: string) {
  await page.getByTestId('delivery-address-input').fill(text);
  await page
    .getByTestId('address-suggestion')
    .filter({ hasText: text.split(',')[0] })
    .first()
    .click();
}

async function askForDelivery(page: Page, text: string) {
  await enterAddress(page, text);
  await page.getByTestId('delivery-phone-input').fill('416 555 0123');
  await page.getByTestId('deliver-here').click();
}

async function expectDeliveryTo(page: Page, street: string) {
  await expect(page.getByTestId('sticky-store-address-info')).toContainText(street);
  expect(await readSaved(page, 'SERVICE_MODE')).toBe('DELIVERY');
}

test.beforeEach(({ app }) => app.backend.world.reset());

test('finds the store that delivers to a typed address, and keeps it over a restart', async ({ page }) => {
  await page.goto(DELIVERY);
  await expect(page.getByTestId('delivery-address-input')).toBeFocused();
  await expectAccessible(page);

  await enterAddress(page, 'King Street West');
  await expect(page.getByText('Add the street number')).toBeVisible();
  await page.getByTestId('delivery-address-input').fill('590 king st');
  await expect(page.getByTestId('address-suggestion').first()).toContainText('590 King Street West');
  await page.getByTestId('address-suggestion').first().click();
  await expect(page.getByTestId('delivery-unit-input')).toBeFocused();

  await page.getByTestId('deliver-here').click();
  await expect(page.getByText('Please enter your phone number')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('delivery-phone-input').fill('416 555 0123');
  await page.getByTestId('deliver-here').click();

  await expectDeliveryTo(page, '590 King Street West');
  expect((await readSaved(page, 'STORE')).store.number).toBe('101001');
  await page.goto('/menu');
  await expectDeliveryTo(page, '590 King Street West');
});

test('delivers to a saved address, at the second try after a failure', async ({ page, app }) => {
  await startWithStore(page, { storeNumber: '101003' });
  await startSignedIn(page, app.backend);
  await page.goto(DELIVERY);
  const deliverHere = page.getByTestId('select-delivery-address');
  await expect(deliverHere).toBeDisabled();
  await expectAccessible(page);
  await page.getByText('25 Portland Street').click();

  app.backend.world.disturbances.failNext({ operation: 'GetRestaurants', code: 'INTERNAL_SERVER_ERROR' });
  await deliverHere.click();
  await expect(page.getByText('Please try again later.')).toBeVisible();
  await page.getByTestId('error-dialog-confirm-btn').click();
  await deliverHere.click();
  await expectDeliveryTo(page, '25 Portland Street');
});

test('says where no courier goes, and takes another address afterwards', async ({ page }) => {
  await page.goto(DELIVERY);
  await askForDelivery(page, '300 Dixon Road');
  await expect(page.getByTestId('delivery-unavailable-for-address')).toContainText(
    '300 Dixon Road, Etobicoke',
  );
  await expectAccessible(page);
  await page.getByTestId('use-different-address').click();
  await expect(page.getByTestId('delivery-phone-input')).toHaveValue('416 555 0123');

  await askForDelivery(page, '350 Delaware Avenue');
  await expect(page.getByText('This address is in another country')).toBeVisible();
  await page.getByTestId('modal-close-button').click();

  await askForDelivery(page, '590 King Street West');
  await expectDeliveryTo(page, '590 King Street West');
});

test('says when delivery starts again', async ({ page, app }) => {
  const { clock, flags } = app.backend.world;
  flags.switch('enable-delivery-search-on-server', true);
  clock.setHour(3);
  await page.goto(DELIVERY);
  await askForDelivery(page, '40 rue Saint-Jean');
  await expect(page.getByTestId('delivery-stores-closed')).toContainText(/Delivery starts again .*7:00/);
  await expectAccessible(page);

  await page.getByTestId('use-different-address').click();
  await askForDelivery(page, '590 King Street West');
  await expectDeliveryTo(page, '590 King Street West');
});
