import {
  createContext,
  type PropsWithChildren,
  Suspense,
  use,
  useContext,
  useEffect,
  useReducer,
} from 'react';

/** An inner `Freeze` registers with the next outer one by adding 1, and leaves by adding -1. */
const CountInner = createContext<((change: number) => void) | undefined>(undefined);

const never = new Promise<never>(() => undefined);

function Suspender({ freeze, children }: PropsWithChildren<{ freeze: boolean }>) {
  // React updates contexts in a suspended tree only if the suspending component reads a context itself. Without this
  // line a frozen screen would miss a change of language.
  useContext(CountInner);
  // `use` instead of throwing the promise: React would retry a thrown one whenever another tree suspends.
  if (freeze) use(never);
  return children;
}

/**
 * Stops drawing its children. If several are nested only the innermost freezes, because context changes don't get
 * through two suspended trees.
 */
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
