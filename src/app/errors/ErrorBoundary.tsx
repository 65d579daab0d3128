import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react';
import { useLocalization } from '@/core/locale/localizationContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { EmptyState } from '@/ui/empty-state/EmptyState';
import { VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { describeThrown } from './describeThrown';

interface BoundaryProps extends PropsWithChildren {
  handleCaught: (thrown: unknown, info: ErrorInfo) => void;
  errorScreen: ReactNode;
}

class ErrorBoundaryClass extends Component<BoundaryProps, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(thrown: unknown, info: ErrorInfo) {
    this.props.handleCaught(thrown, info);
  }

  override render() {
    return this.state.hasError ? this.props.errorScreen : this.props.children;
  }
}

const report = (thrown: unknown, info: ErrorInfo) => defaultLogger.error(describeThrown(thrown, info));

function ErrorPage() {
  const { getLocalizedStringById } = useLocalization();
  return (
    <VStack flex={1} justifyContent="center" bg="surface_1" testID="screen-error">
      <EmptyState
        heading={getLocalizedStringById('errorBoundaryHeading')}
        subheading={getLocalizedStringById('errorBoundarySubheading')}
      />
    </VStack>
  );
}

/** Keeps the failure of one screen to that screen. */
export const ErrorBoundary = ({ children }: PropsWithChildren) => (
  <ErrorBoundaryClass handleCaught={report} errorScreen={<ErrorPage />}>
    {children}
  </ErrorBoundaryClass>
);
