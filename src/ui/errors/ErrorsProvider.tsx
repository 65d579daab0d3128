import { type PropsWithChildren, useState } from 'react';
import { ErrorContext } from '@/core/errors/errorContext';
import { createErrorReporter } from '@/core/errors/errorReporter';
import noop from '@/core/utils/noop';
import { TopLevelErrorBoundary } from './TopLevelErrorBoundary';

type Props = PropsWithChildren<{
  onRequestReload: () => void;
  /** The error page is about to show. */
  onFailure?: () => void;
}>;

/** Stands inside the providers of texts and analytics, which the error page needs. */
export function ErrorsProvider({ children, onRequestReload, onFailure = noop }: Props) {
  const [reporter] = useState(createErrorReporter);
  const handleFailure: typeof reporter.handleError = (failure, fields) => {
    reporter.handleError(failure, fields);
    onFailure();
  };
  return (
    <ErrorContext value={reporter}>
      <TopLevelErrorBoundary onError={handleFailure} onRequestReload={onRequestReload}>
        {children}
      </TopLevelErrorBoundary>
    </ErrorContext>
  );
}
