import type { ComponentLook } from '@/kit/theme';

const inked = (color: string) => ({ _text: { color }, _icon: { color }, _spinner: { color } });

const solid = {
  bg: 'token.background-button-primary-default',
  ...inked('white'),
  _hover: { bg: 'token.background-button-primary-hover' },
  _pressed: { bg: 'token.background-button-primary-pressed' },
  _disabled: { bg: 'token.background-input-disabled', ...inked('token.text-disabled') },
};

const outline = {
  bg: 'white',
  borderWidth: 2,
  borderColor: 'token.border-color-input',
  ...inked('token.text-default'),
  _hover: { borderColor: 'token.border-color-hover' },
  _pressed: { borderColor: 'token.border-color-hover' },
  _disabled: { borderColor: 'token.background-input-disabled', ...inked('token.text-disabled') },
};

const reversed = {
  ...inked('white'),
  _hover: { bg: 'token.background-button-secondary-hover-reversed' },
  _pressed: { bg: 'token.background-button-secondary-pressed-reversed' },
  _disabled: inked('token.icon-disabled-reversed'),
};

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
    ghost: {
      ...inked('token.text-active'),
      _hover: { bg: 'token.background-button-secondary-hover' },
      _pressed: { bg: 'token.background-button-secondary-pressed' },
      _disabled: inked('token.text-disabled'),
    },
    link: inked('token.text-active'),
    'solid-reversed': {
      bg: 'white',
      ...inked('token.text-button-primary-reversed'),
      _pressed: { opacity: 0.8 },
      _disabled: { bg: 'whiteOpacity.30', ...inked('white') },
    },
    'outline-reversed': {
      ...reversed,
      borderWidth: 2,
      borderColor: 'white',
      _disabled: { ...reversed._disabled, borderColor: 'token.border-color-disabled-reversed' },
    },
    'ghost-reversed': reversed,
  },
  sizes: {
    sm: { minHeight: 36, px: '3', _text: { fontSize: 'sm' } },
    md: { minHeight: 48, _text: { fontSize: 'md' } },
    lg: { minHeight: 56, _text: { fontSize: 'md' } },
  },
};
