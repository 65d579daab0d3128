import type { Page } from '@playwright/test';
import { giveSurprise } from '../../backend/api/loyalty/collectPoints.ts';
import { scanAtTill } from '../../backend/api/loyalty/counter.ts';
import { giveUpsize } from '../../backend/api/loyalty/upsizes.ts';
import { startWithStore } from './support/chosenStore.ts';
import { addCoffeeToCart } from './support/coffee.ts';
import { button, text } from './support/find.ts';
import { loseAnswer } from './support/loseAnswer.ts';
import { signIn, startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const menu = (page: Page) => page.getByRole('heading', { name: 'Bagels & bakery' });
const total = (page: Page) => page.getByTestId('grand-total');
const reviewOrder = (page: Page) =>
  page.getByTestId('menu-review-order-button').locator('visible=true').click();

/** Holds back requests for this operation until the returned function is called. */
async function holdAnswer(page: Page, server: string, operation: string) {
  const { promise, resolve } = Promise.withResolvers<void>();
  await page.route(`${server}/**`, async (route) => {
    const request = route.request();
    if (`${request.url()}${request.postData()}`.includes(operation)) await promise;
    await route.continue();
  });
  return resolve;
}

test.beforeEach(({ page }) => startWithStore(page));

test.describe('offers', () => {
  test('shows placeholders, then challenges over two columns; an activated offer lowers the price', async ({
    page,
    app,
  }) => {
    await startSignedIn(page, app.backend);
    const sendAnswer = await holdAnswer(page, app.backend.addresses.gateway, 'GetUserOffers');
    await page.goto('/offers');
    await expect(page.getByTestId('offers-loading').getByTestId(/offer-card/)).toHaveCount(4);
    sendAnswer();

    await expect(button(page, /Become a regular/)).toContainText('2 of 5 done');
    await expect(button(page, /Tour the menu/)).toContainText('0 of 3 done');
    const [first, second, third] = await Promise.all(
      [0, 1, 2].map((place) => page.getByTestId(`offer-card-${place}`).boundingBox()),
    );
    expect([second?.y, second?.width, third?.x]).toEqual([first?.y, first?.width, first?.x]);
    const heights = await page
      .getByTestId('challenge-card')
      .evaluateAll((cards) => cards.map((card) => card.clientHeight));
    expect(heights).toEqual([heights[0], heights[0]]);
    await expect(page.getByTestId('offer-card-0').locator('img')).not.toHaveJSProperty('naturalWidth', 0);
    await expectAccessible(page);

    await button(page, /Medium latte for \$2\.99/).click();
    await button(page, 'Offer terms').click();
    await expectAccessible(page);
    await button(page, 'Activate').click();
    await button(page, 'Mobile order').click();
    await expect(menu(page)).toBeVisible();

    await page.goto('/menu/item-latte-medium');
    await page.getByTestId('product-main-button').click();
    await reviewOrder(page);
    // $2.99 and tax.
    await expect(total(page)).toContainText('$3.38');
  });

  test('loads again after a failure, stays on “Activate” when that fails, and then leads to the scan tab', async ({
    page,
    app,
  }) => {
    const { disturbances } = app.backend.world;
    await startSignedIn(page, app.backend);
    disturbances.failNext({ operation: 'GetUserOffers', times: 100 });
    await page.goto('/offers');
    await expect(text(page, 'We couldn’t load your offers.')).toBeVisible();
    disturbances.reset();
    await button(page, 'Try again').click();

    const activatedCards = page.getByTestId(/offer-card/).getByText('Activated');
    await button(page, /Any doughnut for 99¢/).click();
    disturbances.failNext({
      operation: 'ActivateLoyaltyOffer',
      code: 'INTERNAL_SERVER_ERROR',
    });
    await button(page, 'Activate').click();
    await expect(text(page, 'We couldn’t activate this offer')).toBeVisible();
    await expect(activatedCards).toHaveCount(0);

    await button(page, 'Activate').click();
    await expect(activatedCards).toHaveCount(1);
    await button(page, 'Scan now').click();
    await expect(page.getByRole('tab', { name: 'Scan' })).toHaveAttribute('aria-selected', 'true');

    // The code comes first, also when the guest has left another page open in that tab.
    await button(page, 'Redeem at the counter').click();
    await expect(page.getByTestId('counter-choices')).toBeVisible();
    await page.getByTestId('home-tab').click();
    await button(page, 'Offers').click();
    await button(page, /Any doughnut for 99¢/)
      .locator('visible=true')
      .click();
    await button(page, 'Scan now').click();
    await expect(page.getByTestId('loyalty-qr-code')).toBeVisible();
  });

  test('invites a visitor to join, and asks them to before the rewards', async ({ page }) => {
    await page.goto('/offers');
    await expect(page.getByRole('heading', { name: 'Offers are for members' })).toBeVisible();
    await expectAccessible(page);
    await page.goto('/kelms-rewards/main');
    await expect(page.getByRole('textbox', { name: /Email/ }).first()).toBeVisible();
  });
});

test.describe('rewards', () => {
  test('rounds up from now on; a choice that wasn’t kept springs back', async ({ page, app }) => {
    const { loyaltyCard } = await signIn(page, app.backend);
    const roundUp = page.getByRole('switch', { name: 'Round up my orders' });
    await page.getByTestId('rewards-widget').click();
    app.backend.world.disturbances.failNext({
      operation: 'SetLoyaltyDonationUpcharge',
      code: 'BAD_USER_INPUT',
    });
    await roundUp.click();
    await expect(text(page, /couldn’t save your changes/)).toBeVisible();
    await expect(roundUp).not.toBeChecked();

    await roundUp.click();
    await expect.poll(() => loyaltyCard.donationUpcharge).toBe(true);
    await expect(roundUp).toBeChecked();

    const terms = text(page, /Points last for twelve months/);
    await expect(terms).not.toBeInViewport();
    await roundUp.hover();
    await page.mouse.wheel(0, 2000);
    await expect(terms).toBeInViewport();
  });

  test('opens on the history: points by month, and those that expire', async ({ page, app }) => {
    const { loyaltyCard } = await startSignedIn(page, app.backend);
    await page.goto('/kelms-rewards/main?tab=history');
    await expect(page.getByRole('tab', { name: 'History' })).toHaveAttribute('aria-selected', 'true');

    app.backend.world.disturbances.failNext({
      operation: 'GetLoyaltyCardTransactions',
      code: 'BAD_USER_INPUT',
    });
    await button(page, 'Earned points').click();
    await button(page, 'Try again').click();
    await expect(
      page.getByRole('row', { name: /\+150 Bonus!.*\+100 pts.*challenge completed.*\$11\.30/ }),
    ).toBeVisible();
    await expect(page.getByRole('row', { name: /\+45 pts.*-400 pts.*\$5\.15/ })).toBeVisible();
    await expect(page.getByRole('table').last()).toContainText('Guest care visit!');
    await expect(page.getByRole('table').first()).not.toContainText('Guest care visit!');
    await expectAccessible(page);

    await button(page, 'Earned points').click();
    await button(page, 'Expiring points').click();
    await expect(page.getByRole('row', { name: /20\d\d 1,066 pts/ })).toBeVisible();
    await expectAccessible(page);

    scanAtTill(app.backend.world, `${loyaltyCard.barcode}|SR|`, 777);
    await button(page, 'Earned points').click();
    await expect(page.getByRole('row', { name: /\$7\.77/ })).toBeVisible();
  });

  test('switches between banking and redeeming, and changes the level', async ({ page, app }) => {
    const { details } = await signIn(page, app.backend);
    const failNextChange = () =>
      app.backend.world.disturbances.failNext({
        operation: 'SetLoyaltyRewardsTier',
        code: 'INTERNAL_SERVER_ERROR',
      });
    const redeem = page.getByRole('switch', { name: 'Redeem my points' });
    await page.getByTestId('rewards-widget').click();
    await expect(page.getByTestId('points-balance')).toContainText('banking your points');
    await expectAccessible(page);
    await page.getByRole('tab', { name: 'Redeem' }).click();

    await redeem.click();
    await expect(page.getByTestId('reward-tier-points')).toHaveText('300 points');
    await expectAccessible(page);
    await button(page, 'Change reward level').click();
    await expect(page.getByRole('radio', { name: /300 points/ })).toBeChecked();
    await expectAccessible(page);

    failNextChange();
    await page.getByRole('radio', { name: /400 points/ }).click();
    await button(page, 'Choose this level').click();
    await expect(text(page, 'We couldn’t change your reward level')).toBeVisible();
    await page.getByTestId('error-dialog-confirm-btn').click();
    await page.getByRole('radio', { name: /400 points/ }).click();
    await button(page, 'Choose this level').click();
    await expect(page.getByTestId('reward-tier-points')).toHaveText('400 points');
    expect(details.loyaltyTier).toBe('tier-coffee');

    failNextChange();
    await redeem.click();
    await expect(text(page, 'We couldn’t change your reward level')).toBeVisible();
    await expect(redeem).toBeChecked();
    await redeem.click();
    await expect(page.getByTestId('banking-points')).toBeVisible();
    expect(details.loyaltyTier).toBe('tier-bank');

    // The server turns it on, but its answer is lost.
    await loseAnswer(page, 'SetLoyaltyRewardsTier');
    await redeem.click();
    await expect(text(page, 'We couldn’t change your reward level')).toBeVisible();
    await expect(redeem).toBeChecked();
  });

  test('shows the server’s level in the cart, where it pays for the coffee until the guest banks', async ({
    page,
    app,
  }) => {
    const robin = await startSignedIn(page, app.backend);
    robin.details.loyaltyTier = 'tier-coffee';
    await addCoffeeToCart(page);
    await reviewOrder(page);
    await expect(page.getByTestId('reward-tier-title')).toHaveText('Coffee and tea');
    await expect(page.getByTestId('reward-savings')).toHaveText('- $2.19');
    await expect(total(page)).toContainText('$0.00');
    await page.getByRole('switch', { name: 'Redeem my points' }).click();
    await expect(total(page)).toContainText('$2.47');
  });

  test('says what couldn’t be loaded, and loads it again', async ({ page, app }) => {
    const { disturbances } = app.backend.world;
    const robin = await startSignedIn(page, app.backend);
    robin.details.loyaltyTier = 'tier-coffee';
    for (const operation of ['GetLoyaltyCardDetails', 'LoyaltyCategory'])
      disturbances.failNext({ operation, code: 'BAD_USER_INPUT', times: 100 });
    await page.goto('/kelms-rewards/main?tab=redeem');
    const retry = button(page, 'Try again').locator('visible=true');
    await expect(text(page, 'We couldn’t load your points.')).toBeVisible();
    await expect(page.getByTestId('rewards-unavailable')).toBeHidden();

    disturbances.reset();
    disturbances.failNext({ operation: 'LoyaltyCategory', code: 'BAD_USER_INPUT', times: 100 });
    await retry.click();
    await expect(text(page, 'We couldn’t load the reward levels.')).toBeVisible();
    disturbances.reset();
    await retry.click();
    await expect(page.getByTestId('reward-tier-title')).toHaveText('Coffee and tea');
  });

  test('tells a guest whose card is of another country why points can’t be redeemed', async ({
    page,
    app,
  }) => {
    const { loyaltyCard } = await startSignedIn(page, app.backend);
    loyaltyCard.barcode = loyaltyCard.barcode.replace(/^0463/, '0464');
    await page.goto('/kelms-rewards/main?tab=redeem');
    await expect(page.getByTestId('rewards-unavailable')).toContainText('(United States)');
    await expectAccessible(page);
  });

  test('follows a change of language, and keeps its tabs until their new names have come', async ({
    page,
    app,
  }) => {
    const goBack = () => page.getByTestId('back-button').locator('visible=true').click();
    await startSignedIn(page, app.backend);
    await page.goto('/redeem');
    await button(page, 'Add Doughnuts and cookies').click();
    await goBack();
    await page.getByTestId('rewards-widget').click();
    await expect(page.getByRole('tab', { name: 'History' })).toBeVisible();
    await goBack();
    await page.getByTestId('profile-button').click();
    await page.getByTestId('account-languageRegion').click();
    await page.getByRole('radio', { name: 'Français' }).click();
    await page.getByTestId('confirm-language-selection').click();
    await expect(page.locator('html')).toHaveAttribute('lang', 'fr-CA');
    await goBack();
    await expect(page.getByTestId('profile-button')).toHaveAccessibleName('Profil');

    const sendAnswer = await holdAnswer(page, app.backend.addresses.content, 'GetAllLoyaltyContent');
    await page.getByTestId('rewards-widget').click();
    await expect(page.getByRole('tab', { name: 'History' })).toBeVisible();
    sendAnswer();
    await expect(page.getByRole('tab', { name: 'Historique' })).toBeVisible();
    await expect(page.getByTestId('points-balance')).toContainText('points');
    await expectAccessible(page);

    await page.goto('/offers');
    await expect(button(page, /2,99\s\$/)).toBeVisible();
    await expectAccessible(page);

    await page.goto('/redeem');
    await expect(page.getByTestId('counter-list')).toContainText('Beignes et biscuits');
  });
});

test.describe('a surprise over the cart', () => {
  test.beforeEach(async ({ page, app }) => {
    giveSurprise(await startSignedIn(page, app.backend));
    await addCoffeeToCart(page);
    await reviewOrder(page);
    await expect(page.getByTestId('surprise-modal')).toBeVisible();
  });

  test('is accepted: a toast, the menu, and a dollar off', async ({ page }) => {
    await expect(page.getByRole('radio', { name: '$1 off this order' })).toBeChecked();
    await expectAccessible(page);
    await page.getByTestId('add-free-surprise').click();
    await expect(text(page, 'Offer added to your order')).toBeVisible();
    await expect(menu(page)).toBeVisible();
    await reviewOrder(page);
    await expect(total(page)).toContainText('$1.34');
    await expect(page.getByTestId('surprise-modal')).toBeHidden();
  });

  test('is an item: its page opens, and it is free in the cart', async ({ page }) => {
    await page.getByRole('radio', { name: 'A free cookie' }).click();
    await page.getByTestId('add-free-surprise').click();
    await expect(page.getByTestId('product-main-button')).toHaveText('Add to cart • $0.00');
    await page.getByTestId('product-main-button').click();
    await expect(text(page, /cookie/i).first()).toBeVisible();
    await expect(total(page)).toContainText('$2.47');
  });
});

test('a surprise is declined; then an upsize is offered, and the cart stays', async ({ page, app }) => {
  const guest = await startSignedIn(page, app.backend);
  giveSurprise(guest);
  giveUpsize(guest);
  await addCoffeeToCart(page);
  await reviewOrder(page);
  const upsize = page.getByTestId('upsize-modal-accept-button');
  await expect(page.getByTestId('surprise-modal')).toBeVisible();
  await expect(upsize).toBeHidden();
  await page.getByTestId('reject-surprise').click();
  await expect(upsize).toBeVisible();
  await expect(page.getByTestId('surprise-modal')).toBeHidden();
  await expect(total(page)).toContainText('$2.47');
});
