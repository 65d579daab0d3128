import type { ComponentProps } from 'react';
import { Pressable } from '@/vq-design-system/src';

/** The frame of every icon button in a screen's header. */
export const BaseHeaderButton = (props: ComponentProps<typeof Pressable>) => (
  <Pressable
    height="6"
    width="40px"
    mx="-8px"
    alignItems="center"
    justifyContent="center"
    accessibilityRole="button"
    {...props}
  />
);
