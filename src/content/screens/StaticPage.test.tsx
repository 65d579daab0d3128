import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { frenchCanada, renderWithProviders } from '#tests/renderWithProviders';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import { PageManagerContext, usePageManagerContext } from '../pageManagerContext';
import { StaticPage } from './StaticPage';

jest.mock('@/ui/screens/BaseScreen', () => ({ BaseScreen: ({ children }: PropsWithChildren) => children }));

const Stack = createNativeStackNavigator();
const Empty = () => null;
const App = () => (
  <PageManagerContext value={{ ...usePageManagerContext(), loadRoutesHasBeenCalled: true }}>
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={ROUTES.HOME} component={Empty} />
        <Stack.Screen name={routes.staticPage} component={StaticPage} />
        <Stack.Screen name={routes.storeLocator} component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>
  </PageManagerContext>
);

it('gives its place to the app’s own page, where the path is one that French words differently', async () => {
  await renderWithProviders(<App />, frenchCanada);
  await act(async () => navigationRef.navigate(routes.staticPage, { staticPagePath: routes.storeLocator }));

  await waitFor(() =>
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
      ROUTES.HOME,
      routes.storeLocator,
    ]),
  );
});
