/*
 * Draws the spinner of a payment sheet and gives screen readers a progress label. The label is
 * looked up by `spinnerState`, so a new spinner state needs its own text in the copy.
 */
import type { ComponentProps } from 'react';
import { Box, Spinner } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';

type LoadingProps = Pick<ComponentProps<typeof Spinner>, 'spinnerState' | 'onAnimationFinished'>;

export const Loading = ({ spinnerState = 'loading', onAnimationFinished }: LoadingProps) => (
  <Box
    height={220}
    alignItems="center"
    justifyContent="center"
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={getCopy().p2pConfirmation.progress[spinnerState]}
  >
    <Spinner
      height={96}
      spinnerState={spinnerState}
      successColor="success"
      onAnimationFinished={onAnimationFinished}
    />
  </Box>
);
