/*
 * Exercises the bank-link flow from the address check in readLoginId, through the bank page and
 * the waiting screen, to the sheet that lists linked accounts. Screens are rendered with a fake
 * API whose answers each test sets, and the outcome is read from the current route, the toasts and
 * the recorded calls. Time is faked for every test, so the cover of the bank page and the polling
 * interval pass only when a test moves the clock.
 */
import { act, renderHook, screen, userEvent } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { settings } from '@/core/config/settings';
import { bankLinkTable } from '../api/table/banking/bankLink';
import { getCopy } from '../copy/copy';
import { setEnv } from '../session/environment';
import { fakeApi, refusal } from '../testing/fakeApi';
import { renderInFs } from '../testing/renderInFs';
import { ExternalAccountSheetBody } from './components/ExternalAccountSheetBody';
import { readLoginId } from './model/redirect';
import { AccountLinkLoaderScreen } from './screens/AccountLinkLoaderScreen';
import { FlinksAccountScreen } from './screens/FlinksAccountScreen';
import { useScrollToEnd } from './useScrollToEnd';

const END = 'https://site.example/blank.html';

let answer: ReturnType<typeof fakeApi>;
beforeEach(() => {
  jest.useFakeTimers();
  // The screen tests rely on both values: the bank page's address is expected to start with the
  // first, and a redirect counts only if it leads to the second.
  settings.config.financial = { flinksUrl: 'https://link.example', flinksRedirectUrl: END };
  setEnv('STAGING');
  answer = fakeApi();
});
afterEach(() => jest.useRealTimers());

// An address counts only if its part before the query equals END and its tag equals the token
// exactly. `tag=t` differs in case, `myloginId` has no `?` or `&` right before the name, and
// `tag=T#more` is read as "T#more", because a value runs up to the next `&`.
it.each([
  [`${END}?loginId=L1&tag=T`, 'L1'],
  [`${END}?loginId=L1&tag=t`, null],
  [`${END}?loginId=L1`, null],
  [`${END}?myloginId=L1&tag=T`, null],
  [`${END}?loginId=L1&tag=T#more`, null],
  ['https://elsewhere.example/blank.html?loginId=L1&tag=T', null],
])('reads %s as the login %s', (url, loginId) => {
  expect(readLoginId(url, { redirectAddress: END, token: 'T' })).toBe(loginId);
});

describe('the bank’s page', () => {
  // Looked up anew on each call, so that a test uses the handlers of the latest render.
  const page = () => screen.getByLabelText('Connect your bank').props;
  const open = (params = {}) =>
    renderInFs(
      { flinksAccount: FlinksAccountScreen },
      { params: { token: 'T', routeBack: 'creditLimitFunding', ...params } },
    );
  // The states are reported one after the other within a single act, so two reports can arrive
  // before any request has been answered.
  const redirect = (...states: boolean[]) =>
    act(async () =>
      states.map((loading) => page().onNavigationStateChange({ url: `${END}?loginId=L1&tag=T`, loading })),
    );

  it('links once, when the redirect has loaded', async () => {
    // The promise stays open, which keeps the guest on the bank page while further reports come
    // in.
    const link = answer(bankLinkTable.postLinkExternalBankingPartner, () => new Promise(() => {}));
    await open();
    expect(page().source.uri).toMatch(/^https:\/\/link.example\/v2\?demo=true&.*&tag=T&language=en$/);
    await redirect(true);
    expect(link).not.toHaveBeenCalled();
    // Two finished reports must still give one request, since the first one marks the attempt as
    // ended.
    await redirect(false, false);
    expect(link.mock.calls.map(([body]) => body)).toEqual([{ id: 'L1', token: 'T' }]);
  });

  // The credit account's refusal leads to the funding screen or, for an increase, to the request
  // itself. A deposit account goes back to its own linking step whatever `routeBack` says.
  it.each([
    [{}, 'creditLimitFunding'],
    [{ routeBack: 'creditLimitIncreaseRequest' }, 'creditLimitIncreaseRequest'],
    [{ routeBack: 'eftComposeScreen', accountType: 'deposit' }, 'eftAccountLink'],
  ])('keeps a refused link of %o within its own flow', async (params, route) => {
    answer(bankLinkTable.postLinkExternalBankingPartner, () => Promise.reject(refusal(409)));
    const app = await open(params);
    await redirect(false);
    expect(app.currentRoute()?.name).toBe(route);
  });

  it('leads back to the consent when it doesn’t load', async () => {
    const app = await open();
    await act(async () => void page().onError({ nativeEvent: { description: 'Offline' } }));
    // The error handler waits out the cover of 2800 ms before it leaves, so 2900 ms is just
    // enough.
    await passTime(2900);
    expect(screen.getByText(/couldn’t reach the bank connection page/)).toBeOnTheScreen();
    expect(app.currentRoute()).toMatchObject({ name: 'creditLimitAccountLink', params: { token: 'T' } });
  });
});

it.each([
  ['LINKED', 'eftComposeScreen', 'Your bank account is linked.'],
  ['FAILED', 'eftAccountLink', /couldn’t link your bank account/],
] as const)('waits for its own account’s token until that is %s', async (status, route, toast) => {
  // The two one-time answers are used first: a refusal at 20 s and PENDING at 40 s. Only the third
  // request, at 60 s, gets the final status, so neither a failed request nor a pending token may
  // end the wait.
  const read = answer(bankLinkTable.getFundToken, () => ({ token: 'T', status }))
    .mockRejectedValueOnce(refusal(500))
    .mockResolvedValueOnce({ token: 'T', status: 'PENDING' });
  const params = { token: 'T', loginId: '', routeBack: 'eftComposeScreen', accountType: 'deposit' };
  const app = await renderInFs({ accountLinkLoader: AccountLinkLoaderScreen }, { params });

  await passTime(59_000);
  expect(app.currentRoute()?.name).toBe('accountLinkLoader');
  await passTime(1000);
  await passTime(100);
  expect(app.currentRoute()?.name).toBe(route);
  expect(screen.getByText(toast)).toBeOnTheScreen();
  // Another minute would bring three more requests if the polling went on behind the new screen;
  // the count has to stay at three.
  await passTime(60_000);
  expect(read.mock.calls.map(([, path]) => path)).toEqual(Array(3).fill('/fund-token/deposit'));
});

// Both attempts end in FAILED. The callback builds a new object for each request, and the loader's
// effect depends on that object, so the second refusal moves the guest on although the status is
// the same.
it('stops waiting when a second attempt is refused like the first', async () => {
  answer(bankLinkTable.getFundToken, () => ({ token: 'T', status: 'FAILED' as const }));
  const params = { token: 'T', loginId: '', routeBack: 'creditLimitFunding' };
  const app = await renderInFs({ accountLinkLoader: AccountLinkLoaderScreen }, { params });
  await passTime(20_100);
  await app.goBack();
  expect(app.currentRoute()?.name).toBe('accountLinkLoader');
  await passTime(20_100);
  expect(app.currentRoute()?.name).toBe('creditLimitAccountLink');
});

// No height is reported here. For a content of 800, offset 279 is too early and 280 counts, which
// is 520 before the end; a content of 500 therefore counts without any scrolling. Once reached,
// the end stays reached when the guest scrolls back to 0.
it('counts a text as read near its end, until it grows', async () => {
  const { result } = await renderHook(useScrollToEnd);
  const scrollTo = (y: number) =>
    act(async () => result.current.hasScrolledToEnd({ nativeEvent: { contentOffset: { y } } } as never));
  await act(async () => result.current.scrollViewOnContentSizeChange(0, 500));
  expect(result.current.scrollEndReached).toBe(true);
  await act(async () => result.current.scrollViewOnContentSizeChange(0, 800));
  await scrollTo(279);
  expect(result.current.scrollEndReached).toBe(false);
  await scrollTo(280);
  await scrollTo(0);
  expect(result.current.scrollEndReached).toBe(true);
});

// A covered screen is imitated by sizes of 0. The handlers come from the first render and run in
// one act, so the hook has to get from 300 + 500 = 800, the end, through the zero sizes and back
// without a render in between.
it('still counts a text as read when its screen has been covered', async () => {
  const { result } = await renderHook(useScrollToEnd);
  const { scrollViewOnLayout, scrollViewOnContentSizeChange, hasScrolledToEnd } = result.current;
  const scrollTo = (y: number) => hasScrolledToEnd({ nativeEvent: { contentOffset: { y } } } as never);
  const measure = (height: number, content: number) => {
    scrollViewOnLayout({ nativeEvent: { layout: { height } } } as never);
    scrollViewOnContentSizeChange(0, content);
  };
  await act(async () => {
    measure(500, 800);
    scrollTo(300);
    measure(0, 0);
    scrollTo(0);
    measure(500, 800);
  });
  expect(result.current.scrollEndReached).toBe(true);
});

it.each([
  ['deposit', 'eftAccountLink'],
  ['credit', 'creditLimitAccountLink'],
] as const)(
  'the list of banks for a %s account takes a choice, or leads to %s',
  async (accountType, route) => {
    // Both accounts share a number, so only `externalAccountId` tells them apart.
    const linkedAccounts = ['first', 'second'].map((externalAccountId) => ({
      externalAccountId,
      accountNumber: '100204817',
    }));
    const handlers = { fundingAccountSetter: jest.fn(), closeSheet: jest.fn() };
    const app = await renderInFs(
      <ExternalAccountSheetBody
        linkedAccounts={linkedAccounts as never}
        currentAccountId="first"
        fundToken="token"
        routeBack="home"
        accountType={accountType}
        {...handlers}
      />,
    );
    // "first" is the current account, which leaves the second as the only unchecked radio.
    await userEvent.press(screen.getByRole('radio', { checked: false }));
    expect(handlers.fundingAccountSetter.mock.calls).toEqual([[linkedAccounts[1]]]);
    await userEvent.press(screen.getByText(getCopy().CreditLimitIncreaseRequest.linkDifferentAccount));
    expect(app.currentRoute()).toMatchObject({ name: route, params: { token: 'token' } });
    // One close belongs to the choice and one to the link.
    expect(handlers.closeSheet).toHaveBeenCalledTimes(2);
  },
);
