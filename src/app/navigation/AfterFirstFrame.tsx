import { type PropsWithChildren, startTransition, useEffect, useState } from 'react';

/** Other updates make React start over, so after this long it draws the children in one go. */
const AT_THE_LATEST_MS = 700;

/** Lets the press that opened a screen be answered first, and draws the screen in slices after that. */
export function AfterFirstFrame({ children }: PropsWithChildren) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    if (isDue) return;
    startTransition(() => setIsDue(true));
    const timer = setTimeout(() => setIsDue(true), AT_THE_LATEST_MS);
    return () => clearTimeout(timer);
  }, [isDue]);
  return isDue && children;
}
