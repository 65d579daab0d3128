import { useIntl } from 'react-intl';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { describeTransferFailure } from '../../model/transfer';

/** The dialog of the gift-card pages, and the function that logs a failure and opens it. */
export function useGiftCardErrorDialog(logMessage: string, onCancel?: () => void) {
  const { formatMessage } = useIntl();
  const [ErrorDialog, open] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Vaulting Gift Card',
    onCancel,
  });
  const fail = (error: unknown) => {
    // Other reasons, such as a wrong PIN, can't apply here.
    const isEmpty = describeTransferFailure(error) === 'transferCardEmpty';
    open({ error, message: formatMessage({ id: isEmpty ? 'transferCardEmpty' : 'giftCardAddingError' }) });
    defaultLogger.error({ error, message: logMessage });
  };
  return [ErrorDialog, fail] as const;
}
