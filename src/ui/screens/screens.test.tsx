/*
 * Tests the screen shells and the account's button inside a real stack navigator, so that a press
 * is judged by the route it leads to. Each test calls show(), which mounts an element under the
 * static route with the home route beneath it, then presses by test ID and asks whereAmI(). The
 * logging doubles write to one shared list, calls, which show() empties first.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { AppContext } from '@/core/container/appContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { ProfileButton } from '../header/ProfileButton';
import { BaseScreen } from './BaseScreen';
import { OrderBaseScreen } from './OrderBaseScreen';

const Stack = createNativeStackNavigator();
const Empty = () => null;
const calls: unknown[] = [];
/**
 * Makes a recorder that puts its name before the arguments: note('user')('button_click', data)
 * adds ['user', 'button_click', data]. One list for all recorders keeps the order between them.
 */
const note =
  (name: string) =>
  (...values: unknown[]) => {
    calls.push([name, ...values]);
  };

/** Shows the screen above the home screen, under the route of static pages. */
async function show(element: ReactElement) {
  // Emptied in place, because the recorders hold on to this very array. Tests that call show()
  // twice see only the second screen's calls.
  calls.length = 0;
  await renderWithProviders(
    <AppContext value={{ logger: { event: note('log') }, userEvent: { log: note('user') } } as never}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {[ROUTES.HOME, ROUTES.ACCOUNT.ROOT, ROUTES.OFFERS].map((name) => (
            <Stack.Screen key={name} name={name} component={Empty} />
          ))}
          <Stack.Screen name={ROUTES.STATIC}>{() => element}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </AppContext>,
  );
  // The stack starts on its first route, home, and this puts the static page on top, so there is
  // something to go back to. The path becomes part of the route, where the account's button finds
  // '/terms' to log.
  const followLink = { type: 'NAVIGATE', payload: { name: ROUTES.STATIC, path: '/terms' } };
  await act(() => navigationRef.dispatch(followLink));
}
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const whereAmI = () => navigationRef.current?.getCurrentRoute()?.name;

// The offers route is not in the stack beforehand, so the second case can't pass by merely going
// back.
it.each([
  ['the screen before', undefined, ROUTES.HOME],
  ['the given route', ROUTES.OFFERS, ROUTES.OFFERS],
])('the back button leads to %s', async (_, backArrowRoute, route) => {
  await show(<BaseScreen title="" backArrowRoute={backArrowRoute} />);
  await press('back-button');
  expect(whereAmI()).toBe(route);
});

it('the header shows the cart unless its slots are spoken for, and a way back unless there is to be none', async () => {
  await show(<BaseScreen title="" />);
  expect(screen.getByTestId('cart-button')).toBeOnTheScreen();
  // Null counts as a filled slot here: it removes the cart, while leaving the prop out shows it.
  await show(<BaseScreen title="" primaryRightSlot={null} leftSlot={<Text>Menu</Text>} />);
  expect(screen.queryByTestId('cart-button')).toBeNull();
  expect(screen.queryByTestId('back-button')).toBeNull();
});

it('an ordering screen leads home, unless it has a button of its own', async () => {
  await show(<OrderBaseScreen title="Cart" />);
  await press('exit-button');
  expect(whereAmI()).toBe(ROUTES.HOME);
  // OrderBaseScreen spreads its props after its own defaults, so this slot replaces the exit
  // button.
  await show(<OrderBaseScreen primaryRightSlot={<Text>Help</Text>} />);
  expect(screen.getByText('Help')).toBeOnTheScreen();
  expect(screen.queryByTestId('exit-button')).toBeNull();
});

it('the account’s button logs the path of a static page, and then opens the account', async () => {
  await show(<ProfileButton />);
  await press('profile-button');
  // Compares the whole list, so an extra entry or a swapped order fails as well.
  expect(calls).toEqual([
    ['log', 'element_clicked', { path: '/terms', element_name: 'account', element: 'icon' }, ['analytics']],
    ['user', 'button_click', { route: ROUTES.STATIC }],
  ]);
  expect(whereAmI()).toBe(ROUTES.ACCOUNT.ROOT);

  // An onPress from the caller replaces the built-in one: neither logging double may appear in the
  // list.
  await show(<ProfileButton buttonProps={{ onPress: note('own') }} />);
  await press('profile-button');
  expect(calls).toEqual([['own', expect.anything()]]);
});

it('gives the band behind the status bar no colour when the header has none', async () => {
  await show(<BaseScreen title="" variant="detail" />);
  // Looks for the word as a string in any key that ends in Color. A value that is really undefined
  // is dropped by JSON.stringify and passes.
  expect(JSON.stringify(screen.toJSON())).not.toContain('Color":"undefined"');
});
