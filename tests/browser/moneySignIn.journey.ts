import type { Page } from '@playwright/test';
import { profileOf } from '../../backend/financial/members/profiles.ts';
import { SEEDED_PASSWORD } from '../../backend/financial/members/seededGuests.ts';
import { seededUser } from '../../backend/financial/members/seedMembers.ts';
import type { Backend } from '../../backend/start.ts';
import { heading, press } from './support/find.ts';
import { enterMoney, offerBiometrics, openMoney, typeCode, typeMoneyPassword } from './support/money.ts';
import { watchForSecrets } from './support/secrets.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const PASSWORD = 'maple-dip-42';

const lastCode = ({ world }: Backend) => world.outbox.messages[0]?.code;
const home = (page: Page) => page.getByTestId('fs-home');

async function see(page: Page, title: string) {
  await expect(heading(page, title)).toBeVisible();
  await expectAccessible(page);
}

async function choosePassword(page: Page, password = PASSWORD) {
  await page.getByTestId('fs-sign-up').click();
  await page.getByTestId('New Password Input').fill(password);
  await see(page, 'Create a password');
  await press(page, 'Next');
}

async function givePhone(page: Page, digits: string) {
  await page.getByTestId('phoneNumInput').fill(digits);
  await press(page, 'Next');
}

test.beforeEach(({ app }) => app.backend.world.reset());

test('signs up step by step, and leaves no secret behind', async ({ page, app: { backend } }) => {
  // The longer of the two lists of agreements.
  backend.world.flags.switch('updated-agreements', false);
  await offerBiometrics(page);
  await enterMoney(page, backend, 'morgan');
  const expectNoSecrets = await watchForSecrets(page, backend);
  await see(page, 'Cards that pay for your coffee');

  // Logging a failed request as a whole would reveal the password.
  backend.world.disturbances.failNext({
    server: 'financial',
    operation: 'postSignUpFs',
    code: 'LOST_ANSWER',
  });
  await choosePassword(page, 'first-thought-1');
  await expect(page.getByText('An error occurred while changing your settings')).toBeVisible();
  await page.getByTestId('New Password Input').fill(PASSWORD);
  await press(page, 'Next');

  await see(page, 'What’s your mobile number?');
  await givePhone(page, '4165550123');
  await expect(page.getByText('This number belongs to another account')).toBeVisible();
  await givePhone(page, '6475550188');

  await see(page, 'Check your texts');
  await typeCode(page, lastCode(backend) === '111111' ? '222222' : '111111');
  await press(page, 'Verify');
  await expect(page.getByText('That’s not the code we sent')).toBeVisible();
  await typeCode(page, lastCode(backend));
  await press(page, 'Verify');

  await see(page, 'Sign in with a look or a touch');
  await page.getByRole('switch').click();
  await press(page, 'Recognise');
  await expect(page.getByRole('switch')).toBeChecked();
  await press(page, 'Next');

  await see(page, 'Do you live in Quebec?');
  await page.getByRole('radio', { name: 'Yes' }).click();
  await press(page, 'Next');

  await expect(page.getByText('Sample text.').first()).toBeVisible();
  await see(page, 'Review the agreements');
  for (const agreement of ['terms and conditions', 'privacy policy', 'partners']) {
    await page.getByRole('checkbox', { name: agreement }).click();
  }
  await expect(page.getByText('Personalized offers for Quebec residents')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Agree and continue' })).toBeDisabled();
  await page.getByRole('checkbox', { name: 'personalized offers' }).click();
  await press(page, 'Agree and continue');
  await expect(home(page)).toBeVisible();
  expect(profileOf(seededUser(backend.world, 'morgan'))).toMatchObject({
    agreementConsent: true,
    isQuebecUserSelected: true,
    kelmpayId: expect.any(String),
  });
  await expectNoSecrets(PASSWORD, 'first-thought-1');

  await page.goto('/kelmsfinancial');
  await press(page, 'Recognise');
  await expect(home(page)).toBeVisible();
});

test('resumes a sign-up that was left before the code', async ({ page, app: { backend } }) => {
  await enterMoney(page, backend, 'morgan');
  await choosePassword(page);
  await givePhone(page, '6475550188');
  await expect(heading(page, 'Check your texts')).toBeVisible();

  backend.world.clock.advance(60 * 60 * 1000);
  await page.goto('/kelmsfinancial');
  await typeMoneyPassword(page, PASSWORD);
  await expect(page.getByText('We sent a code to (647) 555-0188.')).toBeVisible();
  await typeCode(page, lastCode(backend));
  await press(page, 'Verify');
  await expect(page.getByRole('switch')).toBeDisabled();
  await press(page, 'Next');
  await expect(heading(page, 'Do you live in Quebec?')).toBeVisible();

  await page.goto('/kelmsfinancial');
  await typeMoneyPassword(page, PASSWORD);
  await expect(heading(page, 'Do you live in Quebec?')).toBeVisible();
});

test('signs in after a wrong password, and finds the accounts', async ({ page, app: { backend } }) => {
  await enterMoney(page, backend, 'robin');
  await see(page, 'Welcome back');
  await typeMoneyPassword(page, 'not-this-one-1');
  await expect(page.getByText('That password isn’t right')).toBeVisible();
  await expectAccessible(page);

  await typeMoneyPassword(page);
  await expect(home(page)).toContainText(/Everyday Account.*\$2,400\.00.*Credit Card/);
  for (const name of ['KelmPay', 'Split bill', 'Add funds']) await expect(home(page)).toContainText(name);
  await expectAccessible(page);
});

test('is locked out, resets the password and signs in with the new one', async ({
  page,
  app: { backend },
}) => {
  await enterMoney(page, backend, 'robin');
  const expectNoSecrets = await watchForSecrets(page, backend);
  for (const attempt of [1, 2, 3, 4, 5]) {
    await typeMoneyPassword(page, `wrong-guess-${attempt}`);
    await expect(page.getByText('That password isn’t right')).toBeVisible();
  }
  await typeMoneyPassword(page);
  await expect(page.getByText('Too many attempts')).toBeVisible();
  await page.getByRole('link', { name: 'Get help with a locked account' }).click();
  await see(page, 'Your account has been temporarily locked');

  await page.getByTestId('Reset Password').click();
  await page.getByTestId('New Password Input').fill(PASSWORD);
  await page.getByTestId('Confirm Password Input').fill(PASSWORD);
  await see(page, 'Choose a new password');
  await press(page, 'Next');
  await expect(page.getByText(/^We sent a code to/)).toBeVisible();
  await expectAccessible(page);
  await typeCode(page, lastCode(backend));
  await press(page, 'Reset password');

  await expect(heading(page, 'Welcome back')).toBeVisible();
  await typeMoneyPassword(page, PASSWORD);
  await expect(home(page)).toBeVisible();
  await expectNoSecrets(PASSWORD, SEEDED_PASSWORD, 'wrong-guess-1');
});

test('confirms with a passcode before a PIN is reset', async ({ page, app: { backend } }) => {
  await page.clock.install();
  await openMoney(page, backend);
  const expectNoSecrets = await watchForSecrets(page, backend);
  await home(page).getByText('Kelms Everyday Account').click();
  await press(page, 'Settings');
  await page.getByText('Update/Reset PIN').click();

  await page.getByRole('radio', { name: /^Text .*23$/ }).click();
  await expect(page.getByRole('radio', { name: /^Email/ })).not.toContainText('robin@');
  await expectAccessible(page);
  await press(page, 'Send code');

  const resend = page.getByRole('link', { name: 'Resend code' });
  await resend.click();
  await expect(page.getByText(/^We sent a new code to/)).toBeVisible();
  await expect(resend).toBeHidden();
  await page.clock.runFor(31_000);
  await expect(resend).toBeVisible();
  await expectAccessible(page);

  await typeCode(page, lastCode(backend));
  await press(page, 'Submit');
  await expect(page.frameLocator('iframe').getByText('Choose a 4-digit PIN')).toBeVisible();
  await expectNoSecrets(SEEDED_PASSWORD);
});
