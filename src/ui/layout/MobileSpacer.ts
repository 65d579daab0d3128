import { Box } from '@/universal-components';

/** An empty box: 50 pixels high, or as high as it is told. */
export const MobileSpacer = Box.withConfig<{ height?: number }>(({ height }) => ({
  height: height ? `${height}px` : '50px',
}));
