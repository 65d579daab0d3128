import type { PropsWithChildren } from 'react';

/** Will own the slots of the screen header. */
export function MobileHeaderNavProvider({ children }: PropsWithChildren) {
  return children;
}
