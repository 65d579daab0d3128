/*
 * Lets a form move the focus to a field by its name. Inputs register themselves through ref
 * callbacks, and a later `focus` looks the field up and has it revealed.
 */
import { revealFocusedField } from '@/ui/layout/useRevealFocusedField';
import type { PaymentValues } from '../model/cards/cardForm';

type Field = keyof PaymentValues;
type Focusable = { focus(): void } | null;

/** The first of these that is wrong gets the focus. */
export const FOCUS_ORDER: readonly Field[] = [
  'nameOnCard',
  'cardNumber',
  'cvv',
  'expiry',
  'billingStreetAddress',
  'billingApt',
  'billingCity',
  'billingState',
  'billingZip',
  'billingCountry',
];

export function createFieldFocus() {
  // React calls a ref with null on unmount, which replaces the old input, and `focus` then skips
  // it.
  const inputs = new Map<Field, Focusable>();
  return {
    inputRef: (field: Field) => (input: Focusable) => void inputs.set(field, input),
    focus: (field?: Field) => {
      if (!field) return;
      inputs.get(field)?.focus();
      revealFocusedField();
    },
  };
}
