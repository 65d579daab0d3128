/*
 * Puts one screen inside the providers for safe areas, texts, Apollo, Redux and navigation, with a
 * tab navigator nested in the first screen of a native stack. The Apollo client and the store are
 * created once, when the module loads, so frames on the same page share them. Nothing here sends a
 * query or dispatches an action: the providers add only the cost of being there.
 */
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type NavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import type { ComponentType, Ref } from 'react';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

const client = new ApolloClient({ cache: new InMemoryCache(), link: new HttpLink({ uri: '/graphql' }) });
/**
 * The slice has no reducers, so the state stays the same empty object and no subscriber sees a
 * change.
 */
const store = configureStore({
  reducer: createSlice({ name: 'floor', initialState: {}, reducers: {} }).reducer,
});
const Tab = createBottomTabNavigator();
export const Stack = createNativeStackNavigator();
export const bare = { headerShown: false };

interface Props<Screens extends object> {
  tab: ComponentType;
  /**
   * Lets code outside the container navigate, once the container has mounted.
   */
  navigation?: Ref<NavigationContainerRef<Screens>>;
}

/** A screen with the app's libraries around it but none of the app's own code, for comparison. */
export const FloorFrame = <Screens extends object>({ tab, navigation }: Props<Screens>) => (
  <SafeAreaProvider>
    <IntlProvider locale="en-CA">
      <ApolloProvider client={client}>
        <Provider store={store}>
          <NavigationContainer ref={navigation}>
            <Stack.Navigator screenOptions={bare}>
              <Stack.Screen name="tabs">
                {() => (
                  <Tab.Navigator screenOptions={bare}>
                    <Tab.Screen name="tab" component={tab} />
                  </Tab.Navigator>
                )}
              </Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </Provider>
      </ApolloProvider>
    </IntlProvider>
  </SafeAreaProvider>
);
