import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

/** What any app of this toolchain must load, and a button. */
const EmptyApp = () => (
  <View>
    <Text accessibilityRole="button">Hello</Text>
  </View>
);

registerRootComponent(EmptyApp);
