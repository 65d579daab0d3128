import type { PayloadAction } from '@reduxjs/toolkit';

/** Makes the reducers that set one member of a slice to their payload. */
export const setterFor =
  <State>() =>
  <Name extends keyof State>(name: Name) =>
  (state: State, { payload }: PayloadAction<State[Name]>) => {
    state[name] = payload;
  };
