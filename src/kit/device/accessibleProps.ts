import type { LookProps } from '../theme/theme';

export const isAlert = ({ role, accessibilityRole }: LookProps) =>
  role === 'alert' || accessibilityRole === 'alert';

/**
 * Phones understand the accessibility props as they are, but for three things: Android tells of an alert’s changes only
 * as a live region, a text takes no `aria-live`, and screen readers change the value only of what is "adjustable".
 */
export function accessibleProps(props: LookProps): LookProps {
  const live = props['aria-live'] ?? (isAlert(props) ? 'polite' : undefined);
  if (live) return { accessibilityLiveRegion: live, ...props };
  return props.accessibilityRole === 'spinbutton' ? { ...props, accessibilityRole: 'adjustable' } : props;
}
