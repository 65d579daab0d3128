import { useIntl } from 'react-intl';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { describeTransferFailure } from '../../model/transfer';

/** The dialog of the gift-card pages, and the function that logs a failure and opens it. */
export function useGiftCardErrorDialog(logMessage: string) {
  const { formatMessage } = useIntl();
  const [ErrorDialog, open] = useErrorModal({ modalAppearanceEventMessage: 'Error: Vaulting Gift Card' });
  const fail = (error: unknown) => {
    open({ error, message: formatMessage({ id: describeTransferFailure(error) }) });
    defaultLogger.error({ error, message: logMessage });
  };
  return [ErrorDialog, fail] as const;
}
