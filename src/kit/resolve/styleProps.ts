/*
 * Tabulates the style props of the kit: which style properties each one sets, and in which theme
 * group its text is looked up. The rules are built once, when the module loads, and spread into
 * `STYLE_PROPS` for lookup by name. The keys of the same tables make up the type `StyleProps`, so
 * a prop added to a table is known to both. On/off props carry fixed styles instead of rules and
 * stay out of `STYLE_PROPS`.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { Breakpoint, Theme } from '../theme/theme';

/** The groups of the theme in which a style prop's text is looked up. */
export type ScaleName = Exclude<keyof Theme, 'breakpoints' | 'components' | 'config' | 'fontConfig'>;

type AnyStyle = ViewStyle & TextStyle & ImageStyle;
type StyleKey = keyof AnyStyle;

interface StylePropRule {
  /** The style properties that the prop sets. */
  readonly sets: readonly StyleKey[];
  /**
   * Without a scale no group is searched: `getMeasure` then turns "12" into 12 and hands back
   * "row" as it is.
   */
  readonly scale?: ScaleName;
}

/** Style props that bear the name of the style property they set. */
const sameName = <Key extends StyleKey>(scale: ScaleName | undefined, ...keys: Key[]) =>
  Object.fromEntries<StylePropRule>(keys.map((key) => [key, { sets: [key], scale }])) as Record<
    Key,
    StylePropRule
  >;

/** Shorter names, and names that stand for several properties. */
const otherName = <Name extends string>(
  scale: ScaleName | undefined,
  names: Record<Name, StyleKey | StyleKey[]>,
) =>
  Object.fromEntries<StylePropRule>(
    Object.entries<StyleKey | StyleKey[]>(names).map(([name, sets]) => [
      name,
      { sets: [sets].flat(), scale },
    ]),
  ) as Record<Name, StylePropRule>;

/**
 * `StyleProps` takes only text for these. A name the theme lacks is no error: `getColor` returns
 * it unchanged, so "#fff" works like "kit.accent".
 */
const COLOR_PROPS = {
  ...sameName(
    'colors',
    'color',
    'backgroundColor',
    'borderColor',
    'borderTopColor',
    'borderRightColor',
    'borderBottomColor',
    'borderLeftColor',
    'outlineColor',
    'shadowColor',
    'tintColor',
    'textDecorationColor',
  ),
  ...otherName('colors', {
    bg: 'backgroundColor',
    bgColor: 'backgroundColor',
    background: 'backgroundColor',
  }),
};

/**
 * With the default theme `mt="-4"` finds step "4" of `space`, 16, and gives -16; `w="4"` isn't in
 * `sizes`, so `getMeasure` goes on to `space`. `shadow` lists no property because a step of
 * `shadows` is itself a style object. Props without a scale still belong here when their text may
 * be a number: "1" for `flex` gives 1.
 */
const SCALED_PROPS = {
  ...sameName(
    'space',
    'margin',
    'marginTop',
    'marginRight',
    'marginBottom',
    'marginLeft',
    'marginHorizontal',
    'marginVertical',
    'padding',
    'paddingTop',
    'paddingRight',
    'paddingBottom',
    'paddingLeft',
    'paddingHorizontal',
    'paddingVertical',
    'gap',
    'rowGap',
    'columnGap',
    'top',
    'right',
    'bottom',
    'left',
    'outlineOffset',
  ),
  ...otherName('space', {
    m: 'margin',
    mt: 'marginTop',
    mr: 'marginRight',
    mb: 'marginBottom',
    ml: 'marginLeft',
    mx: 'marginHorizontal',
    my: 'marginVertical',
    marginX: 'marginHorizontal',
    marginY: 'marginVertical',
    p: 'padding',
    pt: 'paddingTop',
    pr: 'paddingRight',
    pb: 'paddingBottom',
    pl: 'paddingLeft',
    px: 'paddingHorizontal',
    py: 'paddingVertical',
    paddingX: 'paddingHorizontal',
    paddingY: 'paddingVertical',
    space: 'gap',
  }),
  ...sameName('sizes', 'width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis'),
  ...otherName('sizes', {
    w: 'width',
    h: 'height',
    minW: 'minWidth',
    minH: 'minHeight',
    maxW: 'maxWidth',
    maxH: 'maxHeight',
    size: ['width', 'height'],
  }),
  ...sameName(
    'radii',
    'borderRadius',
    'borderTopLeftRadius',
    'borderTopRightRadius',
    'borderBottomLeftRadius',
    'borderBottomRightRadius',
  ),
  ...otherName('radii', {
    rounded: 'borderRadius',
    borderTopRadius: ['borderTopLeftRadius', 'borderTopRightRadius'],
    borderBottomRadius: ['borderBottomLeftRadius', 'borderBottomRightRadius'],
    borderLeftRadius: ['borderTopLeftRadius', 'borderBottomLeftRadius'],
    borderRightRadius: ['borderTopRightRadius', 'borderBottomRightRadius'],
    roundedTop: ['borderTopLeftRadius', 'borderTopRightRadius'],
    roundedBottom: ['borderBottomLeftRadius', 'borderBottomRightRadius'],
    roundedLeft: ['borderTopLeftRadius', 'borderBottomLeftRadius'],
    roundedRight: ['borderTopRightRadius', 'borderBottomRightRadius'],
  }),
  ...sameName(
    'borderWidths',
    'borderWidth',
    'borderTopWidth',
    'borderRightWidth',
    'borderBottomWidth',
    'borderLeftWidth',
    'outlineWidth',
  ),
  ...sameName('fontSizes', 'fontSize'),
  ...sameName('lineHeights', 'lineHeight'),
  ...sameName('letterSpacings', 'letterSpacing'),
  ...sameName('fontWeights', 'fontWeight'),
  ...sameName('fonts', 'fontFamily'),
  ...sameName('opacity', 'opacity'),
  ...sameName(undefined, 'aspectRatio', 'elevation', 'flex', 'flexGrow', 'flexShrink', 'zIndex'),
  ...otherName('shadows', { shadow: [] }),
};

/**
 * These keep React Native's own value types, so a misspelt `alignItems` value fails to compile.
 */
const PLAIN_PROPS = sameName(
  undefined,
  'alignContent',
  'alignItems',
  'alignSelf',
  'borderStyle',
  'boxShadow',
  'display',
  'flexDirection',
  'flexWrap',
  'fontStyle',
  'fontVariant',
  'justifyContent',
  'outlineStyle',
  'overflow',
  'position',
  'textAlign',
  'textAlignVertical',
  'textDecorationLine',
  'textTransform',
  'transform',
);

/**
 * `direction` sets the flex direction here: it takes "row" or "column", not the "ltr" or "rtl" of
 * React Native's property of that name.
 */
const DIRECTION_PROPS = otherName(undefined, { direction: 'flexDirection', flexDir: 'flexDirection' });

/** Style props that are either on or off. */
export const STYLE_SWITCHES = {
  bold: { fontWeight: '700' },
  italic: { fontStyle: 'italic' },
  strikeThrough: { textDecorationLine: 'line-through' },
  underline: { textDecorationLine: 'underline' },
} satisfies Record<string, TextStyle>;

/**
 * The tables share no name, so the order of the spreads decides nothing. Names that are not style
 * props give `undefined`, which callers must handle.
 */
export const STYLE_PROPS: Readonly<Record<string, StylePropRule | undefined>> = {
  ...COLOR_PROPS,
  ...SCALED_PROPS,
  ...PLAIN_PROPS,
  ...DIRECTION_PROPS,
};

/**
 * `sides('border', 'Color')` gives `borderTopColor` and so on, as plain strings that the compiler
 * doesn't check against real properties.
 */
const sides = (start: string, end = '') =>
  ['Top', 'Right', 'Bottom', 'Left'].map((side) => start + side + end);
/**
 * The whole covers its sides and both axes, and an axis covers its two sides; a single side covers
 * nothing and gets no entry. Keys are full property names, so `mx` must become `marginHorizontal`
 * before a lookup in `COVERED_BY`.
 */
const spaces = (name: string) => ({
  [name]: [...sides(name), `${name}Horizontal`, `${name}Vertical`],
  [`${name}Horizontal`]: [`${name}Left`, `${name}Right`],
  [`${name}Vertical`]: [`${name}Top`, `${name}Bottom`],
});

/**
 * On all platforms `marginTop` beats `margin`, whatever their order. So when a wider property comes later, the
 * narrower ones listed here are removed.
 */
export const COVERED_BY: Readonly<Record<string, readonly string[] | undefined>> = {
  ...spaces('margin'),
  ...spaces('padding'),
  borderColor: sides('border', 'Color'),
  borderWidth: sides('border', 'Width'),
  borderRadius: SCALED_PROPS.borderTopRadius.sets.concat(SCALED_PROPS.borderBottomRadius.sets),
};

/** One value for every width, or one for each breakpoint, by name or in order. */
export type Responsive<Value> = Value | { readonly [Step in Breakpoint]?: Value } | readonly (Value | null)[];

/**
 * This works because the builders keep the literal names in their return types; with plain
 * `string` keys any prop name would compile.
 */
export type StyleProps = { [Prop in keyof typeof COLOR_PROPS]?: Responsive<string> } & {
  /**
   * Any text compiles, as themes can add steps. Text that is neither a step nor a number comes
   * back unchanged from `getMeasure`.
   */
  [Prop in keyof typeof SCALED_PROPS]?: Responsive<string | number>;
} & { [Prop in keyof typeof PLAIN_PROPS]?: Responsive<NonNullable<AnyStyle[Prop]>> } & {
  [Prop in keyof typeof DIRECTION_PROPS]?: Responsive<NonNullable<AnyStyle['flexDirection']>>;
} & { [Prop in keyof typeof STYLE_SWITCHES]?: boolean };
