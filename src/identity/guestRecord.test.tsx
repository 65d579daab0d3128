import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { ValidateSignInLinkDocument } from '@/api/main/generated/signIn';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import { AddMethodButton } from '@/payments/components/account-list/AddMethodButton';
import { Info } from './screens/account/info/Info';
import { SupportForm } from './support/screens/form/SupportForm';

const Empty = () => null;
const servers = setUpServers();
beforeEach(() => resetOrdering(servers));
afterEach(() => jest.restoreAllMocks());

test('sends no marketing to a guest who refused it and then corrects their postal code', async () => {
  const app = await renderWithOrdering({
    servers,
    storeNumber: null,
    screens: { [routes.info]: Info, [routes.account]: Empty },
  });
  await act(() => app.auth.updateUserCommPrefs([{ id: 'marketingEmail', value: 'false' }]));
  await app.open(routes.info);
  await fireEvent.changeText(await screen.findByTestId('account-info-zip-input'), 'M5V 2A7');
  const save = screen.getByTestId('account-info-form-submit-button');
  await waitFor(() => expect(save).toBeEnabled());
  await fireEvent.press(save);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(routes.account));

  expect(app.auth.user?.details.zipcode).toBe('M5V 2A7');
  expect(app.auth.user?.details.communicationPreferences).toContainEqual(
    expect.objectContaining({ id: 'marketingEmail', value: 'false' }),
  );
});

test('lets a guest write to support whose details came late', async () => {
  const first = await renderWithOrdering({ servers, storeNumber: null });
  await first.unmount();
  const send = globalThis.fetch;
  const line = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    if (String(request[1]?.body).includes('"operationName":"GetMe"')) throw new TypeError('No connection');
    return send(...request);
  });
  const app = await renderWithOrdering({
    servers,
    storeNumber: null,
    email: null,
    screens: { [routes.supportForm]: SupportForm },
  });
  await app.open(routes.supportForm, { categoryId: 'support-app', subcategoryId: 'support-app-idea' });
  await screen.findByTestId('email-input');
  line.mockRestore();
  await waitFor(() => expect(app.auth.user).not.toBeNull());

  const { value, editable = true } = screen.getByTestId('email-input').props;
  expect({ value, editable }).not.toEqual({ value: '', editable: false });
});

const Wallet = () => <AddMethodButton label="addPaymentMethod" />;

async function leaveAndReturnToApp() {
  for (const state of ['background', 'active'] satisfies AppStateStatus[])
    await act(async () => {
      AppState.currentState = state;
      for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state as never);
    });
}

test('lets a guest add a card who has verified their e-mail address on a computer', async () => {
  const app = await renderWithOrdering({
    servers,
    storeNumber: null,
    email: null,
    screens: { [ROUTES.ACCOUNT.PAYMENT.ROOT]: Wallet, [routes.addCard]: Empty },
    flags: { [LaunchDarklyFlag.ENABLE_UNVERIFIED_SAVED_PAYMENTS]: false },
  });
  // Signing in by text message verifies no e-mail address.
  await act(() => app.auth.signIn({ phoneNumber: '+17165550161' }));
  const [{ code: otpCode = '' }] = await servers.readOutbox();
  await act(() => app.auth.validateOtpCode({ otpCode }));
  await waitFor(() => expect(app.auth.user?.details.emailVerified).toBe(false));

  await app.open(ROUTES.ACCOUNT.PAYMENT.ROOT);
  await fireEvent.press(await screen.findByTestId('add-new-payment-method'));
  await fireEvent.press(await screen.findByTestId('user-verification-modal-verify-button'));
  await waitFor(() => expect(screen.queryByTestId('user-verification-modal')).toBeNull());
  const [{ link = '' }] = (await servers.readOutbox()) as { link?: string }[];
  const jwt = new URL(link).searchParams.get('token') ?? '';
  const input = { email: 'jordan@example.com', jwt };
  await app.client.mutate({ mutation: ValidateSignInLinkDocument, variables: { input } });

  await leaveAndReturnToApp();
  await act(() => new Promise((resolve) => setTimeout(resolve, 3000)));
  await fireEvent.press(screen.getByTestId('add-new-payment-method'));
  expect(navigationRef.getCurrentRoute()?.name).toBe(routes.addCard);
});
