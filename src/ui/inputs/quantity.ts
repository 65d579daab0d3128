import { clamp } from '@/core/utils/general';

interface QuantityRules {
  /** The quantity that the caller knows. */
  value: number;
  min: number;
  max: number;
  step: number;
  disableDecrement?: boolean;
  disableIncrement?: boolean;
}

const roundToStep = (number: number, step: number) => {
  const stepsInOne = 1 / step;
  return Math.round(number * stepsInOne) / stepsInOne;
};

/** What a press of a button leads to. */
export const stepQuantity = (by: number, { value, min, max }: QuantityRules) => clamp(value + by, min, max);

/** The quantity to keep when the guest leaves the field. */
export function settleQuantity(typed: number, rules: QuantityRules) {
  const { value, min, max, step, disableDecrement, disableIncrement } = rules;
  const lowest = disableDecrement ? Math.max(min, value) : min;
  const highest = disableIncrement ? Math.min(max, value) : max;
  const isAllowed = typed >= lowest && typed <= highest;
  return clamp(isAllowed ? roundToStep(typed, step) : typed, lowest, highest);
}
