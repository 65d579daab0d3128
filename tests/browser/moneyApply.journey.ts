import type { Page } from '@playwright/test';
import { LINKING_MS } from '../../backend/financial/bank-link/bankLinkFlow.ts';
import { setFinancialSwitches } from '../../backend/financial/financial.ts';
import { button, press, text } from './support/find.ts';
import { openMoney, typeMoneyPassword } from './support/money.ts';
import { watchForSecrets } from './support/secrets.ts';
import { expect, expectAccessible, test } from './support/test.ts';

type Name = string | RegExp;

const type = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).fill(text);
const heading = (page: Page, name: Name) => page.getByRole('heading', { name });
const tile = (page: Page, type: 'credit' | 'deposit') => page.getByTestId(`product-${type}`);

/** The roads share most of their screens, and axe takes longer than all the rest. */
const checked = new Set<Name>();

async function see(page: Page, name: Name) {
  await expect(heading(page, name)).toBeVisible();
  if (!checked.has(name)) await expectAccessible(page);
  checked.add(name);
}

/** Lets a waiting screen poll until it leaves for that one. */
async function waitFor(page: Page, name: Name) {
  await expect(async () => {
    await page.clock.fastForward(15_000);
    await expect(heading(page, name)).toBeVisible({ timeout: 2000 });
  }).toPass();
  await see(page, name);
}

async function pick(page: Page, field: RegExp, option: Name) {
  await press(page, field);
  await page.getByRole('radio', { name: option }).click();
  await expect(page.getByRole('radio')).toHaveCount(0);
}

async function giveName(page: Page) {
  await see(page, 'Tell us about yourself');
  await type(page, 'First name', 'Taylor');
  await type(page, 'Last name', 'Singh-O’Neil ');
  await type(page, 'Day', '4');
  await type(page, 'Month', '5');
  await type(page, 'Year', '1990');
  await press(page, 'Next');
  await see(page, 'Where do you live?');
}

async function findAddress(page: Page, search: string, result: RegExp) {
  await press(page, /^Home address/);
  await expect(page.getByRole('searchbox')).toBeFocused();
  await page.getByRole('searchbox').fill(search);
  if (search.includes('00 ')) await press(page, /More$/);
  await page.getByRole('radio', { name: result }).click();
  await expect(button(page, 'Select')).toBeEnabled();
  await expectAccessible(page);
  await press(page, 'Select');
  await press(page, 'Next');
}

async function giveFinances(page: Page) {
  await see(page, 'Your finances');
  await type(page, 'Yearly income before tax', '52000');
  await type(page, 'Monthly rent or mortgage and bills', '1400');
  await pick(page, /^Living arrangement/, 'I rent');
  await press(page, 'Next');

  await see(page, 'A few more questions');
  await type(page, 'Monthly credit and loan payments', '19.99');
  await page.getByRole('checkbox', { name: 'Investments' }).click();
  await press(page, 'Next');
}

async function confirmAndApply(page: Page) {
  await see(page, 'Is everything correct?');
  await expect(text(page, 'Payments: $19.99 a month')).toBeVisible();
  await press(page, 'Scroll to the end');
  await expect(button(page, 'Confirm')).toBeVisible();
  await press(page, 'Edit, Loans and income');
  await press(page, 'Save');
  await press(page, 'Confirm');
  await see(page, 'May we check your credit?');
  await press(page, 'Agree and apply');
  await see(page, 'We’re working on your application');
}

async function takePhotos(page: Page) {
  await page.getByRole('dialog', { name: 'Photo of your ID' }).getByText('Take photo').click();
  await page.getByRole('dialog', { name: 'Photo of your face' }).getByText('Take photo').click();
}

async function proveIdentity(page: Page) {
  await press(page, 'Agree and continue');
  await see(page, 'Which ID will you use?');
  await press(page, 'Passport');
  await press(page, 'Allow');
  await takePhotos(page);
}

async function acceptDisclosure(page: Page) {
  await expect(button(page, 'Accept and continue')).toBeEnabled();
  await expectAccessible(page);
  await press(page, 'Accept and continue');
  await waitFor(page, 'You’re approved!');
}

async function choosePin(page: Page) {
  await press(page, 'Confirm address');
  const form = page.frameLocator('iframe');
  await form.getByLabel('New PIN').fill('4071');
  await form.getByLabel('Confirm PIN').fill('4071');
  await form.getByRole('button', { name: 'Save PIN' }).click();
  await see(page, 'Your card is on its way');
}

/** Opens the app anew, and goes on by the product's tile. */
async function restart(page: Page, type: 'credit' | 'deposit', status: string) {
  await page.goto('/kelmsfinancial');
  await typeMoneyPassword(page);
  await expect(tile(page, type)).toContainText(status);
  await tile(page, type).click();
}

test.beforeEach(async ({ page, app }) => {
  app.backend.world.reset();
  await page.clock.install();
});

test('a guest applies for the everyday account, is interrupted, and ends with it open', async ({
  page,
  app: { backend },
}) => {
  await openMoney(page, backend, 'taylor');
  const expectNoSecrets = await watchForSecrets(page, backend);
  await see(page, 'Add products');
  await tile(page, 'deposit').click();
  await see(page, 'What will you use your account for?');
  await press(page, 'Everyday spending');
  await giveName(page);

  await findAddress(page, '12 sainte-catherine', /^12 rue Sainte-Catherine/);
  await see(page, 'Your answers don’t match');
  await press(page, 'Edit address');
  await findAddress(page, '100 king toronto', /^201-100 King Street West/);

  await see(page, 'What’s your employment status?');
  await press(page, 'Employed');
  await pick(page, /^Field of work/, 'Health care');
  await pick(page, /^Time in this job/, '1 to 2 years');
  await pick(page, /^Job title/, 'Nurse');
  await type(page, 'Employer', 'Harbour Clinic');
  await see(page, 'Where do you work?');
  await press(page, 'Next');
  await expect(text(page, 'Nurse, Harbour Clinic')).toBeVisible();

  // Name and address were in memory only; purpose and employment are on the server.
  await restart(page, 'deposit', 'Application started');
  await giveName(page);
  await findAddress(page, '100 king toronto', /^201-100 King Street West/);
  await expect(text(page, 'May 4, 1990')).toBeVisible();
  await see(page, 'Is everything correct?');

  backend.world.disturbances.failNext({
    server: 'financial',
    operation: 'postCustomer',
    code: 'LOST_ANSWER',
  });
  await press(page, 'Confirm');
  await expect(text(page, 'We couldn’t save your information.')).toBeVisible();
  await press(page, 'Confirm');

  setFinancialSwitches(backend.world, { identity: 'failed' });
  await see(page, 'Let’s confirm it’s you');
  await proveIdentity(page);
  await see(page, 'We’re checking your ID');
  await waitFor(page, 'We couldn’t confirm your identity');
  setFinancialSwitches(backend.world, { identity: 'cleared' });
  await press(page, 'Try again');
  await press(page, 'Driver’s licence');
  await takePhotos(page);

  await waitFor(page, 'Your account is open!');
  await expect(text(page, '201-100 King Street West')).toBeVisible();
  await choosePin(page);
  await press(page, 'Continue to homepage');
  await expect(button(page, /Kelms Everyday Account.*\$0\.00/)).toBeVisible();
  await expect(tile(page, 'deposit')).toBeHidden();
  await expectNoSecrets('1990-05-04', '4071');
});

test('a guest who has moved to Quebec gets a credit card, after a review', async ({
  page,
  app: { backend },
}) => {
  setFinancialSwitches(backend.world, { decision: 'InReview' });
  await openMoney(page, backend, 'taylor');
  await tile(page, 'credit').click();
  await see(page, 'Choose your card');
  await press(page, /^Kelms Credit Card.*already have/);
  await giveName(page);

  await findAddress(page, '12 sainte-catherine', /^12 rue Sainte-Catherine/);
  await press(page, 'Edit residency');
  await page.getByRole('radio', { name: 'Yes' }).click();
  await press(page, 'Update');
  await waitFor(page, 'Review the agreements');
  for (const name of ['privacy policy', 'partners']) await page.getByRole('checkbox', { name }).click();
  await press(page, 'Agree and continue');
  await see(page, 'Where do you live?');
  await press(page, 'Next');

  await press(page, 'Retired');
  await giveFinances(page);
  await expect(text(page, "Taylor Singh-O'Neil")).toBeVisible();
  await confirmAndApply(page);
  await waitFor(page, 'Let’s confirm it’s you');
  await proveIdentity(page);
  await waitFor(page, 'We’re taking a closer look');
  await waitFor(page, 'Cardholder disclosure');
  await acceptDisclosure(page);
  await restart(page, 'credit', 'Approved: finish setting up');
  await expect(text(page, '$3,000')).toBeVisible();
  await press(page, 'Continue');
  await see(page, 'Where your card is going');
  await choosePin(page);
});

test('a customer is refused the card and told why', async ({ page, app: { backend } }) => {
  setFinancialSwitches(backend.world, { decision: 'Declined' });
  await openMoney(page, backend, 'camille');
  await tile(page, 'credit').click();
  await giveFinances(page);
  await confirmAndApply(page);
  await waitFor(page, 'we can’t approve your application');
  await press(page, 'Why wasn’t I approved?');
  await expect(page.getByRole('link', { name: 'support site' })).toBeVisible();
  await button(page, 'Close').last().click();
  await press(page, 'Back to home');
  await expect(tile(page, 'credit')).toContainText('Not approved');
});

test('a customer is offered the secured card instead, and funds it', async ({ page, app: { backend } }) => {
  setFinancialSwitches(backend.world, { decision: 'DeclinedRouteToSecured' });
  await openMoney(page, backend, 'camille');
  await tile(page, 'credit').click();
  await giveFinances(page);
  await confirmAndApply(page);
  await waitFor(page, 'Another card could be right for you');
  await press(page, 'Apply for the secured card');
  await see(page, 'Build your credit with the Kelms Secured Card');
  await press(page, 'Get the secured card');
  await see(page, 'You set your own credit limit');
  await press(page, 'Continue');

  await see(page, 'Set your credit limit');
  await page.getByLabel('Credit limit', { exact: true }).fill('750');
  await press(page, 'Link a bank account');
  await press(page, 'Next');
  await page.frameLocator('iframe').getByRole('button', { name: 'Connect account' }).click();
  await see(page, 'We’re checking with your bank');
  backend.world.clock.advance(LINKING_MS);
  await waitFor(page, 'Set your credit limit');
  await press(page, 'Review deposit');
  await press(page, /^Transfer \$750/);
  await press(page, 'Return to home');

  // The deposit arrives while the guest is away.
  await expect(tile(page, 'credit')).toContainText('Your deposit is on its way');
  await restart(page, 'credit', 'Approved: finish setting up');
  await acceptDisclosure(page);
  await expect(text(page, '$750')).toBeVisible();
});
