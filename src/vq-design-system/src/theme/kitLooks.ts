import type { ComponentLooks } from '@/kit/theme/theme';
import { InputOverride } from '../components/inputs/inputOverride';

const mark = { borderWidth: 2, borderColor: 'secondary_3', _disabled: { opacity: 0.4 } };
const square = (side: number) => ({ width: side, height: side });
const sizes = { sm: square(20), md: square(24), lg: square(28) };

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
