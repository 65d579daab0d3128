import { useState } from 'react';

interface Options<Value> {
  /** Given by a caller who keeps the value; without it the component keeps it. */
  value?: Value;
  defaultValue: Value;
  handleValueChange?: (value: Value) => void;
}

/** A value that a component keeps itself or takes from its caller. The caller hears of every change either way. */
export function useControllableState<Value>({ value, defaultValue, handleValueChange }: Options<Value>) {
  const [own, setOwn] = useState(defaultValue);
  const setValue = (next: Value) => {
    setOwn(() => next);
    handleValueChange?.(next);
  };
  return [value === undefined ? own : value, setValue] as const;
}
