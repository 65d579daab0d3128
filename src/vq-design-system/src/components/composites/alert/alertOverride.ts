/*
 * Sets how an alert looks: a base shared by the variants, and for each variant a background with a
 * matching foreground.
 */
import type { ComponentLook } from '@/kit/theme/theme';

/**
 * Takes one foreground for both text and icon, so the two can't differ within a variant.
 */
const colored = (backgroundColor: string, color: string) => ({
  backgroundColor,
  _text: { color },
  _icon: { color },
});

export const AlertOverride = {
  baseStyle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 'md',
    px: '4.5',
    py: '18px',
    _text: { variant: 'bodyS' },
    _icon: { color: 'surface_2', alignSelf: 'center', variant: 'small', ml: '0.5', mr: '10px' },
  },
  variants: {
    info: colored('secondary', 'surface_2'),
    success: colored('success', 'surface_2'),
    warning: colored('warning', 'coffeeBrown'),
    caution: colored('error', 'surface_2'),
  },
} satisfies ComponentLook;
