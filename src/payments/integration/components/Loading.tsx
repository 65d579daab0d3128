import { useIntl } from 'react-intl';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { CenteredBox } from '@/ui/layout/CenteredBox';
import { Box } from '@/universal-components';

/** Takes the room that is left, and some of its own in a page that scrolls. */
export const Loading = () => (
  <Box flexGrow={1} height={96}>
    <CenteredBox>
      <LoadingAnimation accessibilityLabel={useIntl().formatMessage({ id: 'loading' })} />
    </CenteredBox>
  </Box>
);
