/*
 * Holds the starting look of each component as plain data, which the default theme carries as
 * `components` and `extendTheme` can lay others over. Shared fragments are spread into several
 * looks. Those spreads are shallow: a look that repeats a nested key such as `_text` replaces the
 * fragment's whole object. Texts mostly name theme steps or colours and are resolved elsewhere, so
 * recolouring the group `kit` changes nearly all looks at once.
 */
import type { ComponentLooks, LookProps } from './theme';

const filled = { bg: 'kit.accent', _text: { color: 'kit.onAccent' }, _icon: { color: 'kit.onAccent' } };
/**
 * `link` below writes its own `_text`, which replaces this one, so it has to repeat the colour
 * there.
 */
const bare = {
  _text: { color: 'kit.accent' },
  _icon: { color: 'kit.accent' },
  _spinner: { color: 'kit.accent' },
};
const outlined = { ...bare, borderWidth: 1, borderColor: 'kit.accent' };
/**
 * Used by both `Button`, which starts as `solid`, and `IconButton`, which starts as `ghost`. In
 * `link`, `px: 0` takes away the base padding of "4" and holds at `md` and `lg`, which set none.
 * `unstyled` adds nothing, but the base style still applies.
 */
const buttonVariants = {
  solid: { ...filled, _spinner: { color: 'kit.onAccent' } },
  outline: outlined,
  ghost: bare,
  link: { ...bare, px: 0, _text: { color: 'kit.accent', underline: true } },
  unstyled: {},
};
const press = { _pressed: { opacity: 0.7 }, _disabled: { opacity: 0.4 } };

/**
 * Looks that change a value, such as the muted helper text, must do so after the spread, or this
 * one wins.
 */
const label = { color: 'kit.text', fontFamily: 'body', fontSize: 'sm' };
/**
 * Has no `fontSize`: `Input` and `TextArea` get theirs from `fieldSizes`. The `_focus` inside
 * `_invalid` is for a field that is both invalid and focused.
 */
const field = {
  bg: 'kit.surface',
  color: 'kit.text',
  fontFamily: 'body',
  borderWidth: 1,
  borderColor: 'kit.line',
  rounded: 'md',
  minHeight: 44,
  px: '3',
  py: '2',
  _focus: { borderColor: 'kit.accent' },
  // The border stays red when an invalid field has the focus, so an outline shows the focus.
  _invalid: {
    borderColor: 'kit.danger',
    _focus: { outlineStyle: 'solid', outlineWidth: 1, outlineColor: 'kit.danger' },
  },
  _disabled: { opacity: 0.4 },
};
/**
 * For an `Input`, `lg` has the same text size as `md` and differs by its height, 48 instead of 44.
 */
const fieldSizes = { sm: { fontSize: 'sm' }, md: { fontSize: 'md' }, lg: { fontSize: 'md', minHeight: 48 } };
/**
 * `Radio` takes `_checked` as it is. `Checkbox` replaces it to add a fill, and so must name the
 * border colour again.
 */
const mark = {
  borderWidth: 2,
  borderColor: 'kit.muted',
  _checked: { borderColor: 'kit.accent' },
  _invalid: { borderColor: 'kit.danger' },
  _disabled: { opacity: 0.4 },
};
/**
 * The default `sizes` group has no "4", "5" or "6", so these fall back to `space`: marks of 16, 20
 * and 24 points, in width and height alike.
 */
const markSizes = { sm: { size: '4' }, md: { size: '5' }, lg: { size: '6' } };

/** The kit's own looks: quiet, and complete enough to use as they are. */
export const defaultLooks: ComponentLooks = {
  Text: { baseStyle: { color: 'kit.text', fontFamily: 'body', fontSize: 'md' } },
  Divider: {
    // A function, because `orientation` decides which dimension gets the thickness. With
    // "vertical" and a thickness of 2 the result has `width: 2`; any other orientation, or none,
    // sets `height`. Stretching fills the other direction, across the parent's main axis.
    baseStyle: ({ orientation, thickness = 1 }: LookProps) => ({
      bg: 'kit.line',
      alignSelf: 'stretch',
      [orientation === 'vertical' ? 'width' : 'height']: thickness,
    }),
  },
  Button: {
    defaultProps: { variant: 'solid', size: 'md' },
    baseStyle: { rounded: 'md', px: '4', _text: { fontWeight: 'medium' }, ...press },
    variants: buttonVariants,
    sizes: {
      xs: { minHeight: 28, px: '2', _text: { fontSize: 'xs' } },
      sm: { minHeight: 36, px: '3', _text: { fontSize: 'sm' } },
      md: { minHeight: 44 },
      lg: { minHeight: 52, _text: { fontSize: 'lg' } },
    },
  },
  IconButton: {
    defaultProps: { variant: 'ghost' },
    baseStyle: { rounded: 'full', p: '2.5', ...press },
    variants: buttonVariants,
  },
  Icon: {
    defaultProps: { size: 'md' },
    baseStyle: { color: 'kit.text', flexShrink: 0 },
  },
  Avatar: {
    defaultProps: { size: 'md' },
    baseStyle: { bg: 'kit.muted', rounded: 'full', _text: { color: 'kit.surface', fontWeight: 'medium' } },
    sizes: {
      xs: { size: '6' },
      sm: { size: '8' },
      md: { size: '12' },
      lg: { size: '16' },
      xl: { size: '24' },
    },
  },
  FormControlLabel: { baseStyle: { ...label, mb: '1', fontWeight: 'medium' } },
  FormControlHelperText: { baseStyle: { ...label, mt: '1', color: 'kit.muted' } },
  FormControlErrorMessage: { baseStyle: { ...label, color: 'kit.danger' } },
  Input: { defaultProps: { size: 'md' }, baseStyle: field, sizes: fieldSizes },
  TextArea: { defaultProps: { size: 'md' }, baseStyle: { ...field, minHeight: 96 }, sizes: fieldSizes },
  Checkbox: {
    defaultProps: { size: 'md' },
    baseStyle: { ...mark, rounded: 'sm', _checked: { borderColor: 'kit.accent', bg: 'kit.accent' } },
    sizes: markSizes,
  },
  Radio: { defaultProps: { size: 'md' }, baseStyle: { ...mark, rounded: 'full' }, sizes: markSizes },
  Spinner: { baseStyle: { color: 'kit.accent' } },
  Switch: {
    defaultProps: { onTrackColor: 'kit.accent' },
    // 44 points to touch, while the negative margin keeps the row as low as the track.
    baseStyle: { width: 52, height: 44, my: -6, justifyContent: 'center', _disabled: { opacity: 0.4 } },
    sizes: {
      sm: { transform: [{ scale: 0.8 }] },
      md: {},
      lg: { transform: [{ scale: 1.25 }] },
    },
  },
  Link: {
    baseStyle: { alignSelf: 'flex-start', _text: { color: 'kit.accent' }, _pressed: { opacity: 0.7 } },
  },
  Alert: {
    baseStyle: { bg: 'kit.placeholder', rounded: 'md', p: '3' },
    variants: { black: { bg: 'black' } },
  },
  Skeleton: { baseStyle: { bg: 'kit.placeholder', rounded: 'sm', height: '10', width: 'full' } },
  Select: { baseStyle: { ...field, flexDirection: 'row', alignItems: 'center', space: '2' } },
  ModalContent: {
    defaultProps: { size: 'md' },
    baseStyle: { bg: 'kit.surface', rounded: 'lg', maxHeight: '85%', overflow: 'hidden' },
    sizes: {
      sm: { width: '60%' },
      md: { width: '75%' },
      lg: { width: '90%' },
      full: { width: '100%', height: '100%', maxHeight: '100%', rounded: 0 },
    },
  },
  ModalHeader: {
    baseStyle: { ...label, fontFamily: 'heading', fontSize: 'lg', fontWeight: 'bold', p: '4', pb: 0 },
  },
  ModalFooter: { baseStyle: { p: '4', pt: 0, space: '2' } },
  PopoverContent: { baseStyle: { bg: 'kit.surface', rounded: 'md', p: '3', shadow: '3' } },
  PopoverArrow: {
    baseStyle: {
      bg: 'kit.surface',
      size: '3',
      alignSelf: 'flex-start',
      my: '-1.5',
      transform: [{ rotate: '45deg' }],
    },
  },
  ActionsheetContent: { baseStyle: { bg: 'kit.surface', roundedTop: 16, pt: 10, maxHeight: '85%' } },
  ActionsheetItem: {
    baseStyle: { flexDirection: 'row', alignItems: 'center', space: '3', minHeight: 48, px: '4', ...press },
  },
  Toast: { baseStyle: { bg: 'kit.text', rounded: 'md', px: '4', py: '3', mx: '4' } },
};
