import type { PropsWithChildren } from 'react';

/** Will own the ids of the content system's feature documents. */
export function FeaturesProvider({ children }: PropsWithChildren) {
  return children;
}
