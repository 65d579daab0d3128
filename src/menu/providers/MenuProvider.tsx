import type { PropsWithChildren } from 'react';

/** Will own the menu. */
export function MenuProvider({ children }: PropsWithChildren) {
  return children;
}
