import type { PropsWithChildren } from 'react';
import { useInsets } from '@/kit/device/useInsets';
import { Box } from '@/vq-design-system/src';

interface CustomSafeAreaViewProps extends PropsWithChildren {
  disableSafeArea?: boolean;
}

/** The frame of a screen without a header. The tab bar sees to the bottom edge. */
export function CustomSafeAreaView({ disableSafeArea = false, children }: CustomSafeAreaViewProps) {
  const { top, left, right } = useInsets();
  if (disableSafeArea) return children;
  return (
    <Box flex={1} bg="surface_2" pt={top} pl={left} pr={right}>
      <Box flex={1}>{children}</Box>
    </Box>
  );
}
