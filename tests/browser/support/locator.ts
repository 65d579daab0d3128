import { expect, type Page } from '@playwright/test';

/** Three minutes' walk from King & Portland. */
const DOWNTOWN = { latitude: 43.6456, longitude: -79.3995 };

export async function shareLocation(page: Page, position = DOWNTOWN) {
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation(position);
}

export const storeCards = (page: Page) => page.getByTestId('store-card').locator('visible=true');
export const storeCard = (page: Page, street: string) => storeCards(page).filter({ hasText: street });

export async function searchAddress(page: Page, address: string) {
  await page.getByTestId('storelocator-autocomplete').fill(address);
  await page
    .getByTestId('address-suggestion')
    .filter({ hasText: address.split(',')[0] })
    .first()
    .click();
}

/** On the locator's list: opens the store's card and presses "Order". */
export async function orderFrom(page: Page, street: string) {
  const details = storeCard(page, street).getByRole('button', { name: street });
  await expect(details).toBeVisible();
  if ((await details.getAttribute('aria-expanded')) !== 'true') await details.click();
  await page.getByRole('button', { name: 'Order', exact: true }).click();
}
