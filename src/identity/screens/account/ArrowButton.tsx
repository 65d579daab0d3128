import type { ComponentProps, ReactNode } from 'react';
import { Pressable } from '@/universal-components';
import { RowArrow, RowContent, RowLabel, row } from './rowParts';

type ArrowButtonProps = Omit<ComponentProps<typeof Pressable>, 'children'> & {
  children: ReactNode;
  lines?: number;
};

/** A row of a menu that runs an action. */
export const ArrowButton = ({ children, lines = 1, ...props }: ArrowButtonProps) => (
  <Pressable accessibilityRole="button" {...row} {...props}>
    <RowContent>
      <RowLabel noOfLines={lines}>{children}</RowLabel>
      <RowArrow />
    </RowContent>
  </Pressable>
);
