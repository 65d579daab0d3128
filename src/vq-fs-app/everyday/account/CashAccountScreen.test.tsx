/*
 * Tests the everyday account screen, and two of the hooks behind it, against a fake API that is
 * given an answer for each endpoint. The shared setup describes an account without activity, and
 * each test replaces the answers it is about. Screen tests check texts, routes and the query
 * strings of requests, while the hook tests settle a promise by hand to control the order of
 * events. Amounts are in cents.
 */
import { act, fireEvent, renderHook, screen, userEvent } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { AppState, Dimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useAccounts } from '../../accounts/accountSelectors';
import { accountTable, cad } from '../../api/table/banking/accounts';
import { cardTable } from '../../api/table/banking/cards';
import { p2pTable, type Transfer } from '../../api/table/banking/p2p';
import { AccountProvider } from '../../contexts/accountContext';
import { reportClosedTransfer } from '../../p2p/useClosedTransfers';
import { activityRow, everydayAccount, everydayCard, holding } from '../../testing/everydayRecords';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { useActivities } from '../useActivities';
import { useRequests } from '../useRequests';
import { CashAccountScreen } from './CashAccountScreen';

// Stands in for the native clipboard and lets a test read what was copied.
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
// Nothing is measured here, and the list draws only what fits.
jest.mock('@shopify/flash-list', () => ({ FlashList: require('react-native').FlatList }));

let answer: ReturnType<typeof fakeApi>;

// These are the fallbacks: a later answer for the same endpoint takes over, and a once-answer
// comes before the lasting one. A fresh API for each test keeps answers from leaking into the
// next.
beforeEach(() => {
  answer = fakeApi();
  answer(p2pTable.getActivities, () => []);
  answer(p2pTable.getPendingTransactions, () => []);
  answer(p2pTable.getPendingTransactionCount, () => ({ count: 0 }));
  answer(p2pTable.getUsersProfileById, () => [{ kelmpayId: 'noor', alias: 'noor', name: 'Noor' }]);
  answer(cardTable.getCards, () => []);
});
// Puts back what a test has spied on, such as the AppState listener function.
afterEach(() => jest.restoreAllMocks());

/**
 * The options come last, so a test can replace the accounts or add route parameters. The gesture
 * root is there because gesture-handler components need it above them.
 */
const open = (options = {}) =>
  renderInFs(
    <GestureHandlerRootView>
      <CashAccountScreen />
    </GestureHandlerRootView>,
    {
      route: 'cashAccount',
      user: { fsProfileUser: { kelmpayId: 'me' } },
      ...holding(everydayCard()),
      ...options,
    },
  );

/**
 * A payment from the guest, whose id is set to "me" in open, to the one person whose profile the
 * fake API returns.
 */
const toNoor: Partial<Transfer> = { type: 'p2p', senderId: 'me', receiverId: 'noor' };

it('lists each kind of row under its day, and opens only payments between people', async () => {
  // The first row is from 23:30 at five hours behind UTC, when it is already 04:30 on March 5 in
  // UTC. The expected heading for March 4 would be missing if days were cut by UTC.
  answer(p2pTable.getActivities, () => [
    activityRow('note', {
      type: 'activity',
      description: 'Card ordered',
      updatedAt: '2025-03-04T23:30:00-05:00',
    }),
    activityRow('pay', { type: 'fund', description: 'Bank transfer', senderId: 'noor', amount: cad(2500) }),
    activityRow('lunch', { ...toNoor, status: 'cancelled', amount: cad(-1200), runningBalance: -1234 }),
  ]);
  const { currentRoute } = await open();

  expect(await screen.findByText('March 5, 2025')).toBeOnTheScreen();
  for (const text of ['March 4, 2025', '+$0.00', '+$25.00', 'Bank transfer', '-$12.34']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  // The cancelled payment of -1200 cents shows without its sign and struck through, while its
  // running balance of -1234 still appears as -$12.34.
  expect(screen.getByText('$12.00')).toHaveStyle({ textDecorationLine: 'line-through' });

  // The bank transfer is pressed first and must leave the route as it was; the payment between
  // people then opens its details.
  await userEvent.press(screen.getByText('Bank transfer'));
  expect(currentRoute()?.name).toBe('cashAccount');
  await userEvent.press(screen.getByText('$12.00'));
  expect(currentRoute()).toMatchObject({
    name: 'transactionDetails',
    params: { transactionId: 'lunch', type: 'p2p' },
  });
});

it.each([1, 2])('says which amount is the balance, with text of size %i', async (fontScale) => {
  const window = Dimensions.get('window');
  // Large text may change how a row is laid out, so the spoken name is checked at the normal scale
  // and at double.
  Dimensions.set({ window: { ...window, fontScale } });
  answer(p2pTable.getActivities, () => [activityRow('lunch', { ...toNoor, runningBalance: -1234 })]);
  await open();
  // The name has to end with the labelled balance, so that a screen reader's user can tell it from
  // the amount of the payment.
  expect(await screen.findByRole('button', { name: /Balance: -\$12\.34$/ })).toBeOnTheScreen();
  // The dimensions are global, so the old ones are put back for later tests. The screen is still
  // mounted and may draw again, hence the act.
  await act(async () => Dimensions.set({ window }));
});

it('chains the pages by their balances, tries a failed one again, and says when the list ends', async () => {
  const [a, b] = [activityRow('a'), activityRow('b', { runningBalance: 700 })];
  const pages = answer(p2pTable.getActivities, () => [b]);
  // The first read gets a and b, the second is refused, and from then on the answer is b alone.
  pages.mockReturnValueOnce([a, b]).mockRejectedValueOnce(refusal(500));
  await open();
  await screen.findByText('Shop b');

  // The first round meets the refusal, the second tries the same page again and gets nothing but
  // b, and the third must send no request because the list has ended.
  for (let time = 0; time < 3; time++)
    await fireEvent(screen.getByTestId('transaction-history'), 'endReached');

  expect(await screen.findByText('End of the list')).toBeOnTheScreen();
  // The chain starts from the account's balance of $1,000.00. The next page takes its balance from
  // b, the last row, but its key from a, the row before, so it begins with b again. A page holding
  // just b therefore brings nothing new, which is how the end is recognised.
  expect(pages.mock.calls.map(([, path]) => path.split('?')[1])).toEqual([
    'finalBalance=100000',
    'finalBalance=700&lastProcessedKey=a',
    'finalBalance=700&lastProcessedKey=a',
  ]);
});

it('works the list out from the balance of now, also when the guest returns to the app', async () => {
  // Spied on before the screen opens, so that the listeners it adds are recorded and can be called
  // by hand.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const readAccount = answer(accountTable.getDepositAccount, () => everydayAccount(125_000));
  const activities = answer(p2pTable.getActivities, () => [activityRow('a')]);
  await open();
  expect(await screen.findByText('$1,250.00')).toBeOnTheScreen();

  readAccount.mockReturnValue(everydayAccount(150_000));
  // Coming back means passing from background to active. The current state is set along with the
  // event, so code that reads the property and code that listens see the same thing.
  for (const state of ['background', 'active'] as const) {
    Object.assign(AppState, { currentState: state });
    await act(async () => {
      for (const [, listener] of listen.mock.calls) listener(state);
    });
  }
  expect(await screen.findByText('$1,500.00')).toBeOnTheScreen();
  // The second request carries the new balance, which proves that the account was read first.
  // Reading both at the same time would send 125000 twice.
  expect(activities.mock.calls.map(([, path]) => path.split('?')[1])).toEqual([
    'finalBalance=125000',
    'finalBalance=150000',
  ]);
});

it('reads the list again with the account, also when the balance is the same', async () => {
  const readAccount = answer(accountTable.getDepositAccount, () => everydayAccount());
  const [a, b, old] = ['a', 'b', 'old'].map((id) => activityRow(id));
  // A path with a key asks for the second page, which repeats b before the older row; other paths
  // get the first page.
  const activities = answer(p2pTable.getActivities, (_, path) => (path.includes('Key') ? [b, old] : [a, b]));
  const app = await open();
  // Leaving for another screen and going back makes this one regain focus, which triggers the
  // reload.
  const comeBack = async () => {
    await app.navigate('send');
    await app.goBack();
  };
  await screen.findByText('Shop b');
  await fireEvent(screen.getByTestId('transaction-history'), 'endReached');
  await comeBack();
  // The three reads are the first page, the second, and the first again on return. As that one is
  // unchanged, the row from the second page stays in the list.
  expect(activities).toHaveBeenCalledTimes(3);
  expect(screen.getByText('Shop old')).toBeOnTheScreen();
  // It stands on a later page, which is out of date now.
  await act(async () => reportClosedTransfer('old'));
  expect(screen.queryByText('Shop old')).toBeNull();

  // The list has news but the account is refused. The new row must wait until "Try again" has read
  // the account, since the balances in the list are worked out from it.
  activities.mockReturnValue([activityRow('new'), a]);
  readAccount.mockRejectedValueOnce(refusal(500));
  await comeBack();
  expect(screen.getByText('We couldn’t update your balances.')).toBeOnTheScreen();
  expect(screen.queryByText('Shop new')).toBeNull();
  await userEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('Shop new')).toBeOnTheScreen();
  expect(screen.queryByText('We couldn’t update your balances.')).toBeNull();

  // Now the account is read and the list is refused. The message is a different one, and the rows
  // already held stay on the screen.
  activities.mockRejectedValueOnce(refusal(500));
  await comeBack();
  expect(await screen.findByText('We couldn’t load your transactions.')).toBeOnTheScreen();
  expect(screen.getByText('Shop new')).toBeOnTheScreen();
});

it('says when money from a bank will arrive', async () => {
  // Noon in UTC is still March 5 throughout Canada, so the expected day does not hang on the local
  // time zone there.
  const expectedDeposits = [{ amount: cad(2500), expectedAt: '2026-03-05T12:00:00Z' }];
  await open({ accounts: [{ ...everydayAccount(), expectedDeposits }] });
  expect(screen.getByText('$25.00 from your bank should arrive on March 5, 2026.')).toBeOnTheScreen();
});

it('drops a page that comes after a fresh first one', async () => {
  // Settled by hand further down, so that the second page is requested before the fresh first one
  // but arrives after it.
  const late = Promise.withResolvers<Transfer[]>();
  answer(p2pTable.getActivities, () => [activityRow('fresh')])
    .mockReturnValueOnce([activityRow('a'), activityRow('b')])
    .mockReturnValueOnce(late.promise);
  const wrapper = AccountProvider;
  // Both hooks run in one component under one provider, so accounts set through the first reach
  // the second. Take functions from result.current after each act, as those of an earlier drawing
  // may hold old accounts.
  const { result } = await renderHook(() => ({ ...useAccounts(), ...useActivities() }), { wrapper });
  await act(async () => result.current.setAccounts([everydayAccount()]));
  await act(() => result.current.loadActivities());

  // The void keeps act from waiting for this load. It cannot finish until the promise is settled
  // below, so waiting here would hang the test.
  await act(async () => void result.current.loadMoreActivities());
  // A changed balance puts the rows held so far out of date, and the load that follows starts from
  // the first page.
  await act(async () => result.current.setAccounts([everydayAccount(5)]));
  await act(() => result.current.loadActivities());
  await act(async () => late.resolve([activityRow('b'), activityRow('c')]));

  // Either b or c here would mean that the late page had been added to a list it no longer belongs
  // to.
  expect(result.current.activities.map(({ transactionId }) => transactionId)).toEqual(['fresh']);
});

it('does not bring back a request that was answered while the list was on its way', async () => {
  const late = Promise.withResolvers<Transfer[]>();
  // The count and the list are separate requests, and here the count arrives while the list is
  // still on its way.
  answer(p2pTable.getPendingTransactionCount, () => ({ count: 2 }));
  answer(p2pTable.getPendingTransactions, () => late.promise);
  const wrapper = AccountProvider;
  const { result } = await renderHook(() => ({ ...useAccounts(), ...useRequests() }), { wrapper });
  await act(async () => result.current.setAccounts([everydayAccount()]));

  await act(async () => void result.current.loadPendingRequestWithCount());
  // At this moment the list does not hold the request yet, so removing it from the list is not
  // enough: the hook has to remember the closed one and leave it out of the later answer.
  await act(async () => reportClosedTransfer('lunch'));
  await act(async () => late.resolve([activityRow('lunch', toNoor), activityRow('rent', toNoor)]));

  expect(result.current.pendingRequests.map(({ transactionId }) => transactionId)).toEqual(['rent']);
  // The service counted 2 before the answer was given, so the closed request must come off the
  // count as well.
  expect(result.current.totalNumberOfRequests).toBe(1);
});

it('does not pass off a history that failed to load as an empty one', async () => {
  // The first read is refused and the retry gets an empty list, so the test sees both states one
  // after the other.
  answer(p2pTable.getActivities, () => []).mockRejectedValueOnce(refusal(500));
  await open();

  await screen.findByText('We couldn’t load your transactions.');
  // While the history is unknown, the text for an empty one must not appear next to the error.
  expect(screen.queryByText('No transactions found')).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: /try again/i }));
  expect(await screen.findByText('No transactions found')).toBeOnTheScreen();
});

// The two rows stand on either side of the limit: 999 is written in full and 1000 becomes 999+.
// They also show that one listed request gives one avatar, while three give no more than two.
it.each([
  [999, 1, 'Pending Requests (999)', 1],
  [1000, 3, 'Pending Requests (999+)', 2],
])('counts %i requests of which %i are listed', async (count, listed, title, avatars) => {
  answer(p2pTable.getPendingTransactionCount, () => ({ count }));
  // The list is shorter than the count, so the title can be right only if it uses the count and
  // not the length of the list.
  answer(p2pTable.getPendingTransactions, () =>
    Array.from({ length: listed }, (_, id) => activityRow(`${id}`, toNoor)),
  );
  const { currentRoute } = await open();

  const tile = await screen.findByText(title);
  // Hidden elements are included so that avatars kept from screen readers are counted too.
  expect(screen.getAllByTestId('request-avatar', { includeHiddenElements: true })).toHaveLength(avatars);
  await userEvent.press(tile);
  expect(currentRoute()?.name).toBe('pendingRequestList');
});

it('leads to the requests when it could not count them', async () => {
  // Just the first count is refused. The tile then carries its title without a number, and must
  // still lead to the list instead of vanishing as it might for a count of zero.
  answer(p2pTable.getPendingTransactionCount, () => ({ count: 1 })).mockRejectedValueOnce(refusal(500));
  const { currentRoute } = await open();

  await userEvent.press(await screen.findByText('Pending Requests'));
  expect(currentRoute()?.name).toBe('pendingRequestList');
});

it('copies a banking number, and returns to Details each time it is sent there', async () => {
  // Frozen on another phone.
  answer(cardTable.getCards, () => [everydayCard({ isFrozen: true })]);
  // Index 1 is the Details tab, so the banking numbers are in view without a press.
  const { navigate } = await open({ params: { tabIndex: 1 } });

  await userEvent.press(screen.getByText('Account number'));
  expect(setStringAsync).toHaveBeenCalledWith('100204817');
  // The card held at the start comes from everydayCard without the frozen flag, so the overlay
  // shows that the cards were read again.
  expect(screen.getByTestId('frozen-overlay')).toBeOnTheScreen();

  await userEvent.press(screen.getByText('Overview'));
  expect(screen.getByText('$1,000.00')).toBeOnTheScreen();
  // The index is the same 1 as at the opening, and the guest has moved to Overview since. A screen
  // that reacted just to a changed index would stay on Overview.
  await navigate('cashAccount', { tabIndex: 1 });
  expect(screen.getByText('Void cheque')).toBeOnTheScreen();
});
