/*
 * Catches what is thrown while the tree below it draws. React calls getDerivedStateFromError
 * first, which puts the error page in place of the children, and then componentDidCatch, which
 * hands the failure to the owner. Nothing here sets hasError back to false.
 */
import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import type { ErrorContextValue } from '@/core/errors/errorContext';
import { LogLevel } from '@/core/logging/logLevel';
import { ErrorBoundary } from './ErrorBoundary';

type Props = PropsWithChildren<{
  onError: ErrorContextValue['handleError'];
  onRequestReload: () => void;
}>;

/** Shows the error page for good once something inside fails to draw. */
export class TopLevelErrorBoundary extends Component<Props, { hasError: boolean }> {
  override state = { hasError: false };

  /**
   * Runs while React is still rendering, so it may only return state; the report has to wait for
   * componentDidCatch, which runs after the commit.
   */
  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(failure: unknown, info: ErrorInfo) {
    this.props.onError(failure, { info, level: LogLevel.fatal });
  }

  override render() {
    const { children, onRequestReload } = this.props;
    return this.state.hasError ? <ErrorBoundary onRequestReload={onRequestReload} /> : children;
  }
}
