import { type ComponentProps, lazy, Suspense, useEffect, useEffectEvent, useState } from 'react';
import noop from '@/core/utils/noop';
import { kit } from '../../../kit';
import { Box } from '../layout/Box';
import { DURATIONS, type SpinnerState } from './spinnerStates';

/**
 * Loaded with the first spinner, because every button imports this module. If loading fails the spinner stays empty.
 */
const CupAnimation = lazy(() => import('./CupAnimation').catch(() => ({ default: () => <></> })));

export type SpinnerProps = Omit<ComponentProps<typeof Box>, 'children'> & {
  spinnerState?: SpinnerState;
  loadingColor?: string;
  successColor?: string;
  failColor?: string;
  /** Called at the end of each loading loop. */
  onAnimationLooped?: (state: SpinnerState) => void;
  /** Called with the state whose animation has ended for good. */
  onAnimationFinished?: (state: SpinnerState) => void;
};

/**
 * Shows that something is being worked on, and then how it went. A running animation is always played to its end
 * before the next state shows.
 */
export function Spinner({
  spinnerState = 'loading',
  loadingColor = 'primary',
  successColor = 'primary',
  failColor = 'primary',
  onAnimationLooped = noop,
  onAnimationFinished = noop,
  testID = 'spinner',
  ...props
}: SpinnerProps) {
  const [shown, setShown] = useState(spinnerState);
  const [isFinished, setIsFinished] = useState(false);
  const [loop, setLoop] = useState(0);
  if (isFinished && spinnerState !== shown) {
    setShown(spinnerState);
    setIsFinished(false);
  }

  const handleFinish = useEffectEvent(() => {
    if (shown === 'loading') {
      onAnimationLooped(shown);
      if (spinnerState === 'loading') {
        setLoop(loop + 1);
        return;
      }
    }
    setIsFinished(true);
    onAnimationFinished(shown);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each loop is timed anew
  useEffect(() => {
    if (isFinished) return;
    const timer = setTimeout(() => handleFinish(), DURATIONS[shown]);
    return () => clearTimeout(timer);
  }, [shown, isFinished, loop]);

  const marks = { loading: loadingColor, success: successColor, fail: failColor };
  const cupColor = kit.useColor(loadingColor);
  const markColor = kit.useColor(marks[shown]);
  return (
    <Box width={props.height ? undefined : 24} aspectRatio={1} testID={testID} {...props}>
      <Suspense>
        <CupAnimation key={shown} state={shown} loop={loop} cupColor={cupColor} markColor={markColor} />
      </Suspense>
    </Box>
  );
}
