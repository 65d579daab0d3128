import { ScrollView as NativeScrollView } from 'react-native';
import Animated from 'react-native-reanimated';
import { kit } from '../../../kit';

export const { HStack, VStack, View } = kit;
export const Column = VStack;
export const Row = HStack;
export const ScrollView = kit.styled(NativeScrollView, 'ScrollView');
export const AnimatedView = Animated.View;
export const AnimatedScrollView = Animated.ScrollView;
