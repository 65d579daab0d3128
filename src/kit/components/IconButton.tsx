import type { ReactNode } from 'react';
import type { PressableProps } from '../basics';
import type { WithKit } from '../bindKit';
import { withLook } from './TextChildren';

export type IconButtonProps = Omit<PressableProps, 'children'> & { icon?: ReactNode; children?: ReactNode };

/** A round button that shows only an icon. Its look colours the icon by `_icon`. Give it an accessibility label. */
export function IconButton({ kit, icon, children, ...props }: WithKit<IconButtonProps>) {
  return (
    <kit.IconButtonFrame accessibilityRole="button" {...props}>
      {({ _icon }) => withLook(icon ?? children, _icon)}
    </kit.IconButtonFrame>
  );
}
