import type { Page, Response } from '@playwright/test';
import { mailSignInLink } from '../../backend/api/guests/signIn.ts';
import { supportAnswersOf } from '../../backend/financial/members/notifications.ts';
import { MONEY_GUESTS } from '../../backend/financial/members/seededGuests.ts';
import { offerBiometrics, openMoney, typeMoneyPassword } from './support/money.ts';
import { receiveLink } from './support/phone.ts';
import { signIn, startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const moneyHome = (page: Page) => page.getByTestId('fs-home');
const signInScreen = (page: Page) => page.getByTestId('sign-in-screen');
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const storedNames = (page: Page) => page.evaluate(() => Object.keys(localStorage));

test.beforeEach(({ app }) => app.backend.world.reset());

test('lets a guest back in by fingerprint, or by password once they cancel', async ({ page, app }) => {
  await offerBiometrics(page);
  const guest = await openMoney(page, app.backend);
  await page.evaluate((name) => localStorage.setItem(name, '{"isEnabled":true}'), `BiometricAuth${guest.id}`);

  await page.goto('/');
  await page.getByTestId('financial-widget').click();
  await button(page, 'Recognise').click();
  await expect(moneyHome(page)).toContainText('$');

  await moneyHome(page).getByTestId('close-button').click();
  await page.getByTestId('financial-widget').click();
  await button(page, 'Cancel').click();
  await expect(signInScreen(page)).toBeVisible();
});

test('follows links once the guest has signed in', async ({ page, app }) => {
  await openMoney(page, app.backend, 'robin', '/credit-card/home');
  await expect(page.getByRole('heading', { name: 'Kelms Credit Card' })).toBeVisible();
  await expect(moneyHome(page)).toHaveCount(0);

  await page.goto('/kelmsfinancial/ivr-support/sessionHash=call-17/channel=phone');
  await typeMoneyPassword(page);
  await page.getByTestId('support-access-request-accept-btn').click();
  await expect.poll(() => supportAnswersOf(app.backend.world).get('call-17')?.isAccepted).toBe(true);
});

test('leads a guest without a credit card from its link to the home screen', async ({ page, app }) => {
  await openMoney(page, app.backend, 'camille', '/credit-card/home');
  await expect(moneyHome(page)).toBeVisible();
});

test('locks after five minutes without a touch', async ({ page, app }) => {
  await page.clock.install();
  await openMoney(page, app.backend);
  await expect(moneyHome(page)).toContainText('$');

  await page.clock.fastForward('04:00');
  await page.mouse.click(195, 20);
  await page.clock.fastForward('04:00');
  await expect(moneyHome(page)).toBeVisible();

  await page.clock.fastForward('01:01');
  await expect(signInScreen(page)).toBeVisible();
  await expect(moneyHome(page)).toHaveCount(0);
  await typeMoneyPassword(page);
  await expect(moneyHome(page)).toContainText('$');

  await test.step('also under a screen of the host, which stays open', async () => {
    await receiveLink(page, 'kelmdallowby://communication-preferences');
    const preferences = page.getByTestId('update-comm-pref-button');
    await expect(preferences).toBeVisible();
    await page.clock.fastForward('05:01');
    await expect.poll(() => storedNames(page)).not.toContainEqual(expect.stringContaining('financial'));
    await expect(preferences).toBeVisible();
    await button(page, 'Back').click();
    await expect(signInScreen(page)).toBeVisible();
  });

  await test.step('and asks again after a link', async () => {
    const password = page.getByTestId('PasswordInput');
    await password.fill('half typed');
    await receiveLink(page, 'kelmdallowby://kelmsfinancial');
    await expect(password).toHaveValue('');
  });
});

test('answers each kind of refusal', async ({ page, app }) => {
  const { disturbances } = app.backend.world;
  const robin = await signIn(page, app.backend);
  await expect(page.getByTestId('financial-widget')).toBeVisible();

  await test.step('of the start-up: an offer to try again', async () => {
    disturbances.failNext({ server: 'financial', operation: 'getUser', status: 403, times: 99 });
    await page.getByTestId('financial-widget').click();
    await expect(page.getByTestId('splash-failure')).toBeVisible();
    await expectAccessible(page);
    disturbances.reset();
    await button(page, 'Try again').click();
  });

  await test.step('without a reason: a logout', async () => {
    disturbances.failNext({ server: 'financial', operation: 'getAccountsNoFilter', status: 403 });
    await typeMoneyPassword(page);
    await expect(page.getByTestId('PasswordInput')).toHaveValue('');
  });

  await test.step('for a closed card: a note on the phone', async () => {
    disturbances.failNext({ server: 'financial', operation: 'getAccountsNoFilter', code: 'CLOSED' });
    await typeMoneyPassword(page);
    await expect.poll(() => storedNames(page)).toContain('closedCreditFlag');
    await expect(moneyHome(page)).toBeVisible();
  });

  await test.step('of a session that was ended on another phone: the sign-in', async () => {
    const { financial } = app.backend.world.userPools;
    financial.signOut(financial.findById(robin.id)!);
    await moneyHome(page).getByTestId('profile-button').click();
    await button(page, 'Discoverability').click();
    await typeMoneyPassword(page);
    await expect(moneyHome(page)).toBeVisible();
  });

  await test.step('the next guest of the phone finds none of it, and is frozen', async () => {
    await page.goto('/');
    await button(page, 'Profile').click();
    await button(page, 'Sign out').click();
    await button(page, 'Yes').click();
    await expect
      .poll(async () => (await storedNames(page)).filter((name) => /financial|closedCredit/.test(name)))
      .toEqual([]);

    await signIn(page, app.backend, MONEY_GUESTS.frankie);
    await page.goto('/kelmsfinancial');
    await expect(page.getByTestId('account-access-screen')).toBeVisible();
    await expectAccessible(page);
  });
});

test('keeps nothing of one guest for the next, though the app stays open', async ({ page, app }) => {
  const { world } = app.backend;
  const stored = () => page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  const robin = await openMoney(page, app.backend);
  await page.evaluate((id) => {
    localStorage.setItem(`BiometricAuth${id}`, '{"isEnabled":true}');
    localStorage.setItem(`SignupFlow${id}`, '6');
  }, robin.id);
  await page.getByTestId('Quick Action Tile KelmPay™').click();
  await page.getByRole('button', { name: /Select an amount/ }).click();
  await button(page, '5').click();
  await button(page, 'Continue').click();
  await button(page, 'Allow').click();
  await expect.poll(stored).toContain('priya');

  mailSignInLink(world, 'taylor@example.com', 'Your sign-in link');
  const { pathname, search } = new URL(world.outbox.messages[0]?.link ?? '');
  await receiveLink(page, `kelmdallowby:/${pathname}${search}`);
  await expect(page.getByRole('heading', { name: 'Taylor' })).toBeVisible();
  await expect.poll(stored).not.toMatch(new RegExp(`${robin.id}|robin|priya|user-pool.financial`, 'i'));

  await page.getByTestId('financial-widget').click();
  await typeMoneyPassword(page);
  await expect(moneyHome(page).getByTestId('product-deposit')).toBeEnabled();
  await expect(moneyHome(page).getByTestId('product-credit')).toBeEnabled();
  await expect(page.getByText('My accounts')).toHaveCount(0);
  await expectAccessible(page);
});

test('loads none of its code until a guest opens it', async ({ page, app }) => {
  await startSignedIn(page, app.backend);
  const scripts: Response[] = [];
  page.on('response', (response) => response.url().endsWith('.js') && scripts.push(response));
  const hasLoaded = async () => {
    const codes = await Promise.all(scripts.map((script) => script.text()));
    return codes.some((code) => /VQ FS: |AxiosError/.test(code));
  };

  await page.goto('/');
  const widget = page.getByTestId('financial-widget');
  await expect(widget).toBeVisible();
  expect(await hasLoaded()).toBe(false);
  await widget.click();
  await expect(signInScreen(page)).toBeVisible();
  expect(await hasLoaded()).toBe(true);
});

test('takes a signed-out guest through the host’s sign-in and back', async ({ page, app }) => {
  await page.goto('/kelmsfinancial');
  await button(page, 'Sign in').click();
  await page.getByTestId('sign-in-input').fill('robin@example.com');
  await page.getByTestId('sign-in-button').click();
  const codeField = page.getByTestId('OTP-code-input');
  await expect(codeField).toBeVisible();
  await codeField.fill(app.backend.world.outbox.messages[0]?.code ?? '');
  await typeMoneyPassword(page);
  await expect(moneyHome(page)).toContainText('$');
});
