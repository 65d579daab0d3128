/*
 * Shows how sending a support case ended: an error text, or a bold success line with a second line
 * under it. It keeps no state and renders from `createCaseState`, which the form page takes from
 * the hook in `caseCreation`.
 */
import { useIntl } from 'react-intl';
import { Box, Text } from '@/universal-components';
import { CreateCaseState } from './caseCreation';

const Line = Text.withConfig({ variant: 'copyOne', textAlign: 'center' });

interface CreateSupportCaseFeedbackProps {
  createCaseState: CreateCaseState;
  createCaseErrorMessage?: string;
  useHighVolumeSupportMessage?: boolean;
}

export function CreateSupportCaseFeedback({
  createCaseState,
  createCaseErrorMessage,
  useHighVolumeSupportMessage: isBusySeason,
}: CreateSupportCaseFeedbackProps) {
  const { formatMessage } = useIntl();
  // The box is rendered in every state, empty for DEFAULT and LOADING, so the live region already
  // stands when a message appears in it.
  return (
    <Box alignItems="center" accessibilityLiveRegion="polite" testID="after-submission-message">
      {createCaseState === CreateCaseState.ERROR && (
        <Line color="kit.danger">
          {createCaseErrorMessage || formatMessage({ id: 'errorCreatingSupportCase' })}
        </Line>
      )}
      {createCaseState === CreateCaseState.SUCCESS && (
        <>
          <Line fontWeight="bold">{formatMessage({ id: 'successfullyCreatedSupportCase' })}</Line>
          <Line>{formatMessage({ id: isBusySeason ? 'highVolumeMessage' : 'waitForReply' })}</Line>
        </>
      )}
    </Box>
  );
}
