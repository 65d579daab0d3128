import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import type { WithKit } from '../bindKit';
import { useKit } from '../kitCore';
import { BREAKPOINTS, type Breakpoint } from '../theme/theme';

export interface HiddenProps {
  /** Hidden from this width up. */
  from?: Breakpoint;
  /** Hidden below this width. */
  till?: Breakpoint;
  only?: Breakpoint | Breakpoint[];
  platform?: string | string[];
  children?: ReactNode;
}

/** Hides its children where any of its conditions holds; without one, everywhere. */
export function Hidden({ kit, from, till, only, platform, children }: WithKit<HiddenProps>) {
  const at = BREAKPOINTS.indexOf(useKit(kit).breakpoint);
  const conditions = [
    from && at >= BREAKPOINTS.indexOf(from),
    till && at < BREAKPOINTS.indexOf(till),
    only && [only].flat().includes(BREAKPOINTS[at]),
    platform && [platform].flat().includes(Platform.OS),
  ];
  const isUnconditional = conditions.every((condition) => condition === undefined);
  return isUnconditional || conditions.includes(true) ? null : children;
}
