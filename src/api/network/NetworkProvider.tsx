import type { PropsWithChildren } from 'react';
import { NetworkContext } from './networkContext';
import { useNetwork } from './useNetwork';

/** Stands inside the providers of flags, locale, analytics and errors. */
export function NetworkProvider({ children }: PropsWithChildren) {
  return <NetworkContext value={useNetwork()}>{children}</NetworkContext>;
}
