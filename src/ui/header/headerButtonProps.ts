import type { ComponentProps } from 'react';
import type { Icons } from '@/vq-design-system/src';
import type { BaseHeaderButton } from './BaseHeaderButton';

export interface HeaderButtonProps {
  /** Laid over the button's own props. */
  buttonProps?: Omit<ComponentProps<typeof BaseHeaderButton>, 'children'>;
  /** Laid over the icon's own props. */
  iconProps?: ComponentProps<typeof Icons.Close>;
}
