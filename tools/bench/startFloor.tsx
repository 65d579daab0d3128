/** The floor of `npm run bench:start`: the app's libraries around a button. */
import { registerRootComponent } from 'expo';
import { FormattedMessage } from 'react-intl';
import { Pressable, Text } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { bare, FloorFrame, Stack } from './FloorFrame';

/**
 * The benchmark's clock stops at the first uncovered element with the role of a button, so the
 * Pressable must keep that role.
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
 * Without a header, the navigator draws no bar of its own above the page's button.
 */
const TabStack = () => (
  <Stack.Navigator screenOptions={bare}>
    <Stack.Screen name="page" component={Page} />
  </Stack.Navigator>
);

registerRootComponent(() => <FloorFrame tab={TabStack} />);
