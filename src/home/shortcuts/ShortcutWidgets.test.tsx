/*
 * Runs the financial widget with its real account check against a mocked HTTP layer, and tells
 * from the invitation text what the widget made of each answer.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { renderInNavigator } from '#tests/renderInNavigator';
import { settings } from '@/core/config/settings';
import { ROUTES } from '@/core/navigation/routes';
import { AuthContext, type AuthContextValue } from '@/identity/authContext';
import { fetchInTime } from '@/platform/services/http';
import { FinancialWidget } from './ShortcutWidgets';

jest.mock('@/platform/services/http');

const guest = {
  isAuthenticated: true,
  user: { cognitoId: 'robin' },
  getCurrentSession: async () => ({ accessToken: 'token' }),
} as AuthContextValue;

// 200 means an account and so no invitation, 404 means none and so one invitation. 503 is no
// answer at all, which must lead to a second request.
it.each([
  [[200], 0],
  [[404], 1],
  [[503, 200], 0],
])('after the answers %j the financial widget holds %i invitations', async (statuses, invitations) => {
  settings.config.financial = { apiUrl: 'https://money.example/' };
  // Reset so that calls and queued answers of the previous row don't count in this one.
  const request = jest.mocked(fetchInTime).mockReset();
  for (const status of statuses) request.mockResolvedValueOnce({ status } as Response);
  await renderInNavigator(
    <AuthContext value={guest}>
      <FinancialWidget ratio={1} />
    </AuthContext>,
    [ROUTES.FS],
  );
  // For the last row this waits for the retry too.
  await waitFor(() => expect(request).toHaveBeenCalledTimes(statuses.length));
  expect(request).toHaveBeenLastCalledWith('https://money.example/user', {
    headers: { 'vq-auth-token': 'token' },
  });
  expect(screen.queryAllByText('financialWidgetMessage')).toHaveLength(invitations);
});
