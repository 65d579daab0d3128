import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View, type ViewStyle } from 'react-native';
import { clamp } from '@/core/utils/general';

export interface SlideStripHandle {
  snapToItem: (index: number) => void;
}

interface SlideStripProps {
  ref?: Ref<SlideStripHandle>;
  slides: ReactElement[];
  width: number;
  slideWidth: number;
  /** Room before the first slide. */
  startPadding: number;
  /** Room below the slides. */
  bottomPadding: number;
  enableSnap: boolean;
  onIndexChange: (index: number) => void;
}

/** Slides side by side, swiped one at a time; the active one stands at the start edge. */
export function SlideStrip({
  ref,
  slides,
  width,
  slideWidth,
  startPadding,
  bottomPadding,
  enableSnap,
  onIndexChange,
}: SlideStripProps) {
  const strip = useRef<ScrollViewInstance>(null);
  const position = useRef<{ index: number; target?: number }>({ index: 0 });
  useImperativeHandle(ref, () => ({
    snapToItem: (index) => {
      position.current.target = index === position.current.index ? undefined : index;
      strip.current?.scrollTo({ x: index * slideWidth, animated: true });
    },
  }));

  const follow = (offset: number) => {
    const { index, target } = position.current;
    const nearest = clamp(Math.round(offset / slideWidth), 0, slides.length - 1);
    // While scrolling to a chosen slide, those in between aren't reported.
    if (target !== undefined && nearest !== target) return;
    position.current = { index: nearest };
    if (nearest !== index) onIndexChange(nearest);
  };

  // Snapping in a browser. Phones ignore these styles and use the scroll view's props.
  const snapEdge = { scrollPaddingLeft: startPadding } as ViewStyle;
  const snapStop = enableSnap && ({ scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle);
  return (
    <ScrollView
      ref={strip}
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      pagingEnabled={enableSnap}
      snapToInterval={enableSnap ? slideWidth : undefined}
      disableIntervalMomentum={enableSnap}
      decelerationRate={enableSnap ? 'fast' : 'normal'}
      scrollEventThrottle={16}
      onTouchStart={() => {
        position.current.target = undefined;
      }}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      style={[{ width, flexGrow: 0 }, snapEdge]}
      contentContainerStyle={{
        paddingLeft: startPadding,
        paddingBottom: bottomPadding,
        // Lets the last slide scroll to the start edge.
        paddingRight: Math.max(width - startPadding - slideWidth, 0),
      }}
    >
      {slides.map((slide, index) => (
        <View key={`carousel-item-${index}`} style={[{ width: slideWidth, flexGrow: 1 }, snapStop]}>
          {slide}
        </View>
      ))}
    </ScrollView>
  );
}
