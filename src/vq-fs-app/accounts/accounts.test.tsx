import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { type Account, cad } from '../api/table/banking/accounts';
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
import { useFetchCards } from './useFetchCards';
import { useCustomerContext, useFetchCustomer } from './useFetchCustomer';

const account = (id: string, type: Account['type'], status: Account['status']): Account => ({
  id,
  type,
  status,
  balance: cad(0),
  balances: { available: cad(0), pending: cad(0) },
});

const accounts = [
  account('old-credit', 'credit', 'CLOSED'),
  account('credit', 'credit', 'OPEN'),
  account('suspended', 'deposit', 'SUSPENDED'),
  account('everyday', 'deposit', 'OPEN'),
];

const cardAt = (path: string) => ({ id: `${path.split('/')[3]}-card`, status: 'ACTIVATED' }) as Card;

const wrapper = ({ children }: PropsWithChildren) => (
  <CustomerProvider>
    <AccountProvider>
      <CardProvider>{children}</CardProvider>
    </AccountProvider>
  </CustomerProvider>
);

beforeEach(() => jest.spyOn(defaultLogger, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

it('tells the open accounts from the first of their type', async () => {
  const { result } = await renderHook(
    () => ({
      set: useAccounts().setAccounts,
      shown: useAccountCards().accounts.map(({ id }) => id),
      picked: [useEverydayAccount()?.id, useCreditAccount()?.id, useAccount('deposit')?.id],
    }),
    { wrapper },
  );
  await act(async () => result.current.set(accounts));
  expect(result.current).toMatchObject({
    shown: ['everyday', 'credit'],
    picked: ['everyday', 'credit', 'suspended'],
  });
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
  expect(result.current.isWaiting).toBeUndefined();

  await act(async () => result.current.fetchAndSetAllCards(accounts));
  expect(result.current).toMatchObject({ activated: { id: 'old-credit-card' }, isWaiting: false });

  const { cards } = result.current;
  getCards.mockReturnValue([]).mockRejectedValueOnce(refusal(500) as never);
  await act(async () => result.current.fetchAndSetAllCards(accounts));
  getCards.mockRejectedValueOnce(refusal(500) as never);
  expect(await act(() => result.current.fetchAndSetAccountCards('credit', 'credit'))).toEqual([]);
  expect(result.current.cards).toBe(cards);
  expect(result.current.isLoading).toBe(false);
});

it('asks for a held customer again only when forced', async () => {
  const customer = { firstName: 'Robin', lastName: 'Ames', email: '', isQuebecUser: false };
  const getCustomer = fakeApi()(customerTable.getCustomer, () => customer);
  const { result } = await renderHook(() => ({ ...useFetchCustomer(), ...useCustomerContext() }), {
    wrapper,
  });
  await act(async () => result.current.fetchCustomer(false));
  await act(async () => result.current.fetchCustomer(false));
  expect(getCustomer).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ customer, callState: 'Done' });

  getCustomer.mockRejectedValue(refusal(500) as never);
  await act(async () => result.current.fetchCustomer(true));
  expect(result.current).toMatchObject({ customer, callState: 'Error' });
});
