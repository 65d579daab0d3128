import { BREAKPOINTS, type Breakpoint, type Theme } from './theme';

/** The last breakpoint that begins at or below a window's width. */
export const breakpointAt = (theme: Theme, width: number): Breakpoint =>
  BREAKPOINTS.findLast((step) => theme.breakpoints[step] <= width) ?? 'base';
