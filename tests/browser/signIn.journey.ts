import type { Page } from '@playwright/test';
import { signOut } from './support/account.ts';
import { signIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

const email = 'robin@example.com';

async function askForCode(page: Page, address = email) {
  await page.goto('/signin');
  await page.getByTestId('sign-in-input').fill(address);
  await page.getByTestId('sign-in-button').click();
}

test.beforeEach(({ app }) => app.backend.world.reset());

test('signs in with a code, after a wrong one and another message', async ({ page, app }) => {
  const { outbox } = app.backend.world;
  const entry = page.getByTestId('OTP-code-input');
  await askForCode(page);
  await expect(entry).toBeFocused();
  await expect(page.getByText(/Get another in \d+\ss/)).toBeVisible();
  await expectAccessible(page);

  await entry.fill(outbox.messages[0]?.code === '111111' ? '222222' : '111111');
  await expect(page.getByText('That’s not the code we sent')).toBeVisible();
  await expectAccessible(page);
  await page.getByText('Send the code again').click();
  await expect(page.getByText('We’ve sent your code again')).toBeVisible();
  await expect(page.getByText('That’s not the code we sent')).toBeHidden();
  await expect(entry).toHaveValue('');
  await expect(entry).toBeFocused();

  await page.keyboard.type(outbox.messages[0]?.code ?? '');
  await expect(page.getByText(/^Good \w+, Robin/)).toBeVisible();
  await expectAccessible(page);
  await page.reload();
  await expect(page.getByText(/^Good \w+, Robin/)).toBeVisible();
});

test('replaces a code that has expired', async ({ page, app }) => {
  const { clock, outbox } = app.backend.world;
  await askForCode(page);
  await expect(page.getByTestId('OTP-code-input')).toBeFocused();
  clock.advance(11 * 60 * 1000);
  await page.keyboard.type(outbox.messages[0]?.code ?? '');
  await expect(page.getByText('This code has expired')).toBeVisible();
  await expectAccessible(page);

  await page.getByText('Get a new code').click();
  await expect(page.getByText('We’ve sent you a new code')).toBeVisible();
  await expect(page.getByTestId('OTP-code-input')).toBeFocused();
  await page.keyboard.type(outbox.messages[0]?.code ?? '');
  await expect(page.getByText(/^Good \w+, Robin/)).toBeVisible();
});

test('signs in by phone number, and goes on to where that was needed', async ({ page, app }) => {
  await page.goto('/');
  await page.getByTestId('scan-tab').click();
  await page.getByTestId('tab-signIn').click();
  await page.getByTestId('sign-in-input').fill('(416) 555-0123');
  await page.getByTestId('sign-in-button').click();
  await expect(page.getByTestId('OTP-code-input')).toBeFocused();
  await page.keyboard.type(app.backend.world.outbox.messages[0]?.code ?? '');
  await expect(page.getByTestId('tab-signIn')).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Scan' })).toHaveAttribute('aria-selected', 'true');
});

test('signs in with an e-mailed link while codes are off', async ({ page, app }) => {
  const { flags, outbox } = app.backend.world;
  flags.switch('enable-one-time-password', 'None');
  await askForCode(page);
  await expect(page.getByText(`We’ve sent a link to ${email}`)).toBeVisible();
  await expectAccessible(page);

  const { pathname, search } = new URL(outbox.messages[0]?.link ?? '');
  await page.goto(pathname + search);
  await expect(page.getByText(/^Good \w+, Robin/)).toBeVisible();
});

test('signs out and leaves nothing of the guest behind', async ({ page, app }) => {
  await askForCode(page);
  await expect(page.getByTestId('OTP-code-input')).toBeFocused();
  await page.keyboard.type(app.backend.world.outbox.messages[0]?.code ?? '');
  await expect(page.getByRole('heading', { name: 'Robin' })).toBeVisible();
  await signOut(page);
  await expect(page.getByTestId('sign-in-input')).toHaveValue('');

  const left = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  expect(left).not.toMatch(/robin/i);
  await page.goto('/');
  await expect(page.getByText('Join now')).toBeVisible();
});

test('offers another link in place of an incomplete one', async ({ page }) => {
  await page.goto('/confirm-jwt');
  const sendLink = page.getByRole('button', { name: 'Send a new link' });
  await expect(sendLink).toBeVisible();
  await expectAccessible(page);
  await sendLink.click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('sign-in-input')).toBeVisible();
});

test('says that a link no longer works', async ({ page }) => {
  // The message may be gone by the time that every picture has loaded.
  await page.goto(`/confirm-jwt?token=old&user=${btoa(email)}`, { waitUntil: 'commit' });
  await expect(page.getByText('That sign-in link no longer works')).toBeVisible();
  await expect(page.getByText('Join now')).toBeVisible();
});

test('takes an address without an account along to sign up', async ({ page }) => {
  await askForCode(page, 'nobody@example.com');
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Sign up' }).click();
  await expect(page.getByRole('textbox', { name: 'Email address' })).toHaveValue('nobody@example.com');
});

test('says what to do without a connection, and in which language the guest likes', async ({ page, app }) => {
  await page.goto('/signin');
  await page.getByText('English (CA)').click();
  await page.getByRole('radio', { name: 'Français' }).click();
  await page.getByTestId('confirm-language-selection').click();

  await page.getByTestId('sign-in-input').fill(email);
  await page.route(`${app.backend.addresses.main}/**`, (route) => route.abort('internetdisconnected'));
  await page.getByTestId('sign-in-button').click();
  await expect(page.getByText('Nos serveurs ne répondent pas')).toBeVisible();
  await expectAccessible(page);
  await page.unrouteAll();
  await page.getByTestId('error-dialog-confirm-btn').click();
  await page.getByTestId('sign-in-button').click();
  await expect(page.getByText('Entrez votre code')).toBeVisible();
});

test('gets home from a link although the guest’s record fails at first', async ({ page, app }) => {
  const { disturbances, userPools } = app.backend.world;
  disturbances.failNext({ operation: 'GetMe', status: 503, times: 1000 });
  const link = new URLSearchParams({ token: userPools.host.issueSignInToken(email), user: btoa(email) });
  await page.goto(`/confirm-jwt?${link}`);
  await expect(page.getByText(/^Good \w+, guest$/)).toBeVisible();
  disturbances.reset();
  await expect(page.getByText(/^Good \w+, Robin/)).toBeVisible();
});

test('holds the greeting’s place while an old token is renewed, and forgets a guest who is refused', async ({
  page,
  app,
}) => {
  const { outbox, userPools } = app.backend.world;
  userPools.host.tokenSeconds = 5;
  await askForCode(page);
  await expect(page.getByTestId('OTP-code-input')).toBeFocused();
  await page.keyboard.type(outbox.messages[0]?.code ?? '');
  await expect(page.getByText(/^Good \w+, Robin/)).toBeVisible();
  const readPhone = () => page.evaluate(() => JSON.stringify({ ...localStorage }));
  await expect.poll(readPhone).toMatch(/robin/i);

  const { promise: released, resolve: release } = Promise.withResolvers<void>();
  await page.route('**/user-pool', (route) => released.then(() => route.continue()));
  await page.goto('/');
  await expect(page.getByTestId('greeting-placeholder').or(page.getByTestId('greeting'))).toBeVisible();
  await expect(page.getByText('Join now')).toBeHidden();

  userPools.host.signOut(userPools.host.find(email)!);
  release();
  await expect(page.getByText('Join now')).toBeVisible();
  await expect.poll(readPhone).not.toMatch(/robin/i);
});

test('asks for the guest’s record once at a start', async ({ page, app }) => {
  await signIn(page, app.backend);
  let asked = 0;
  page.on('request', (request) => {
    if (request.postData()?.includes('"operationName":"GetMe"')) asked += 1;
  });
  // The flag service is listened to once it has answered.
  const flagsHaveCome = page.waitForRequest(/\/flags\?.*since=/);
  await page.goto('/');
  await flagsHaveCome;
  await expect(page.getByRole('heading', { name: 'Robin' })).toBeVisible();
  await expect.poll(() => asked).toBe(1);
});
