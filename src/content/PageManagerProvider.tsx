import type { PropsWithChildren } from 'react';

/** Will own the content system's static pages and their routes. */
export function PageManagerProvider({ children }: PropsWithChildren) {
  return children;
}
