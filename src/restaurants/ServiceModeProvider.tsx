import type { PropsWithChildren } from 'react';

/** Will own the service mode; until then everybody reads the context's defaults. */
export function ServiceModeProvider({ children }: PropsWithChildren) {
  return children;
}
