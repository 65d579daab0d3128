import { useCallback, useRef, useState } from 'react';

/** Loads of one list. A new one takes the place of any under way, whose answer is then dropped. */
export function useLatestLoad() {
  const [isLoading, setIsLoading] = useState(false);
  const latest = useRef<Promise<unknown>>(undefined);

  const load = useCallback(<T>(request: Promise<T>, apply: (answer: T) => void) => {
    latest.current = request;
    setIsLoading(true);
    const finish = () => {
      if (latest.current !== request) return false;
      latest.current = undefined;
      setIsLoading(false);
      return true;
    };
    return request.then(
      (answer) => {
        if (finish()) apply(answer);
      },
      (error: unknown) => {
        if (finish()) throw error;
      },
    );
  }, []);

  /** Unlike `isLoading`, this also knows of a load that was started since the last drawing. */
  const isUnderWay = () => latest.current !== undefined;

  return { load, isLoading, isUnderWay };
}
