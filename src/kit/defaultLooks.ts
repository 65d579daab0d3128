/*
 * Describes how the kit's components look by default, as plain data plus one function for the
 * divider. Small shared pieces come first and are spread into the looks of several components, so
 * a change to one of them shows in all of those. Colours are given by name, and keys such as
 * `_text` and `_icon` hold the looks for the parts inside a component.
 */
import type { ComponentLooks, LookProps } from './theme';

/**
 * Shared by the solid button and the badge.
 */
const filled = { bg: 'kit.accent', _text: { color: 'kit.onAccent' }, _icon: { color: 'kit.onAccent' } };
/**
 * Shared by the ghost, link and outline variants, the last by way of `outlined`.
 */
const bare = {
  _text: { color: 'kit.accent' },
  _icon: { color: 'kit.accent' },
  _spinner: { color: 'kit.accent' },
};
const outlined = { ...bare, borderWidth: 1, borderColor: 'kit.accent' };
/**
 * Spreading is shallow: a variant that gives its own `_text` replaces the whole object. That is
 * why `link` names the accent colour again beside `underline`.
 */
const buttonVariants = {
  solid: { ...filled, _spinner: { color: 'kit.onAccent' } },
  outline: outlined,
  ghost: bare,
  link: { ...bare, px: 0, _text: { color: 'kit.accent', underline: true } },
  unstyled: {},
};
/**
 * Spread into the base styles of Button and IconButton, so that both fade alike when pressed or
 * disabled.
 */
const press = { _pressed: { opacity: 0.7 }, _disabled: { opacity: 0.4 } };

/**
 * Wraps a side as a look: `square('12')` is `{ size: '12' }`.
 */
const square = (side: string | number) => ({ size: side });

/** The kit's own looks: quiet, and complete enough to use as they are. */
export const defaultLooks: ComponentLooks = {
  Text: { baseStyle: { color: 'kit.text', fontFamily: 'body', fontSize: 'md' } },
  Heading: {
    defaultProps: { size: 'lg' },
    baseStyle: { color: 'kit.text', fontFamily: 'heading', fontWeight: 'bold' },
    sizes: {
      sm: { fontSize: 'md', lineHeight: 'md' },
      md: { fontSize: 'lg', lineHeight: 'lg' },
      lg: { fontSize: 'xl', lineHeight: 'xl' },
      xl: { fontSize: '2xl', lineHeight: '2xl' },
      '2xl': { fontSize: '3xl', lineHeight: '3xl' },
    },
  },
  Divider: {
    // The thickness goes to the short side and `alignSelf` stretches the other. A vertical divider
    // gets `width: 1`; any other orientation, or none, gets `height: 1`.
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
    baseStyle: { rounded: 'full', p: '2', ...press },
    variants: buttonVariants,
  },
  Icon: {
    defaultProps: { size: 'md' },
    baseStyle: { color: 'kit.text' },
  },
  Avatar: {
    defaultProps: { size: 'md' },
    baseStyle: { bg: 'kit.muted', rounded: 'full', _text: { color: 'kit.surface', fontWeight: 'medium' } },
    sizes: { xs: square('6'), sm: square('8'), md: square('12'), lg: square('16'), xl: square('24') },
  },
  Badge: {
    baseStyle: {
      ...filled,
      alignSelf: 'flex-start',
      rounded: 'full',
      px: '2',
      py: '0.5',
      _text: { color: 'kit.onAccent', fontSize: 'xs' },
    },
    variants: { outline: { ...outlined, bg: 'transparent' } },
  },
};
