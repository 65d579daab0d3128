import { type ComponentType, lazy, type ReactNode, useEffect, useRef } from 'react';
import { useNetworkContext } from '@/api/network/networkContext';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';

type Loader<Props> = () => Promise<{ default: ComponentType<Props> }>;

/** Draws nothing, and reports once that the network has failed. */
export function ErrorNetwork() {
  const { hasNetworkError } = useNetworkContext();
  const { logEvent } = useMParticleContext();
  const hasLogged = useRef(false);
  useEffect(() => {
    if (!hasNetworkError || hasLogged.current) return;
    hasLogged.current = true;
    logEvent(CustomEventNames.NETWORK_ERROR, EventTypes.Other);
  }, [hasNetworkError, logEvent]);
  return null;
}

const lazyOr =
  (fallback: () => ReactNode) =>
  <Props,>(load: Loader<Props>) =>
    lazy<ComponentType<Props>>(() => load().catch(() => ({ default: fallback })));

/** For what a screen can do without: a module that fails to load leaves its place empty. */
export const lazyWithNullFallback = lazyOr(() => null);
export const lazyWithFallback = lazyOr(ErrorNetwork);
