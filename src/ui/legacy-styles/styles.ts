/*
 * Builds one object of style tokens from the colour primitives and the layout numbers, and
 * publishes it as a global and as the default export. Both are the same object, a shallow copy of
 * `tokens`, so a value changed on one shows on the other. The global exists only once this module
 * has been loaded.
 */
import { primitive } from '@/universal-components/theme/tokens/colorPrimitives';
import { LayoutWidth, NAV_HEIGHT, ZIndex } from './layout';

const { $white, $error, $blackOpacity10, $blackOpacity30, vq } = primitive;
const brown = vq.$coffeeBrown;
const red = vq.$alwaysRed;

/**
 * Pairs of background and text for the alerts; warning and error share one pair, the other kinds
 * the brown one.
 */
const onBrown = { background: brown, text: $white };
const onError = { background: $error, text: $white };

/** Readers choose a colour themselves if this is empty. */
const NO_COLOR = '';

/**
 * Several names share one colour, and a name need not say which: `black` gives the coffee brown.
 * Look at a name's readers before changing its value.
 */
const color = {
  accent: red,
  pricing: red,
  primary: red,
  red,
  primaryHover: vq.$alwaysRedDarken10,
  secondary: brown,
  tertiary: brown,
  validated: brown,
  codeBlockBackground: brown,
  mobileNavButtonColor: brown,
  black: brown,
  error: $error,
  white: $white,
  background: $white,
  cardBackground: $white,
  headerContrast: $white,
  navLinkColor: { active: $white, hover: $white },
  disabledBorder: $blackOpacity30,
  disabledBackground: $blackOpacity30,
  disabledColor: $blackOpacity30,
  alert: { default: onBrown, info: onBrown, success: onBrown, warning: onError, error: onError },
  grey: {
    one: $blackOpacity30,
    two: brown,
    three: $blackOpacity30,
    four: $blackOpacity10,
    five: $blackOpacity10,
    six: $blackOpacity10,
    seven: $blackOpacity10,
    eight: $blackOpacity10,
    nine: NO_COLOR,
    ten: vq.$donutCreamLighten20,
  },
  contrastBackground: NO_COLOR,
  errorHover: NO_COLOR,
  validatedHover: NO_COLOR,
  secondaryHover: NO_COLOR,
  teal: NO_COLOR,
  loyaltyHighlight: NO_COLOR,
  highlight: NO_COLOR,
  success: NO_COLOR,
  orange: NO_COLOR,
};

/**
 * The shadow is written twice, as the `boxShadow` string and as separate values, so both need the
 * same change.
 */
const tokens = {
  borderRadius: '4px',
  boxShadow: '0 2px 6px 0 rgba(0, 0, 0, 0.1)',
  shadowColor: 'rgba(0, 0, 0, 0.1)',
  shadowOffsetX: 0,
  shadowOffsetY: 2,
  shadowRadius: 6,
  fontFamily: { base: 'heading', body: 'body', alternative: 'heading', brand: 'heading' },
  fontWeight: { black: 700, heavy: 700, normal: 400, light: 400 },
  textTransform: { headlines: 'none', body: 'none' },
  zIndex: {
    max: ZIndex.MAX,
    overlay: ZIndex.OVERLAY,
    top: ZIndex.TOP,
    normal: ZIndex.NORMAL,
    below: ZIndex.BELOW,
  },
  layout: {
    sectionMaxWidth: `${LayoutWidth.REGULAR}px`,
    smallerSectionMaxWidth: `${LayoutWidth.SMALL}px`,
    checkoutHeaderHeight: '57px',
    navHeight: { mobile: `${NAV_HEIGHT.MOBILE}px`, desktop: '78px' },
  },
  color,
} as const;

declare global {
  // It has to be `var`, since TypeScript doesn't add a global `let` or `const` to the type of
  // `globalThis`.
  var Styles: typeof tokens;
}

/** What the older screens are styled with. They import it; callers outside this repository read it as a global. */
globalThis.Styles = { ...tokens };

export default globalThis.Styles;
