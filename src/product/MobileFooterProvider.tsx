import type { PropsWithChildren } from 'react';

/** Will own the footer that a screen may fill. */
export function MobileFooterProvider({ children }: PropsWithChildren) {
  return children;
}
