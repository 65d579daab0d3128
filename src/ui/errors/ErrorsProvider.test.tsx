/*
 * Checks what `ErrorsProvider` logs and shows when a child throws while rendering, and what an
 * error reporter adds to the context of its logs. Both tests read the calls of one silent spy on
 * `defaultLogger.error`, cleared before each test so that counts start at zero.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { MParticleContext } from '@/core/analytics/analyticsContext';
import { createErrorReporter } from '@/core/errors/errorReporter';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { ErrorsProvider } from './ErrorsProvider';

const logError = jest.spyOn(defaultLogger, 'error').mockReturnValue(undefined);
const loggedContexts = () => logError.mock.calls.map(([entry]) => (entry as { context: object }).context);

const Broken = () => {
  throw new Error('no price');
};

beforeEach(() => logError.mockClear());

it('logs a failed drawing and leaves the guest a page that reloads the app', async () => {
  // React writes render errors to the console as well, which would clutter the test output.
  jest.spyOn(console, 'error').mockReturnValue(undefined);
  const calls: unknown[] = [];
  const logEvent = (name: string) => calls.push(name);
  await renderWithProviders(
    <MParticleContext value={{ logEvent } as never}>
      <ErrorsProvider onRequestReload={() => calls.push('reload')} onFailure={() => calls.push('failure')}>
        <Broken />
      </ErrorsProvider>
    </MParticleContext>,
  );
  expect(logError).toHaveBeenCalledTimes(1);
  expect(logError).toHaveBeenCalledWith({
    error: expect.objectContaining({ message: 'Error Boundary: no price' }),
    context: expect.objectContaining({ errorBoundary: true, level: 60, 'Source Page': '/home' }),
  });
  await fireEvent.press(screen.getByText('Reload'));
  // The order matters here: `onFailure` runs before the page logs its own event, and the reload is
  // logged before it is requested.
  expect(calls).toEqual(['failure', 'App Error', 'App Error Reload', 'reload']);
});

it('adds the order to every log and the content to the next one only', () => {
  // One reporter serves all three logs, since its state between calls is what is tested. The first
  // log has neither addition, the second has both, and the third keeps the order id while the
  // content is used up.
  const reporter = createErrorReporter();
  reporter.handleError(new Error('first'));
  reporter.setCurrentOrderId('order-1');
  reporter.setSanityDataRef({ data: { page: 'about' } });
  reporter.handleError('a thrown text', { step: 2 });
  // An aborted request is logged like the others, as the third context below shows.
  reporter.handleError(new DOMException('aborted', 'AbortError'));
  const order = 'Transaction ORX Cloud Order ID';
  expect(loggedContexts()).toEqual([
    expect.objectContaining({ [order]: '', containsSanityData: false }),
    expect.objectContaining({ [order]: 'order-1', step: 2, sanityData: { data: { page: 'about' } } }),
    expect.objectContaining({ [order]: 'order-1', containsSanityData: false }),
  ]);
});
