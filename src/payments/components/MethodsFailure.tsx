import { useIntl } from 'react-intl';
import { LoadFailedState } from '@/ui/empty-state/LoadFailedState';

/** Stands in for methods that could not be read. */
export function MethodsFailure({ onRetry }: { onRetry: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <LoadFailedState
      heading={formatMessage({ id: 'somethingWrong' })}
      subheading={formatMessage({ id: 'paymentMethodsLoadingError' })}
      onRetry={onRetry}
    />
  );
}
