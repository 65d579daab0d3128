import {
  createContext,
  type PropsWithChildren,
  Suspense,
  use,
  useContext,
  useEffect,
  useReducer,
} from 'react';

/** Tells the nearest `Freeze` around that one more or one fewer stands inside it. */
const CountInner = createContext<((change: number) => void) | undefined>(undefined);

const never = new Promise<never>(() => undefined);

function Suspender({ freeze, children }: PropsWithChildren<{ freeze: boolean }>) {
  // React passes changed contexts into a suspended tree only when the component that suspends has read one itself.
  // Without this line a screen would wake up in the language that it fell asleep in.
  useContext(CountInner);
  // Not thrown: React tries such a tree again and again while another one does the same.
  if (freeze) use(never);
  return children;
}

/** Stops drawing its children. Only the innermost one acts: changed contexts don't pass through two. */
export function Freeze({ freeze, children }: PropsWithChildren<{ freeze: boolean }>) {
  const countInOuter = useContext(CountInner);
  const [innerCount, count] = useReducer((sum: number, change: number) => sum + change, 0);
  useEffect(() => {
    countInOuter?.(1);
    return () => countInOuter?.(-1);
  }, [countInOuter]);

  return (
    <CountInner value={count}>
      <Suspense>
        <Suspender freeze={freeze && innerCount === 0}>{children}</Suspender>
      </Suspense>
    </CountInner>
  );
}
