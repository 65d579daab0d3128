/*
 * Checks that a Markdown table is drawn in reading order and that its link leads to the in-app
 * browser.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInFs } from '../../testing/renderInFs';
import { LegalText } from './LegalText';

it('draws a table cell by cell, and opens its links in the mini-app’s browser', async () => {
  const table = '| Fee | Amount |\n| - | - |\n| [Late](https://bank.example/late) | **$5** |';
  const { currentRoute } = await renderInFs(<LegalText testID="terms">{table}</LegalText>);
  // The cells' texts run together, header first, with the URL and the bold marks gone.
  expect(screen.getByTestId('terms')).toHaveTextContent('FeeAmountLate$5');

  await fireEvent.press(screen.getByRole('link'));
  expect(currentRoute()).toMatchObject({
    name: 'inAppBrowser',
    params: { url: 'https://bank.example/late', title: 'Late' },
  });
});
