import { useIntl } from 'react-intl';
import ActionButton from '@/ui/buttons/ActionButton';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { Center, Header, VStack } from '@/universal-components';

export const ContentLoadingContainer = Center.withConfig({ flexGrow: 1, p: '6' });

export const LoadingView = () => (
  <ContentLoadingContainer>
    <LoadingAnimation />
  </ContentLoadingContainer>
);

export function ErrorView({ message, onRetry }: { message: string; onRetry?: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <ContentLoadingContainer>
      <VStack space="4" alignItems="center">
        <Header variant="headerThree" textAlign="center" testID="error-message">
          {message}
        </Header>
        {onRetry && (
          <ActionButton onPress={() => onRetry()}>{formatMessage({ id: 'tryAgain' })}</ActionButton>
        )}
      </VStack>
    </ContentLoadingContainer>
  );
}

/** For a page whose content didn't come. */
export const LoadFailedView = ({ onRetry }: { onRetry?: () => void }) => (
  <ErrorView message={useIntl().formatMessage({ id: 'looksLikeWereExperiencingIssues' })} onRetry={onRetry} />
);
