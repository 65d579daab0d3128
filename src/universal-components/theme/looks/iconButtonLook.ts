/*
 * Builds the looks of icon buttons from tables of colours, one table for each variant with an
 * entry per state. `createVariant` turns a table into a function of `isDisabled`, which picks the
 * enabled or disabled entry for the resting and focused states, and `paint` translates each entry
 * into the kit's style props. The focus ring is passed in separately, since it depends on whether
 * the ground is light or dark.
 */
import type { ComponentLook, LookFunction } from '@/kit/theme/theme';

/**
 * All fields are optional, and one left out is not written to the style at all. A state therefore
 * lists just what it sets.
 */
interface Colors {
  bg?: string;
  borderColor?: string;
  icon?: string;
}

/**
 * Every state is required, so a new variant that forgets one fails to compile.
 */
interface Variant {
  enabled: Colors;
  disabled: Colors;
  hover: Colors;
  pressed: Colors;
  focus: Colors;
  /**
   * Used for `_focus` in place of `focus` when the button is disabled.
   */
  focusDisabled: Colors;
  focusVisible: Colors;
}

/**
 * Moves `icon` to where the kit expects it: `{ bg: 'transparent', icon: 'white' }` becomes `{ bg:
 * 'transparent', _icon: { color: 'white' } }`. Without an icon colour no `_icon` key is made, so
 * an undefined colour can't be laid over another one.
 */
const paint = ({ icon, ...box }: Colors) => ({ ...box, ...(icon && { _icon: { color: icon } }) });

/**
 * A shadow without offset or blur, spread by 4px, draws an even ring that takes up no room in the
 * layout. It is kept under `_web`, so it applies to the web alone.
 */
const ring = (color: string) => ({ _web: { boxShadow: `0 0 0 4px ${color}` } });
const plainRing = ring('rgba(0,0,0,0.1)');
const reversedRing = ring('rgba(255, 255, 255, 0.3)');

/**
 * Completes a token name, so that `primary('hover')` gives `{ bg:
 * 'token.background-button-primary-hover' }`. A wrong state still compiles, as the argument is any
 * string.
 */
const button = (name: string) => `token.background-button-${name}`;
const primary = (state: string) => ({ bg: button(`primary-${state}`) });
const secondary = (state: string) => ({ bg: button(`secondary-${state}`) });

/** A disabled button looks the same whatever happens to it, but for the colours of the focus. */
const createVariant =
  (variant: Variant, focusRing: object, frame?: object): LookFunction =>
  ({ isDisabled }) => ({
    ...frame,
    ...paint(isDisabled ? variant.disabled : variant.enabled),
    _hover: paint(variant.hover),
    _pressed: paint(variant.pressed),
    _focus: paint(isDisabled ? variant.focusDisabled : variant.focus),
    _focusVisible: { ...paint(variant.focusVisible), ...focusRing },
  });

const whiteIcon = { icon: 'token.icon-button-reversed' };
const fadedSolid = { bg: 'blackOpacity.30', icon: 'token.icon-disabled' };
/**
 * Serves solid-reversed both as `disabled` and as `focusDisabled`, so focus leaves the colours of
 * a disabled button as they are.
 */
const fadedReversed = { bg: 'whiteOpacity.30', icon: 'token.icon-disabled-reversed' };
/**
 * The background is named although it is transparent, so the ghost button answers to hover, press
 * and focus with its icon colour only.
 */
const bareActive = { bg: 'transparent', icon: 'token.icon-button-tertiary-hover' };
/**
 * Used for both the pressed and the focused state of solid-reversed. The icon turns white here
 * because the background changes too.
 */
const pressedReversed = { ...primary('pressed-reversed'), ...whiteIcon };

/**
 * Keeps the opacity at 1 in both states, so the colours chosen by the variants aren't dimmed a
 * second time.
 */
export const IconButtonLook: ComponentLook = {
  // The variants say how a disabled or pressed button looks.
  baseStyle: { _pressed: { opacity: 1 }, _disabled: { opacity: 1 } },
  variants: {
    solid: createVariant(
      {
        enabled: { ...primary('default'), icon: 'token.icon-button-primary' },
        disabled: fadedSolid,
        hover: primary('hover'),
        pressed: primary('pressed'),
        focus: primary('default'),
        focusDisabled: { bg: 'blackOpacity.30' },
        focusVisible: primary('default'),
      },
      plainRing,
    ),
    'solid-reversed': createVariant(
      {
        enabled: { ...primary('default-reversed'), icon: 'token.icon-button-primary-reversed' },
        disabled: fadedReversed,
        hover: { ...primary('hover-reversed'), ...whiteIcon },
        pressed: pressedReversed,
        focus: pressedReversed,
        focusDisabled: fadedReversed,
        focusVisible: primary('pressed-reversed'),
      },
      reversedRing,
    ),
    outline: createVariant(
      {
        enabled: { borderColor: 'token.border-color-button-secondary', icon: 'token.icon-button-secondary' },
        disabled: { borderColor: 'token.border-color-disabled', icon: 'token.icon-disabled' },
        hover: secondary('hover'),
        pressed: secondary('pressed'),
        focus: secondary('pressed'),
        focusDisabled: { bg: 'transparent' },
        focusVisible: secondary('pressed'),
      },
      plainRing,
    ),
    'outline-reversed': createVariant(
      {
        enabled: { borderColor: 'token.border-color-button-secondary-reversed', ...whiteIcon },
        disabled: {
          borderColor: 'token.border-color-disabled-reversed',
          icon: 'token.icon-disabled-reversed',
        },
        hover: secondary('hover-reversed'),
        pressed: secondary('pressed-reversed'),
        focus: secondary('hover-reversed'),
        focusDisabled: { bg: 'transparent' },
        focusVisible: secondary('hover-reversed'),
      },
      reversedRing,
      { borderWidth: 1 },
    ),
    ghost: createVariant(
      {
        enabled: { icon: 'token.icon-button-tertiary-default' },
        disabled: { icon: 'token.icon-disabled' },
        hover: bareActive,
        pressed: bareActive,
        focus: bareActive,
        focusDisabled: bareActive,
        focusVisible: { bg: 'transparent' },
      },
      plainRing,
    ),
    'ghost-reversed': createVariant(
      {
        enabled: whiteIcon,
        disabled: { icon: 'token.icon-disabled-reversed' },
        hover: secondary('hover-reversed'),
        pressed: secondary('pressed-reversed'),
        focus: secondary('hover-reversed'),
        focusDisabled: secondary('hover-reversed'),
        focusVisible: secondary('hover-reversed'),
      },
      reversedRing,
    ),
  },
};
