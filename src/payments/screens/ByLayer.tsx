import type { ComponentType, ReactNode } from 'react';
import { useIsNewPaymentsFrontend } from '../hooks/useIsNewPaymentsFrontend';

interface ByLayerProps {
  EntryPoint: ComponentType<{ fallback?: ReactNode }>;
  /** The main layer's content. It also serves a processor that the entry point has nothing for. */
  children: ReactNode;
}

/** A screen's content from the integration layer, where that is switched on. */
export const ByLayer = ({ EntryPoint, children }: ByLayerProps) =>
  useIsNewPaymentsFrontend() ? <EntryPoint fallback={children} /> : children;
