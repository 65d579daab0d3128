import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { addSignOutTask } from '@/core/storage/signOutTasks';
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

interface ProgressProps {
  outcome: Promise<Outcome>;
  onShown: (outcome: Outcome) => void;
  /** Called in place of `onShown` if the sheet is closed or covered by then. */
  onMissed: (outcome: Outcome) => void;
}

function Progress({ outcome, onShown, onMissed }: ProgressProps) {
  const [known, setKnown] = useState<Outcome>();
  const isInSight = useRef(false);
  useSheetHold(true);
  useEffect(() => void outcome.then(setKnown), [outcome]);
  // A layout effect, since only those end when a screen of the host covers the mini-app.
  useLayoutEffect(() => {
    isInSight.current = true;
    return () => {
      isInSight.current = false;
      outcome.then((missed) => !isInSight.current && onMissed(missed));
    };
  }, [outcome, onMissed]);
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

/**
 * Turns the open sheet into a spinner that can't be left. It closes once it has shown how the work went. A link or a
 * lock may close it before; the guest is told all the same, unless they have signed out.
 */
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
    let isSettled = false;
    const stopListening = addSignOutTask(() => {
      isSettled = true;
    });
    const tell = (known: Outcome) => {
      stopListening();
      if (isSettled) return;
      isSettled = true;
      if (known.state === 'success') onSuccess();
      else onFailure(known.error);
    };
    const handleShown = (shown: Outcome) => {
      closeSheet();
      tell(shown);
    };
    // Opens the sheet again in case the guest has just closed it.
    openSheet({
      sheetContent: { bodyContent: <Progress outcome={outcome} onShown={handleShown} onMissed={tell} /> },
    });
  };
}
