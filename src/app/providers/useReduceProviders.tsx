// biome-ignore-all lint/correctness/noComponentHookFactories: a stack is composed once
import { type ComponentType, createElement, type PropsWithChildren, type ReactNode, useState } from 'react';

type Provider = ComponentType<PropsWithChildren>;

const compose = (providers: readonly Provider[]): Provider =>
  function Providers({ children }) {
    return providers.reduceRight<ReactNode>(
      (inner, Current) => createElement(Current, null, inner),
      children,
    );
  };

/** Makes one component of the providers, the first outermost. Later calls give the same one, whatever their list. */
export function useReduceProviders(providers: readonly Provider[]): Provider {
  const [Providers] = useState(() => compose(providers));
  return Providers;
}
