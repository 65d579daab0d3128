import { useIntl } from 'react-intl';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Box, lightTheme, VqdProvider } from '@/vq-design-system/src';
import { Loyalty } from './Loyalty';
import { useMaximumScreenBrightness } from './useMaximumScreenBrightness';

const onDismiss = () => defaultLogger.debug('Scan modal dismissed');

export function Scan() {
  const { formatMessage } = useIntl();
  useMaximumScreenBrightness();
  return (
    <Box flex={1} bg="surface_2">
      <BaseScreen
        title={formatMessage({ id: 'scanRewards' })}
        variant="standard"
        noBackButton
        noScrollView
        innerContentProps={{ bg: 'alwaysWhite' }}
      >
        {/* The page is white by night too, for the scanner. */}
        <VqdProvider theme={lightTheme}>
          <Loyalty onDismiss={onDismiss} />
        </VqdProvider>
      </BaseScreen>
    </Box>
  );
}
