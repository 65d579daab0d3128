/** What a machine is made of. */
export interface MachineTypes {
  value: string;
  context: object;
  services: object;
  event: { type: string };
}

/** Immutable: each transition makes a new one. */
export type MachineState<T extends MachineTypes> = Pick<T, 'value' | 'context' | 'services'>;

export type Step<T extends MachineTypes> = (
  state: MachineState<T>,
  send: (event: T['event']) => void,
) => void;

export type EventOf<T extends MachineTypes, Type> = Extract<T['event'], { type: Type }>;

interface Transition<T extends MachineTypes, Event> {
  /** Returns the next state. It must have no side effects. */
  action?: (state: MachineState<T>, event: Event) => MachineState<T>;
  /** Runs after the transition, for side effects. */
  effect?: Step<T>;
}

interface StateDescription<T extends MachineTypes> {
  entry?: Step<T>;
  /** Is given the machine state with which this state was entered. */
  exit?: Step<T>;
  on?: { [Type in T['event']['type']]?: Transition<T, EventOf<T, Type>> };
}

interface Chart<T extends MachineTypes> {
  initial: T['value'];
  states: Record<T['value'], StateDescription<T>>;
}

export interface MachineOptions<T extends MachineTypes> {
  context?: Partial<T['context']>;
  services?: Partial<T['services']>;
}

export interface Machine<T extends MachineTypes> extends Pick<MachineState<T>, 'context' | 'services'> {
  initial: T['value'];
  machine: Chart<T>['states'];
  reducer: (state: MachineState<T>, event: T['event']) => { state: MachineState<T>; effect?: Step<T> };
}

/** An action that only changes the state's name. */
export const target =
  <const Value extends string>(value: Value) =>
  <Context, Services>({ context, services }: { context: Context; services: Services }) => ({
    value,
    context,
    services,
  });

export const createMachine =
  <T extends MachineTypes>(base: Pick<T, 'context' | 'services'>) =>
  ({ initial, states }: Chart<T>) =>
  (options: MachineOptions<T>): Machine<T> => ({
    initial,
    machine: states,
    context: { ...base.context, ...options.context },
    services: { ...base.services, ...options.services },
    reducer(state, event) {
      const type: T['event']['type'] = event.type;
      const transition = states[state.value].on?.[type] as Transition<T, T['event']> | undefined;
      return { state: transition?.action?.(state, event) ?? state, effect: transition?.effect };
    },
  });
