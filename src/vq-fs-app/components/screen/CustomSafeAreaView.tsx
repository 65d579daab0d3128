import { useInsets } from '@/kit/device/useInsets';
import { Box } from '@/vq-design-system/src';
import { getTestID } from '../getTestID';

/** The band behind the status bar. */
export const CustomSafeAreaView = ({ bgColor = 'base.freshWhite' }: { bgColor?: string }) => (
  <Box
    width="full"
    height={useInsets().top}
    backgroundColor={bgColor}
    zIndex={2}
    testID={getTestID('topSafeAreaView')}
  />
);
