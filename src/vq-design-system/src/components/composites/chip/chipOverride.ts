/*
 * Sets a chip's shared shape and, for each variant, its background with the styles of text and
 * icon.
 */
import type { ComponentLook } from '@/kit/theme/theme';

/**
 * `satisfies` checks the shape but keeps the literal keys, from which `ChipProps` derives the
 * allowed variants. Renaming a key here therefore changes what callers may pass.
 */
export const ChipOverride = {
  baseStyle: { alignItems: 'center', justifyContent: 'center', borderRadius: '6px' },
  variants: {
    default: { backgroundColor: 'secondary_6', _text: { color: 'secondary' }, _icon: { variant: 'small' } },
    important: {
      backgroundColor: 'warning',
      _text: { color: 'secondary' },
      _icon: { variant: 'small' },
      // The ground is as light by night as by day.
      _dark: { _text: { color: 'coffeeBrown' }, _icon: { color: 'coffeeBrown' } },
    },
    error: {
      backgroundColor: 'error',
      _text: { color: 'surface_2' },
      _icon: { color: 'surface_2', variant: 'small' },
    },
    success: {
      backgroundColor: 'success',
      _text: { color: 'surface_2' },
      _icon: { color: 'surface_2', variant: 'small' },
    },
  },
} satisfies ComponentLook;
