import { useCallback, useRef, useState } from 'react';

/** Manages the requests for one list or record. Only the latest one's answer is used. */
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

  /** `isLoading` changes with the next render. This is right at any time. */
  const isUnderWay = () => latest.current !== undefined;

  return { load, isLoading, isUnderWay };
}
