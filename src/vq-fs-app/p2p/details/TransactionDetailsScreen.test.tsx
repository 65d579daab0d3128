/*
 * Runs the details screen against a fake API and checks what a guest reads after loading,
 * accepting, paying, declining and thanking. The tests share `open`, which renders the screen and
 * hands back the mock behind the detail request. Changing what that mock returns stands for a
 * change on the server, so a new headline shows that the screen has read the transfer again.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { accountTable, cad } from '../../api/table/banking/accounts';
import { NO_LONGER_OPEN, p2pTable, type Transfer } from '../../api/table/banking/p2p';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { everydayAccount, profileOf, signedIn, transferOf } from '../../testing/p2pFixtures';
import { press, waitForOutcome } from '../../testing/p2pSteps';
import { renderInFs } from '../../testing/renderInFs';
import { TransactionDetailsScreen } from './TransactionDetailsScreen';

// The steps below move the clock by hand with passTime, which needs the fake timers to be in place
// before the screen renders.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The answers are registered before rendering, since the screen asks for its data as soon as it
 * mounts. passTime(0) then lets that first load finish, so a test starts from its result, be it a
 * transfer or a failure.
 */
async function open(read: () => Transfer | Promise<Transfer>) {
  const answer = fakeApi();
  answer(accountTable.getDepositAccount, () => everydayAccount);
  answer(p2pTable.getUsersProfileById, () => [profileOf('me'), profileOf('bob')]);
  const detail = answer(p2pTable.getTransactionDetail, read);
  const params = { type: 'p2p', transactionId: 'first' };
  const app = await renderInFs({ transactionDetails: TransactionDetailsScreen }, { ...signedIn, params });
  await passTime(0);
  return { answer, detail, app };
}

/**
 * Money sent to the user rather than a request, hence no request status. The 1250 cents are the
 * $12.50 in the headline.
 */
const cashFromBob = { senderId: 'id-bob', receiverId: 'id-me', amount: cad(1250), requestStatus: undefined };

test('a failed load can be tried again', async () => {
  const { detail } = await open(() => Promise.reject(refusal(500)));
  // Replaces the failing answer only after the first load, so the text below can come only from
  // the second try.
  detail.mockReturnValue(transferOf({ memo: 'Lunch' }));
  await press(/again/i);
  expect(screen.getByText('@bob sent you a request for $12.50')).toBeOnTheScreen();
  expect(screen.getByText('"Lunch"')).toBeOnTheScreen();
});

test.each([/^Report a problem/i, /^Report .*bob/])('%s opens the support chat', async (link) => {
  const { app } = await open(() => transferOf({}));
  await userEvent.press(screen.getByText(link));
  expect(app.currentRoute()?.name).toBe('Chatbot');
});

test('accepted cash is read again, and can be thanked for until that works', async () => {
  const { answer, detail } = await open(() => transferOf(cashFromBob));
  // Accepting switches the next read to a settled transfer. `void` keeps the handler from
  // returning the mock itself as its answer.
  answer(
    p2pTable.putAcceptRequest,
    () => void detail.mockReturnValue(transferOf({ ...cashFromBob, status: 'settled' })),
  );
  // Only the first thanks fail. The second press falls through to the empty handler and succeeds.
  answer(p2pTable.postThankYou, () => {}).mockRejectedValueOnce(refusal(500));
  await press('Accept');
  await press('Yes');
  await waitForOutcome();
  expect(screen.getByText('You accepted $12.50 from @bob')).toBeOnTheScreen();
  // Once on opening and once after accepting.
  expect(detail).toHaveBeenCalledTimes(2);

  await press('Say thanks!');
  await passTime(1);
  expect(screen.getByText('Something went wrong. Please try again.')).toBeOnTheScreen();
  await press('Say thanks!');
  expect(screen.getByText('You thanked @bob! 🎉')).toBeOnTheScreen();
});

test('a payment that fails shows its cross, says so, and stays on offer', async () => {
  // The negative amount is money the user would pay: -9000 cents become "Send $90.00" on the
  // button.
  const { answer } = await open(() => transferOf({ undiscoverable: true, amount: cad(-9000) }));
  answer(p2pTable.putAcceptRequest, () => Promise.reject(refusal(422)));
  await press('Send');
  expect(screen.getByText(/By responding to this request, @bob will see your username/)).toBeOnTheScreen();
  expect(screen.getByText(/more than your balance/)).toBeOnTheScreen();
  await press('Send $90.00');
  // Stops the clock while the cross is still on show. The toast is checked only after
  // waitForOutcome.
  await passTime(1400);
  expect(screen.getByLabelText('Not done')).toBeOnTheScreen();
  await waitForOutcome();
  expect(screen.getByText('Sorry, unable to process the KelmPay')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Ignore' })).toBeEnabled();
});

test('a request that was withdrawn meanwhile is shown as it now stands', async () => {
  // `bind` fixes the empty overrides as the first argument, so whatever the mock is called with
  // can't be taken for them.
  const { answer, detail } = await open(transferOf.bind(null, {}));
  answer(p2pTable.putDeclineRequest, () => Promise.reject(refusal(NO_LONGER_OPEN)));
  // Set after the first load and before the press, so the user still sees an open request while
  // the server already has it cancelled.
  detail.mockReturnValue(transferOf({ requestStatus: 'cancelled' }));
  await press('Decline');
  await press('Yes');
  await waitForOutcome();
  expect(screen.getByText('@bob cancelled the request on March 3, 2026')).toBeOnTheScreen();
  // The refused decline must not be reported as if it had worked.
  expect(screen.queryByText(/You’ve declined/)).toBeNull();
});
