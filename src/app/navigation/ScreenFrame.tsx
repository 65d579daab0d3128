import { type PropsWithChildren, Suspense, useState } from 'react';
import { useUncovering } from '@/core/navigation/useUncovering';
import { VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Spinner } from '@/vq-design-system/src/components/primitives/spinner/Spinner';
import { ErrorBoundary } from '../errors/ErrorBoundary';
import { AfterFirstFrame } from './AfterFirstFrame';
import { FreezeWhenCovered } from './FreezeWhenCovered';

const Waiting = ({ onLooped }: { onLooped: () => void }) => (
  <VStack flex={1} alignItems="center" justifyContent="center" bg="surface_1">
    <Spinner onAnimationLooped={onLooped} />
  </VStack>
);

/** Lets each screen load, and fail, by itself. */
export function ScreenFrame({ children }: PropsWithChildren) {
  // React draws a loaded screen at low priority and starts over after every other update, even the spinner's own. On
  // a slow phone that might never end. Updating this state after each turn of the spinner makes React draw the screen
  // in one go.
  const [loops, setLoops] = useState(0);
  useUncovering();
  return (
    <ErrorBoundary>
      <Suspense fallback={<Waiting onLooped={() => setLoops(loops + 1)} />}>{children}</Suspense>
    </ErrorBoundary>
  );
}

/** For the screens that a press opens. */
export const pushedScreenLayout = ({ children }: PropsWithChildren) => (
  <FreezeWhenCovered>
    <AfterFirstFrame>
      <ScreenFrame>{children}</ScreenFrame>
    </AfterFirstFrame>
  </FreezeWhenCovered>
);

export const screenLayout = ({ children }: PropsWithChildren) => (
  <FreezeWhenCovered>
    <ScreenFrame>{children}</ScreenFrame>
  </FreezeWhenCovered>
);
