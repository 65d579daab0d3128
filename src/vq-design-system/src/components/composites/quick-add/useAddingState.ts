/*
 * Turns the parent's isLoading and its two outcome calls into what a quick add shows. An outcome
 * sets a flag that keeps the card busy, tints the background after a delay, and is cleared some
 * time after an animation has finished.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import type { SpinnerState } from '../../primitives/spinner/spinnerStates';

/** By it the parent tells how the adding went. */
export interface QuickAddHandle {
  showSuccess: () => void;
  showFail: () => void;
}

/**
 * In milliseconds, like the delay below.
 */
const TINT_DELAY = 1500;
const RESET_DELAY = 500;

function stateOf(isSuccess: boolean, isFail: boolean): SpinnerState {
  if (isSuccess) return 'success';
  return isFail ? 'fail' : 'loading';
}

/** What a quick add shows while it adds something, and for a while after. */
export function useAddingState(ref: Ref<QuickAddHandle> | undefined, isLoading: boolean) {
  const [isSuccess, setIsSuccess] = useState(false);
  const [isFail, setIsFail] = useState(false);
  const [isAfterLoading, setIsAfterLoading] = useState(false);
  const [background, setBackground] = useState('surface_2');
  // The empty list keeps one handle for the component's whole life; state setters do not change,
  // so it cannot go stale.
  useImperativeHandle(
    ref,
    () => ({ showSuccess: () => setIsSuccess(true), showFail: () => setIsFail(true) }),
    [],
  );

  // No clean-up: the timers must continue after the state has changed.
  useEffect(() => {
    // Runs again when isLoading falls, so an outcome told during loading gets its tint counted
    // from the end of the loading.
    if (isLoading || !(isSuccess || isFail)) return;
    setTimeout(() => setBackground(isFail ? 'error_1' : 'success_1'), TINT_DELAY);
  }, [isSuccess, isFail, isLoading]);
  // Tints when a loading animation has finished and the outcome is known, and goes back to the
  // plain colour once neither flag nor outcome is left.
  useEffect(() => {
    if (isAfterLoading && (isSuccess || isFail)) {
      setTimeout(() => {
        setBackground(isFail ? 'error_1' : 'success_1');
        setIsAfterLoading(false);
      }, TINT_DELAY);
    } else if (!isAfterLoading && !isSuccess && !isFail) {
      setTimeout(() => setBackground('surface_2'), RESET_DELAY);
    }
  }, [isAfterLoading, isSuccess, isFail]);

  // The timer sees the flags of the render in which this handler was made. An outcome told within
  // the 500 ms after a loading animation is therefore not cleared by that animation's timer.
  const handleAnimationFinished = (finished: SpinnerState) => {
    if (finished === 'loading') setIsAfterLoading(true);
    setTimeout(() => {
      if (isSuccess) setIsSuccess(false);
      if (isFail) setIsFail(false);
      setBackground('surface_2');
    }, RESET_DELAY);
  };

  return {
    isBusy: isSuccess || isFail || isLoading,
    spinnerState: stateOf(isSuccess, isFail),
    background,
    handleAnimationFinished,
  };
}
