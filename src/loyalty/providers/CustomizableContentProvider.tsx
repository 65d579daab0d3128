import type { PropsWithChildren } from 'react';

/** Will own the loyalty and campaign content. */
export function CustomizableContentProvider({ children }: PropsWithChildren) {
  return children;
}
