/*
 * Fires the native view's events at `PdfView` by hand and compares what its callbacks receive,
 * across a change of file.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PdfView } from './PdfView';

test('counts pages from 1, says once for each file that it has loaded, and passes a failure on', async () => {
  const handlers = { onLoad: jest.fn(), onPageChanged: jest.fn(), onError: jest.fn() };
  const send = (event: string, ...values: number[]) => fireEvent(screen.getByTestId('pdf'), event, ...values);
  await render(<PdfView uri="may.pdf" testID="pdf" {...handlers} />);
  await send('pageChange', 0, 3);
  await send('pageChange', 1, 3);
  await screen.rerender(<PdfView uri="june.pdf" testID="pdf" {...handlers} />);
  // Another `uri` makes this first event count as a load again, with 5 pages. The second event for
  // may.pdf reported page 2 only.
  await send('pageChange', 0, 5);
  expect(handlers.onLoad.mock.calls.flat()).toEqual([3, 5]);
  expect(handlers.onPageChanged.mock.calls.flat()).toEqual([1, 2, 1]);

  await send('error');
  expect(handlers.onError).toHaveBeenCalledWith(expect.any(Error));
});
