/*
 * Sets up `HeaderBar` with a ground colour and a shadow as its backdrop, which is mounted only if
 * a ref is given.
 */
import { kit } from '../../../kit';
import { HeaderBar } from './HeaderBar';
import type { HeaderBarProps } from './headerProps';

/** A bar that gains a shadow when content scrolls under it. */
export function StandardHeader({ testID = 'standardHeader', transparent, style, ...props }: HeaderBarProps) {
  const { colors, shadows } = kit.useTheme();
  const { shadowOffset, ...shadow } = shadows[0];
  // Stands before the caller's `style`, so a background set there wins.
  const ground = transparent ? undefined : { backgroundColor: colors.surface_2 };
  return (
    <HeaderBar
      {...props}
      testID={testID}
      transparent={transparent}
      style={[ground, style]}
      backdrop={shadow}
    />
  );
}
