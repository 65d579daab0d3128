/*
 * Holds the styles that the game's pages share: the page frame with its header and logo, and a bar
 * in three parts. Sizes come from the window as it was at load, so they are fixed from then on.
 */
import { StyleSheet } from 'react-native';
import { BaseColour } from './colours';
import { AdjustedIconSize, LAYOUT_SIZES, scaled, TOUCH_TARGET } from './sizes';

export const PageStyles = StyleSheet.create({
  // Browsers drag what is selected, in place of a swipe on the wheel.
  container: { flex: 1, backgroundColor: BaseColour.ALWAYS_RED, userSelect: 'none' },
  contentContainer: {
    flex: 9,
    width: '100%',
    backgroundColor: BaseColour.FRENCH_VANILLA,
    overflow: 'hidden',
  },
  headerContainer: { height: LAYOUT_SIZES.HeaderHeight, justifyContent: 'center' },
  barContainer: { width: '100%' },
  logoImage: {
    width: LAYOUT_SIZES.LogoWidth,
    height: LAYOUT_SIZES.LogoHeight,
    aspectRatio: LAYOUT_SIZES.LogoAspectRatio,
    maxWidth: LAYOUT_SIZES.LogoMaxWidth,
    maxHeight: LAYOUT_SIZES.LogoMaxHeight,
  },
});

/**
 * The flex shares of 2, 4 and 2 give the centre half of the width inside the padding, and equal
 * sides keep it in the middle. The button row is wide enough for two buttons of at least the touch
 * target: with icons of 40 it is 2 * 44 = 88.
 */
export const BarContainerStyles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', width: '100%', paddingHorizontal: scaled(8) },
  leftContainer: { flex: 2, alignItems: 'flex-start' },
  centerContainer: { flex: 4, alignItems: 'center' },
  rightContainer: { flex: 2, alignItems: 'flex-end' },
  rightContainerButtonsContainer: {
    flexDirection: 'row',
    width: 2 * Math.max(AdjustedIconSize.xLarge, TOUCH_TARGET),
  },
});
