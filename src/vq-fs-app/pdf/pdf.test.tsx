/*
 * Tests the PDF screen from loading to sharing, and the file names made from titles. The screen is
 * rendered with route params, and single downloads are made to fail to reach the error paths.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { shareAsync } from 'expo-sharing';
import { downloadToCache } from '@/platform/files/download';
import { renderInFs } from '../testing/renderInFs';
import { PdfDisplayScreen } from './screens/PdfDisplayScreen';
import { formatPdfTitle } from './sharePdf';

/**
 * Left out, `shareable` reaches the screen as undefined, which hides the Share button.
 */
const show = (shareable?: boolean) =>
  renderInFs(
    { pdfDisplayScreen: PdfDisplayScreen },
    { params: { title: 'Offer terms', url: 'https://example.com/t.pdf', shareable } },
  );

// Accented letters and hyphens are dropped, not replaced, so "pré-autorisé" becomes "Prautoris".
test.each([
  ['  terms &  CONDITIONS ', 'Terms_Conditions'],
  ['Relevé pré-autorisé 2', 'Relev_Prautoris_2'],
  ['../é', ''],
])('names the file of %j', (title, stem) => expect(formatPdfTitle(title)).toBe(stem));

test('shares the document under its title, and says when that fails', async () => {
  await show(true);
  await screen.findByTestId('pdf-view');
  await userEvent.press(screen.getByRole('button', { name: 'Share' }));
  expect(shareAsync).toHaveBeenCalledWith('file:///cache/Offer_Terms.pdf', {
    UTI: '.pdf',
    mimeType: 'application/pdf',
  });

  // Only the next download fails, so this has to come after the first share has gone through.
  jest.mocked(downloadToCache).mockRejectedValueOnce(new Error('Offline'));
  await userEvent.press(screen.getByRole('button', { name: 'Share' }));
  expect(await screen.findByText(/couldn’t share this document/)).toBeOnTheScreen();
});

test('offers to load a document again that did not come', async () => {
  // Queued before rendering, because the document is downloaded as soon as the screen opens.
  jest.mocked(downloadToCache).mockRejectedValueOnce(new Error('Offline'));
  await show();
  await userEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByTestId('pdf-view')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Share' })).toBeNull();
});
