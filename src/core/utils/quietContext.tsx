// biome-ignore-all lint/correctness/noComponentHookFactories: each context is made once, when its file loads
import {
  createContext,
  type PropsWithChildren,
  use,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';

function createHolder<Value>(first: Value) {
  let value = first;
  let announced = first;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    hold(next: Value) {
      value = next;
    },
    announce() {
      if (value === announced) return;
      announced = value;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Returns a view of the record that stays the same object until a member that was read through it changes. */
function createMemberReader<Value extends object>(get: () => Value) {
  const read = new Set<keyof Value>();
  const newView = () =>
    new Proxy(get(), {
      get(_, name) {
        read.add(name as keyof Value);
        return get()[name as keyof Value];
      },
    });
  let seen = get();
  let view = newView();
  return () => {
    const [before, now] = [seen, get()];
    seen = now;
    if (now !== before && [...read].some((name) => !Object.is(before[name], now[name]))) view = newView();
    return view;
  };
}

/** A context for a record with many readers, each of which is redrawn only for what it reads. */
export function createQuietContext<Value extends object>(defaultValue: Value) {
  const HolderContext = createContext(createHolder(defaultValue));

  function Provider({ value, children }: PropsWithChildren<{ value: Value }>) {
    const [holder] = useState(() => createHolder(value));
    // Stored during the render, so that a screen which opens in the same pass already reads the new record.
    holder.hold(value);
    useLayoutEffect(() => holder.announce());
    return <HolderContext value={holder}>{children}</HolderContext>;
  }

  /** The record. The component is redrawn only when a member that it reads has changed. */
  function useMembers(): Value {
    const { get, subscribe } = use(HolderContext);
    const [readMembers] = useState(() => createMemberReader(get));
    return useSyncExternalStore(subscribe, readMembers);
  }

  /** Subscribes to a value inside a member. `select` must return the same result for the same record. */
  function useSelected<Selected>(select: (value: Value) => Selected): Selected {
    const { get, subscribe } = use(HolderContext);
    return useSyncExternalStore(subscribe, () => select(get()));
  }

  /** Returns a function that reads the record, for event handlers. It never redraws the component. */
  function useGetter() {
    return use(HolderContext).get;
  }

  return { Provider, useMembers, useSelected, useGetter };
}
