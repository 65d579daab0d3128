/*
 * Renders the credit screens against a fake API and checks what the guest sees, where a press
 * leads and which requests go out. A test sets the answers it cares about through `answer` and
 * then opens a screen with `renderInFs`, which `open` does for the account screen. Promises that
 * are settled by hand let some tests look at the screen between request and answer.
 */
import { act, fireEvent, renderHook, screen, userEvent } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Platform } from 'react-native';
import { useAccounts } from '../../accounts/accountSelectors';
import { accountTable, cad } from '../../api/table/banking/accounts';
import { type BillingCycle, billingTable } from '../../api/table/banking/billing';
import { cardTable } from '../../api/table/banking/cards';
import {
  type CreditTransaction,
  creditTransactionsTable as table,
} from '../../api/table/banking/creditTransactions';
import { AccountProvider } from '../../contexts/accountContext';
import { getCopy } from '../../copy/copy';
import { cardholder, creditAccount, creditCard, mailedCard, purchase } from '../../testing/creditFixtures';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { CreditTransactionDetailsScreen } from '../transaction-details/CreditTransactionDetailsScreen';
import { CreditAccountScreen } from './CreditAccountScreen';
import { CreditCardOnTheWayScreen } from './CreditCardOnTheWayScreen';
import { useCreditBillingCycle } from './useCreditBillingCycle';

// Resolves at once, so that no test depends on a real session.
jest.mock('../../session/identityPool', () => ({ refreshCurrentSession: async () => {} }));
// Hands the given callback back as `openAuthSheet`, so pressing the button goes ahead without any
// prompt.
jest.mock('../../biometrics/useAuthInternal', () => ({
  useAuthInternal: (openAuthSheet: () => void) => ({ openAuthSheet }),
}));

let answer: ReturnType<typeof fakeApi>;
beforeEach(() => {
  // A new fake for each test, so that answers and recorded calls don't carry over.
  answer = fakeApi();
});

/**
 * The options come last and so override the cardholder fixture.
 */
const open = (options = {}) =>
  renderInFs({ creditAccount: CreditAccountScreen }, { ...cardholder, ...options });
/**
 * Fires the list's event directly, since nothing is laid out or scrolled here.
 */
const reachEnd = () => fireEvent(screen.getByTestId('credit-transactions'), 'endReached');

describe('the history', () => {
  it('pages after the oldest row, asks again after a failure, and stops at an empty page', async () => {
    const older = (day: number) => ({ authorizedAt: `2024-03-0${day}T12:00:00Z` });
    // One entry for each request of completed transactions: the first page, a failure, an older
    // page and the empty page that ends the history. Bakery is the older row but comes first, so a
    // key taken from the last row of the answer would be wrong.
    const pages: (CreditTransaction[] | undefined)[] = [
      [purchase('Bakery', older(2)), purchase('Grocer')],
      undefined,
      [purchase('Cinema', older(1))],
      [],
    ];
    const read = answer(table.getCreditTransactions, (_, path) => {
      // Pending requests get an empty list and must not use up a page.
      const transactions = path.includes('PENDING') ? [] : pages.shift();
      if (!transactions) throw refusal(500);
      return { transactions, pendingCount: 3 };
    });
    await open();
    // The first end fails, the second repeats the request, the third gets the empty page, and the
    // fourth must send nothing.
    for (let times = 0; times < 4; times += 1) await reachEnd();

    // The first load has no key and is filtered out. Three keys for four ends show both the repeat
    // after the failure and the stop.
    expect(read.mock.calls.map(([, path]) => path.split('lastProcessedKey=')[1]).filter(Boolean)).toEqual([
      'Bakery',
      'Bakery',
      'Cinema',
    ]);
    expect(screen.getAllByText(/Grocer|Bakery|Cinema/).map(({ children }) => children[0])).toEqual([
      'Grocer',
      'Bakery',
      'Cinema',
    ]);
    expect(screen.getByText('That’s all of your transactions.')).toBeOnTheScreen();
    // `pendingCount` is 3 but the pending list is empty, so no heading for it may appear.
    expect(screen.queryByText(/^Pending/)).toBeNull();
  });

  it('says that there is nothing only once both lists have answered', async () => {
    let finish = () => {};
    answer(table.getCreditTransactions, async (_, path) => {
      // Holds back the completed list alone. `finish` is set once that request arrives, which is
      // why it is called through a function below.
      if (!path.includes('PENDING')) await new Promise<void>((resolve) => (finish = resolve));
      return { transactions: [] };
    });
    await open();
    expect(screen.queryByText('No transactions to show')).toBeNull();
    await act(async () => finish());
    expect(screen.getByText('No transactions to show')).toBeOnTheScreen();
  });

  it('is read again on the way back, and stays in sight meanwhile', async () => {
    answer(accountTable.getCreditAccount, () => creditAccount);
    const read = answer(table.getCreditTransactions, () => ({ transactions: [purchase('Grocer')] }));
    const app = await open();
    const late = Promise.withResolvers<{ transactions: CreditTransaction[] }>();
    // Replaces the answer after the first load, so both lists of the second load wait for this one
    // promise.
    read.mockReturnValue(late.promise);
    await app.navigate('creditAccountSettings');
    await app.goBack();
    // The second load is still open here, so the heading can only come from the rows of the first.
    expect(screen.getByText('Completed')).toBeOnTheScreen();
    await act(async () => late.resolve({ transactions: [purchase('Refund'), purchase('Grocer')] }));
    // The same answer goes to the pending and the completed list, so the text may appear more than
    // once.
    expect(screen.getAllByText('Refund')).not.toHaveLength(0);
  });

  it('does not say so after a failure, and can be asked for again', async () => {
    const read = answer(table.getCreditTransactions, () => Promise.reject(refusal(500)));
    await open();
    expect(screen.queryByText('No transactions to show')).toBeNull();
    // Both requests failed before; from here on they succeed, so the retry alone has to bring the
    // rows.
    read.mockImplementation(async () => ({ transactions: [purchase('Grocer')] }) as never);
    await userEvent.press(screen.getByText('Try again'));
    expect(screen.getByText('Completed')).toBeOnTheScreen();
  });
});

describe('the real card', () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  // Passes the state to the collected listeners. `AppState.currentState` itself stays as
  // `beforeEach` set it.
  const become = (state: AppStateStatus) => act(async () => listeners.map((listener) => listener(state)));
  const reveal = () => userEvent.press(screen.getByText('Reveal card details'));
  const isMasked = () => screen.queryByText('Reveal card details') !== null;

  beforeEach(() => {
    Object.assign(AppState, { currentState: 'active' });
    // Collects the listeners instead of registering them, so that `become` can play a change of
    // the app's state.
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      listeners.push(listener as never);
      return { remove: () => {} } as never;
    });
  });

  it('outlasts the biometric prompt, but not the background', async () => {
    await open({ params: { initializeWithTab: 1 } });
    // The card is revealed while the app is inactive, so the return to active must not mask it. A
    // trip through the background must.
    await become('inactive');
    await reveal();
    await become('active');
    expect(isMasked()).toBe(false);
    await become('background');
    await become('active');
    expect(isMasked()).toBe(true);
  });

  it('is masked again after another screen', async () => {
    const app = await open({ params: { initializeWithTab: 1 } });
    await reveal();
    // The app stays active throughout, so here leaving the screen is what has to mask the card.
    await app.navigate('Chatbot');
    await app.goBack();
    expect(isMasked()).toBe(true);
  });
});

// A row holds its name, the changes to an ordinary purchase, the texts that must show and a
// pattern that must not. `cad(150)` is $1.50 and so under the $1.95 of the first text. A refund
// keeps the minus of its -40 points, while -12,000 redeemed points are shown without it.
it.each([
  [
    'a small purchase',
    { amount: cad(150) },
    ['In this category, purchases under $1.95 don’t earn points.', 'Dispute this transaction'],
    /You earn/,
  ],
  [
    'a refund',
    { status: 'REFUND', amount: cad(-900), loyaltyPoints: -40 },
    ['Points deducted', '-40 pts'],
    /Dispute|You earn/,
  ],
  [
    'a declined purchase',
    { status: 'DECLINED', declineReason: 'CARD_FROZEN' },
    ['This transaction was declined because your card was frozen.'],
    /Dispute|Points/,
  ],
  [
    'a statement credit',
    { rewardsMerchantCategory: 'NO_REWARD', bankingCategory: 'GIVEAWAY_CREDIT', loyaltyPoints: -12_000 },
    ['Points redeemed', '12,000 pts'],
    /Dispute|deducted/,
  ],
] as const)('explains %s', async (_, changes, shown, hidden) => {
  answer(table.getCreditTransaction, () => purchase('Shop', changes));
  await renderInFs(
    { creditTransactionDetails: CreditTransactionDetailsScreen },
    { ...cardholder, params: { transactionId: 'Shop' }, flags: { 'rounding-transaction-enabled': true } },
  );
  for (const text of shown) expect(await screen.findByText(text)).toBeOnTheScreen();
  // Checked after the expected texts have been found, so the details are loaded and a missing text
  // really is missing.
  expect(screen.queryByText(hidden)).toBeNull();
});

describe('a new card', () => {
  // The last test here fakes the timers; this brings the real ones back even if it fails.
  afterEach(() => jest.useRealTimers());

  it('is offered to the wallet by its own platform’s flag alone', async () => {
    const platform = jest.replaceProperty(Platform, 'OS', 'android');
    // Turns on the flag of the other platform, so Android must fall back to the button for the
    // card's details.
    await renderInFs({ CreditCardOnTheWay: CreditCardOnTheWayScreen }, { flags: { 'push-provision': true } });
    expect(screen.getByText('View card details')).toBeOnTheScreen();
    platform.restore();
  });

  it('is read for the wallet’s button', async () => {
    const platform = jest.replaceProperty(Platform, 'OS', 'android');
    answer(accountTable.getAccountsNoFilter, () => [creditAccount]);
    const cards = answer(cardTable.getCards, () => [creditCard]);
    const flags = { 'push-provision-android': true };
    await renderInFs({ CreditCardOnTheWay: CreditCardOnTheWayScreen }, { flags });
    expect(screen.getByText(/Add your virtual card/)).toBeOnTheScreen();
    // Nothing has been pressed, so the one request comes from opening the screen, for the single
    // account in the answer.
    expect(cards).toHaveBeenCalledTimes(1);
    platform.restore();
  });

  it('leads home three seconds after "Maybe later"', async () => {
    jest.useFakeTimers();
    const app = await renderInFs({ CreditCardOnTheWay: CreditCardOnTheWayScreen });
    await fireEvent.press(screen.getByText('Maybe later'));
    // 2900 ms is just short of the three seconds, and the next 100 ms complete them. The async
    // variant also lets promises settle between timers.
    await act(() => jest.advanceTimersByTimeAsync(2900));
    expect(app.currentRoute()?.name).toBe('CreditCardOnTheWay');
    await act(() => jest.advanceTimersByTimeAsync(100));
    expect(app.currentRoute()).toMatchObject({ name: 'home', params: { isRefresh: true } });
    expect(app.tags).toEqual(['credit_digital_wallet_maybe_later']);
  });
});

describe('the overview', () => {
  it('explains the two balances', async () => {
    await open();
    await userEvent.press(screen.getByLabelText(getCopy().creditAccountInfo.aboutBalances));
    expect(screen.getByText(getCopy().creditBalanceInfo.statementBalanceBold)).toBeOnTheScreen();
  });

  it('keeps to the newest statement when an older answer comes last', async () => {
    const late = Promise.withResolvers<BillingCycle>();
    // The first call gets the promise that is still open, later ones an empty cycle at once.
    answer(billingTable.getCreditAccountBillingLatest, () => ({})).mockReturnValueOnce(late.promise);
    const wrapper = AccountProvider;
    // Both hooks run under one provider, so the account set through the first is there for the
    // second.
    const { result } = await renderHook(() => ({ ...useAccounts(), ...useCreditBillingCycle() }), {
      wrapper,
    });
    await act(async () => result.current.setAccounts([creditAccount]));

    // `void` keeps `act` from waiting for the first request, which doesn't end before `late` is
    // resolved below.
    await act(async () => void result.current.fetchLatestBillingCycle());
    await act(() => result.current.fetchLatestBillingCycle());
    await act(async () => late.resolve({ statement: {} as never }));

    // The late answer has a `statement`, so an empty cycle shows that it was dropped.
    expect(result.current.latestBillingCycle).toEqual({});
  });

  it('opens with the steps of a payment when a link asks for them, and leads on to the card’s details', async () => {
    const app = await open({ params: { showPaymentEducation: true } });
    await userEvent.press(screen.getByText(getCopy().creditCardPayment.viewMyCardDetails));
    // The whole params are compared: `showPaymentEducation` has to be gone, and the tab is now the
    // one for the details.
    expect(app.currentRoute()?.params).toEqual({ initializeWithTab: 1 });
    expect(screen.queryByText(getCopy().creditCardPayment.makePaymentSubheadingStep1)).toBeNull();
  });

  // The texts are functions, so the copy is read when a test runs and not while the table is being
  // built.
  it.each([
    [
      'frozen',
      [{ ...creditCard, isFrozen: true }],
      () => getCopy().creditCardSettings.creditCardFreeze.unFreezeLinkText,
    ],
    ['in the mail', [creditCard, mailedCard], () => getCopy().activateCard.yourCardIsOnItsWay.CREDIT],
  ])('leads to the settings of a card that is %s', async (_, cards, text) => {
    // The cards are stored under the account's id. In the second case a mailed card stands beside
    // the usual one and has to be the one that brings the row.
    const app = await open({ cards: { [creditAccount.id]: cards } });
    await userEvent.press(screen.getByText(text()));
    expect(app.currentRoute()?.name).toBe('creditAccountSettings');
  });
});
