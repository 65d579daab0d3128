/*
 * Checks that the shared footer follows the current address as screens are stacked on each other.
 * Each screen is named by a path, and a slot beside the navigator draws whatever footer the
 * provider holds. The test starts on the first screen and then opens the others in turn.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { navigationRef } from '@/core/navigation/navigationRef';
import { Text } from '@/universal-components';
import { useMobileFooterComponent } from '../mobileFooterContext';
import { MobileFooterProvider } from '../providers/MobileFooterProvider';
import { StickyFooter } from './StickyFooter';

const Stack = createNativeStackNavigator();
/**
 * Must stand inside the provider, whose context it reads.
 */
const Slot = () => useMobileFooterComponent();
const Menu = () => <StickyFooter elements={[{ element: <Text>Review order</Text> }]} />;
const Cart = () => <StickyFooter elements={[{ element: <Text>Pay</Text> }]} />;
/**
 * Publishes no footer, so one left over from the cart would show up here.
 */
const Help = () => null;

test('a screen’s footer lasts as long as its address, and the next screen keeps its own', async () => {
  await renderWithProviders(
    <NavigationContainer ref={navigationRef}>
      <MobileFooterProvider>
        <Stack.Navigator>
          <Stack.Screen name="/menu" component={Menu} />
          <Stack.Screen name="/cart" component={Cart} />
          <Stack.Screen name="/help" component={Help} />
        </Stack.Navigator>
        <Slot />
      </MobileFooterProvider>
    </NavigationContainer>,
  );
  // The async `act` lets the navigation and the effects that publish footers finish before the
  // next check.
  const open = (name: string) => act(async () => navigationRef.navigate(name));
  expect(screen.getByTestId('sticky-footer-banner')).toHaveTextContent('Review order');

  await open('/cart');
  expect(screen.getByTestId('sticky-footer-banner')).toHaveTextContent('Pay');

  // The stack keeps the cart mounted below this screen, so its unmount cleanup can't be what
  // empties the footer.
  await open('/help');
  expect(screen.queryByTestId('sticky-footer-banner')).toBeNull();
});
