import type { Page } from '@playwright/test';
import { supportAnswersOf } from '../../backend/financial/members/notifications.ts';
import { SEEDED_PASSWORD } from '../../backend/financial/members/seededGuests.ts';
import { seededUser } from '../../backend/financial/members/seedMembers.ts';
import { press, text } from './support/find.ts';
import { enterMoney, offerBiometrics, openMoney, typeCode, typeMoneyPassword } from './support/money.ts';
import { watchForSecrets } from './support/secrets.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const NEW_PASSWORD = 'maple-dip-77';

const openProfile = (page: Page) => page.getByTestId('fs-home').getByTestId('profile-button').click();
test.beforeEach(({ app }) => app.backend.world.reset());

test('a guest keeps their details up to date', async ({ page, app: { backend } }) => {
  const { world } = backend;
  await openMoney(page, backend);
  await openProfile(page);
  await expect(text(page, 'robin@example.com')).toBeVisible();
  await expectAccessible(page);

  await press(page, 'Personal details');
  await expect(text(page, '4-25 Portland Street')).toBeVisible();
  await expectAccessible(page);
  const offers = page.getByRole('switch', { name: 'Personalized offers' });
  world.disturbances.failNext({ server: 'financial', operation: 'postConsent', code: 'CLOSED' });
  await offers.click();
  await expect(text(page, 'We couldn’t save your choice')).toBeVisible();
  await expect(offers).not.toBeChecked();
  await offers.click();
  await expect(text(page, 'Personalized offers are on.')).toBeVisible();
  await expect(offers).toBeChecked();

  await press(page, 'Update, Phone number');
  await page.getByTestId('phoneNumInput').fill('6475550119');
  await press(page, 'Send code');
  await expect(page.getByTestId('VerifyPhoneScreen')).toBeVisible();
  await typeCode(page, world.outbox.messages[0].code);
  await press(page, 'Verify');
  await expect(page.getByTestId('profile-phone-number-text')).toHaveText('(647) 555-0119');

  await press(page, 'Update, Residential address');
  await press(page, /^New address/);
  await page.getByRole('searchbox', { name: 'Enter your address' }).fill('12 king toronto');
  await page.getByRole('radio', { name: /^12 King/ }).click();
  await page.getByTestId('address-footer-cta').click();
  await expect(page.getByTestId('address-footer-cta')).toBeHidden();
  await expectAccessible(page);
  world.disturbances.failNext({ server: 'financial', operation: 'patchCustomer' });
  await press(page, 'Save address');
  await expect(text(page, 'We couldn’t save your address')).toBeVisible();
  await press(page, 'Save address');
  await expect(page.getByTestId('profile-residential-address-text')).toContainText('12 King');

  await press(page, 'Back');
  await press(page, 'Discoverability');
  const discoverable = page.getByRole('switch', { name: 'Discoverability' });
  await expect(discoverable).toBeChecked();
  await expectAccessible(page);
  await discoverable.click();
  await expect(discoverable).not.toBeChecked();
  expect(seededUser(world, 'robin').profile?.discoverable).toBe(false);

  await press(page, 'Back');
  await press(page, 'Chat with us');
  const chat = page.frameLocator('iframe[title="Chat with us"]');
  await expect(chat.getByText('Robin Ames')).toBeVisible();
  await expectAccessible(page);
  await chat.getByRole('button', { name: 'End the chat' }).click();
  await expect(page.getByTestId('profile-preferences')).toBeVisible();
});

test('a guest changes how they sign in, and answers the support line', async ({ page, app: { backend } }) => {
  await offerBiometrics(page);
  await enterMoney(page, backend, 'robin');
  const expectNoSecrets = await watchForSecrets(page, backend);
  await typeMoneyPassword(page);
  await openProfile(page);
  await press(page, 'Password and sign-in');

  await press(page, 'Update, Password');
  await page.getByLabel('Current password').fill('not-my-password-1');
  await page.getByLabel('New password').fill(NEW_PASSWORD);
  await page.getByLabel('Confirm password').fill(NEW_PASSWORD);
  await press(page, 'Save password');
  await expect(text(page, 'That isn’t your current password.')).toBeVisible();
  await expectAccessible(page);
  await page.getByLabel('Current password').fill(SEEDED_PASSWORD);
  await press(page, 'Save password');
  await expect(text(page, 'Your password has been updated.')).toBeVisible();

  await press(page, 'Back');
  await press(page, 'Sign out of Kelms Financial');
  await typeMoneyPassword(page, NEW_PASSWORD);
  await openProfile(page);
  await press(page, 'Password and sign-in');
  await page.getByRole('switch', { name: 'Biometrics' }).click();
  await press(page, 'Enable');
  await press(page, 'Recognise');
  await expect(text(page, 'Biometric sign-in is on.')).toBeVisible();
  await expectAccessible(page);
  await expectNoSecrets(SEEDED_PASSWORD, NEW_PASSWORD);

  await page.goto('/kelmsfinancial/ivr-support/sessionHash=call-1/channel=phone');
  await press(page, 'Recognise');
  await expect(text(page, 'Are you on the phone with us?')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Accept');
  await expect(page.getByTestId('fs-home')).toBeVisible();
  await expect.poll(() => supportAnswersOf(backend.world).get('call-1')?.isAccepted).toBe(true);
});

test.describe('in French', () => {
  test.use({ locale: 'fr-CA' });

  test('a link opens the documents, and one of them is read', async ({ page, app: { backend } }) => {
    await openMoney(page, backend, 'camille', '/preferences/agreements');
    await expect(text(page, 'Convention de la carte')).toBeVisible();
    await expectAccessible(page);
    const file = page.waitForResponse(/\/fr\/DEPOSIT_ACCOUNT_AGREEMENT\.pdf$/);
    await press(page, 'Convention de compte');
    expect((await file).ok()).toBe(true);
    await expect(page.getByTestId('pdf-view')).toBeVisible();

    await press(page, 'Retour');
    await press(page, 'Retour');
    await press(page, 'Renseignements personnels');
    await expect(text(page, '410 Rue Saint-Denis')).toBeVisible();
    await expectAccessible(page);
  });
});
