import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { hasNativeDriver } from '../device/hasNativeDriver';
import { repeatProps, snapStyles } from '../device/strip';

export interface SnapCarouselHandle {
  snapToItem(index: number): void;
  /** After the last slide comes the first, if the carousel loops. */
  snapToNext(): void;
}

export type RenderSlide<Item> = (slide: { item: Item; index: number }) => ReactNode;

interface SnapCarouselProps<Item> {
  ref?: Ref<SnapCarouselHandle>;
  data: readonly Item[];
  renderItem: RenderSlide<Item>;
  keyExtractor?: (item: Item, index: number) => string;
  sliderWidth: number;
  itemWidth: number;
  /** Where the active slide stands. */
  alignment: 'start' | 'center';
  /** Room before an active slide that stands at the start. */
  inset?: number;
  loop?: boolean;
  inactiveSlideOpacity: number;
  inactiveSlideScale: number;
  /** Told when the strip has come to rest at another slide. */
  onSnapToItem?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  slideStyle?: ViewStyle;
}

/** Browsers don't report the end of a scroll. After this long without movement it counts as ended. */
const REST_MS = 120;

const wrap = (index: number, count: number) => ((index % count) + count) % count;

/** Slides side by side, swiped one at a time. To loop, it repeats slides beyond both ends and jumps back unseen. */
export function SnapCarousel<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  sliderWidth,
  itemWidth,
  alignment,
  inset = 0,
  loop = false,
  inactiveSlideOpacity,
  inactiveSlideScale,
  onSnapToItem,
  style,
  slideStyle,
}: SnapCarouselProps<Item>) {
  const count = data.length;
  const repeats = loop && count > 1 ? Math.ceil(sliderWidth / itemWidth) + 1 : 0;
  const strip = useRef<ScrollViewInstance>(null);
  const position = useRef({ wanted: 0, reported: 0 });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => () => clearTimeout(timer.current), []);

  const offsetOf = (index: number) => (index + repeats) * itemWidth;
  const moveTo = (index: number, animated: boolean) => {
    if (count === 0) return;
    const reachable = Math.min(Math.max(index, 0), repeats ? count : count - 1);
    position.current.wanted = wrap(reachable, count);
    strip.current?.scrollTo({ x: offsetOf(reachable), animated });
  };
  useImperativeHandle(ref, () => ({
    snapToItem: (index) => moveTo(Math.min(index, count - 1), true),
    snapToNext: () => moveTo(position.current.wanted + 1, true),
  }));

  const rest = (x: number) => {
    const nearest = Math.round(x / itemWidth) - repeats;
    const isHeldBetweenSlides = Math.abs(x - offsetOf(nearest)) > 2;
    if (count === 0 || isHeldBetweenSlides) return;
    const index = wrap(nearest, count);
    const isNew = index !== position.current.reported;
    position.current = { wanted: index, reported: index };
    if (index !== nearest) moveTo(index, false);
    if (isNew) onSnapToItem?.(index);
  };
  const awaitRest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => rest(x), REST_MS);
  };
  const onScroll = useScrollEvent(offset, awaitRest);

  /** A value that is 1 when the slide is active, and falls to `inactive` when the next one is. */
  const follow = (index: number, inactive: number) =>
    offset.interpolate({
      inputRange: [index - 1, index, index + 1].map(offsetOf),
      outputRange: [inactive, 1, inactive],
      extrapolate: 'clamp',
    });

  const room = Math.max(sliderWidth - itemWidth, 0);
  const startPadding = alignment === 'center' ? room / 2 : Math.min(inset, room);
  const snap = snapStyles(startPadding);
  const places = Array.from({ length: count + 2 * repeats }, (_, slot) => slot - repeats);
  return (
    <Animated.ScrollView
      ref={strip}
      testID="carousel-strip"
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      snapToInterval={itemWidth}
      disableIntervalMomentum
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={onScroll}
      onContentSizeChange={() => moveTo(Math.min(position.current.wanted, count - 1), false)}
      style={[{ width: sliderWidth, flexGrow: 0 }, snap.strip, style]}
      contentContainerStyle={{ paddingLeft: startPadding, paddingRight: room - startPadding }}
    >
      {places.map((place) => {
        const index = wrap(place, count);
        const isRepeat = place !== index;
        return (
          <View
            key={isRepeat ? `repeat ${place}` : (keyExtractor?.(data[index], index) ?? index)}
            {...(isRepeat && repeatProps)}
            style={[{ width: itemWidth }, snap.slide]}
          >
            <Animated.View
              style={[
                { flexGrow: 1 },
                slideStyle,
                {
                  opacity: follow(place, inactiveSlideOpacity),
                  transform: [{ scale: follow(place, inactiveSlideScale) }],
                },
              ]}
            >
              {renderItem({ item: data[index], index })}
            </Animated.View>
          </View>
        );
      })}
    </Animated.ScrollView>
  );
}

/** Keeps `offset` at the strip's own, on the animation thread where there is one. */
function useScrollEvent(
  offset: Animated.Value,
  listener: (event: NativeSyntheticEvent<NativeScrollEvent>) => void,
) {
  const options = { useNativeDriver: hasNativeDriver, listener };
  return Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], options);
}
