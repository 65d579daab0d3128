/*
 * A variant left undefined becomes `primary`; everything else goes to the design system's button
 * unchanged.
 */
import type { ComponentProps } from 'react';
import { Button as DesignSystemButton } from '@/vq-design-system/src';

export type ButtonProps = ComponentProps<typeof DesignSystemButton>;

export const Button = ({ variant = 'primary', ...props }: ButtonProps) => (
  <DesignSystemButton variant={variant} {...props} />
);
