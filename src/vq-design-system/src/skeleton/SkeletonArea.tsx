import type { PropsWithChildren } from 'react';
import { SkeletonContext } from './skeletonContext';

interface SkeletonAreaProps extends PropsWithChildren {
  /** Whether the components in the area draw their placeholder form. */
  connect: boolean;
}

export const SkeletonArea = ({ connect, children }: SkeletonAreaProps) => (
  <SkeletonContext value={connect}>{children}</SkeletonContext>
);
