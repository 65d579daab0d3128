/*
 * Checks that the void cheque on the screen is the very page that gets printed and shared, and
 * that without an account there is neither a page nor a button.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { printToFileAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';
import { holding } from '../../testing/everydayRecords';
import { renderInFs } from '../../testing/renderInFs';
import { DirectDepositSetUpScreen } from './DirectDepositSetUpScreen';

// Returns a fixed URI, by which the test recognises the printed file when it is shared.
jest.mock('expo-print', () => ({ printToFileAsync: jest.fn(async () => ({ uri: 'file:///cheque.pdf' })) }));

it('shares the page that it shows, in which a name can’t run as a script', async () => {
  // A name with markup in it has to arrive as text.
  const user = { fsProfileUser: { userName: '<script>Robin</script>' } };
  await renderInFs(<DirectDepositSetUpScreen />, { ...holding(), user });
  const { source, javaScriptEnabled } = screen.getByTestId('void-cheque').props;

  await userEvent.press(screen.getByRole('button', { name: 'Share' }));

  expect(javaScriptEnabled).toBe(false);
  expect(source.html).toContain('100204817');
  expect(source.html).toContain('&lt;script&gt;Robin');
  // The same source goes to the printer as to the web view, so the guest shares what was on the
  // screen.
  expect(printToFileAsync).toHaveBeenCalledWith(source);
  expect(shareAsync).toHaveBeenCalledWith('file:///cheque.pdf', { UTI: '.pdf', mimeType: 'application/pdf' });
});

it('has no page and nothing to share without an open account', async () => {
  await renderInFs(<DirectDepositSetUpScreen />, { accounts: [] });

  expect(screen.queryByTestId('void-cheque')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();
});
