import type { PropsWithChildren } from 'react';

/** Will own the mark for reversed colours. */
export function ReversedUIProvider({ children }: PropsWithChildren) {
  return children;
}
