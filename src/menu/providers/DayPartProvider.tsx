import type { PropsWithChildren } from 'react';

/** Will own the day parts and the active ones. */
export function DayPartProvider({ children }: PropsWithChildren) {
  return children;
}
