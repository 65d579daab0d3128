/*
 * Draws a component that throws inside the boundary, and checks the fallback text and the number
 * of log entries.
 */
import { screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { ErrorBoundary } from './ErrorBoundary';

function Broken(): never {
  throw new Error('No options');
}

test('says what to do in the place of a product that fails to draw, and logs it once', async () => {
  // React reports caught errors on the console too, which would fill the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  const log = jest.spyOn(defaultLogger, 'error').mockImplementation();
  await renderWithProviders(
    <ErrorBoundary>
      <Broken />
    </ErrorBoundary>,
  );
  expect(screen.getByText(/Go back to the menu/)).toBeOnTheScreen();
  // Guards against a second entry from the redraw that follows `setState`.
  expect(log).toHaveBeenCalledTimes(1);
});
