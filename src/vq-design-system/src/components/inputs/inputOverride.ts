/*
 * Gives the look of an input in theme tokens: a base style, then the changes for focused, invalid
 * and disabled fields, which touch only colours.
 */
import type { ComponentLook } from '@/kit/theme/theme';

export const InputOverride = {
  baseStyle: {
    backgroundColor: 'surface_2',
    borderColor: 'secondary_4',
    borderRadius: 'md',
    borderWidth: 2,
    minHeight: '6',
    color: 'secondary',
    fontFamily: 'body',
    fontSize: 'md',
    placeholderTextColor: 'secondary_2',
    px: '4',
    py: '2.5',
    _focus: { borderColor: 'secondary' },
    _invalid: { borderColor: 'error' },
    _disabled: { backgroundColor: 'secondary_6', borderColor: 'secondary_6', color: 'secondary_2' },
  },
} satisfies ComponentLook;
