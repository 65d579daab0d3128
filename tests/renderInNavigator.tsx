import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { renderWithProviders } from './renderWithProviders';

const Stack = createNativeStackNavigator();
const EmptyScreen = () => null;

/**
 * Renders the element on the home screen, beside empty screens of the given names. `links` are the paths that
 * lead to some of them.
 */
export const renderInNavigator = (element: ReactElement, screens: string[], links = {}) =>
  renderWithProviders(
    <NavigationContainer ref={navigationRef} linking={{ prefixes: [], config: { screens: links } }}>
      <Stack.Navigator>
        <Stack.Screen name={ROUTES.HOME}>{() => element}</Stack.Screen>
        {screens.map((name) => (
          <Stack.Screen key={name} name={name} component={EmptyScreen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );

export const getCurrentScreen = () => navigationRef.current?.getCurrentRoute()?.name;
