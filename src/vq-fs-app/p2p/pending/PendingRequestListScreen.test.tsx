/*
 * Tests the pending list through the whole screen, with a fake API in place of the server. `open`
 * sets up the answers, renders the screen as the signed-in guest and hands back the means to
 * change replies and read the route. The tests cover acting on a row, opening details, reaching
 * the settings and recovering from a failed load.
 */
import { screen } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { accountTable, cad } from '../../api/table/banking/accounts';
import { p2pTable, type Transfer } from '../../api/table/banking/p2p';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { everydayAccount, profileOf, signedIn, transferOf } from '../../testing/p2pFixtures';
import { press, waitForOutcome } from '../../testing/p2pSteps';
import { renderInFs } from '../../testing/renderInFs';
import { PendingRequestListScreen } from './PendingRequestListScreen';

// Time moves only when a test advances it, so loads and outcomes arrive at known points. Real
// timers are restored after each test.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The answers are registered before rendering because the screen starts to load as it mounts.
 * passTime(0) then lets the first replies arrive. `list` is the mock behind the pending transfers,
 * so a test can change later replies.
 */
async function open(read: () => Transfer[] | Promise<Transfer[]>) {
  const answer = fakeApi();
  answer(accountTable.getDepositAccount, () => everydayAccount);
  answer(p2pTable.getUsersProfileById, () => [profileOf('me'), profileOf('bob')]);
  const list = answer(p2pTable.getPendingTransactions, read);
  const app = await renderInFs({ pendingRequestList: PendingRequestListScreen }, signedIn);
  await passTime(0);
  return { answer, list, ...app };
}

const share = transferOf({ splitBillId: 'dinner' });
/**
 * Without a request status this is cash, and with the guest as receiver it becomes CASH_RECEIVED,
 * which can be ignored.
 */
const cash = transferOf({
  transactionId: 'cash',
  senderId: 'id-bob',
  receiverId: 'id-me',
  amount: cad(500),
  requestStatus: undefined,
});

test('a row goes once its action has worked, and not before', async () => {
  const { answer, currentRoute } = await open(() => [share, cash]);
  // Only the first attempt is refused; the second one reaches the default answer and succeeds.
  answer(p2pTable.putIgnoreRequest, () => {}).mockRejectedValueOnce(refusal(422));
  const ignoreCash = async () => {
    await press('Ignore');
    await press('Yes');
    await waitForOutcome();
  };
  await ignoreCash();
  // After the refusal the row must still be there, so that the guest can try again.
  expect(screen.getByText('@bob wants to send you cash')).toBeOnTheScreen();
  await ignoreCash();
  expect(screen.queryByText('@bob wants to send you cash')).toBeNull();
  expect(screen.getByText('You ignored the cash sent from @bob')).toBeOnTheScreen();

  // The other row survived the removal and still opens its own details.
  await press(/You’ve received a bill split request from @bob/);
  expect(currentRoute()).toMatchObject({
    name: 'transactionDetails',
    params: { type: 'p2p', transactionId: 'first' },
  });
});

test('the header leads to the account’s settings', async () => {
  const { currentRoute } = await open(() => []);
  await press('Settings');
  expect(currentRoute()?.name).toBe('cashAccountManagementScreen');
});

test('a list that failed to load is not called empty', async () => {
  const { list } = await open(() => Promise.reject(refusal(500)));
  expect(screen.queryByText('You’re all caught up')).toBeNull();
  // The reply changes to an empty list before the retry, so the empty text can appear only because
  // of a load that worked.
  list.mockReturnValue([]);
  await press(/again/i);
  expect(screen.getByText('You’re all caught up')).toBeOnTheScreen();
});
