import { useInsertionEffect, useState } from 'react';

type Actions = Record<string, (...args: never[]) => unknown>;

function createForwarders<Given extends Actions>(first: Given) {
  let latest = first;
  const forward = (name: string) => [name, (...args: never[]) => latest[name](...args)];
  return {
    stable: Object.fromEntries(Object.keys(first).map(forward)) as Given,
    update: (actions: Given) => {
      latest = actions;
    },
  };
}

/**
 * The same functions for as long as the caller lives, each doing what the one last given does. For presses and
 * effects only: what is called while drawing must change with its inputs.
 */
export function useStableActions<Given extends Actions>(actions: Given): Given {
  const [{ stable, update }] = useState(() => createForwarders(actions));
  useInsertionEffect(() => update(actions));
  return stable;
}
