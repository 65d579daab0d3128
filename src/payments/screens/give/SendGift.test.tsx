/*
 * Runs the gift page against test servers and checks what the guest is told after going back while
 * the SendGift answer is held up. The order of the steps matters: hold the answer, press send, see
 * the request go out, leave, and only then release the answer.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { ROUTES } from '@/core/navigation/routes';
import { ToastContext } from '@/ui/toasts/toastContext';
import { KelmsItForward } from './KelmsItForward';

const servers = setUpServers();
beforeEach(() => resetOrdering(servers));

it('tells a guest who has left before the answer that the gift was sent, also on the next visit', async () => {
  const createToast = jest.fn();
  const app = await renderWithOrdering({
    servers,
    storeNumber: null,
    providers: [({ children }) => <ToastContext value={{ createToast }}>{children}</ToastContext>],
    flags: { [LaunchDarklyFlag.ENABLE_KELMS_IT_FORWARD]: true },
    screens: { [ROUTES.KELMSITFORWARD]: KelmsItForward },
  });
  await app.open(ROUTES.KELMSITFORWARD);
  const [gift] = await screen.findAllByRole('radio');
  await userEvent.press(gift!);
  await fireEvent.changeText(screen.getByTestId('gift-email'), 'sam@example.com');
  // Has to come before the press, or the answer could arrive while the page is still in focus and
  // open the dialog instead of a toast.
  const answer = await servers.hold({ operation: 'SendGift' });
  await userEvent.press(screen.getByTestId('send-gift'));
  // Makes sure that exactly one request is out before the guest leaves.
  await waitFor(() => expect(app.sent('SendGift')).toHaveLength(1));
  await app.goBack();
  await answer();
  await waitFor(() =>
    expect(createToast).toHaveBeenCalledWith(
      'success',
      expect.stringContaining('was sent to sam@example.com'),
    ),
  );

  // The second visit shows the text in the page itself; the toast is a mock here and renders
  // nothing.
  await app.open(ROUTES.KELMSITFORWARD);
  expect(await screen.findByText(/was sent to sam@example.com/)).toBeVisible();
});
