import type { ComponentProps } from 'react';
import { useFieldStates } from '@/kit/components/form/formControlContext';
import { Box } from '../components';
import { addWithConfig } from '../config/withConfig';
import { Icon } from '../icons/Icon';
import { kit } from '../kit';

export type CheckboxProps = Omit<ComponentProps<typeof kit.Checkbox>, 'icon' | 'size'> & {
  /** Marks a chosen one with a minus. */
  isNullVariation?: boolean;
};

const PlainCheckbox = ({ isNullVariation = false, ...props }: CheckboxProps) => (
  <Box opacity={useFieldStates(props).isDisabled ? 0.4 : 1}>
    <kit.Checkbox {...props} size="md" icon={<Icon variant={isNullVariation ? 'remove' : 'check'} />} />
  </Box>
);

export const Checkbox = Object.assign(addWithConfig(PlainCheckbox), {
  Group: addWithConfig(kit.Checkbox.Group),
});
