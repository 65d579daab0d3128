import { useIntl } from 'react-intl';
import { EmptyState } from './EmptyState';

interface LoadFailedStateProps {
  heading: string;
  subheading: string;
  onRetry: () => void;
}

/** Stands in for what could not be loaded, and offers another try. */
export function LoadFailedState({ onRetry, ...texts }: LoadFailedStateProps) {
  const { formatMessage } = useIntl();
  return (
    <EmptyState
      {...texts}
      primaryButtonLabel={formatMessage({ id: 'tryAgain' })}
      primaryButtonAction={() => onRetry()}
    />
  );
}
