import type { ComponentProps } from 'react';
import { Alert, Box } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';

interface OutdatedNoticeProps extends ComponentProps<typeof Box> {
  isBalanceOld: boolean;
  isListOld: boolean;
  onRetry: () => void;
}

/** Stands on an account's screen if its balance or its transactions couldn't be read again. */
export function OutdatedNotice({ isBalanceOld, isListOld, onRetry, ...box }: OutdatedNoticeProps) {
  const { controls, everydayHistory, homeScreen } = getCopy();
  if (!isBalanceOld && !isListOld) return null;
  return (
    <Box {...box}>
      <Alert variant="warning" width="full" ctaText={controls.retry} ctaOnPress={onRetry}>
        {isBalanceOld ? homeScreen.refreshFailed : everydayHistory.failed}
      </Alert>
    </Box>
  );
}
