import { type PropsWithChildren, useState } from 'react';

/** Mounts its children when they are first shown, and keeps them from then on, so that they don't load again. */
export function OnceShown({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) {
  const [wasShown, setWasShown] = useState(isShown);
  if (isShown && !wasShown) setWasShown(true);
  return wasShown && children;
}
