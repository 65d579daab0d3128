/*
 * Renders the home screen inside the mini-app's test navigation, with a fake server answering the
 * request for accounts. The tests cover the order of the cards and their routes, the treatment of
 * a suspended account, and what a failed read shows before and after the first success. They
 * change the server's answer between visits, since returning to the screen reads the accounts
 * again.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { type Account, accountTable } from '../api/table/banking/accounts';
import { monetaryValueFromNumber } from '../format/money';
import { fakeApi, refusal } from '../testing/fakeApi';
import { renderInFs } from '../testing/renderInFs';
import { Home } from './screens/Home';

/**
 * The amount is in cents: 240000 is shown as $2,400.00. The type doubles as the ID, so a test can
 * hold one account of each type before IDs collide.
 */
function account(type: Account['type'], cents: number, status: Account['status'] = 'OPEN'): Account {
  const balance = monetaryValueFromNumber(cents);
  return {
    id: type,
    type,
    status,
    balance,
    balances: { available: balance, pending: monetaryValueFromNumber(0) },
  };
}

/**
 * Returns the mock itself, so that a test can change later answers.
 */
const serveAccounts = (...accounts: Account[]) => fakeApi()(accountTable.getAccountsNoFilter, () => accounts);
const fail = () => Promise.reject(refusal(500));

test('shows the everyday account first, opens an account, and has new balances on return', async () => {
  const server = serveAccounts(account('credit', 1250), account('deposit', 240000));
  const { currentRoute, events, goBack } = await renderInFs({ home: Home });
  // The server lists credit first, so this order comes from the app. The dollar sign in the
  // pattern limits the match to buttons that contain a balance.
  const [everyday, credit] = await screen.findAllByRole('button', { name: /^Kelms .*\$/ });
  expect(everyday).toHaveTextContent('Kelms Everyday Account$2,400.00');
  // The lookahead leaves out the row, whose test ID has the same beginning. The three tiles come
  // from the everyday account.
  expect(screen.getAllByTestId(/^Quick Action Tile (?!Row)/)).toHaveLength(3);

  await userEvent.press(credit);
  expect(currentRoute()?.name).toBe('creditAccount');
  expect(events.at(-1)?.attributes).toEqual({
    element: 'widget',
    path: 'fs/home',
    element_name: 'fs_prodselection_credit',
  });
  // Only the credit account is left, with nothing owed, so the return must show zero and drop the
  // everyday tiles.
  server.mockReturnValue([account('credit', 0)]);
  await goBack();
  expect(await screen.findByText('$0.00')).toBeOnTheScreen();
  expect(screen.queryByText('Split bill')).toBeNull();
});

test('a suspended everyday account keeps its tiles, and a notice leads to help in the place of its card', async () => {
  serveAccounts(account('deposit', 100, 'SUSPENDED'));
  const { currentRoute, goBack } = await renderInFs({ home: Home });
  const tile = await screen.findByText('Split bill');
  // The suspended account is the only one, so the heading goes with its card.
  expect(screen.queryByText('My accounts')).toBeNull();
  await userEvent.press(tile);
  expect(currentRoute()?.name).toBe('splitTheBill');
  await goBack();
  await userEvent.press(screen.getByRole('button', { name: /Everyday Account is suspended/ }));
  expect(currentRoute()?.name).toBe('Chatbot');
});

test('offers to try again, and says when the balances shown may be old', async () => {
  // Just the first read fails; the retry falls through to the accounts served.
  const server = serveAccounts(account('deposit', 100)).mockImplementationOnce(fail);
  const { navigate, goBack } = await renderInFs({ home: Home });
  await userEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('$1.00');
  // This failure hits the read on return, when an earlier balance is already there to keep
  // showing.
  server.mockImplementationOnce(fail);
  await navigate('debug');
  await goBack();
  expect(await screen.findByText('We couldn’t update your balances.')).toBeOnTheScreen();
  expect(screen.getByText('$1.00')).toBeOnTheScreen();
});
