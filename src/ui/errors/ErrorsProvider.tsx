import { type PropsWithChildren, useState } from 'react';
import { ErrorContext } from '@/core/errors/errorContext';
import { createErrorReporter } from '@/core/errors/errorReporter';
import { TopLevelErrorBoundary } from './TopLevelErrorBoundary';

type Props = PropsWithChildren<{ onRequestReload: () => void }>;

/** Stands inside the providers of texts and analytics, which the error page needs. */
export function ErrorsProvider({ children, onRequestReload }: Props) {
  const [reporter] = useState(createErrorReporter);
  return (
    <ErrorContext value={reporter}>
      <TopLevelErrorBoundary onError={reporter.handleError} onRequestReload={onRequestReload}>
        {children}
      </TopLevelErrorBoundary>
    </ErrorContext>
  );
}
