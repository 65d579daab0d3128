/*
 * Describes how buttons look in each variant and size. Most variants come from `createVariant`,
 * which takes the normal look and the disabled colours and returns a function that the kit calls
 * with the button's props. That function reads `aria-busy` to tell a waiting button from one that
 * can't be used, so both may be disabled and still look different. `ButtonLook` holds what the
 * variants have in common and names them.
 */
import type { ComponentLook, LookFunction, LookProps } from '@/kit/theme/theme';

/**
 * Text, icon and spinner get the same colour together, so a label and the spinner can't drift
 * apart.
 */
const inked = (color: string) => ({ _text: { color }, _icon: { color }, _spinner: { color } });

/** A button that waits keeps its colours; one that can't be used has those of `disabled`. */
const createVariant =
  (look: LookProps, disabled: LookProps): LookFunction =>
  ({ 'aria-busy': isLoading }) => ({ ...look, _disabled: isLoading ? {} : disabled });

const faded = inked('token.text-disabled');
const fadedReversed = inked('token.icon-disabled-reversed');

/**
 * While `aria-busy` is true, `_disabled` is an empty object and the primary background stays.
 * Otherwise a disabled button gets the input's disabled background and faded ink.
 */
const solid = createVariant(
  {
    bg: 'token.background-button-primary-default',
    ...inked('white'),
    _hover: { bg: 'token.background-button-primary-hover' },
    _pressed: { bg: 'token.background-button-primary-pressed' },
  },
  { bg: 'token.background-input-disabled', ...faded },
);

const outline = createVariant(
  {
    bg: 'white',
    borderWidth: 2,
    borderColor: 'token.border-color-input',
    ...inked('token.text-default'),
    _hover: { borderColor: 'token.border-color-hover' },
    _pressed: { borderColor: 'token.border-color-hover' },
  },
  { borderColor: 'token.background-input-disabled', ...faded },
);

/**
 * Has no background at rest, so the disabled look changes nothing but the ink.
 */
const ghost = createVariant(
  {
    ...inked('token.text-active'),
    _hover: { bg: 'token.background-button-secondary-hover' },
    _pressed: { bg: 'token.background-button-secondary-pressed' },
  },
  faded,
);

const solidReversed = createVariant(
  { bg: 'white', ...inked('token.text-button-primary-reversed'), _pressed: { opacity: 0.8 } },
  { bg: 'whiteOpacity.30', ...inked('white') },
);

/**
 * Shared by the outlined and the ghost button for dark ground; the outlined one adds its border on
 * top.
 */
const bareReversed = {
  ...inked('white'),
  _hover: { bg: 'token.background-button-secondary-hover-reversed' },
  _pressed: { bg: 'token.background-button-secondary-pressed-reversed' },
};

/**
 * Opacity stays 1 when pressed or disabled, which leaves it to the variants' colours to show the
 * state. `link` is a plain object, so it looks the same whether or not the button is waiting.
 */
export const ButtonLook: ComponentLook = {
  baseStyle: {
    rounded: 'xl',
    _text: { fontWeight: 'bold', lineHeight: 20, textAlign: 'center', flexShrink: 1 },
    _pressed: { opacity: 1 },
    _disabled: { opacity: 1 },
    _focusVisible: { boxShadow: '0 0 0 4px rgba(0,0,0,0.1)' },
  },
  variants: {
    solid,
    outline,
    ghost,
    link: inked('token.text-active'),
    'solid-reversed': solidReversed,
    'outline-reversed': createVariant(
      { ...bareReversed, borderWidth: 2, borderColor: 'white' },
      { ...fadedReversed, borderColor: 'token.border-color-disabled-reversed' },
    ),
    'ghost-reversed': createVariant(bareReversed, fadedReversed),
  },
  sizes: {
    sm: { minHeight: 36, px: '3', _text: { fontSize: 'sm' } },
    md: { minHeight: 48, _text: { fontSize: 'md' } },
    lg: { minHeight: 56, _text: { fontSize: 'md' } },
  },
};
