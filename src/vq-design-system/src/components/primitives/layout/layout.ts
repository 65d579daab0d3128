import Animated from 'react-native-reanimated';
import { kit } from '../../../kit';

export const { HStack, ScrollView, VStack, View } = kit;
export const Column = VStack;
export const Row = HStack;
export const AnimatedView = Animated.View;
export const AnimatedScrollView = Animated.ScrollView;
