/*
 * Gives looks to the kit controls that have no override of their own, with colours and radii named
 * by theme token. `createKitTheme` spreads them last, so they win over a look of the same name.
 */
import type { ComponentLooks } from '@/kit/theme/theme';
import { InputOverride } from '../components/inputs/inputOverride';

/**
 * Spread first in both base styles, so that a key written after it would win.
 */
const mark = { _disabled: { opacity: 0.4 } };
/**
 * Checkbox and Radio share this one object; a change to it alters both.
 */
const sizes = { sm: { size: 20 }, md: { size: 24 }, lg: { size: 28 } };

/** Looks of the kit's own controls, where its defaults don't suit the design system's scales. */
export const kitLooks: ComponentLooks = {
  TextArea: InputOverride,
  Checkbox: {
    defaultProps: { size: 'md' },
    baseStyle: {
      ...mark,
      borderWidth: 1,
      borderColor: 'secondary_4',
      borderRadius: 'xs',
      _checked: { backgroundColor: 'secondary', borderColor: 'secondary' },
      _invalid: { borderColor: 'error' },
    },
    sizes,
  },
  Switch: { defaultProps: { onTrackColor: 'secondary' } },
  Radio: {
    defaultProps: { size: 'md' },
    baseStyle: {
      ...mark,
      borderWidth: 2,
      borderColor: 'secondary',
      borderRadius: 'full',
      _checked: { borderColor: 'primary' },
      _invalid: { borderColor: 'error' },
    },
    sizes,
  },
};
