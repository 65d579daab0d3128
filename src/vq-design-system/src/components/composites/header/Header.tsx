import { DetailHeader } from './DetailHeader';
import type { HeaderBarProps } from './headerProps';
import { LandingHeader } from './LandingHeader';
import { StandardHeader } from './StandardHeader';

/**
 * A screen's header. To let it follow the screen's content, give that scroll view the `scrollHandler` of the
 * header's reference.
 */
export function Header({
  variant = 'detail',
  ...props
}: HeaderBarProps & { variant?: 'landing' | 'standard' | 'detail' }) {
  // Separate conditions instead of a table of components, which would load all three and the animation library.
  if (variant === 'landing') return <LandingHeader accessibilityRole="header" {...props} />;
  if (variant === 'standard') return <StandardHeader accessibilityRole="header" {...props} />;
  return <DetailHeader accessibilityRole="header" {...props} />;
}
