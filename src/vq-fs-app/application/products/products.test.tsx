/*
 * Tests the product tiles and the credit card choice from the outside: each test sets up a fake
 * applicant, renders a component or screen, and checks the text, the route or the recorded calls.
 * Two tables cover where the credit tile leads and what it says. The other tests deal with a
 * completed deposit, the Quebec path, a failed load, products already held and the comparison
 * sheet. `fakeApplicant` has to run before rendering, so that its answers are in place when the
 * data is requested.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { type Account, cad } from '../../api/table/banking/accounts';
import { type Application, applicationTable } from '../../api/table/customer/applications';
import type { User } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { fakeApplicant } from '../../testing/applicant';
import { refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { KYCStepsCreditSecured } from '../model/applicationEnums';
import { CreditSelectionScreen } from './credit-choice/CreditSelectionScreen';
import { ProductSelection } from './ProductSelection';
import { ProductSelectionScreen } from './ProductSelectionScreen';

/**
 * Only the field that the product code reads is filled in, hence the cast.
 */
const quebecker = { fsProfileUser: { isQuebecUserSelected: true } } as User;
const started: Application = { status: 'IN_PROGRESS' };
const creditTile = () => screen.getByTestId('product-credit');

/**
 * The tile can't be pressed until the products have loaded, so a press without this wait would do
 * nothing.
 */
async function pressCreditTile() {
  await waitFor(() => expect(creditTile()).toBeEnabled());
  await userEvent.press(creditTile());
}

// Each row pairs the expected route with the applicant's data. 'home' is where the test starts, so
// that row shows that an abandoned application ignores the press. Several rows fix an order of
// precedence: a review beats the decision Declined, and a declined application beats a rejected
// KYC. The row with a FAILED deposit shows that an unsuccessful attempt also leads to the pending
// screen.
test.each<[string, Parameters<typeof fakeApplicant>[0]]>([
  ['creditSelectionScreen', {}],
  ['home', { application: { status: 'ABANDONED' } }],
  ['CreditApplicationInReview', { application: { status: 'IN_REVIEW', decision: 'DECLINED' } }],
  ['CreditDenied', { application: { ...started, decision: 'DECLINED' }, status: 'REJECTED' }],
  ['CreditCheckFailed', { application: { ...started, decision: 'DECLINED_ROUTE_TO_SECURED' } }],
  ['KYCFailureScreen', { status: 'REJECTED' }],
  ['creditFundsPending', { application: { ...started, latestSecuredFundingAttempt: { status: 'FAILED' } } }],
  ['residentialAddress', { application: started, progress: ['about'] }],
])('the credit tile leads to %s', async (route, applicant) => {
  fakeApplicant(applicant);
  const { currentRoute, events } = await renderInFs(<ProductSelection />);
  await pressCreditTile();
  // No event is expected, because the tile is rendered outside `productSelectionScreen` and a
  // press is logged only on that route.
  expect([currentRoute()?.name, events]).toEqual([route, []]);
});

// The third row is approved and has a deposit in progress; the deposit's text must win, since that
// test comes before the one for approval.
test.each<[string, Parameters<typeof fakeApplicant>[0]]>([
  ['Application started', { application: started }],
  ['Approved: finish setting up', { application: { ...started, decision: 'APPROVED' } }],
  [
    'Your deposit is on its way',
    {
      application: {
        ...started,
        decision: 'APPROVED',
        latestSecuredFundingAttempt: { status: 'IN_PROGRESS' },
      },
    },
  ],
  ['Not approved', { application: started, status: 'REJECTED' }],
])('the credit tile says “%s”', async (text, applicant) => {
  fakeApplicant(applicant);
  await renderInFs(<ProductSelection />);
  // The tile holds more than its status, so a partial match is enough.
  await waitFor(() => expect(creditTile()).toHaveTextContent(text, { exact: false }));
});

test('a deposit that has arrived is recorded as a step', async () => {
  const { held } = fakeApplicant({
    application: { ...started, latestSecuredFundingAttempt: { status: 'COMPLETED' } },
  });
  await renderInFs(<ProductSelection />);
  await pressCreditTile();
  // The press itself records the step: a completed deposit makes the handler report
  // `creditLimitFunding` before it moves on.
  expect(held.progress).toEqual([KYCStepsCreditSecured.creditLimitFunding]);
});

test('in Quebec the unsecured card is chosen, at its own rates, even if its application is not created', async () => {
  const { answer } = fakeApplicant();
  // Creation is refused on purpose. The failure is only logged, so the applicant must still reach
  // the next screen.
  const create = answer(applicationTable.createCreditAccountApplication, () => Promise.reject(refusal(500)));
  const { currentRoute, events } = await renderInFs(
    { productSelectionScreen: ProductSelectionScreen },
    { user: quebecker, language: 'fr', flags: { 'deposit-application-entry': true } },
  );
  // This is the purchase range for Quebec; elsewhere it would end at 25.99.
  expect(screen.getByText('20,99 % à 24,99 %')).toBeOnTheScreen();
  const radio = await screen.findByRole('radio', { name: 'Carte de crédit Kelms', disabled: false });
  // Nothing is selected at first, so the button becomes usable only after the radio is pressed.
  expect(screen.getByRole('button', { name: 'Continuer' })).toBeDisabled();
  await userEvent.press(radio);
  await userEvent.press(screen.getByRole('button', { name: 'Continuer' }));
  // The card is chosen without asking: the press creates an unsecured application and skips the
  // selection screen.
  expect(create.mock.calls[0][0]).toEqual({ subAccountType: 'UNSECURED' });
  expect(currentRoute()?.name).toBe('tellUsAboutYourself');
  // Here the route is `productSelectionScreen`, so the press is logged, unlike in the table above.
  expect(events[0].attributes).toMatchObject({ element_name: 'fs_selection', element_action: 'credit' });
});

test('tiles that could not be loaded stay disabled until a second try', async () => {
  // Only the first read fails, and the retry gets the normal answer. The three reads are loaded
  // together, so this one failure leaves the deposit tile without data too.
  fakeApplicant().creditReads.mockRejectedValueOnce(refusal(500));
  await renderInFs(<ProductSelection />);
  const retry = await screen.findByText('Try again');
  expect(creditTile()).toBeDisabled();
  await userEvent.press(retry);
  await waitFor(() => expect(creditTile()).toBeEnabled());
});

test('a product that is held has no tile, unless its application is unfinished', async () => {
  const { answer } = fakeApplicant();
  // Both accounts are open, but only the deposit product has an application in progress, and that
  // alone keeps its tile.
  answer(applicationTable.getDepositApplication, () => ({ ...started, decision: 'APPROVED' }) as const);
  const balances = { available: cad(0), pending: cad(0) };
  const open = (type: Account['type']): Account => ({
    id: type,
    type,
    status: 'OPEN',
    balance: cad(0),
    balances,
  });
  await renderInFs(<ProductSelection />, { accounts: [open('credit'), open('deposit')] });
  // Waiting for this text first makes sure the data has arrived before the credit tile's absence
  // is checked.
  expect(await screen.findByText('Approved: finish setting up')).toBeOnTheScreen();
  expect(screen.queryByTestId('product-credit')).toBeNull();
});

test('a sheet compares the two cards, the one without a deposit first', async () => {
  fakeApplicant();
  await renderInFs(<CreditSelectionScreen />);
  const { whatsTheDifference, creditCardInfoSheet: sheet } = getCopy().CreditSelectionScreen;
  await userEvent.press(screen.getByText(whatsTheDifference));
  const captions = [sheet.noDepositCaption, sheet.depositCaption];
  // Collects the start of every text in screen order. Filtering it down to the two captions then
  // proves their order as well as their presence.
  const shown = screen.getAllByText(/./).map(({ children }) => String(children[0]));
  expect(shown.filter((text) => captions.includes(text))).toEqual(captions);
});
