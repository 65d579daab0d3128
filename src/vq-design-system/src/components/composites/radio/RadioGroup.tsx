import type { ComponentProps } from 'react';
import { Box } from '../../primitives/layout/Box';

type RadioGroupProps = ComponentProps<typeof Box> & {
  /** Has no effect: each radio is told the selected value by itself. */
  value?: unknown;
};

/** Marks radios as one choice for screen readers. */
export const RadioGroup = ({ value: _, testID = 'radio-group', ...props }: RadioGroupProps) => (
  <Box accessibilityRole="radiogroup" testID={testID} {...props} />
);
