import { useEffect, useRef, useState } from 'react';
import { logFsFailure } from '../../analytics/logFsFailure';
import { OutcomeUnknownError } from '../../api/sendOnce';
import { getCopy } from '../../copy/copy';
import { useSheet, useSheetHold } from '../../sheets/sheetContext';
import { Loading } from './Loading';

type Outcome = { state: 'success' } | { state: 'fail'; error: unknown };

export const failureToastOf = (error: unknown) =>
  error instanceof OutcomeUnknownError
    ? {
        message: getCopy().p2pConfirmation.unknown,
        duration: 8000,
      }
    : { message: getCopy().p2pConfirmation.failed };

function Progress({ outcome, onShown }: { outcome: Promise<Outcome>; onShown: (outcome: Outcome) => void }) {
  const [known, setKnown] = useState<Outcome>();
  useSheetHold(true);
  useEffect(() => void outcome.then(setKnown), [outcome]);
  return (
    <Loading
      spinnerState={known?.state ?? 'loading'}
      onAnimationFinished={(ended) => known && ended !== 'loading' && onShown(known)}
    />
  );
}

interface Job {
  work: () => Promise<unknown>;
  onSuccess: () => void;
  onFailure: (error: unknown) => void;
}

/** Turns the open sheet into a spinner that can't be left. It closes once it has shown how the work went. */
export function useSheetProgress() {
  const { openSheet, closeSheet } = useSheet();
  const isWorking = useRef(false);

  return ({ work, onSuccess, onFailure }: Job) => {
    if (isWorking.current) return;
    isWorking.current = true;
    const outcome = work()
      .then(
        (): Outcome => ({ state: 'success' }),
        (error: unknown): Outcome => {
          logFsFailure('A payment between people failed')(error);
          return { state: 'fail', error };
        },
      )
      .finally(() => {
        isWorking.current = false;
      });
    const handleShown = (shown: Outcome) => {
      closeSheet();
      if (shown.state === 'success') onSuccess();
      else onFailure(shown.error);
    };
    // Opens the sheet again in case the guest has just closed it.
    openSheet({ sheetContent: { bodyContent: <Progress outcome={outcome} onShown={handleShown} /> } });
  };
}
