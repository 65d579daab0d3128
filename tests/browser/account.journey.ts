/*
 * Drives the account and support pages in a browser against a simulated backend. A test usually
 * signs a guest in, opens a page, and checks both what the page shows and what the backend's world
 * then holds. The guest that signing in returns is the backend's live record, so its details can
 * be read again after a save. Failures and delays are queued in the world's disturbances and have
 * to be set before the action that should meet them.
 */
import type { Page } from '@playwright/test';
import { LaunchDarklyFlag } from '../../src/core/flags/launchDarklyFlag.ts';
import { openFromAccount } from './support/account.ts';
import { shareLocation } from './support/locator.ts';
import { signIn, startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

// Tests switch flags, change guests and even delete one without putting anything back, so the
// world is reset before the next begins.
test.beforeEach(({ app }) => app.backend.world.reset());

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const see = (page: Page, text: string | RegExp) => expect(page.getByText(text)).toBeVisible();

test('edits the details, and loses nothing when saving fails', async ({ page, app }) => {
  const { world } = app.backend;
  const robin = await signIn(page, app.backend);
  // Read before the edits, so that the last assertion can tell that saving other fields left it
  // alone.
  const { defaultAccountIdentifier } = robin.details;
  await page.getByTestId('profile-button').click();
  await expect(button(page, 'Recent orders')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Your details').click();

  const postalCode = page.getByTestId('account-info-zip-input');
  const update = page.getByTestId('account-info-form-submit-button');
  // Two characters are too few for a postal code, so the update button stays disabled although the
  // name is fine. Later "m5v 2t6" is accepted, and the field and the backend both end up with "M5V
  // 2T6".
  await postalCode.fill('m5');
  await page.getByTestId('account-info-name-input').fill('Robin Lake');
  await see(page, 'Please check your postal code');
  await expect(update).toBeDisabled();
  await expect(page.getByTestId('dateOfBirth-year')).not.toBeEditable();
  await postalCode.fill('m5v 2t6');
  await page.getByRole('radio', { name: '$50' }).click();
  await expectAccessible(page);

  // Only the next update fails. The first press meets the failure, and the second sends the same
  // form without anything being typed again, which works only if the form kept its values.
  world.disturbances.failNext({ operation: 'UpdateMe' });
  await update.click();
  await see(page, 'We couldn’t save your changes');
  await expect(postalCode).toHaveValue('M5V 2T6');
  await update.click();
  await expect(page.getByRole('heading', { name: 'Robin Lake' })).toBeVisible();
  await see(page, 'Your details are saved');
  // The chosen $50 is stored in cents: 50 × 100 = 5000.
  expect(robin.details).toMatchObject({
    zipcode: 'M5V 2T6',
    defaultReloadAmt: 5000,
    defaultAccountIdentifier,
  });
});

test('offers another try when the guest’s record doesn’t come', async ({ page, app }) => {
  const { disturbances } = app.backend.world;
  await startSignedIn(page, app.backend);
  // One failure wouldn't be enough, as the app's own retries would get past it. A thousand outlast
  // them, so the error stays on the page until the reset below.
  disturbances.failNext({ operation: 'GetMe', status: 503, times: 1000 });
  await page.goto('/account/info');
  await expect(button(page, 'Try again')).toBeVisible();
  disturbances.reset();
  // The app tries by itself, too.
  await expect(page.getByTestId('account-info-name-input')).toHaveValue('Robin Ames');
});

test('sends a guest whose session has ended from their details to signing in', async ({ page, app }) => {
  const { host } = app.backend.world.userPools;
  // So short that every request renews the token.
  host.tokenSeconds = 5;
  const { details } = await signIn(page, app.backend);
  await openFromAccount(page, 'Your details');
  await page.getByTestId('account-info-name-input').fill('Robin Lake');
  // The session ends on the server's side alone. The page still shows the form and finds out when
  // saving needs a fresh token.
  host.signOut(host.find(details.email)!);
  await page.getByTestId('account-info-form-submit-button').click();
  await expect(page.getByRole('heading', { name: 'Join or sign in' })).toBeVisible();
});

test('verifies the phone with the code that was sent', async ({ page, app }) => {
  const { world } = app.backend;
  const camille = await signIn(page, app.backend, 'camille@example.com');
  await openFromAccount(page, 'Your details');
  // With this code and status the refusal is explained as a number that belongs to another
  // account, not as a general failure.
  world.disturbances.failNext({ operation: 'SendPhoneVerification', code: 'BAD_USER_INPUT', status: 409 });
  await page.getByTestId('verify-phone-link').click();
  await see(page, 'already verified for another account');
  await page.getByTestId('error-dialog-confirm-btn').click();

  // The outbox may already hold messages, such as a code for signing in, so the check below
  // compares with this count instead of expecting exactly one.
  const textsBefore = world.outbox.messages.length;
  // The delay keeps the first request under way while the second press of the double click lands.
  // Without a guard in the app, that press would send a second text.
  world.disturbances.delay({ operation: 'SendPhoneVerification', ms: 1000 });
  // A link ignores presses for half a second after one.
  await page.waitForTimeout(500);
  await page.getByTestId('verify-phone-link').dblclick();
  const field = page.getByTestId('OTP-code-input');
  await expect(field).toBeVisible();
  expect(world.outbox.messages).toHaveLength(textsBefore + 1);
  // Relies on the outbox having its newest message first.
  const code = world.outbox.messages[0]?.code ?? '';
  // Picks a code that is surely wrong: 000000, unless that happens to be the right one, then
  // 111111. Filling in the field is enough to submit it.
  await field.fill(code === '000000' ? '111111' : '000000');
  await see(page, 'That code isn’t right');
  await expectAccessible(page);
  await field.fill(code);
  await see(page, 'Your phone number is verified');
  expect(camille.details.phoneVerified).toBe(true);
  await button(page, 'Your details').click();
  await expect(page.getByTestId('account-info-name-input')).toBeVisible();
  await expect(page.getByTestId('verify-phone-banner')).toBeHidden();
});

test('changes what is sent, and stays when that fails', async ({ page, app }) => {
  const camille = await signIn(page, app.backend, 'camille@example.com');
  await openFromAccount(page, 'Communication preferences');
  await page.getByRole('checkbox', { name: 'Points and rewards: push' }).click();
  await expectAccessible(page);
  app.backend.world.disturbances.failNext({ operation: 'UpdateMe' });
  await button(page, 'Update').click();
  await see(page, 'We couldn’t save your changes');
  await button(page, 'Update').click();
  await see(page, 'Your preferences are saved');
  // The switch is stored as the text 'true', not as a boolean. The checkbox was pressed once,
  // before the failed save, so this also shows that the choice outlived the failure.
  expect(camille.details.communicationPreferences).toContainEqual({ id: 'loyaltyPush', value: 'true' });
});

test('deletes the account after a clear question', async ({ page, app }) => {
  const robin = await signIn(page, app.backend);
  await openFromAccount(page, 'Your details');
  await page.getByRole('link', { name: 'Delete account' }).click();
  await page.getByTestId('delete-account-button').click();
  await see(page, 'Delete your account for good?');
  await expectAccessible(page);
  // Opening the question must not delete anything yet. The guest leaves the world after the answer
  // in the dialog.
  expect(app.backend.world.guests).toContain(robin);
  // Searched inside the dialog, so that a button on the page beneath can't match.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete my account' }).click();
  await see(page, 'Your account has been deleted');
  await expect(page.getByTestId('sign-in-input')).toBeVisible();
  expect(app.backend.world.guests).not.toContain(robin);
});

test('writes to support about an order; the same case again is refused', async ({ page, app }) => {
  await signIn(page, app.backend);
  await openFromAccount(page, 'Help and support');
  await see(page, 'What do you need help with?');
  await expectAccessible(page);
  // Without exact, longer texts that contain "an order" would match as well.
  await page.getByText('An order', { exact: true }).click();
  await button(page, 'Something was missing').click();

  // Writes about the most recent order. It first submits the empty form, which has to mark two
  // fields, the comment and the consent, then fills in both and submits again. Calling it twice
  // gives the same case twice, which is what the refusal below needs.
  const writeAboutLastOrder = async () => {
    await page.getByTestId('order-list-item-link').first().click();
    await expect(page.getByTestId('order-date-field')).toBeVisible();
    await page.getByTestId('submit-button').click();
    await expect(page.getByText('This is required')).toHaveCount(2);
    await page.getByTestId('comments-input').fill('No doughnut in the bag');
    await page.getByTestId('faq-support-tos').click();
    await page.getByTestId('submit-button').click();
  };
  await writeAboutLastOrder();
  await see(page, 'Your reference: KD-10001');
  await expect(page.getByTestId('submit-button')).toBeDisabled();
  await expectAccessible(page);
  expect(app.backend.world.outbox.messages[0]).toMatchObject({
    to: 'robin@example.com',
    subject: 'We have your message (KD-10001)',
  });

  // Earlier screens can stay mounted with their own back buttons; the last one belongs to the
  // screen on top.
  await page.getByTestId('back-button').last().click();
  await expectAccessible(page);
  await writeAboutLastOrder();
  await see(page, 'We already have your request');

  // The form still holds the refused case. A failed request has to give its own message and not
  // repeat that the case is known.
  app.backend.world.disturbances.failNext({ operation: 'CreateSupportCase' });
  await page.getByTestId('submit-button').click();
  await see(page, 'We couldn’t send your message');
});

test('writes about a restaurant without signing in', async ({ page, app }) => {
  await shareLocation(page);
  await page.goto('/support/categories/support-restaurant');
  await button(page, /^Service/).click();
  await page.getByRole('combobox').click();
  await expect(page.getByRole('radio', { name: 'Delivery' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('radio', { name: 'Delivery' }).click();
  await expect(page.getByRole('combobox')).toContainText('Delivery');
  await page.getByTestId('email-input').fill('sam@example.com');
  await button(page, /Tap to choose/).click();
  await page
    .getByText(/King Street/)
    .first()
    .click();
  await button(page, /^Select$/).click();
  await expect(button(page, /^Location: .*King Street/)).toBeVisible();
  await page.getByTestId('comments-input').fill('Spotless');
  await page.getByTestId('faq-support-tos').click();
  await page.getByTestId('submit-button').click();
  await see(page, 'Thank you, we have your message.');
  // The keys of a map are an iterator, so they are spread and joined into one text. The street in
  // it shows that the case was filed under the chosen restaurant.
  expect([...app.backend.world.books.support.cases.keys()].join()).toContain('King Street');
});

test('opens the chat, which closes with its flag', async ({ page, app }) => {
  await page.goto('/');
  await page.getByTestId('profile-button').click();
  await page.getByTestId('chatbot-button').click();
  // The chat lives in a frame, which page locators don't look into.
  await expect(page.frameLocator('iframe[title="Chat with us"]').getByRole('heading')).toContainText(
    'Kelmbot',
  );
  // Switched while the chat is open: the app has to notice without a reload and return to the
  // account page.
  app.backend.world.flags.switch('chatbot-enabled', false);
  await expect(button(page, 'Help and support')).toBeVisible();
});

test('shows testers the diagnostics', async ({ page, app }) => {
  app.backend.world.flags.switch(LaunchDarklyFlag.ENABLE_INTERNAL_DIAGNOSTIC_TOOLS, true);
  await signIn(page, app.backend);
  await openFromAccount(page, 'Diagnostics');
  await see(page, /^Auth User Exists\s*true$/);
  // Counts from zero, so this opens the fourth section. Adding a section above it, or moving one,
  // changes what is opened.
  await button(page, 'Show Section').nth(3).click();
  await see(page, 'ORX::PAYMENT');
  await expectAccessible(page);
});
