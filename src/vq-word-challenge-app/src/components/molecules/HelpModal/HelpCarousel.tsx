/*
 * Lays the help pictures side by side in a paged horizontal scroller with a row of dots below. The
 * slides wait until onLayout has measured the view, since each is made exactly as wide as it.
 * Scrolling then feeds two outputs: the shared value progress moves the dots without a render,
 * while the state current decides which animated picture is mounted.
 */
import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { BaseColour } from '../../../layout/colours';
import { LAYOUT_SIZES, scaled, vScaled } from '../../../layout/sizes';
import { customT } from '../../../texts/i18n';
import { GameImage } from '../../atoms/GameImage';
import { PaginationItem } from './PaginationItem';
import { TermsAndConditionsText } from './TermsAndConditionsText';
import { useHelpModalSettings } from './useHelpModalSettings';

/**
 * The caller's style is taken out of the other props so that it is merged with the carousel's own
 * instead of being overwritten by it.
 */
export function HelpCarousel({ style, ...view }: ViewProps) {
  const slides = useHelpModalSettings().getHelpContent();
  // Zero means not measured yet. The ScrollView is mounted only above zero, which also keeps
  // follow from dividing by zero.
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(0);
  const progress = useSharedValue(0);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // The place is counted in slides and may be a fraction: at a width of 300, an offset of 450
    // gives 1.5.
    const place = nativeEvent.contentOffset.x / width;
    progress.set(place);
    // Rounding moves current on at the halfway point, so 1.4 is still slide 1 and 1.5 is slide 2.
    // Setting the same number again changes nothing.
    setCurrent(Math.round(place));
  }

  return (
    <View
      {...view}
      style={[styles.carousel, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && (
        <ScrollView
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          testID="help-slides"
          onScroll={follow}
        >
          {slides.map(({ image, caption, isAnimated }, index) => (
            <View key={image} style={[styles.slide, { width }]}>
              <View
                accessible
                role="img"
                aria-label={`${customT('slide', { number: index + 1, count: slides.length })}. ${customT(caption)}`}
                style={styles.picture}
              >
                {/* Drawn anew each time it is reached, so that it starts from its first frame. */}
                {(!isAnimated || index === current) && <GameImage name={image} style={styles.image} />}
              </View>
              <View style={styles.terms}>{index === 0 && <TermsAndConditionsText />}</View>
            </View>
          ))}
        </ScrollView>
      )}
      <View style={styles.dots}>
        {slides.map(({ image }, index) => (
          <PaginationItem
            key={image}
            animValue={progress}
            index={index}
            length={slides.length}
            backgroundColor={BaseColour.COFFEE_BROWN}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { flex: 1, marginHorizontal: scaled(10) },
  slide: { flex: 1, alignItems: 'center' },
  picture: { flex: 1, width: '100%', maxHeight: LAYOUT_SIZES.HelpCarouselImageHeight },
  image: { width: '100%', height: '100%' },
  terms: { width: '75%', minHeight: vScaled(56), justifyContent: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: vScaled(8), marginBottom: vScaled(40) },
});
