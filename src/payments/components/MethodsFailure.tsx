import { useIntl } from 'react-intl';
import { EmptyState } from '@/ui/empty-state/EmptyState';

/** Stands in for methods that could not be read. */
export function MethodsFailure({ onRetry }: { onRetry: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      heading={formatMessage({ id: 'somethingWrong' })}
      subheading={formatMessage({ id: 'paymentMethodsLoadingError' })}
      primaryButtonLabel={formatMessage({ id: 'tryAgain' })}
      primaryButtonAction={onRetry}
    />
  );
}
