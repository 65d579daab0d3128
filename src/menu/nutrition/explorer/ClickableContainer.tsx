/*
 * Wraps Pressable as a button with a separate style for presses; props passed in override its
 * defaults.
 */
import type { ComponentProps } from 'react';
import { Pressable } from '@/vq-design-system/src';

type Props = ComponentProps<typeof Pressable>;

/** `activeProps` apply while it is pressed. */
export const ClickableContainer = ({
  activeProps,
  ...props
}: Props & { activeProps?: Props['_pressed'] }) => (
  <Pressable accessibilityRole="button" _pressed={activeProps} {...props} />
);
