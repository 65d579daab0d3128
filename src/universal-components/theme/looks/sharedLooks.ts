/*
 * Collects the looks that brands have in common into one map from component name to look. Larger
 * looks come from their own modules or the constants here, and short ones are written straight
 * into the map. Plain objects such as `field`, `badge` and `card` are spread into several looks,
 * so a change to one of them reaches every component that uses it. Spreading copies only the top
 * level, so a nested entry such as `_text` is replaced as a whole when it is written again.
 */
import type { ComponentLook, ComponentLooks } from '@/kit/theme/theme';
import { blackOpacity } from '../tokens/colorPrimitives';
import { ButtonLook } from './buttonLook';
import { HorizontalCarouselItemLook } from './horizontalCarouselItemLook';
import { IconButtonLook } from './iconButtonLook';
import { IconLook } from './iconLook';

/**
 * Comes out as `0 0 0 8px rgba(63,32,33,0.05)`: a faint brown ring around the control that doesn't
 * move its neighbours.
 */
const halo = { boxShadow: `0 0 0 8px ${blackOpacity[5]}` };
const black = { borderColor: 'black' };

/**
 * Focus, visible focus and press share one halo. An invalid box keeps its resting border colour,
 * and a disabled one turns black, with a separate entry for the checked state because that has its
 * own border and background.
 */
const CheckboxLook: ComponentLook = {
  baseStyle: {
    borderWidth: 1,
    borderColor: 'token.border-color-input',
    rounded: 'md',
    bg: 'transparent',
    _icon: { color: 'white', size: 'sm' },
    _text: { color: 'token.text-default', fontFamily: 'body' },
    _checked: { borderColor: 'token.background-checked', bg: 'token.background-checked' },
    _hover: { borderColor: 'token.border-color-hover' },
    _focus: halo,
    _focusVisible: halo,
    _pressed: halo,
    _invalid: { borderColor: 'token.border-color-input' },
    // `opacity` stays 1, because the row fades the checkbox and its label together.
    _disabled: { ...black, opacity: 1, _checked: { ...black, bg: 'black' }, _text: { color: 'black' } },
  },
  sizes: { md: { size: '6' } },
};

/** The same ring as the design system's radio. */
const RadioLook: ComponentLook = {
  baseStyle: {
    borderWidth: 2,
    borderColor: 'token.text-default',
    bg: 'white',
    _text: { color: 'token.text-default' },
    _checked: { borderColor: 'token.border-color-active' },
    _focusVisible: halo,
    _pressed: halo,
    _disabled: { opacity: 1 },
  },
  sizes: { md: { size: '5' }, lg: { size: '6' } },
};

/**
 * The base of `Input`, `TextArea` and `Select`. When disabled, the border takes the colour of the
 * background instead of going away, so its width of 2 remains and the field keeps its size.
 */
const field = {
  bg: 'white',
  color: 'token.text-default',
  placeholderTextColor: 'token.text-input-placeholder',
  borderColor: 'token.border-color-input',
  borderWidth: 2,
  rounded: '2xl',
  px: '4',
  _focus: { borderColor: 'token.border-color-focus' },
  _disabled: {
    bg: 'token.background-input-disabled',
    borderColor: 'token.background-input-disabled',
    color: 'token.text-disabled',
    opacity: 1,
  },
};

/** One colour for a badge's text and icon. */
const inked = (color: string) => ({ color, _text: { color } });

/**
 * Shape and type size without any colours, used by both `BadgeLook` and `RewardsBadgeLook`, which
 * add their own.
 */
const badge = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  alignSelf: 'flex-start',
  rounded: 'full',
  px: '2',
  py: '0.5',
  _text: { fontSize: 'xs', lineHeight: 'xs', fontWeight: 'bold' },
};

/**
 * `number-solid` trades most of the padding for a minimum of 20 by 20, so that a single digit sits
 * in a circle while a longer number widens it.
 */
const BadgeLook: ComponentLook = {
  defaultProps: { variant: 'default-solid' },
  baseStyle: badge,
  variants: {
    'default-solid': { bg: 'token.background-badge', ...inked('white') },
    'default-outline': {
      bg: 'transparent',
      borderWidth: 1,
      borderColor: 'token.border-color-badge',
      ...inked('token.text-default'),
    },
    'default-subtle': { bg: 'token.background-focus', ...inked('token.text-default') },
    'number-solid': {
      bg: 'token.background-active',
      minWidth: 20,
      minHeight: 20,
      px: '1',
      py: 0,
      ...inked('white'),
    },
  },
};

const RewardsBadgeLook: ComponentLook = {
  // What follows `...badge` overrides it, as `py` and `alignSelf` do. `_text` has to spread
  // `badge._text` again, or setting the colour would drop the font size, line height and weight.
  // `isLocked` switches background and ink together, which keeps the text readable on both.
  baseStyle: ({ isLocked }) => ({
    ...badge,
    py: '1',
    alignSelf: 'auto',
    bg: isLocked ? 'token.background-badge-rewards-locked' : 'token.background-badge-rewards',
    color: isLocked ? 'token.text-default' : 'white',
    _text: { ...badge._text, color: isLocked ? 'token.text-default' : 'white' },
  }),
};

/**
 * The ground and corners that the marketing and vertical carousel items share; each adds its own
 * width limits.
 */
const card = { bg: 'white', borderRadius: 12 };

/** How the components of every brand look. The kit's own looks lie beneath. */
export const sharedNativeBaseThemeComponents: ComponentLooks = {
  Alert: { variants: { black: { bg: 'token.text-default', rounded: 'xl' } } },
  Badge: BadgeLook,
  Button: ButtonLook,
  Checkbox: CheckboxLook,
  FormControlLabel: { baseStyle: { mb: '1.5' } },
  HorizontalCarouselItem: HorizontalCarouselItemLook,
  Icon: IconLook,
  IconButton: IconButtonLook,
  Input: { baseStyle: field },
  MarketingCarouselItem: { baseStyle: { ...card, flexGrow: 1, maxWidth: { base: 253, sm: 276 } } },
  ModalContent: { baseStyle: { rounded: '2xl' } },
  ModalHeader: { baseStyle: { px: '6', pt: '6' } },
  ModalFooter: { baseStyle: { px: '6', pt: '2', pb: '5' } },
  Radio: RadioLook,
  RewardsBadge: RewardsBadgeLook,
  Select: { baseStyle: { ...field, pr: 0, minHeight: 48 } },
  Switch: { defaultProps: { onTrackColor: 'token.background-switch-track' } },
  TextArea: { baseStyle: field },
  VerticalCarouselItem: {
    baseStyle: {
      ...card,
      width: { base: 150, sm: 229 },
      borderWidth: 1,
      borderColor: 'token.border-color-default',
    },
  },
};
