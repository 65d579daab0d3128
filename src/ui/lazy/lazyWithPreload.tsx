// biome-ignore-all lint/correctness/noComponentHookFactories: each screen is made once, when its table loads
import { type ComponentType, createElement, lazy, useState } from 'react';

export type LazyScreen<Props extends object> = ((props: Props) => React.JSX.Element) & {
  /** Loads the screen ahead of its first drawing. */
  preload: () => Promise<void>;
};

type ScreenModule<Name extends string, Props extends object> = Record<Name, ComponentType<Props>>;

/** Makes a component of a module that is loaded when it is first drawn, or earlier when asked for. */
export function lazyWithPreload<Name extends string, Props extends object>(
  load: () => Promise<ScreenModule<Name, Props>>,
  name: Name,
) {
  const Deferred: ComponentType<Props> = lazy<ComponentType<object>>(async () => ({
    default: (await load())[name] as ComponentType<object>,
  }));
  let loaded: ComponentType<Props> | undefined;

  function Screen(props: Props) {
    // Stays the same one while the screen is open, so that a late `preload` doesn't draw it anew.
    const [Component] = useState(() => loaded ?? Deferred);
    return createElement(Component, props);
  }
  const preload = async () => {
    loaded = (await load())[name];
  };
  return { [name]: Object.assign(Screen, { displayName: name, preload }) } as unknown as Record<
    Name,
    LazyScreen<Props>
  >;
}
