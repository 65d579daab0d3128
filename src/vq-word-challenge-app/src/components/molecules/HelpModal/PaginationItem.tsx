/*
 * Draws one dot of a pager. The dot is a clipped box, and its coloured fill is shifted sideways by
 * the distance between the carousel's place and the dot's own index.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { InterfaceColour } from '../../../layout/colours';
import { scaled, square } from '../../../layout/sizes';

interface PaginationItemProps {
  /** The carousel's place, in slides. */
  animValue: SharedValue<number>;
  index: number;
  length: number;
  backgroundColor: string;
  /**
   * Turns the whole dot by 90 degrees, so that the fill moves vertically.
   */
  isRotate?: boolean;
}

const SIZE = 10;

/** A dot whose fill slides through it as its slide passes. */
export function PaginationItem({ animValue, index, length, backgroundColor, isRotate }: PaginationItemProps) {
  const shifted = useAnimatedStyle(() => {
    const progress = animValue.get();
    // Past the last slide the first dot measures from length instead of 0, so it fills again as if
    // the slides went round. With 9 slides and a place of 8.5 it is half a slide away.
    const own = index === 0 && progress > length - 1 ? length : index;
    // The distance is held within one slide either way, where the fill is just out of sight. Dot 3
    // at place 2.6 gives -0.4, a shift of -4.
    return { transform: [{ translateX: Math.min(Math.max(progress - own, -1), 1) * SIZE }] };
  });
  return (
    <View style={[styles.dot, isRotate && styles.turned]}>
      <Animated.View style={[styles.fill, { backgroundColor }, shifted]} />
    </View>
  );
}

const styles = StyleSheet.create({
  dot: {
    ...square(SIZE),
    borderRadius: SIZE / 2,
    marginHorizontal: scaled(5),
    overflow: 'hidden',
    backgroundColor: InterfaceColour.COFFEE_BROWN_32,
  },
  turned: { transform: [{ rotate: '90deg' }] },
  fill: { flex: 1, borderRadius: SIZE / 2 },
});
