import type { ComponentLooks } from '@/kit/theme/theme';
import { InputOverride } from '../components/inputs/inputOverride';

const mark = { borderWidth: 2, borderColor: 'secondary_3', _disabled: { opacity: 0.4 } };
const sizes = { sm: { size: 20 }, md: { size: 24 }, lg: { size: 28 } };

/** Looks of the kit's own controls, where its defaults don't suit the design system's scales. */
export const kitLooks: ComponentLooks = {
  TextArea: InputOverride,
  Checkbox: {
    defaultProps: { size: 'md' },
    baseStyle: {
      ...mark,
      borderRadius: 'xs',
      _checked: { backgroundColor: 'primary', borderColor: 'primary' },
      _invalid: { borderColor: 'error' },
    },
    sizes,
  },
  Radio: {
    defaultProps: { size: 'md' },
    baseStyle: {
      ...mark,
      borderRadius: 'full',
      _checked: { borderColor: 'primary' },
      _invalid: { borderColor: 'error' },
    },
    sizes,
  },
};
