/*
 * Drives the statements screen through a fake API and checks what the guest sees: the failed list,
 * a statement handed to Android or shared, a late answer after leaving, and an empty list. The
 * tests render the real screen and hook, so they cover both together, along with the navigation
 * stack.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { shareAsync } from 'expo-sharing';
import { Linking, Platform } from 'react-native';
import { billingTable, type StatementDocument } from '../../api/table/banking/billing';
import { getCopy } from '../../copy/copy';
import { cardholder } from '../../testing/creditFixtures';
import { fakeApi } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { CreditStatements } from './CreditStatements';

const closingDate = '2024-02-15';
const open = () => renderInFs({ creditStatements: CreditStatements }, cardholder);

// No answer is registered, so the list request fails and both the toast and the failed body
// appear. The screen lies on the splash route, hence back replaces it with the account.
it('says when the list can’t be had, and leads back to the account from a link', async () => {
  fakeApi();
  const app = await open();
  expect(await screen.findByText("Your statements couldn't be retrieved")).toBeOnTheScreen();
  expect(screen.getByText('We couldn’t load this')).toBeOnTheScreen();
  await userEvent.press(screen.getByTestId('back-button'));
  expect(app.stack()).toEqual(['fsSplashScreen', 'creditAccount']);
});

it('hands a statement to Android, or shares it where nothing opens it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const answer = fakeApi();
  answer(billingTable.getStatements, () => ({ list: [{ statementId: 's1', closingDate }] }));
  answer(billingTable.getStatementPdf, () => ({ closingDate, statementPdf: 'https://bank.example/s1.pdf' }));
  // One outcome for each of the three presses below: the system can open the address, it can't,
  // and the question itself fails.
  jest
    .spyOn(Linking, 'canOpenURL')
    .mockResolvedValueOnce(true)
    .mockResolvedValueOnce(false)
    .mockRejectedValueOnce(new Error('No'));
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined as never);
  await open();

  // The first press opens the URL, the second falls back to download and share, and the third ends
  // in the display toast. That is why exactly one call to each is expected.
  for (let times = 0; times < 3; times += 1) await userEvent.press(screen.getByText('February 2024'));
  expect(openURL.mock.calls).toEqual([['https://bank.example/s1.pdf']]);
  expect(jest.mocked(shareAsync).mock.calls).toEqual([
    ['file:///cache/2024-02-15-credit-statement.pdf', { mimeType: 'application/pdf', UTI: '.pdf' }],
  ]);
  expect(await screen.findByText("Your statement couldn't be displayed")).toBeOnTheScreen();
});

it('opens no statement over the page to which the guest has gone on', async () => {
  const answer = fakeApi();
  // Held open so that the answer can arrive after the guest has left the screen.
  const statement = Promise.withResolvers<StatementDocument>();
  answer(billingTable.getStatements, () => ({ list: [{ statementId: 's1', closingDate }] }));
  answer(billingTable.getStatementPdf, () => statement.promise);
  const app = await open();
  await userEvent.press(await screen.findByText('February 2024'));
  await app.navigate('profileHome');
  // Resolving now runs `viewStatement` on an unfocused screen, where it must return before
  // navigating.
  await act(async () => statement.resolve({ closingDate, statementPdf: 'https://bank.example/s1.pdf' }));
  expect(app.currentRoute()?.name).toBe('profileHome');
});

it('tells a new cardholder that there is no statement yet', async () => {
  fakeApi()(billingTable.getStatements, () => ({ list: [] }));
  await open();
  expect(await screen.findByText(getCopy().creditCardSettings.noStatementText)).toBeOnTheScreen();
});
