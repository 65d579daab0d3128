/*
 * Checks the link screen for two states of the fund token: one still being processed, and one
 * newly created. The API is faked, and each test reads the route the guest ends up on.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { bankLinkTable, type FundsTokenStatus } from '../../api/table/banking/bankLink';
import { fakeApi } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { EftAccountLinkScreen } from './EftAccountLinkScreen';

afterEach(() => jest.restoreAllMocks());

function open(status: FundsTokenStatus, isQuebecUser = false) {
  // The fake answers with the request's path as the token, so a test can tell from the route which
  // account the token was fetched for.
  fakeApi()(bankLinkTable.getFundToken, (_, path) => ({ token: path, status }));
  return renderInFs(
    { eftAccountLink: EftAccountLinkScreen },
    {
      params: { token: 'token', routeBack: 'eftComposeScreen' },
      customer: { firstName: 'Camille', lastName: 'Roy', email: '', isQuebecUser },
    },
  );
}

it('waits for the everyday account’s link that is still being processed', async () => {
  const { currentRoute } = await open('PENDING');
  await waitFor(() => expect(currentRoute()?.name).toBe('accountLinkLoader'));
  // The token is the fetched one for the deposit account, not the "token" that came in with the
  // route.
  expect(currentRoute()?.params).toEqual({
    token: '/fund-token/deposit',
    loginId: '',
    routeBack: 'eftComposeScreen',
    accountType: 'deposit',
  });
});

it.each([
  [false, '/legal/privacy-policy'],
  [true, '/fr-CA/legal/privacy-policy'],
])('opens the privacy policy in French for Quebec (%s)', async (isQuebecUser, url) => {
  // Only the customer's residency differs between the cases. The link's text stays English in
  // both, so the address follows residency and not the language.
  const { currentRoute } = await open('CREATED', isQuebecUser);
  await userEvent.press(screen.getByText('privacy policy'));
  expect(currentRoute()).toMatchObject({ name: 'inAppBrowser', params: { url } });
});
