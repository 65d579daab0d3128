import type { PropsWithChildren } from 'react';

/** Will own the selected store; until then everybody reads the context's defaults. */
export function StoreProvider({ children }: PropsWithChildren) {
  return children;
}
