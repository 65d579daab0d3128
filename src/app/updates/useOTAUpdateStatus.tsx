/*
 * Runs the over-the-air update flow once and tells the caller which state it is in and which
 * screen to draw meanwhile. The percentage comes from a timed animation, not from the download: it
 * feeds an observable that `OTAScreen` subscribes to. `runUpdate` starts the count when a download
 * begins and completes it when the download has ended.
 */
import { Suspense, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { Animated } from 'react-native';
import { whenFirstPageStands } from '@/core/utils/firstPage';
import { createObservable } from '@/core/utils/observable';
import { LazyScreens } from '../navigation/lazyScreens';
import { runUpdate, UpdateStatus } from './updateFlow';

const COUNT_UP_MS = 4000;

/** Keeps the progress outside React state, so that each step redraws only the progress screen. */
function createProgress() {
  const percent = new Animated.Value(0);
  const progress = createObservable(0);
  // Undoes the factor in `skewProgressDisplay`: a value of 60 is passed on as 80 and shown as 60%.
  percent.addListener(({ value }) => progress.set(value / 0.75));
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each flow, which then keeps it
  function OTAScreen() {
    const current = useSyncExternalStore(progress.subscribe, progress.get);
    return (
      <Suspense fallback={null}>
        <LazyScreens.AppflowUpdateProgress extractingUpdate={false} hasError={false} progress={current} />
      </Suspense>
    );
  }
  const countUp = Animated.timing(percent, {
    toValue: 100,
    duration: COUNT_UP_MS,
    useNativeDriver: false,
    isInteraction: false,
  });
  // Setting the value also stops a count that is still running, so the figure jumps to 100 and
  // stays there.
  return { OTAScreen, start: () => countUp.start(), complete: () => percent.setValue(100) };
}

/** Looks for an over-the-air update once, when its caller mounts. */
export function useOTAUpdateStatus(enabled?: boolean) {
  // The state's initialiser makes the screen once. A new `OTAScreen` on each render would be a new
  // component type and mount afresh.
  const [{ OTAScreen, start, complete }] = useState(createProgress);
  const [updateStatus, setUpdateStatus] = useState<UpdateStatus>(
    enabled === false ? UpdateStatus.FINISHED : UpdateStatus.CHECKING,
  );
  const run = useEffectEvent(async () => {
    // Only an explicit `false` skips the check; `undefined` goes on with it.
    if (enabled === false) return;
    const onFetching = () => {
      setUpdateStatus(UpdateStatus.FETCHING);
      start();
    };
    await whenFirstPageStands();
    await runUpdate({ onFetching, onFetched: complete });
    // Reached after a failure too, since `runUpdate` catches its errors, so the progress screen
    // can't stay up.
    setUpdateStatus(UpdateStatus.FINISHED);
  });
  useEffect(() => {
    run();
  }, []);
  return { updateStatus, OTAScreen };
}
