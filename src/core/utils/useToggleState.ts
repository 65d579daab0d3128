import { useState } from 'react';

/** Whether something is open, with the functions that turn it over and that close it. */
export function useToggleState(initialValue = false) {
  const [isOn, setIsOn] = useState(initialValue);
  const toggleState = () => setIsOn((wasOn) => !wasOn);
  const closeToggle = () => setIsOn(false);
  return [isOn, toggleState, closeToggle] as const;
}
