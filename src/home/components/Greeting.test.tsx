/*
 * Presses the sign-in button of the greeting as a signed-out guest, and checks the screen reached
 * and the origin left behind.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { ROUTES } from '@/core/navigation/routes';
import { AuthContext } from '@/identity/authContext';
import { Greeting } from './Greeting';

it('leads back home from its sign-in, whatever page the guest closed before', async () => {
  // Starts with a page, so that null at the end can only come from the press.
  let origin: string | null = ROUTES.LLTW;
  const stranger = {
    isAuthenticated: false,
    originLocation: origin,
    setOriginLocation: (location: string | null) => {
      origin = location;
    },
  };
  await renderInNavigator(
    <AuthContext value={stranger as never}>
      <Greeting />
    </AuthContext>,
    [ROUTES.SIGNUP],
  );
  await fireEvent.press(screen.getByText('signInButton'));
  expect([getCurrentScreen(), origin]).toEqual([ROUTES.SIGNUP, null]);
});
