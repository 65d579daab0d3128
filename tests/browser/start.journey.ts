import type { Request } from '@playwright/test';
import { startWithStore } from './support/chosenStore.ts';
import { expect, expectAccessible, test } from './support/test.ts';

test('leads a guest from the start to home and through the tabs', async ({ page, app }) => {
  await page.goto('/');
  const welcome = page.getByRole('heading', { name: 'Welcome to' });
  await expect(welcome).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();
  await expectAccessible(page);

  await page.getByTestId('order-tile-icon-ca').click();
  await expect(welcome).toBeHidden();
  await page.getByTestId('back-button').click();
  await expect(welcome).toBeVisible();

  await page.getByTestId('discover-tab').click();
  await expect(page.getByRole('heading', { name: 'What’s brewing' })).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId('scan-tab').click();
  await expect(page.getByRole('button', { name: 'Create account' })).toBeVisible();
  await expectAccessible(page);

  const readPageViews = async () => {
    const answer = await fetch(`${app.backend.addresses.services}/collect/analytics`);
    const records: { kind: string; path?: string }[] = await answer.json();
    return records
      .filter(({ kind }) => kind === 'page')
      .map(({ path }) => path)
      .join(' ');
  };
  // The menu leads on to the store locator, unless the guest is back before that.
  await expect
    .poll(readPageViews)
    .toMatch(/^\/home \/menu (\/store-locator )?\/home \/discover\/main \/signup$/);
});

test.describe('when a screen can’t be loaded', () => {
  test.use({ expectedErrors: /SignUpHome/ });

  test('leads back from it', async ({ page }) => {
    await page.route('**/SignUpHome-*.js', (route) => route.abort());
    await page.goto('/');
    const join = page.getByRole('button', { name: 'Join now' });
    await join.click();
    await expect(page.getByRole('heading', { name: 'This page took a coffee break' })).toBeVisible();
    await expectAccessible(page);
    await page.unroute('**/SignUpHome-*.js');
    // A second press may come before the screen is ready to be loaded again.
    await expect(async () => {
      await page.getByTestId('back-button').click();
      await join.click();
      await expect(page.getByRole('button', { name: 'Create account' })).toBeVisible({ timeout: 2000 });
    }).toPass();
  });
});

test('opens the screen behind a link, over the tabs', async ({ page }) => {
  await startWithStore(page);
  await page.goto('/menu/item-123?size=2');
  await expect(page.getByTestId('menu-item-unavailable-title')).toBeVisible();
  await page.getByTestId('back-button').click();
  await expect(page.getByRole('heading', { name: 'Welcome to' })).toBeVisible();
});

test('changes language while the guest signs in', async ({ page }) => {
  await page.goto('/signin');
  await page.getByRole('button', { name: 'Change language and region' }).locator('visible=true').click();
  await page.getByRole('radio', { name: 'Français' }).click();
  await expectAccessible(page);
  await page.getByTestId('confirm-language-selection').click();
  await expect(page.getByRole('button', { name: 'Continuer' })).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'fr-CA');
  await expect(page.getByRole('heading', { name: /Retour/ })).toHaveCount(0);
  await expectAccessible(page);
  await page.getByTestId('back-button').click();
  await expect(page.getByRole('heading', { name: 'Bienvenue chez' })).toBeVisible();
});

test.describe('on the first run', () => {
  test.use({ isFirstRun: true });

  test('asks for language and region, and remembers them', async ({ page }) => {
    await page.goto('/');
    const done = page.getByTestId('confirm-language-selection');
    await page.getByRole('radio', { name: 'Français' }).click();
    await expect(done).toBeDisabled();
    await expectAccessible(page);
    await page.getByRole('radio', { name: 'United States' }).click();
    await expect(page.getByRole('radio', { name: 'Français' })).toBeHidden();
    await page.getByRole('radio', { name: 'Canada' }).click();
    await page.getByRole('radio', { name: 'Français' }).click();
    await done.click();
    await page.getByTestId('button-onboarding-signed-out-sheet-get-started').click();

    const welcome = page.getByRole('heading', { name: 'Bienvenue chez' });
    await expect(welcome).toBeVisible();
    await page.reload();
    await expect(welcome).toBeVisible();
  });
});

test('says when the connection is lost, until it is back', async ({ page, context }) => {
  // A browser fetches the sheet's code after the first page, in several files, and needs the connection for that.
  const scripts = { asked: 0, fetched: 0 };
  const count = (name: keyof typeof scripts) => (request: Request) => {
    if (request.resourceType() === 'script') scripts[name] += 1;
  };
  page.on('request', count('asked'));
  page.on('requestfinished', count('fetched'));
  const sheet = page.waitForEvent('requestfinished', (request) => request.url().includes('/OfflineHandler-'));
  await page.goto('/');
  await sheet;
  await expect.poll(() => scripts.asked - scripts.fetched).toBe(0);
  await context.setOffline(true);
  const dismiss = page.getByRole('button', { name: 'Dismiss' }).last();
  await expect(page.getByText('You’re offline')).toBeVisible();
  await expectAccessible(page);
  await context.setOffline(false);
  await expect(page.getByText('You’re back online')).toBeVisible();
  await dismiss.click();
  await expect(page.getByText('You’re back online')).not.toBeInViewport();
});

test('is built with React’s warnings, so that a journey can fail on them', async ({ page }) => {
  // React tells the developer tools which build it is: 1 is the one that warns.
  await page.addInitScript(() => {
    const inject = ({ bundleType }: { bundleType: number }) => Object.assign(globalThis, { bundleType });
    Object.assign(globalThis, { __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject } });
  });
  await page.goto('/');
  await expect.poll(() => page.evaluate('globalThis.bundleType'), 'export with REACT_WARNINGS=1').toBe(1);
});

test('gets home without a network', async ({ page, app }) => {
  await page.route(
    (url) => url.origin !== app.address,
    (route) => route.abort('internetdisconnected'),
  );
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Welcome to' })).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();
});

for (const broken of ['{"broken', '42', '{"value":null}']) {
  test(`gets home with ${broken} in every entry of the phone's storage`, async ({ page, app }) => {
    await page.goto('/');
    const welcome = page.getByRole('heading', { name: /Welcome to|^Good \w+, / });
    await expect(welcome).toBeVisible();
    const names = await page.evaluate(() => Object.keys(localStorage));
    expect(names.length).toBeGreaterThan(2);
    await page.goto(`${app.address}/favicon.ico`);
    await page.evaluate(
      ([text, keys]) => {
        for (const key of keys) localStorage.setItem(key, text);
      },
      [broken, [...names, 'ORX::STORE', 'ORX::ORDER', 'ORX::USER', 'ORX::OTP']] as const,
    );
    await page.goto('/');
    await expect(page.getByText(/Welcome to|Make yourself at home/)).toBeVisible();
  });
}
