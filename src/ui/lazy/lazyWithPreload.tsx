// biome-ignore-all lint/correctness/noComponentHookFactories: each screen is made once, when its table loads
import { type ComponentType, createElement, lazy, useState } from 'react';

type LazyScreen<Props> = ((props: Props) => React.JSX.Element) & {
  /** Loads the screen ahead of its first drawing. */
  preload: () => Promise<void>;
};

type PropsOf<Screen> = Screen extends ComponentType<infer Props> ? Props : never;

const RENEW_AFTER_MS = 500;

/** Makes a component of a module's export. The module is loaded when the component is first drawn, or when asked for. */
export function lazyWithPreload<Module extends object, Name extends keyof Module & string>(
  load: () => Promise<Module>,
  name: Name,
) {
  const loadComponent = async () => (await load())[name] as ComponentType<object>;
  const defer = (): ComponentType<object> =>
    lazy(async () => {
      try {
        return { default: await loadComponent() };
      } catch (error) {
        // A lazy component that has failed to load fails for ever, so it is replaced. Not at once, because the error
        // has to be shown first.
        setTimeout(() => {
          Deferred = defer();
        }, RENEW_AFTER_MS);
        throw error;
      }
    });
  let Deferred = defer();
  let loaded: ComponentType<object> | undefined;

  function Screen(props: object) {
    // Kept in state, so that a `preload` which ends later doesn't mount the screen anew.
    const [Component] = useState(() => loaded ?? Deferred);
    return createElement(Component, props);
  }
  const preload = async () => {
    loaded = await loadComponent();
  };
  const screen = Object.assign(Screen, { displayName: name, preload });
  return { [name]: screen } as unknown as Record<Name, LazyScreen<PropsOf<Module[Name]>>>;
}

/** The same for a table of screens, which wants the component itself. */
export const lazyScreen = <Module extends object, Name extends keyof Module & string>(
  load: () => Promise<Module>,
  name: Name,
) => lazyWithPreload(load, name)[name];
