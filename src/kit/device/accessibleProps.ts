import type { LookProps } from '../theme/theme';

export const isAlert = ({ role, accessibilityRole }: LookProps) =>
  role === 'alert' || accessibilityRole === 'alert';

/** Phones understand the accessibility props as they are. But Android tells of an alert’s changes only as a live region. */
export const accessibleProps = (props: LookProps): LookProps =>
  isAlert(props) ? { accessibilityLiveRegion: 'polite', ...props } : props;
