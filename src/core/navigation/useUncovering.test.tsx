/*
 * Drives `useUncovering` through a real native stack and counts the calls of `noteNewSight`. Both
 * cases run the same three closings in turn: a plain step back, a step back after a swipe that was
 * given up, and a finished swipe. Every closing must be reported once.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { noteNewSight } from '@/kit/press';
import { useUncovering } from './useUncovering';

jest.mock('@/kit/press', () => ({ noteNewSight: jest.fn() }));

const Host = createNativeStackNavigator();
const Inner = createNativeStackNavigator();
/**
 * Set by whichever `Page` rendered last, so in the mini-app it belongs to the inner navigator,
 * whose `goBack` falls through to the host.
 */
let navigation: NativeStackNavigationProp<ParamListBase>;

function Page(props: NativeStackScreenProps<ParamListBase>) {
  navigation = props.navigation;
  useUncovering();
  return <Text>{props.route.name}</Text>;
}

/**
 * "edge" lies outside the inner navigator, so events fired at it reach the host's screen.
 */
const MiniApp = () => (
  <>
    <Text>edge</Text>
    <Inner.Navigator>
      <Inner.Screen name="account" component={Page} />
    </Inner.Navigator>
  </>
);

test.each([
  ['page', 'page'],
  // The host's screen moves, with the mini-app's in it.
  ['miniApp', 'edge'],
])('what a swipe away from a %s uncovers is new from its start', async (name, grip) => {
  await render(
    <NavigationContainer>
      <Host.Navigator>
        <Host.Screen name="home" component={Page} />
        <Host.Screen name="page" component={Page} />
        <Host.Screen name="miniApp" component={MiniApp} />
      </Host.Navigator>
    </NavigationContainer>,
  );
  const open = () => act(async () => navigation.navigate(name));
  await open();
  jest.mocked(noteNewSight).mockClear();
  await act(async () => navigation.goBack());
  expect(noteNewSight).toHaveBeenCalledTimes(1);

  await open();
  await fireEvent(screen.getByText(grip), 'willDisappear');
  // Has to clear the swipe flag, or the step back below would go unreported.
  await fireEvent(screen.getByText(grip), 'gestureCancel');
  jest.mocked(noteNewSight).mockClear();
  await act(async () => navigation.goBack());
  expect(noteNewSight).toHaveBeenCalledTimes(1);

  await open();
  jest.mocked(noteNewSight).mockClear();
  await fireEvent(screen.getByText(grip), 'willDisappear');
  // Reported while the screen is still there; its removal below must not add a second call.
  expect(noteNewSight).toHaveBeenCalledTimes(1);
  await fireEvent(screen.getByText(grip), 'dismissed', { nativeEvent: { dismissCount: 1 } });
  expect(screen.queryByText(grip)).toBeNull();
  expect(noteNewSight).toHaveBeenCalledTimes(1);
});
