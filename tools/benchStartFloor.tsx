/** The libraries that the app starts with, mounted around a button: the floor of `npm run bench:start`. */
import { ApolloClient, HttpLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { FormattedMessage, IntlProvider } from 'react-intl';
import { Pressable, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Circle } from 'react-native-svg';
import { Provider } from 'react-redux';

/**
 * Nothing below sends a query, so creating and providing the client is all that it costs here.
 */
const client = new ApolloClient({ cache: new InMemoryCache(), link: new HttpLink({ uri: '/graphql' }) });
/**
 * A slice without reducers: the state stays the empty object that it starts as.
 */
const store = configureStore({
  reducer: createSlice({ name: 'floor', initialState: {}, reducers: {} }).reducer,
});
const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const bare = { headerShown: false };

/**
 * IntlProvider gets no messages, so the text drawn is the default one, "Home".
 */
const Page = () => (
  <Pressable accessibilityRole="button">
    <Svg width={24} height={24}>
      <Circle cx={12} cy={12} r={12} />
    </Svg>
    <Text>
      <FormattedMessage id="home" defaultMessage="Home" />
    </Text>
  </Pressable>
);

/**
 * The innermost of three navigators: the outer stack holds the tabs, the single tab holds this
 * stack, and this stack holds the page. All three have to mount before the button appears.
 */
const TabStack = () => (
  <Stack.Navigator screenOptions={bare}>
    <Stack.Screen name="page" component={Page} />
  </Stack.Navigator>
);

const Tabs = () => (
  <Tab.Navigator screenOptions={bare}>
    <Tab.Screen name="tab" component={TabStack} />
  </Tab.Navigator>
);

/**
 * The order matters where one layer reads another's context: the navigators need
 * NavigationContainer around them, and FormattedMessage needs IntlProvider. The client and the
 * store are made once outside, so a redraw reuses them.
 */
const Floor = () => (
  <SafeAreaProvider>
    <IntlProvider locale="en-CA">
      <ApolloProvider client={client}>
        <Provider store={store}>
          <NavigationContainer>
            <Stack.Navigator screenOptions={bare}>
              <Stack.Screen name="tabs" component={Tabs} />
            </Stack.Navigator>
          </NavigationContainer>
        </Provider>
      </ApolloProvider>
    </IntlProvider>
  </SafeAreaProvider>
);

registerRootComponent(Floor);
