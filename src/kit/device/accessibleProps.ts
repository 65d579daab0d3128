import type { LookProps } from '../theme/theme';

export const isAlert = ({ role, accessibilityRole }: LookProps) =>
  role === 'alert' || accessibilityRole === 'alert';

/**
 * Phones understand the accessibility props as they are, but for two things: Android tells of an alert’s changes only
 * as a live region, and a text takes no `aria-live`.
 */
export function accessibleProps(props: LookProps): LookProps {
  const live = props['aria-live'] ?? (isAlert(props) ? 'polite' : undefined);
  return live ? { accessibilityLiveRegion: live, ...props } : props;
}
