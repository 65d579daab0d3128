/*
 * Holds the badge's colours and its three sizes. Only medium and large have a _text, matching the
 * sizes for which Badge draws a label. They set minWidth instead of width, so that longer text can
 * widen them.
 */
import type { ComponentLook } from '@/kit/theme/theme';

const label = { fontFamily: 'label', fontWeight: '800', color: 'surface_2', textAlign: 'center' };

export const BadgeOverride = {
  baseStyle: {
    backgroundColor: 'primaryAccent_1',
    borderColor: 'surface_2',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
  },
  sizes: {
    small: { height: '6px', width: '6px', borderWidth: 1 },
    medium: {
      height: '14px',
      minWidth: '14px',
      borderWidth: 1,
      _text: { ...label, fontSize: '10px', lineHeight: '11px', _android: { lineHeight: '12px' } },
    },
    large: {
      height: '22px',
      minWidth: '22px',
      borderWidth: 2,
      _text: { ...label, fontSize: 16, lineHeight: '18px' },
    },
  },
} satisfies ComponentLook;
