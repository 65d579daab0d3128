import { useEffect, useState } from 'react';

const PHASE = 530;

/** Whether a blinking mark shows at the moment. It begins hidden, and stands still while it is not running. */
export function useBlink(isRunning = true) {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(() => setIsVisible(!isVisible), PHASE);
    return () => clearTimeout(timer);
  }, [isRunning, isVisible]);
  return isVisible;
}
