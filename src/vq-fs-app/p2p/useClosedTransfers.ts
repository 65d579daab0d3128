import { useEffect, useEffectEvent } from 'react';

type Listener = (transactionId: string) => void;

const listeners = new Set<Listener>();

export function reportClosedTransfer(transactionId: string) {
  for (const listener of listeners) listener(transactionId);
}

/** Tells a list of each transfer that the guest answers or withdraws, also on a screen above it. */
export function useClosedTransfers(listener: Listener) {
  const handleClosed = useEffectEvent(listener);
  useEffect(() => {
    const listen: Listener = (transactionId) => handleClosed(transactionId);
    listeners.add(listen);
    return () => void listeners.delete(listen);
  }, []);
}
