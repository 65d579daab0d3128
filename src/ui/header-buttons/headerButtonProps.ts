import type { ComponentProps } from 'react';
import type { BaseHeaderButton } from '@/ui/header/BaseHeaderButton';
import type { Icons } from '@/vq-design-system/src';

export interface HeaderButtonProps {
  /** Laid over the button's own props. */
  buttonProps?: Omit<ComponentProps<typeof BaseHeaderButton>, 'children'>;
  /** Laid over the icon's own props. */
  iconProps?: ComponentProps<typeof Icons.Close>;
}
