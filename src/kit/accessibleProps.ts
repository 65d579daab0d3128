import type { LookProps } from './theme';

/** Phones understand the accessibility props as they are. */
export const accessibleProps = (props: LookProps) => props;
