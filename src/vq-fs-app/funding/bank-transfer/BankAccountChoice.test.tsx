/*
 * Opens the account sheet from the row twice: once to choose another account, once to link a new
 * one.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ExternalAccount } from '../../api/table/banking/bankLink';
import { renderInFs } from '../../testing/renderInFs';
import { BankAccountChoice } from './BankAccountChoice';

/**
 * The cast lets the accounts carry just the few fields given here.
 */
const accounts = ['Chequing', 'Savings'].map(
  (nickname) => ({ externalAccountId: nickname, institutionName: 'Bank', nickname }) as ExternalAccount,
);

it('lets the guest choose another account, or link one for deposits', async () => {
  const onChoose = jest.fn();
  const { currentRoute } = await renderInFs(
    <BankAccountChoice
      linkedAccounts={accounts}
      chosen={accounts[0]}
      onChoose={onChoose}
      fundToken="token"
      isLoading={false}
      isDisabled={false}
    />,
  );
  const open = () => fireEvent.press(screen.getByRole('button', { name: /Chequing/ }));

  await open();
  await fireEvent.press(await screen.findByRole('radio', { name: /Savings/ }));
  expect(onChoose.mock.calls).toEqual([[accounts[1]]]);

  // `onChoose` is a mock and `chosen` stays the first account, so the row is still found as
  // Chequing.
  await open();
  await fireEvent.press(await screen.findByRole('link'));
  // The token and the route back must reach the link screen unchanged.
  expect(currentRoute()).toMatchObject({
    name: 'eftAccountLink',
    params: { token: 'token', routeBack: 'eftComposeScreen' },
  });
});
