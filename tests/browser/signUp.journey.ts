import type { Page } from '@playwright/test';
import { doubleTap } from './support/find.ts';
import { expect, expectAccessible, test } from './support/test.ts';

/** By the fields' test ids. */
async function fill(page: Page, values: Record<string, string>) {
  for (const [id, text] of Object.entries(values)) await page.getByTestId(id).fill(text);
}

async function fillRequired(page: Page, email: string) {
  await page.goto('/');
  await page.getByRole('button', { name: /Join now|S’inscrire/ }).click();
  await fill(page, { 'signup-name-input': 'Ada', 'signup-email-input': email });
  await page.getByTestId('signup-agreesToTermsOfService').click();
}

test.beforeEach(({ app }) => app.backend.world.reset());

const guests = [
  {
    language: 'fr',
    region: 'CA',
    more: 'Dites-nous-en un peu plus',
    submit: 'Créer un compte',
    phone: '514 555 0134',
    zipcode: 'h2x 1y4',
    stored: { isoCountryCode: 'CAN', phoneNumber: '+15145550134', zipcode: 'H2X 1Y4' },
  },
  {
    language: 'en',
    region: 'US',
    more: 'Tell us a little more',
    submit: 'Create account',
    phone: '(716) 555-0134',
    zipcode: '14201',
    stored: { isoCountryCode: 'USA', phoneNumber: '+17165550134', zipcode: '14201' },
  },
];

for (const { language, region, more, submit, phone, zipcode, stored } of guests) {
  test(`signs a guest up and in, in ${language}-${region}`, async ({ page, context, app }) => {
    await context.addInitScript(
      (entries) => {
        for (const [name, value] of entries) localStorage.setItem(name, JSON.stringify(value));
      },
      [
        ['ORX::LANGUAGE', language],
        ['ORX::REGION', region],
      ] as const,
    );
    await fillRequired(page, 'ada@example.com');
    await page.getByText(more).click();
    await fill(page, { 'signup-phone-input': phone, 'signup-zipcode-input': zipcode });
    await fill(page, { 'dateOfBirth-year': '1990', 'dateOfBirth-month': '4', 'dateOfBirth-day': '9' });
    await expectAccessible(page);

    await page.getByRole('button', { name: submit }).click();
    await expect(page.getByRole('heading', { name: /Ada/ })).toBeVisible();
    expect(app.backend.world.guests.at(-1)?.details).toMatchObject({ ...stored, dob: '1990-04-09' });
  });
}

test('keeps what was typed during a look at the terms, and leads a known guest to sign in', async ({
  page,
}) => {
  await fillRequired(page, 'robin@example.com');
  await page.getByRole('link', { name: 'Terms of Service' }).click();
  await expect(page.getByTestId('signup-email-input')).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('signup-email-input')).toHaveValue('robin@example.com');

  await page.getByTestId('signup-button').click();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByTestId('sign-in-input')).toHaveValue('robin@example.com');
  await page.getByRole('tab', { name: 'Sign up' }).click();
  await expect(page.getByTestId('signup-name-input')).toHaveValue('Ada');
});

test('shows one fitting message when the account is made but no code can be sent', async ({ page, app }) => {
  const { flags, disturbances, guests: known } = app.backend.world;
  flags.switch('enable-auto-sign-in-on-sign-up', false);
  disturbances.failNext({ operation: 'CreateOtp', code: 'BAD_USER_INPUT' });
  await fillRequired(page, 'new@example.com');
  await page.getByTestId('signup-button').click();
  await expect(page.getByText('Your account is ready, but we couldn’t sign you in')).toBeVisible();
  await expectAccessible(page);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  expect(known.at(-1)?.details.email).toBe('new@example.com');
});

test('agrees to nothing when the button is tapped twice', async ({ page }) => {
  await page.clock.install();
  await page.goto('/signup');
  await doubleTap(page, page.getByTestId('signup-button'));
  await expect(page.getByTestId('signup-name-input')).toHaveAccessibleDescription('Please enter your name');
  await expectAccessible(page);
  for (const choice of await page.getByRole('checkbox').all()) await expect(choice).not.toBeChecked();
});

test('offers the countries in a list that says what it is for', async ({ page }) => {
  await page.goto('/signup');
  const country = page.getByRole('combobox', { name: 'Country' });
  await country.click();
  await expect(page.getByRole('heading', { name: 'Country' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('radio', { name: 'United States' }).click();
  await expect(country).toHaveText('United States');
});
