import type { Page } from '@playwright/test';
import type { Backend } from '../../backend/start.ts';
import { startWithStore } from './support/chosenStore.ts';
import { startAt } from './support/clock.ts';
import { readStoredCart } from './support/coffee.ts';
import { goBack, heading, press, shown } from './support/find.ts';
import { orderFrom, shareLocation } from './support/locator.ts';
import { placeOnServer } from './support/placedOrder.ts';
import { signIn, startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const MINUTE = 60_000;

const readCache = (page: Page, key: string) =>
  page.evaluate((name) => JSON.parse(localStorage.getItem('ORX::APP_CACHE') ?? '{}')[name]?.value, key);
const countEvents = ({ world }: Backend, name: string) =>
  world.collected.from('analytics').filter((event) => JSON.stringify(event).includes(name)).length;

test.beforeEach(({ app }) => app.backend.world.reset());

test('welcomes a stranger, and greets a guest with their points and an offer', async ({ page, app }) => {
  await page.goto('/');
  for (const name of ['Join now', 'Sign in', 'Delivery', 'Word Challenge'])
    await expect(page.getByRole('button', { name, exact: true })).toBeVisible();
  await expect(page.getByTestId('for-you')).toContainText('Discover');
  await expect(page.getByTestId('rewards-widget')).toContainText('Sign in to earn points');
  await expectAccessible(page);

  await signIn(page, app.backend);
  await expect(page.getByTestId('greeting')).toHaveText(/^Good (morning|afternoon|evening), Robin/);
  await expect(page.getByTestId('home-points')).toHaveText(/[1-9]/);
  await expect(page.getByTestId('for-you')).toContainText('Cold foam is back');
  await expectAccessible(page);
  await page.getByTestId('offer-quick-action').click();
  await expect(page.getByText('Offer details')).toBeVisible();
});

test('shows a pickup order for ten minutes, and leads to its page', async ({ page, app }) => {
  await page.clock.install();
  const order = placeOnServer(app.backend, { items: ['latte-medium', 'birthday-sprinkle'] });
  const [line] = order.cart.cartEntries;
  order.cart.cartEntries.push({
    ...line,
    lineId: 'discount',
    type: 'OfferDiscount',
    name: '10% off',
    price: 0,
  });
  await startSignedIn(page, app.backend);
  await expect.poll(() => order.status).toBe('INSERT_SUCCESSFUL');
  await page.goto('/');
  const tile = page.getByTestId('order-status-tile');
  await expect(tile).toContainText(/Pickup #\w+2 items • .+Counter pickup/);
  await expect(tile).toBeInViewport({ ratio: 1 });
  await expectAccessible(page);
  await tile.click();
  await expect(page.getByTestId('order-preparation-confirmation')).toBeVisible();

  await page.goto('/');
  await expect(tile).toBeVisible();
  await page.clock.fastForward(8 * MINUTE);
  await expect(tile).toBeVisible();
  await page.clock.fastForward(4 * MINUTE);
  await expect(tile).toBeHidden();
});

test('follows a delivery through its stages', async ({ page, app }) => {
  const { clock } = app.backend.world;
  await page.clock.install();
  placeOnServer(app.backend, { serviceMode: 'DELIVERY' });
  clock.advance(2000);
  await signIn(page, app.backend);
  const chip = page.getByTestId('order-status-chip');
  await expect(chip).toHaveText(/^Order placed \| ETA \d+ min$/);
  for (const [minutes, text] of [
    [7, /^On its way \| ETA/],
    [21, /^Delivered \| \d\d:\d\d [ap]m$/],
  ] as const) {
    clock.advance(minutes * MINUTE);
    await page.clock.fastForward(minutes * MINUTE);
    await expect(chip).toHaveText(text);
  }
});

test('orders an item again with one tap', async ({ page, app }) => {
  await startWithStore(page);
  await signIn(page, app.backend);
  const { disturbances } = app.backend.world;
  disturbances.failNext({ operation: 'GetMe', status: 400, times: 1000 });
  await page.reload();
  await page.getByTestId('order-again-tab').click();
  await expect(page.getByText('Your orders didn’t load.')).toBeVisible();
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await tryAgain.click({ trial: true });
  disturbances.reset();
  // The app tries again by itself too, and may be the first.
  await expect(async () => {
    if (await tryAgain.isVisible()) await tryAgain.click({ timeout: 1000 });
    await expect(page.getByTestId('order-again')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expectAccessible(page);
  await page.getByRole('button', { name: /^Add Medium Latte/ }).click();
  await page.getByText('Checkout', { exact: true }).click();
  await expect(page.getByTestId('cart-continue')).toBeVisible();
  expect(await readStoredCart(page)).toHaveLength(1);
});

test('says that the restaurant is closed, not that it lacks the tapped item', async ({ page, app }) => {
  await startAt(page, '03:00');
  await startWithStore(page, { storeNumber: '101002' });
  await startSignedIn(page, app.backend);
  await page.goto('/');
  await page.getByTestId('order-again-tab').click();
  await page
    .getByRole('button', { name: /^Add Medium Latte/ })
    .first()
    .click();
  await expect(page.getByText('This restaurant is closed')).toBeVisible();
  await expect(page.getByText('Change restaurant')).toBeVisible();
});

test('keeps the tapped item until a store is chosen', async ({ page, app }) => {
  await shareLocation(page);
  await signIn(page, app.backend);
  await page.getByTestId('order-again-tab').click();
  await page.getByRole('button', { name: /^Add Medium Latte/ }).click();
  await expect.poll(() => readCache(page, 'showToast')).toBe('0');
  await expect(page.getByText('is in your cart')).toBeHidden();

  await orderFrom(page, 'King');
  await page.getByTestId('pickupmode-take-out').click();
  await expect(page.getByText('Medium Latte is in your cart.')).toBeVisible();
  expect(await readCache(page, 'showToast')).toBeUndefined();
});

test('adds the tapped item after a restart on the way back from the locator', async ({ page, app }) => {
  await signIn(page, app.backend);
  await page.getByTestId('order-again-tab').click();
  await page.getByRole('button', { name: /^Add Medium Latte/ }).click();
  await expect.poll(() => readCache(page, 'showToast')).toBe('0');

  await startWithStore(page);
  await page.goto('/');
  await expect(page.getByText('Medium Latte is in your cart.')).toBeVisible();
});

test('opens a page by its path, again after a failure, and scrolls to its anchors', async ({ page, app }) => {
  app.backend.world.disturbances.failNext({ operation: 'GetStaticPage', status: 400, times: 1000 });
  await page.goto('/privacy-policy');
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  app.backend.world.disturbances.reset();
  await retry.click();
  await expect(heading(page, 'Privacy policy')).toBeVisible();
  await expect(heading(page, 'Your choices')).not.toBeInViewport();
  await expectAccessible(page);
  await page.getByRole('link', { name: 'Your choices' }).click();
  await expect(heading(page, 'Your choices')).toBeInViewport();
});

test('fetches a page again in French', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('community-tile-icon-ca').click();
  await expect(heading(page, 'Good neighbours')).toBeVisible();
  await shown(page, 'back-button').click();
  await page.getByTestId('profile-button').click();
  await page.getByText(/^Language/).click();
  await page.getByRole('radio', { name: /Français/ }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText(/^Langue/).first()).toBeVisible();
  await shown(page, 'back-button').click();
  await page.getByTestId('community-tile-icon-ca').click();
  await expect(heading(page, 'De bons voisins')).toBeVisible();
});

test('logs a path without a page once, and goes home', async ({ page, app }) => {
  await page.goto('/static-page?staticPagePath=no-such-page');
  await expect.poll(() => countEvents(app.backend, 'Page Not Found')).toBe(1);
  await expect(page.getByTestId('home-page')).toBeVisible();
});

test('asks for sign-in on a members’ page, but not on the public one after it', async ({ page, app }) => {
  await page.goto('/');
  await page.getByTestId('community-tile-icon-ca').click();
  await page.getByText('For members').click();
  await expect(page.getByTestId('sign-in-input')).toBeVisible();
  await shown(page, 'back-button').click();
  await page.getByTestId('community-tile-icon-ca').click();
  await expect(heading(page, 'Good neighbours')).toBeVisible();

  await page.getByText('For members').click();
  await page.getByTestId('sign-in-input').fill('robin@example.com');
  await page.getByTestId('sign-in-button').click();
  await expect(page.getByTestId('OTP-code-input')).toBeFocused();
  await page.keyboard.insertText(app.backend.world.outbox.messages[0]?.code ?? '');
  await expect(heading(page, 'Members’ corner')).toBeVisible();
});

test('fits the donation form to its page', async ({ page }) => {
  await page.goto('/static-page?staticPagePath=donate');
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Donate' })).toBeVisible();
  await expect(page.getByTestId('donation-form')).toHaveCSS('height', '1000px');
});

test('shows a film and another site’s page within a page', async ({ page }) => {
  await page.goto('/static-page?staticPagePath=our-story');
  await page.getByRole('button', { name: 'Look inside' }).click();
  await expect(
    page
      .getByTitle(/first cup/)
      .contentFrame()
      .locator('video'),
  ).toHaveJSProperty('videoWidth', 480);
  await expect(page.locator('iframe').last().contentFrame().getByText('Free tours')).toBeVisible();
});

test('turns on the weather, and changes its place and unit', async ({ page, app }) => {
  await signIn(page, app.backend);
  await page.getByTestId('home-weather').click();
  await expect(page.getByText('Hot or iced today?')).toBeInViewport();
  expect(await readCache(page, 'weatherConsentLocation')).toBeUndefined();
  await page.getByTestId('default-weather-set-location-button').click();
  const widget = shown(page, 'weather-widget');
  await expect(widget).toContainText('Toronto, ON');
  await expect(page.getByText('Hot or iced today?')).not.toBeInViewport();
  const closedButton = page.getByTestId('default-weather-set-location-button');
  // It is gone, or out of the keys' reach.
  await closedButton.evaluateAll((buttons) => buttons[0]?.focus());
  await expect(closedButton.and(page.locator(':focus'))).toHaveCount(0);
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Search for a city' }).click();
  await page.getByTestId('location-search-input').fill('Tor');
  await page.getByRole('radio', { name: /^Torbay/ }).click();
  await expectAccessible(page);
  await page.getByTestId('weather-save-location').click();
  await expect(widget).toContainText('Torbay, Newfoundland');

  const request = page.waitForRequest(/\/today\/\?unitGroup=us&lang=en/);
  await page.getByTestId('radio-button-fahrenheit').click();
  await request;
  await expect(widget).toContainText('°F');
  await shown(page, 'back-button').click();
  await expect(page.getByTestId('weather-temperature')).toHaveText(/^\d+°$/);
});

test('opens the charity, hockey and shop pages, which get the token and close themselves', async ({
  page,
  app,
}) => {
  await signIn(page, app.backend);
  const frame = page.frameLocator('iframe');
  const visit = async (title: string) => {
    await expect(frame.getByRole('heading', { name: title })).toBeVisible();
    await expect(frame.getByText('Signed in as robin@example.com')).toBeVisible();
    await frame.getByRole('button', { name: 'Back to the app' }).click();
    await expect(page.locator('iframe')).toHaveCount(0);
  };
  await page.getByTestId('hockey-icon-ca').click();
  await visit('Hockey Challenge');
  await page.getByTestId('kelm-shop-ca').click();
  await visit('Take the coffee shop home');
  await page.getByTestId('community-tile-icon-ca').click();
  await page.getByRole('button', { name: 'See the projects' }).click();
  await visit('Good things brew here');
  await expect.poll(() => countEvents(app.backend, 'campaign_page_viewed')).toBe(3);
});

test('shows each of the editors’ sections on the discover tab', async ({ page, app }) => {
  const { disturbances, flags } = app.backend.world;
  // An experiment whose page isn't published shows the usual one.
  flags.switch('ab-testing-home-page', 'unpublished');
  await signIn(page, app.backend);
  disturbances.failNext({ operation: 'HomePageBanners', status: 400, times: 1000 });
  await page.getByTestId('discover-tab').click();
  await expect(page.getByText('Part of this page didn’t load.')).toBeVisible();
  disturbances.reset();
  await page.getByRole('button', { name: 'Try again' }).click();
  for (const name of [
    'Good mornings start warm',
    'Bring your own cup',
    'Baked this morning',
    'Allergies?',
    'Recent items',
  ])
    await expect(heading(page, name)).toBeVisible();
  await expect(page.getByTestId('offers-and-challenges')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('marketing-card-0').getByRole('button', { name: 'Terms apply' }).click();
  await expect(page.getByText('Medium House Coffee and one doughnut.')).toBeVisible();
});

test('opens a section of the menu from its tile on the discover tab', async ({ page, app }) => {
  await startWithStore(page);
  await signIn(page, app.backend);
  await page.getByTestId('discover-tab').click();
  await page.getByRole('button', { name: 'Choose yours' }).click();
  await expect(page.getByText('Honey Glazed').locator('visible=true').first()).toBeVisible();
});

test('goes back from one content page to the other that linked to it', async ({ page }) => {
  await page.goto('/static-page?staticPagePath=our-story');
  await press(page, 'Look inside');
  await expect(heading(page, 'Our story')).toBeHidden();
  await goBack(page);
  await expect(heading(page, 'Our story')).toBeVisible();
});
