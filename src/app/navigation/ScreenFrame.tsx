import { type PropsWithChildren, Suspense } from 'react';
import { VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Spinner } from '@/vq-design-system/src/components/primitives/spinner/Spinner';
import { ErrorBoundary } from '../errors/ErrorBoundary';
import { FreezeWhenCovered } from './FreezeWhenCovered';

const Waiting = () => (
  <VStack flex={1} alignItems="center" justifyContent="center" bg="surface_1">
    <Spinner />
  </VStack>
);

/** Lets each screen load, and fail, by itself. */
export const ScreenFrame = ({ children }: PropsWithChildren) => (
  <ErrorBoundary>
    <Suspense fallback={<Waiting />}>{children}</Suspense>
  </ErrorBoundary>
);

export const screenLayout = ({ children }: PropsWithChildren) => (
  <FreezeWhenCovered>
    <ScreenFrame>{children}</ScreenFrame>
  </FreezeWhenCovered>
);
