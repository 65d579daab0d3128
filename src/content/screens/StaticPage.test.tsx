/*
 * Runs the static page screen in a real navigation stack, in two cases where it has no page to
 * draw. In one the path belongs to a screen of the app itself, which must take its place. In the
 * other the list names a page that then comes back as null, and a retry button must appear.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { of } from 'rxjs';
import { frenchCanada, renderWithProviders } from '#tests/renderWithProviders';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import { PageManagerProvider } from '../PageManagerProvider';
import { PageManagerContext, usePageManagerContext } from '../pageManagerContext';
import { StaticPage } from './StaticPage';

// Reduces the frame around the screen to its children, so the tests need nothing that the real one
// relies on.
jest.mock('@/ui/screens/BaseScreen', () => ({ BaseScreen: ({ children }: PropsWithChildren) => children }));

const Stack = createNativeStackNavigator();
const Empty = () => null;
const Screens = () => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      <Stack.Screen name={ROUTES.HOME} component={Empty} />
      <Stack.Screen name={routes.staticPage} component={StaticPage} />
      <Stack.Screen name={routes.storeLocator} component={Empty} />
    </Stack.Navigator>
  </NavigationContainer>
);
/**
 * While this flag is false the screen stops at its skeleton. Setting it lets the screen go on to
 * look up the path.
 */
const App = () => (
  <PageManagerContext value={{ ...usePageManagerContext(), loadRoutesHasBeenCalled: true }}>
    <Screens />
  </PageManagerContext>
);

it('gives its place to the app’s own page, where the path is one that French words differently', async () => {
  await renderWithProviders(<App />, frenchCanada);
  await act(async () => navigationRef.navigate(routes.staticPage, { staticPagePath: routes.storeLocator }));

  // Home is still beneath and the static page is gone, which tells a replacement from a push. The
  // redirect happens in an effect, hence the wait.
  await waitFor(() =>
    expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
      ROUTES.HOME,
      routes.storeLocator,
    ]),
  );
});

it('says so when a page has gone since it was listed', async () => {
  const listed = { _id: 'story', path: { current: 'story' }, localePath: null };
  // One answer serves both queries: the list is read from `allStaticPage` and the page from
  // `StaticPage`. With `no-cache` as the default, the data isn't passed through the cache first.
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(() => of({ data: { allStaticPage: [listed], StaticPage: null } })),
    defaultOptions: { watchQuery: { fetchPolicy: 'no-cache' } },
  });
  await renderWithProviders(
    <ApolloProvider client={client}>
      <PageManagerProvider>
        <Screens />
      </PageManagerProvider>
    </ApolloProvider>,
  );
  // The list contains `story`, so the screen asks for that page. The null it gets counts as a
  // failed load, not as an unknown path.
  await act(async () => navigationRef.navigate(routes.staticPage, { staticPagePath: 'story' }));
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeOnTheScreen();
});
