/*
 * Ties a state machine to a React component: events pass through the machine's reducer, which
 * gives the next state and perhaps an effect. Effects queue up inside the reducer's state and run
 * after the render, while entry and exit hooks follow the state's name. All of them get the same
 * `send`, so they can raise further events.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useReducer, useRef, useState } from 'react';
import type { Machine, MachineOptions, MachineState, MachineTypes, Step } from './createMachine';

interface Run<T extends MachineTypes> {
  state: MachineState<T>;
  /** Effects to run after the next render. There can be several, since several events may arrive before it. */
  effects: readonly [effect: Step<T>, state: MachineState<T>][];
}

/** Runs a machine for as long as the caller lives. The options are read once. */
export function useMachine<T extends MachineTypes>(
  create: (options: MachineOptions<T>) => Machine<T>,
  options: MachineOptions<T> = {},
) {
  const [{ initial, machine, context, services, reducer }] = useState(() => create(options));
  const [{ state, effects }, send] = useReducer(
    (run: Run<T>, event: T['event']): Run<T> => {
      const next = reducer(run.state, event);
      if (next.effect) return { state: next.state, effects: [...run.effects, [next.effect, next.state]] };
      // Handing back the same run for an unchanged state lets React skip the update.
      return next.state === run.state ? run : { ...run, state: next.state };
    },
    { state: { value: initial, context, services }, effects: [] },
  );
  const { value } = state;

  const enter = useEffectEvent((name: T['value']) => {
    const { entry, exit } = machine[name];
    entry?.(state, send);
    return () => exit?.(state, send);
  });
  useLayoutEffect(() => enter(value), [value]);

  const effectsRun = useRef(0);
  useEffect(() => {
    // The queue only grows, so the number already run marks where the new effects start: with 2
    // run and 5 queued, the last 3 are due. The mark moves first, so an effect that throws is not
    // run again.
    const pending = effects.slice(effectsRun.current);
    effectsRun.current = effects.length;
    for (const [effect, stateAfter] of pending) effect(stateAfter, send);
  }, [effects]);

  const current = {
    value,
    matches: (name: T['value']) => name === value,
    matchesSome: (names: readonly T['value'][]) => names.includes(value),
  };
  return { context: state.context, current, send };
}
