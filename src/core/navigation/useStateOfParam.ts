import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

/** State that a parameter of the calling screen sets: at first, and whenever the screen is opened again with one. */
export function useStateOfParam<Value>(given: Value | undefined, initial: Value) {
  const { params } = useRoute();
  const [state, setState] = useState({ value: given ?? initial, params });
  if (state.params !== params) setState({ value: given ?? state.value, params });
  return [state.value, (value: Value) => setState({ value, params })] as const;
}
