import type { LookProps } from '../theme/theme';

/** Phones understand the accessibility props as they are. */
export const accessibleProps = (props: LookProps) => props;
