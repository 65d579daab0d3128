/*
 * The pill's theme entry: a base style, variants that choose the colours, and sizes that choose
 * padding and label style.
 */
import type { ComponentLook } from '@/kit/theme/theme';

/**
 * Checked with satisfies rather than annotated, which keeps the exact keys that Pill derives its
 * variant and size props from.
 */
export const PillOverride = {
  baseStyle: { alignItems: 'center', justifyContent: 'center', flexDirection: 'row', borderRadius: 'full' },
  variants: {
    primary: { backgroundColor: 'secondary', _text: { color: 'surface_2' } },
    understated: { backgroundColor: 'transparent', _text: { color: 'secondary' } },
    success: { backgroundColor: 'success', _text: { color: 'base.freshWhite' } },
  },
  sizes: {
    small: { px: '2', py: '0.5', _text: { variant: 'labelS' } },
    medium: { px: '3', py: '1', _text: { variant: 'labelS' } },
    large: { px: '4', py: '2', _text: { variant: 'labelMd' } },
  },
} satisfies ComponentLook;
