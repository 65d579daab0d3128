/*
 * Draws a pressable menu row with a label and an arrow.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Pressable } from '@/universal-components';
import { RowArrow, RowContent, RowLabel, row } from './rowParts';

/**
 * Children are required here and go into the label. Other props come after the row's defaults and
 * so override them.
 */
type ArrowButtonProps = Omit<ComponentProps<typeof Pressable>, 'children'> & {
  children: ReactNode;
};

/** A row of a menu that runs an action. */
export const ArrowButton = ({ children, ...props }: ArrowButtonProps) => (
  <Pressable accessibilityRole="button" {...row} {...props}>
    <RowContent>
      <RowLabel>{children}</RowLabel>
      <RowArrow />
    </RowContent>
  </Pressable>
);
