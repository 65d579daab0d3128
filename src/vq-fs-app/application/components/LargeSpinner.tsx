import { Box, Spinner } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';

/** In the middle of the room that is left. */
export const LargeSpinner = () => (
  <Box
    flexGrow={1}
    alignItems="center"
    justifyContent="center"
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={getCopy().accountVerificationScreen.busy}
  >
    <Box aria-hidden>
      <Spinner spinnerState="loading" height={90} />
    </Box>
  </Box>
);
