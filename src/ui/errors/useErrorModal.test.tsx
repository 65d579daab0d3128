/*
 * Drives the hook through a small screen that puts its open and dismiss functions into module
 * variables, from where the tests call them inside act. The logger is stubbed and analytics is a
 * context with a single mock, so the tests can compare exactly what an opening logs and sends.
 * What the guest sees is checked on the rendered screen.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { MParticleContext } from '@/core/analytics/analyticsContext';
import type { ErrorModalOptions, ErrorToShow } from '@/core/errors/errorModal';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useErrorModal } from './useErrorModal';

const logEvent = jest.fn();
const logError = jest.spyOn(defaultLogger, 'error').mockReturnValue(undefined);
let open: (error?: ErrorToShow) => void;
let dismiss: () => void;

function Screen(options: ErrorModalOptions) {
  const [ErrorDialog, openErrorDialog, dismissErrorDialog] = useErrorModal(options);
  open = openErrorDialog;
  dismiss = dismissErrorDialog;
  return <ErrorDialog buttonLabel="Got it" />;
}

const openScreen = (options: ErrorModalOptions = {}) =>
  renderWithProviders(
    <MParticleContext value={{ logEvent } as never}>
      <Screen {...options} />
    </MParticleContext>,
  );

// mockClear forgets the recorded calls but keeps the stubbed return value, so the real logger
// stays out of the later tests as well.
beforeEach(() => {
  logEvent.mockClear();
  logError.mockClear();
});

it('shows its own texts from the start and ends a confirmation with onCancel', async () => {
  const calls: unknown[] = [];
  await openScreen({
    init: true,
    onConfirm: (shown) => calls.push(['confirm', shown]),
    onCancel: (...args) => calls.push(['cancel', ...args]),
  });
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  expect(screen.getByText(/error processing your request/)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Got it'));
  expect(screen.queryByText('Got it')).toBeNull();
  // The dialog was open from the start with no error given, hence the undefined. The rest
  // arguments of onCancel show that it was called with none at all: one undefined argument would
  // make the array longer and fail the comparison.
  expect(calls).toEqual([['confirm', undefined], ['cancel']]);
});

it('logs a server failure by its codes and names it in the appearance event', async () => {
  await openScreen({ modalAppearanceEventMessage: 'Error: Payment' });
  const declined = { message: 'declined', extensions: { code: 'PAYMENTS_DECLINED_ERROR' } };
  const error = new CombinedGraphQLErrors({ errors: [declined] });
  await act(() => open({ error, message: 'No luck', modalAppearanceEventMessage: 'Error: Card' }));
  // The error is keyed by its server code with _0 after it, and the message given to open wins
  // over the one in the options.
  expect(logError).toHaveBeenCalledWith({
    error: { PAYMENTS_DECLINED_ERROR_0: declined },
    message: 'Error: Card',
    modalHeader: 'Error: Card',
    modalMessage: 'No luck',
  });
  // No title was passed, so the header falls back to the dialog's own, while ErrorMessage joins
  // the code and the server's message with a space.
  expect(logEvent).toHaveBeenCalledWith('Modal Appearance', 8, {
    Message: 'Error: Card',
    ErrorMessage: 'PAYMENTS_DECLINED_ERROR declined',
    ModalHeader: 'Something went wrong',
    ModalMessage: 'No luck',
  });

  await act(() => dismiss());
  await act(() => open({ title: 'Again' }));
  // This opening brings no appearance message. The log then takes the one from the options,
  // 'Error: Payment', while the event repeats 'Error: Card' from the opening before.
  expect(logError).toHaveBeenLastCalledWith(expect.objectContaining({ message: 'Error: Payment' }));
  expect(logEvent).toHaveBeenLastCalledWith(
    'Modal Appearance',
    8,
    expect.objectContaining({ Message: 'Error: Card' }),
  );
});

it('leaves two buttons to the caller, and a dialog that may not be dismissed in place', async () => {
  const onCancel = jest.fn();
  await openScreen({ onCancel, allowDismiss: false });
  const [onConfirm, onDismiss] = [jest.fn(), jest.fn()];
  const error = { title: 'Stay?', confirmationText: 'Yes', dismissText: 'No', onConfirm, onDismiss };
  await act(() => open(error));
  await fireEvent.press(screen.getByText('No'));
  await fireEvent.press(screen.getByText('Yes'));
  // Each press reaches its own handler once and the dialog stays up: with two buttons, closing is
  // left to the caller.
  expect([onDismiss.mock.calls.length, onConfirm.mock.calls.length]).toEqual([1, 1]);
  expect(screen.getByText('Stay?')).toBeOnTheScreen();

  await act(() => dismiss());
  // onCancel receives the very error that was open. With allowDismiss false the dialog is still
  // drawn afterwards, but without that error, so its own title is back in place of 'Stay?'.
  expect(onCancel).toHaveBeenCalledWith(error);
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
});
