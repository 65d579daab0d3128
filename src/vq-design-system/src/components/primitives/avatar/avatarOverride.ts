/*
 * Describes the avatar's look. Height and width are equal in each size, which with the full radius
 * makes a circle. Avatar takes its size names from these keys, and md applies when none is given.
 */
import type { ComponentLook } from '@/kit/theme/theme';

export const AvatarOverride = {
  baseStyle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 'full',
    backgroundColor: 'secondary',
    _text: { color: 'surface_2', maxFontSizeMultiplier: 1.2 },
  },
  sizes: {
    xs: { height: '5', width: '5', _text: { variant: 'labelXs' } },
    sm: { height: '5.5', width: '5.5', _text: { variant: 'labelMd' } },
    md: { height: '6', width: '6', _text: { variant: 'labelMd' } },
    lg: { height: '7', width: '7', _text: { variant: 'headingMd' } },
    xl: { height: '8', width: '8', _text: { variant: 'headingL' } },
  },
  defaultProps: { size: 'md' },
} satisfies ComponentLook;
