/*
 * Presses the button of the verification offer twice, with the first request refused and the
 * second accepted, and checks the kind of toast that follows each press.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { ToastContext } from '@/ui/toasts/toastContext';
import { UserVerification } from './UserVerification';

const mockResend = jest.fn();
jest.mock('@/api/main/generated/verification.hooks', () => ({
  useResendVerificationEmailMutation: () => [mockResend, { loading: false }],
}));

it('announces only an e-mail that was sent', async () => {
  const createToast = jest.fn();
  // The outcomes are queued in order: the first press uses up the rejection and the second gets
  // the resolved value.
  mockResend.mockRejectedValueOnce(new Error('refused')).mockResolvedValueOnce({});
  await renderWithProviders(
    <ToastContext value={{ createToast }}>
      <UserVerification />
    </ToastContext>,
  );
  await userEvent.press(screen.getByRole('button'));
  await userEvent.press(screen.getByRole('button'));
  expect(createToast.mock.calls.map(([variant]) => variant)).toEqual(['error', 'success']);
});
