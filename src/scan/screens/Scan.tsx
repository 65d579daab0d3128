import { useIntl } from 'react-intl';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Box } from '@/vq-design-system/src';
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
        <Loyalty onDismiss={onDismiss} />
      </BaseScreen>
    </Box>
  );
}
