import { clamp } from '@/core/utils/general';
import { useControllableState } from '@/kit/useControllableState';

interface Options {
  value?: number;
  onChangeValue?: (value: number) => void;
  defaultValue: number;
  min: number;
  max: number;
}

/** A number that a component keeps itself or takes from its caller, and sets only within its bounds. */
export function useBoundedNumberState({ value, onChangeValue, defaultValue, min, max }: Options) {
  const [number, setNumber] = useControllableState({
    value,
    defaultValue,
    handleValueChange: onChangeValue,
  });
  const setNumberValueWithinBoundaries = (next: number) => setNumber(clamp(next, min, max));
  return [number, setNumberValueWithinBoundaries] as const;
}
