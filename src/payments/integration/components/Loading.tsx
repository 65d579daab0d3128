import { useIntl } from 'react-intl';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { Box } from '@/universal-components';

/** Fills its parent, and holds a loading indicator in the middle. */
const CenteredBox = Box.withConfig({
  width: 'full',
  height: '100%',
  alignItems: 'center',
  justifyContent: 'center',
});

/** Takes the room that is left, and some of its own in a page that scrolls. */
export const Loading = () => (
  <Box flexGrow={1} height={96}>
    <CenteredBox>
      <LoadingAnimation accessibilityLabel={useIntl().formatMessage({ id: 'loading' })} />
    </CenteredBox>
  </Box>
);
