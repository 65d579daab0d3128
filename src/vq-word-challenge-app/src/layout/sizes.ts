import { Dimensions } from 'react-native';

/** A design size on a side of the window, which the design gave `design` points and the scaling rule `base`. */
function scale(size: number, side: number, windowSide: number, design: number, base: number) {
  const moderate = size + ((size * side) / base - size) * (windowSide / design);
  return moderate / (design / base) / Math.max(windowSide / design, 1);
}

/** The two rules that fit the design, drawn for 430 by 932 points, to a window. */
export const createScales = (width: number, height: number) => ({
  horizontal: (size: number) => scale(size, Math.min(width, height), width, 430, 350),
  vertical: (size: number) => scale(size, Math.max(width, height), height, 932, 680),
});

/** As the game finds it when it is first opened. */
export const WINDOW = Dimensions.get('window');

export const { horizontal: getAdjustedScaledSize, vertical: getAdjustedScaledSizeVertical } = createScales(
  WINDOW.width,
  WINDOW.height,
);

/** Short names for style sheets. */
export const scaled = getAdjustedScaledSize;
export const vScaled = getAdjustedScaledSizeVertical;

export const square = (side: number) => ({ width: side, height: side });

export const AdjustedIconSize = {
  xxxLarge: scaled(80),
  xxLarge: scaled(60),
  xLarge: scaled(40),
  large: scaled(28),
  medium: scaled(20),
  small: scaled(10),
};

export const AdjustedFontSize = {
  xxxl: scaled(58),
  xxl: scaled(40),
  xl: scaled(32),
  h1: scaled(28),
  h2: scaled(20),
  h3: scaled(18),
  h4: scaled(16),
  h5: scaled(14),
  h6: scaled(12),
  h7: scaled(10),
};

const LogoAspectRatio = 230 / 206;

export const LAYOUT_SIZES = {
  CrossWordHeight: 0.505 * WINDOW.height,
  HeaderHeight: 0.09 * WINDOW.height,
  HelpCarouselImageHeight: 0.5 * WINDOW.height,
  LogoWidth: scaled(295),
  LogoHeight: scaled(295) / LogoAspectRatio,
  LogoAspectRatio,
  LogoMaxHeight: 0.4 * WINDOW.height,
  LogoMaxWidth: 0.4 * WINDOW.height * LogoAspectRatio,
  PowerUpEarnedBannerMinHeight: scaled(164),
  ProgressBarMaxWidth: 0.7 * WINDOW.width,
  ProgressBarWidth: scaled(270),
};

export const TOUCH_TARGET = 44;
