import { type PropsWithChildren, Suspense, useState } from 'react';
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
  // React draws a loaded screen at its lowest priority and starts over after any other update, such as the spinner's
  // own, so a slow phone might never finish. Drawing the frame again with each loop draws the screen in one go.
  const [loops, setLoops] = useState(0);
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
