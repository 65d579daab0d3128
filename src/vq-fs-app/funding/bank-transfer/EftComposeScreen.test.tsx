/*
 * Checks that a guest who leaves the bank transfer screen while a deposit is in flight still hears
 * how it ended. The fake API holds the deposit open until the test resolves it, and it never
 * answers the account read.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { accountTable } from '../../api/table/banking/accounts';
import { bankLinkTable, FundsTokenStatus } from '../../api/table/banking/bankLink';
import { type DepositOutcome, fundingTable } from '../../api/table/banking/funding';
import { everydayAccount } from '../../testing/everydayRecords';
import { fakeApi } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { EftComposeScreen } from './EftComposeScreen';

it('tells a guest who has gone on that the transfer was made, before the balance has been read', async () => {
  const answer = fakeApi();
  const deposit = Promise.withResolvers<DepositOutcome>();
  // This promise never settles, so the test fails if the message is made to wait for the new
  // balance.
  answer(accountTable.getDepositAccount, () => Promise.withResolvers<never>().promise);
  answer(bankLinkTable.getFundToken, () => ({ token: 'token', status: FundsTokenStatus.Linked }));
  answer(bankLinkTable.getExternalAccounts, () => [
    { externalAccountId: 'chequing', institutionName: 'Tamarack Bank', nickname: 'Chequing' },
  ]);
  answer(fundingTable.postBankDeposit, () => deposit.promise);
  const { goBack } = await renderInFs(
    { eftComposeScreen: EftComposeScreen },
    { accounts: [everydayAccount()] },
  );
  // The button stays disabled until an account is chosen, so the list has to arrive before the
  // press.
  await screen.findByText('Tamarack Bank');
  await userEvent.type(screen.getByTestId('amount-input'), '19.99');
  await userEvent.press(screen.getByRole('button', { name: 'Transfer $19.99' }));
  // Leaving must come before the deposit resolves; otherwise the screen itself would show the
  // outcome and no toast would appear.
  await goBack();
  await act(async () => deposit.resolve({ status: 'processing', expectedAt: '2026-03-05T12:00:00Z' }));
  expect(
    await screen.findByText('$19.99 is on its way to your account. It should arrive on March 5, 2026.'),
  ).toBeOnTheScreen();
});
