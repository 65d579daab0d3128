/*
 * Runs both providers through `renderHook` and checks that their update functions build on queued
 * state and leave unknown data alone.
 */
import { act, renderHook } from '@testing-library/react-native';
import { use } from 'react';
import type { Account } from '../api/table/banking/accounts';
import type { Card } from '../api/table/banking/cards';
import { AccountContext, AccountProvider } from './accountContext';
import { CardProvider, CardsContext } from './cardsContext';

it('merges changes into one account, once the accounts are loaded', async () => {
  const { result } = await renderHook(() => use(AccountContext), { wrapper: AccountProvider });
  // Taken once and used after later renders, which works because the functions keep no copy of the
  // accounts from the render that made them.
  const { setAccounts, updateAccount } = result.current;
  // Nothing is loaded yet, so this change must be dropped, not turned into a list.
  await act(async () => updateAccount('a', { status: 'CLOSED' }));
  expect(result.current.accounts).toBeUndefined();

  // Both calls share one `act`, so the update has to see the list that was queued just before it.
  await act(async () => {
    setAccounts([
      { id: 'a', status: 'OPEN' },
      { id: 'b', status: 'OPEN' },
    ] as Account[]);
    updateAccount('a', { status: 'CLOSED' });
  });
  expect(result.current.accounts?.map(({ status }) => status)).toEqual(['CLOSED', 'OPEN']);
});

it('keeps every one of several card updates in a row', async () => {
  const { result } = await renderHook(() => use(CardsContext), { wrapper: CardProvider });
  const { updateAccountCards, updateAccountCard } = result.current;
  await act(async () => {
    updateAccountCards('a', [{ id: '1' }, { id: '2' }] as Card[]);
    updateAccountCards('b', []);
    // Changes the ID itself, from 2 to 3, which makes the merged card easy to spot in the result.
    updateAccountCard('a', '2', { id: '3' });
    // This account has no list, so no 'unknown' key may appear in the map.
    updateAccountCard('unknown', '1', { id: '4' });
  });
  expect(result.current.cards).toEqual({ a: [{ id: '1' }, { id: '3' }], b: [] });
});
