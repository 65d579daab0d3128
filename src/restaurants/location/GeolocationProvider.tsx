import type { PropsWithChildren } from 'react';

/** Will own the device's position. */
export function GeolocationProvider({ children }: PropsWithChildren) {
  return children;
}
