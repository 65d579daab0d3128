/*
 * Wraps the section's content in a Box, whose layout event tells the accordion how high to open.
 */
import type { ComponentProps } from 'react';
import { Box } from '../../primitives/layout/Box';

/** The accordion supplies `onLayout`. */
export type AccordionContentProps = Pick<ComponentProps<typeof Box>, 'children' | 'testID' | 'onLayout'>;

export const AccordionContent = ({ testID = 'accordion-content', ...props }: AccordionContentProps) => (
  <Box {...props} testID={testID} />
);
