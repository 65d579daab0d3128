import type { ComponentProps } from 'react';
import { addWithConfig } from '../config/withConfig';
import { Icon, type IconProps } from '../icons/Icon';
import { kit } from '../kit';

type IconButtonVariant =
  'solid' | 'solid-reversed' | 'outline' | 'outline-reversed' | 'ghost' | 'ghost-reversed' | 'unstyled';

export type IconButtonProps = Omit<ComponentProps<typeof kit.IconButton>, 'variant'> & {
  variant?: IconButtonVariant;
  /** One of the theme's icons, where no `icon` is given. */
  iconName?: IconProps['variant'];
};

const PlainIconButton = ({ icon, iconName, ...props }: IconButtonProps) => (
  <kit.IconButton {...props} icon={icon ?? <Icon variant={iconName} />} />
);

/** Give it an accessibility label: it shows no words. */
export const IconButton = addWithConfig(PlainIconButton);
