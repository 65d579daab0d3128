/*
 * Tests the account, card and customer hooks together inside their real providers, with only the
 * API faked. Besides the choice of accounts, they cover what happens when requests fail or answer
 * late. The late cases hold a request open with a promise, change the state meanwhile, and resolve
 * the promise last, so the order of the steps is what each of them tests.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { type Account, accountTable, cad } from '../api/table/banking/accounts';
import { type Card, cardTable } from '../api/table/banking/cards';
import { customerTable } from '../api/table/customer/customer';
import { AccountProvider } from '../contexts/accountContext';
import { CardProvider } from '../contexts/cardsContext';
import { CustomerProvider } from '../contexts/customerContext';
import { fakeApi, refusal } from '../testing/fakeApi';
import {
  useAccount,
  useAccountCards,
  useAccounts,
  useCreditAccount,
  useEverydayAccount,
} from './accountSelectors';
import { useActivatedCard, useCardsContext, usePendingActivatedCard } from './cardSelectors';
import { outdateCards, useFetchCards } from './useFetchCards';
import { useCustomerContext, useFetchCustomer } from './useFetchCustomer';
import { useReadAccounts } from './useReadAccounts';

const account = (id: string, type: Account['type'], status: Account['status']): Account => ({
  id,
  type,
  status,
  balance: cad(0),
  balances: { available: cad(0), pending: cad(0) },
});

/**
 * The order matters: a closed and a suspended account stand before the open one of their type, so
 * taking the first of a type would fail.
 */
const accounts = [
  account('old-credit', 'credit', 'CLOSED'),
  account('credit', 'credit', 'OPEN'),
  account('suspended', 'deposit', 'SUSPENDED'),
  account('everyday', 'deposit', 'OPEN'),
];

/**
 * The card's id is made from the fourth part of the path, so an assertion can tell which account
 * was asked for: "credit" gives "credit-card".
 */
const cardAt = (path: string) => ({ id: `${path.split('/')[3]}-card`, status: 'ACTIVATED' }) as Card;

const wrapper = ({ children }: PropsWithChildren) => (
  <CustomerProvider>
    <AccountProvider>
      <CardProvider>{children}</CardProvider>
    </AccountProvider>
  </CustomerProvider>
);

// Some tests refuse requests on purpose; the silenced logger keeps those errors out of the output.
beforeEach(() => jest.spyOn(defaultLogger, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

it('tells the open accounts from the rest', async () => {
  const { result } = await renderHook(
    () => ({
      set: useAccounts().setAccounts,
      shown: useAccountCards().accounts.map(({ id }) => id),
      open: [useEverydayAccount()?.id, useCreditAccount()?.id],
      ofType: [useAccount('deposit')?.id, useAccount('credit')?.id],
    }),
    { wrapper },
  );
  const show = (list: Account[]) => act(async () => result.current.set(list));
  // Everyday comes first although the credit account stands earlier in the list.
  const both = ['everyday', 'credit'];
  await show(accounts);
  expect(result.current).toMatchObject({ shown: both, open: both, ofType: both });

  // With nothing open, no account is shown, but the lookup by type passes over the closed credit
  // account and finds the pending one.
  await show([accounts[0], account('new-credit', 'credit', 'PENDING'), accounts[2]]);
  expect(result.current).toMatchObject({ shown: [], ofType: ['suspended', 'new-credit'] });
  // A closed account is still found when its type has no other.
  await show([accounts[0]]);
  expect(result.current.ofType).toEqual([undefined, 'old-credit']);
});

it('replaces the cards only when every account has answered', async () => {
  const getCards = fakeApi()(cardTable.getCards, (_, path) => [cardAt(path)]);
  const { result } = await renderHook(
    () => ({
      ...useFetchCards(),
      ...useCardsContext(),
      set: useAccounts().setAccounts,
      activated: useActivatedCard('credit'),
      isWaiting: usePendingActivatedCard('credit'),
    }),
    { wrapper },
  );
  await act(async () => result.current.set(accounts));
  // The accounts are known but their cards aren't, so the answer is undefined and not false.
  expect(result.current.isWaiting).toBeUndefined();

  await act(async () => result.current.fetchAndSetAllCards(accounts));
  expect(result.current).toMatchObject({ activated: { id: 'credit-card' }, isWaiting: false });

  // Kept to compare by identity below: after a failure the context must hold the very same object.
  const { cards } = result.current;
  // The first request fails and later ones answer with an empty list. If partial answers were
  // stored, the held cards would be lost.
  getCards.mockReturnValue([]).mockRejectedValueOnce(refusal(500) as never);
  await act(async () => result.current.fetchAndSetAllCards(accounts));
  getCards.mockRejectedValueOnce(refusal(500) as never);
  // A failed reading of one account returns an empty list to its caller, yet leaves the stored
  // cards alone.
  expect(await act(() => result.current.fetchAndSetAccountCards('credit', 'credit'))).toEqual([]);
  expect(result.current.cards).toBe(cards);
  expect(result.current.isLoading).toBe(false);
});

describe('a late answer', () => {
  const [credit, everyday] = [accounts[1], accounts[3]];

  it('takes no balance back to what it was before a payment', async () => {
    const answer = fakeApi();
    // Stays open until the test resolves it, so the list that was asked for first arrives last.
    const late = Promise.withResolvers<Account[]>();
    answer(accountTable.getAccountsNoFilter, () => late.promise);
    answer(accountTable.getDepositAccount, () => ({ ...everyday, balance: cad(500) }));
    const { result } = await renderHook(() => ({ ...useReadAccounts(), ...useAccounts() }), { wrapper });
    await act(async () => result.current.setAccounts([credit, everyday]));

    // `void` drops the promise; waiting for it here would never end, as the answer comes only
    // further down.
    await act(async () => void result.current.readAccounts());
    await act(() => result.current.refreshAccount('deposit', everyday.id));
    // The late list still has 0 for the everyday account. The credit account takes its 100 from
    // it, while the everyday account keeps the 500 that was read in between.
    await act(async () => late.resolve([{ ...credit, balance: cad(100) }, everyday]));

    expect(result.current.accounts?.map(({ balance }) => balance.valueCents)).toEqual([100, 500]);
  });

  // Each case changes only the everyday account while both requests are open. The credit account
  // must still take the late answer, so a change to one account mustn't void the whole reading.
  it.each([
    ['a newer list', ['new', 'late']],
    ['a change of the guest’s', ['held', 'late']],
    ['the gap that a replaced card leaves', [undefined, 'late']],
  ])('leaves %s of cards as it is', async (change, shown) => {
    const card = (id: string) => [{ id }] as Card[];
    const late = Promise.withResolvers<Card[]>();
    const getCards = fakeApi()(cardTable.getCards, () => late.promise);
    const { result } = await renderHook(() => ({ ...useFetchCards(), ...useCardsContext() }), { wrapper });
    await act(async () => result.current.setCards({ everyday: card('held'), credit: card('held') }));

    await act(async () => result.current.fetchAndSetAllCards([everyday, credit]));
    // Applies to requests from here on; the two already sent still wait for `late`.
    getCards.mockReturnValue(card('new'));
    if (change === 'a newer list')
      await act(() => result.current.fetchAndSetAccountCards('deposit', everyday.id));
    else if (change === 'a change of the guest’s') outdateCards(everyday.id);
    else {
      // The renewal's own request fails, so the old cards are gone and no new ones have come. The
      // late answer mustn't fill this gap with the replaced card.
      getCards.mockRejectedValueOnce(refusal(503));
      await act(() => result.current.renewAccountCards('deposit', everyday.id));
    }
    await act(async () => late.resolve(card('late')));

    const { cards = {} } = result.current;
    expect([cards.everyday, cards.credit].map((list) => list?.[0].id)).toEqual(shown);
  });

  // Here no cards are held when the late answer comes. After a freeze it is taken, as there is
  // nothing newer to protect; after a new card it is dropped, as it may lack that card.
  it.each([
    ['fetchAndSetAllCards', 'a freeze', 'late'],
    ['fetchAndSetAllCards', 'a new card', undefined],
    ['fetchAndSetAccountCards', 'a freeze', 'late'],
    ['fetchAndSetAccountCards', 'a new card', undefined],
  ] as const)('to %s, after %s, leaves of unknown cards: %s', async (reading, change, shown) => {
    const late = Promise.withResolvers<Card[]>();
    const getCards = fakeApi()(cardTable.getCards, () => late.promise);
    const mount = () => renderHook(() => ({ ...useFetchCards(), ...useCardsContext() }), { wrapper });
    // A logout mounts the providers anew, while the request for the change goes on.
    const last = await mount();
    // `last.result` is still used after this. A renewal begun before the unmount must also outdate
    // a reading that the new providers began, so the record of changes can't live in the
    // providers' state.
    await last.unmount();
    const { result } = await mount();

    await act(async () => {
      // Not awaited in either branch, so that the change below happens while the request is open.
      if (reading === 'fetchAndSetAllCards') result.current.fetchAndSetAllCards([everyday]);
      else void result.current.fetchAndSetAccountCards('deposit', everyday.id);
    });
    getCards.mockReturnValue([]);
    if (change === 'a freeze') outdateCards(everyday.id);
    else await act(() => last.result.current.renewAccountCards('deposit', everyday.id));
    await act(async () => late.resolve([{ id: 'late' }] as Card[]));
    expect(result.current.cards?.[everyday.id]?.[0].id).toBe(shown);
  });
});

it('asks for a held customer again only when forced', async () => {
  const customer = { firstName: 'Robin', lastName: 'Ames', email: '', isQuebecUser: false };
  const getCustomer = fakeApi()(customerTable.getCustomer, () => customer);
  const { result } = await renderHook(() => ({ ...useFetchCustomer(), ...useCustomerContext() }), {
    wrapper,
  });
  await act(async () => result.current.fetchCustomer(false));
  // The customer is held by now, so this call sends no request and the count stays at 1.
  await act(async () => result.current.fetchCustomer(false));
  expect(getCustomer).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ customer, callState: 'Done' });

  // A forced reading that fails reports the error but keeps the customer already held.
  getCustomer.mockRejectedValue(refusal(500) as never);
  await act(async () => result.current.fetchCustomer(true));
  expect(result.current).toMatchObject({ customer, callState: 'Error' });
});
