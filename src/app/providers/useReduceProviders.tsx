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

/** Nests the providers, the first outermost. The list is read only once, at the first render. */
export function useReduceProviders(providers: readonly Provider[]): Provider {
  const [Providers] = useState(() => compose(providers));
  return Providers;
}
