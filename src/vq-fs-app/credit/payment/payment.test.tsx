/*
 * Drives the credit card payment from the button to the posted request, with the API answered by
 * handlers that each test registers through the shared `answer`. `review` fills in the sheet and
 * `pay` sends it, so a test needs to set up its answers before it calls them. Two kinds of failure
 * are kept apart: a refusal closes the sheet, while an unknown outcome keeps it open and keeps the
 * request id for the next try.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Button } from 'react-native';
import { findEnabled } from '#tests/findEnabled';
import { FSAPIClient } from '../../api/FSAPIClient';
import { accountTable, cad } from '../../api/table/banking/accounts';
import { creditTransactionsTable as table } from '../../api/table/banking/creditTransactions';
import { requestTable } from '../../api/table/endpoint';
import { cardholder, creditAccount, everydayAccount, purchase } from '../../testing/creditFixtures';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { CreditMakePaymentButton } from './CreditMakePaymentButton';
import { useCreditPaymentSheet } from './useCreditPaymentSheet';

/**
 * Registers a handler for one endpoint and returns its mock, so a test can count the calls or
 * override a single answer.
 */
let answer: ReturnType<typeof fakeApi>;
beforeEach(() => {
  // This empties the recorded calls but keeps the implementations. The test of a payment in doubt
  // counts raw calls of FSAPIClient.post, so calls left from an earlier test would spoil its count
  // of two.
  jest.clearAllMocks();
  answer = fakeApi();
});

/**
 * Stops just before paying, with 19.99 entered, and returns the app so that a test can navigate
 * away while the payment runs.
 */
async function review() {
  const app = await renderInFs(<CreditMakePaymentButton />, cardholder);
  await userEvent.press(screen.getByText('Credit Make a Payment'));
  await userEvent.press(screen.getByText('Custom amount'));
  // The comma is deliberate: an English guest who types 19,99 must get $19.99 on the next button,
  // not 1999 dollars.
  await fireEvent.changeText(screen.getByLabelText('Amount in dollars'), '19,99');
  await userEvent.press(screen.getByText('Review Payment of $19.99'));
  return app;
}

/**
 * The label carries the amount, so the pattern fits whichever sum the test has come to, such as
 * $19.99 after `review`.
 */
const pay = async () => userEvent.press(await findEnabled(() => screen.findByText(/^Pay \$/)));

it('pays to the cent from the real account, and says so even if the balances can’t be read again', async () => {
  // Only the payment gets a handler. None is registered for the account reads that onPayPress
  // makes before it shows its message.
  const post = answer(table.postDepositToCredit, () => purchase('Payment'));
  await review();
  expect(screen.getByText('**** 4817')).toBeOnTheScreen();
  await pay();
  expect(await screen.findByText('Payment received. You’re all set!')).toBeOnTheScreen();
  // The amount goes out in whole cents, 19.99 as 1999. Comparing the whole list of calls also
  // proves that there was just one.
  expect(post.mock.calls).toEqual([
    [{ fromAccountId: everydayAccount.id, amount: cad(1999) }, expect.any(String)],
  ]);
  expect(screen.queryByText('Pay $19.99')).toBeNull();
});

// Each pair is what is typed and what the field then shows: a third decimal is dropped, a second
// comma is dropped, and a point becomes a comma.
it.each([
  ['4,505', '4,50'],
  ['4,5,', '4,5'],
  ['4.5', '4,5'],
])('keeps the comma’s place when a French guest types %s', async (typed, shown) => {
  await renderInFs(<CreditMakePaymentButton />, { ...cardholder, language: 'fr' });
  await userEvent.press(screen.getByRole('button'));
  await userEvent.press(screen.getByText('Autre montant'));
  await fireEvent.changeText(screen.getByLabelText('Montant en dollars'), typed);
  expect(screen.getByLabelText('Montant en dollars')).toHaveDisplayValue(shown);
  // All three inputs come to 4.50, padded to two decimals on the button. \s also matches a
  // non-breaking space, so it doesn't matter which space precedes the dollar sign.
  expect(screen.getByRole('button', { name: /4,50\s\$$/ })).toBeOnTheScreen();
});

/**
 * Calls onPayPress twice within one press, before React can render again. Both calls see the same
 * state, with loading still false, so only the isPaying ref can stop the second.
 */
function Twice() {
  const { onPayPress } = useCreditPaymentSheet();
  return <Button title="Twice" onPress={() => [1, 2].map(() => onPayPress('from', 'to', cad(500)))} />;
}

it('sends one payment for two presses that come before the first is drawn', async () => {
  const post = answer(table.postDepositToCredit, () => purchase('Payment'));
  await renderInFs(<Twice />, cardholder);
  await userEvent.press(screen.getByText('Twice'));
  expect(post).toHaveBeenCalledTimes(1);
});

it('closes after a refusal', async () => {
  // A 422 is a definite answer, so the sheet has nothing left to find out and may close.
  answer(table.postDepositToCredit, () => Promise.reject(refusal(422)));
  await review();
  await pay();
  expect(await screen.findByText(/your payment was not received/)).toBeOnTheScreen();
  expect(screen.queryByText('Pay $19.99')).toBeNull();
});

it('stays while a payment is in doubt, and keeps its id for a guest who leaves and starts again', async () => {
  // Only the first post fails. Its 504 leaves the outcome open, and the 503 for the request lookup
  // keeps it from being settled, so the payment stays in doubt until it is sent again.
  answer(table.postDepositToCredit, () => purchase('Payment')).mockRejectedValueOnce(refusal(504));
  answer(requestTable.resolveRequest, () => Promise.reject(refusal(503)));
  const readPayer = answer(accountTable.getDepositAccount, () => everydayAccount);
  await review();
  await pay();
  expect((await screen.findByText(/couldn’t confirm your payment/)).parent).toHaveProp('role', 'alert');
  // The paying account is read again even though the outcome is unknown, because the money may
  // have left it.
  expect(readPayer).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Pay $19.99')).toBeOnTheScreen();
  // Without a way back the guest can repeat this payment but can't alter its amount or account.
  expect(screen.queryByLabelText('Back')).toBeNull();
  // Unmounting throws away the state of the components, so the request id has to outlive the sheet
  // to be found again.
  await screen.unmount();
  await review();
  await pay();
  expect(await screen.findByText(/This and your earlier try count as one/)).toBeOnTheScreen();
  const sent = jest.mocked(FSAPIClient.post).mock.calls.filter(([path]) => path.endsWith('/payments'));
  expect(sent).toHaveLength(2);
  // The same id in both posts is what lets two tries count as one payment.
  expect(sent[1][2]).toEqual({ requestId: sent[0][2]?.requestId });
});

it('tells a guest whom a link has led away meanwhile that the outcome is unknown', async () => {
  // Holding the promise open lets the test navigate first and fail the payment afterwards. It is
  // typed never because it is only ever rejected.
  const sent = Promise.withResolvers<never>();
  answer(table.postDepositToCredit, () => sent.promise);
  answer(requestTable.resolveRequest, () => Promise.reject(refusal(503)));
  const app = await review();
  await pay();
  await app.navigate('creditAccount');
  await act(async () => sent.reject(refusal(504)));
  // The sheet, which the splash screen would have closed, says it too.
  expect(await screen.findAllByText(/couldn’t confirm your payment/)).toHaveLength(2);
});

it('offers the balance that the bank has now', async () => {
  // No amount is entered in this test: the 1200 cents from the fresh read must reach the label by
  // themselves as $12.00.
  const balances = { ...creditAccount.balances, owing: cad(1200) };
  answer(accountTable.getCreditAccount, () => ({ ...creditAccount, balances }));
  await renderInFs(<CreditMakePaymentButton />, cardholder);
  await userEvent.press(screen.getByText('Credit Make a Payment'));
  expect(await screen.findByText('Review Payment of $12.00')).toBeOnTheScreen();
});

it('opens nothing without an open credit account', async () => {
  await renderInFs(<CreditMakePaymentButton />, { accounts: [everydayAccount] });
  await userEvent.press(screen.getByText('Credit Make a Payment'));
  expect(await screen.findByText('No open credit account for user')).toBeOnTheScreen();
  // A string has to match the whole text, so the button "Credit Make a Payment" doesn't count
  // here.
  expect(screen.queryByText('Make a Payment')).toBeNull();
});

it('pays from another account once that is chosen', async () => {
  const post = answer(table.postDepositToCredit, () => purchase('Payment'));
  // Differs from the first account in its id and number only. The sheet shows the last four
  // digits, hence the searches for 4817 and 9999.
  const second = { ...everydayAccount, id: 'second', accountNumber: '100209999' };
  await renderInFs(<CreditMakePaymentButton />, {
    ...cardholder,
    accounts: [...cardholder.accounts, second],
  });
  await userEvent.press(screen.getByText('Credit Make a Payment'));
  await userEvent.press(screen.getByText(/4817/));
  await userEvent.press(screen.getByRole('radio', { name: /9999/ }));
  await userEvent.press(screen.getByText(/^Review/));
  await pay();
  expect(post.mock.lastCall?.[0]).toMatchObject({ fromAccountId: 'second' });
});
