/*
 * Loads a record on focus or by `reload`, and keeps the last good data while a newer request runs
 * or after it fails.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted, type FsAnswer } from '../../api/answers';

export interface RecordState<Data> {
  /** The last good one. */
  data?: Data;
  isLoading: boolean;
  hasFailed: boolean;
}

/** Reads a record each time the screen gains focus. `read` must keep its identity. */
export function useRecord<Data>(read: () => FsAnswer<Data>) {
  const [state, setState] = useState<RecordState<Data>>({ isLoading: true, hasFailed: false });
  // The number of the newest request.
  const latest = useRef(0);

  const reload = useCallback(() => {
    latest.current += 1;
    const number = latest.current;
    const settle = (change: Partial<RecordState<Data>>) => {
      // Late answers are dropped: if request 1 answers after request 2 has started, 1 is not 2 and
      // the state stays.
      if (number === latest.current) setState((held) => ({ ...held, isLoading: false, ...change }));
    };
    // Clears an earlier failure. `isLoading: true` overrides the `false` that `settle` sets by
    // default.
    settle({ isLoading: true, hasFailed: false });
    accepted(read()).then(
      (data) => settle({ data }),
      (error: unknown) => {
        logFsFailure('The application was not loaded')(error);
        settle({ hasFailed: true });
      },
    );
  }, [read]);
  useFocusEffect(reload);

  return { ...state, reload };
}
