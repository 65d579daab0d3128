/*
 * Tests the automatic sign-in after sign-up with the miniature servers behind it and three screens
 * to move between. A small `SignUp` component takes the place of the form: it creates an account
 * through the auth context and hands the token to `AutoSignin`. One test follows the token to the
 * confirming screen, the other makes the sign-in request fail.
 */
import { act, waitFor } from '@testing-library/react-native';
import { Formik } from 'formik';
import { useState } from 'react';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import { useAuthContext } from '../../authContext';
import { AutoSignin } from './AutoSignin';
import { useSignUpCompletion } from './useSignUpCompletion';

const servers = setUpServers();
let submit: (email: string) => Promise<void>;

function SignUp() {
  const { signUp } = useAuthContext();
  const [{ email, jwt }, setAccount] = useState<{ email: string; jwt?: string }>({ email: '' });
  const completion = useSignUpCompletion(jwt && email);
  // Assigned on each render so that a test can start a sign-up from outside the component.
  submit = async (newEmail) => {
    const account = await signUp({ email: newEmail, name: 'Ada', country: 'CAN' }, async () => {});
    setAccount({ email: newEmail, ...account });
  };
  // `enableReinitialize` carries the new address into the form's values, where `AutoSignin` reads
  // it.
  return (
    <Formik enableReinitialize initialValues={{ email }} onSubmit={noop}>
      {() => <AutoSignin signUpJwt={jwt} {...completion} />}
    </Formik>
  );
}

const Blank = () => null;
const currentRoute = () => navigationRef.getCurrentRoute();

beforeEach(async () => {
  const screens = { [ROUTES.HOME]: Blank, [ROUTES.SIGNUP]: SignUp, [routes.confirmJwt]: Blank };
  await renderWithIdentity({ servers, screens });
  await act(() => navigationRef.navigate(ROUTES.SIGNUP));
});

it('hands the token of a finished account to the screen that signs in', async () => {
  await act(() => submit('ada@example.com'));
  // The token alone doesn't move the guest on, as the account has to be reported complete first.
  expect(currentRoute()?.name).toBe(ROUTES.SIGNUP);
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({
      name: routes.confirmJwt,
      params: { token: expect.any(String), user: btoa('ada@example.com') },
    }),
  );
  // The two are the home and the confirming screen: `popCurrent` has taken the sign-up screen
  // away.
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
});

it('leads to the sign-in tab when that fails', async () => {
  await servers.control('failure', { operation: 'SignInJwt', code: 'BAD_USER_INPUT' });
  await act(() => submit('bo@example.com'));
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({
      name: ROUTES.SIGNUP,
      params: { activeRouteIsSignIn: true, errorMessage: expect.stringContaining('account is ready') },
    }),
  );
});
