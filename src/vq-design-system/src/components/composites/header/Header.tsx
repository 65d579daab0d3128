import { DetailHeader } from './DetailHeader';
import type { HeaderBarProps } from './headerProps';
import { LandingHeader } from './LandingHeader';
import { StandardHeader } from './StandardHeader';

const VARIANTS = { landing: LandingHeader, standard: StandardHeader, detail: DetailHeader };

/**
 * A screen's header. To let it follow the screen's content, give that scroll view the `scrollHandler` of the
 * header's reference.
 */
export function Header({
  variant = 'detail',
  ...props
}: HeaderBarProps & { variant?: keyof typeof VARIANTS }) {
  const Variant = VARIANTS[variant] ?? DetailHeader;
  return <Variant accessibilityRole="header" {...props} />;
}
