/*
 * Checks the way from props to a finished style, mostly through `resolveProps` with a theme that
 * adds colours, a font and a `Chip` look to the default one. `styleOf` covers style props without
 * a look, while `chip` covers how the layers of a look, the states and the caller's props override
 * each other. Results are cached per theme, and the tests share one theme, so some cases also
 * prove that elements which must differ don't get the same cache entry.
 */
import { Platform } from 'react-native';
import { defaultTheme } from '../theme/defaultTheme';
import { extendTheme } from '../theme/extendTheme';
import type { Breakpoint, LookProps } from '../theme/theme';
import { resolveLook, resolveProps, type States } from './resolveProps';

const theme = extendTheme(defaultTheme, {
  colors: {
    coffeeBrown: '#3F2021',
    interface: { coffeeBrown: { 80: '#5C4142' } },
    token: { 'text-default': '#3F2021' },
  },
  fonts: { body: 'Sofia-Pro' },
  fontConfig: { 'Sofia-Pro': { 400: { normal: 'Sofia-Pro-Regular' }, 700: { normal: 'Sofia-Pro-Bold' } } },
  components: {
    Chip: {
      defaultProps: { size: 'regular', accessibilityRole: 'button' },
      baseStyle: {
        bg: 'white',
        px: '4',
        _text: { color: 'black', fontSize: 'sm' },
        _pressed: { opacity: 0.5 },
      },
      variants: {
        solid: { bg: 'coffeeBrown', _text: { color: 'white' }, _disabled: { bg: 'black' } },
        // One function among the layers makes the whole `Chip` look computed, so the cache key of
        // every chip includes its chosen layers written out.
        busy: ({ showSpinner }: { showSpinner?: boolean }) => ({ bg: showSpinner ? 'black' : 'white' }),
      },
      sizes: { regular: { height: '6' }, small: { height: '5' }, round: { size: '2' } },
    },
  },
});

/**
 * The extension above gives `Plain` no look, so the result shows what the props do by themselves.
 */
const styleOf = (props: LookProps, breakpoint?: Breakpoint, states?: States) =>
  resolveProps(theme, 'Plain', props, breakpoint, states).style;

describe('style props', () => {
  // Props apply in the order in which they are written, and a wide property deletes the narrower
  // ones it covers: `m: 0` after `mx` and `mt` leaves only `margin`. In the font case the face for
  // 700 is the nearest to bold. It has no italic, so the normal face is taken, and weight and
  // style are dropped because the face stands for them.
  test.each<[string, LookProps, object]>([
    ['a text is a step of the scale', { m: '4', mt: '$2' }, { margin: 16, marginTop: 8 }],
    ['a plain number is pixels', { m: 4, size: 20 }, { margin: 4, width: 20, height: 20 }],
    [
      'a text off the scale is read as a number',
      { w: '253', h: '6px', flex: '1.5' },
      { width: 253, height: 6, flex: 1.5 },
    ],
    [
      'a step may be negative',
      { mt: '-0.5', mb: '-3px', ml: '-$4' },
      { marginTop: -2, marginBottom: -3, marginLeft: -16 },
    ],
    [
      'other texts stay',
      { width: '50%', height: 'full', m: 'auto' },
      { width: '50%', height: '100%', margin: 'auto' },
    ],
    ['size gives way to a later width', { size: 20, width: 30 }, { width: 30, height: 20 }],
    ['a width gives way to a later size', { width: 30, size: 20 }, { width: 20, height: 20 }],
    ['a wider margin that comes later wins', { mx: '4', mt: 1, m: 0 }, { margin: 0 }],
    [
      'colours by name and by path',
      { bg: 'coffeeBrown', color: 'interface.coffeeBrown.80' },
      { backgroundColor: '#3F2021', color: '#5C4142' },
    ],
    ['colours by token', { borderColor: 'token.text-default' }, { borderColor: '#3F2021' }],
    ['a colour that the theme lacks stays', { bg: '#F0EDED' }, { backgroundColor: '#F0EDED' }],
    ['a shadow by number', { shadow: 0 }, { boxShadow: '0 1px 2px rgba(0, 0, 0, 0.1)' }],
    ['a shadow by name', { shadow: 'none' }, { boxShadow: 'none' }],
    [
      'a face stands for family and weight',
      { fontFamily: 'body', bold: true, italic: true },
      { fontFamily: 'Sofia-Pro-Bold' },
    ],
    ['undefined is not given', { bg: undefined, p: '1' }, { padding: 4 }],
  ])('%s', (_, props, style) => expect(styleOf(props)).toEqual(style));

  test.each<[Breakpoint, number, number]>([
    ['base', 32, 1],
    ['sm', 32, 2],
    ['lg', 56, 2],
  ])('at %s', (breakpoint, fontSize, flex) => {
    // List entries follow the order of the breakpoints, and a missing step falls back to the
    // nearest smaller one: `flex` at `lg` is the 2 given for `sm`. `transform` is a list at any
    // width, so it must not be picked apart.
    const props = { fontSize: [32, 32, 32, 56], flex: { base: 1, sm: 2 }, transform: [{ scale: 2 }] };
    expect(styleOf(props, breakpoint)).toEqual({ fontSize, flex, transform: [{ scale: 2 }] });
  });

  test('a style prop of another kind, such as an animated value, is passed on and never mixed up', () => {
    class Animated {}
    const [one, two] = [new Animated(), new Animated()];
    expect(styleOf({ opacity: one })).toEqual({ opacity: one });
    // Compared by identity, since two empty instances are equal to `toEqual`. A value that isn't
    // plain data can't be written into a cache key, so such an element bypasses the cache; with a
    // shared key it would get `one`.
    expect((styleOf({ opacity: two }) as { opacity: unknown }).opacity).toBe(two);
  });

  test('pseudo-props hold on their platform and in their state, the pressed state over hover', () => {
    const props = { bg: 'a', _hover: { bg: 'b' }, _pressed: { bg: 'c', _ios: { m: 1 }, _android: { m: 2 } } };
    // The expected margin of 1 rests on this: `_ios` inside `_pressed` applies and `_android`
    // doesn't.
    expect(Platform.OS).toBe('ios');
    expect(styleOf(props)).toEqual({ backgroundColor: 'a' });
    expect(styleOf(props, 'base', { isHovered: true })).toEqual({ backgroundColor: 'b' });
    // Both states hold. `_pressed` comes after `_hover` in `CONDITIONS`, and that order decides.
    expect(styleOf(props, 'base', { isHovered: true, isPressed: true })).toEqual({
      backgroundColor: 'c',
      margin: 1,
    });
  });
});

describe('looks', () => {
  const chip = (props: LookProps, states?: States) => resolveProps(theme, 'Chip', props, 'base', states);

  test('lie in layers beneath the caller, and part into style, inner parts and other props', () => {
    // The height of 24 comes from the default size `regular`. `variant` and `size` are missing
    // from `rest` because the look has answered them. `_text` is merged over three layers, white
    // from `solid` and `lg` from the caller, and keeps its tokens for the inner part to resolve.
    const { style, rest } = chip({ variant: 'solid', px: 1, testID: 'chip', _text: { fontSize: 'lg' } });
    expect(style).toEqual({ backgroundColor: '#3F2021', paddingHorizontal: 1, height: 24 });
    expect(rest).toEqual({
      accessibilityRole: 'button',
      testID: 'chip',
      _text: { color: 'white', fontSize: 'lg' },
    });
  });

  test('the caller wins over the look in every state', () => {
    expect(chip({ variant: 'solid' }, { isDisabled: true }).style).toMatchObject({
      backgroundColor: '#000000',
    });
    // The look is settled with its states before the caller's props are laid over it. If both were
    // merged first, `_disabled` would turn this chip black.
    expect(chip({ variant: 'solid', bg: 'white' }, { isDisabled: true }).style).toMatchObject({
      backgroundColor: '#FFFFFF',
    });
  });

  test('a size may be made of the style prop size', () => {
    // The caller's `round` only chooses the layer and is then left out. Otherwise it would
    // override the `size: '2'` inside that layer, which gives the 8.
    expect(chip({ size: 'round' }).style).toMatchObject({ width: 8, height: 8 });
  });

  test('a computed variant follows props that are no style', () => {
    expect(chip({ variant: 'busy', showSpinner: true }).style).toMatchObject({ backgroundColor: '#000000' });
    // `showSpinner` isn't part of the styling, so the two calls differ only in the computed layer.
    // Without that layer in the key, this one would get the black style cached just before.
    expect(chip({ variant: 'busy', showSpinner: false }).style).toMatchObject({ backgroundColor: '#FFFFFF' });
  });

  test('variants and sizes that no look knows stay with the component', () => {
    // A `size` that resolves to neither a number nor a percentage isn't a measure, so it goes to
    // `rest`.
    expect(resolveProps(theme, 'Plain', { variant: 'TEXT_ONLY', size: 'small' })).toMatchObject({
      style: {},
      rest: { variant: 'TEXT_ONLY', size: 'small' },
    });
  });

  test('props that are no style are passed on as they are, with whatever inner parts', () => {
    // `007` must not become the number 7. The function in `_text` rules out a cache key, so this
    // also takes the way without the cache.
    const given = { value: '007', placeholder: '0.00', _text: { onPress() {} } };
    expect(resolveProps(theme, 'Plain', given).rest).toEqual(given);
  });

  test('elements styled alike share one style, whatever else they hold', () => {
    const onPress = () => {};
    expect(chip({ px: '2', testID: 'a', onPress }).style).toBe(chip({ px: '2', testID: 'b' }).style);
    // `'2'` is a step of the scale, 8 pixels, and `2` is 2 pixels, so the key has to tell texts
    // from numbers.
    expect(chip({ px: '2' }).style).not.toBe(chip({ px: 2 }).style);
  });

  test('can be resolved to tokens, for a component that hands them on', () => {
    // `resolveLook` stops before tokens become values, so `height` is still `'5'`.
    expect(resolveLook(theme, 'Chip', { size: 'small', mt: '1' }, 'base')).toMatchObject({
      height: '5',
      px: '4',
      mt: '1',
    });
  });
});

test('extending a theme keeps what the extension does not name and merges computed looks', () => {
  const extended = extendTheme(theme, {
    components: { Chip: { baseStyle: () => ({ px: '1' }), sizes: { large: { height: 9 } } } },
  });
  expect(extended.colors.white).toBe('#FFFFFF');
  // The function's `px: '1'` replaces the `'4'` of the old base style, giving 4 instead of 16,
  // while the white background comes from that old base style.
  expect(resolveProps(extended, 'Chip', { size: 'large' }).style).toEqual({
    backgroundColor: '#FFFFFF',
    paddingHorizontal: 4,
    height: 9,
  });
});
