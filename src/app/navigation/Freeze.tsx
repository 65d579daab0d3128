import {
  createContext,
  type PropsWithChildren,
  Suspense,
  useContext,
  useEffect,
  useReducer,
  useState,
} from 'react';

/** Tells the nearest `Freeze` around that one more or one fewer stands inside it. */
const CountInner = createContext<((change: number) => void) | undefined>(undefined);

const never = new Promise<never>(() => undefined);

const TRIES_BETWEEN_UPDATES = 10;

/**
 * React tries a suspended tree once more by itself. Two that suspend just after one another wake each other, and
 * take turns at full speed until the next update anywhere. So the tries are counted, and every tenth causes an update.
 */
function useTryCounter() {
  const [, update] = useReducer((updates: number) => updates + 1, 0);
  const [countTry] = useState(() => everyNth(TRIES_BETWEEN_UPDATES, () => setTimeout(update)));
  return countTry;
}

function everyNth(nth: number, act: () => void) {
  let calls = 0;
  return () => {
    calls += 1;
    if (calls % nth === 0) act();
  };
}

function Suspender({ freeze, onTry, children }: PropsWithChildren<{ freeze: boolean; onTry: () => void }>) {
  // React passes changed contexts into a suspended tree only when the component that suspends has read one itself.
  // Without this line a screen would wake up in the language that it fell asleep in.
  useContext(CountInner);
  if (!freeze) return children;
  onTry();
  throw never;
}

/** Stops drawing its children. Only the innermost one acts: changed contexts don't pass through two. */
export function Freeze({ freeze, children }: PropsWithChildren<{ freeze: boolean }>) {
  const countInOuter = useContext(CountInner);
  const [innerCount, count] = useReducer((sum: number, change: number) => sum + change, 0);
  const countTry = useTryCounter();
  useEffect(() => {
    countInOuter?.(1);
    return () => countInOuter?.(-1);
  }, [countInOuter]);

  return (
    <CountInner value={count}>
      <Suspense>
        <Suspender freeze={freeze && innerCount === 0} onTry={countTry}>
          {children}
        </Suspender>
      </Suspense>
    </CountInner>
  );
}
