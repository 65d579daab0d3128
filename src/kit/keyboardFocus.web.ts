import type { FocusEvent } from 'react-native';

/** A tap focuses a control too; only a focus that came by keyboard is to be shown. */
export const isFocusVisible = (event: FocusEvent) =>
  (event.target as unknown as HTMLElement).matches(':focus-visible');
