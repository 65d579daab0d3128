import type { PropsWithChildren } from 'react';

/** Will own the cart and the order; until then everybody reads the context's defaults. */
export function OrderProvider({ children }: PropsWithChildren) {
  return children;
}
