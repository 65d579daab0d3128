/*
 * Supplies the placeholders a page shows while its content loads and the message it shows when
 * loading fails. The three loading views share one wrapper, which draws the heading bar and speaks
 * for the whole placeholder to screen readers. The failure view is the general error view with a
 * ready-made message, and it offers a retry only if the page passes one.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import ActionButton from '@/ui/buttons/ActionButton';
import { EmptyCup } from '@/ui/empty-state/EmptyCup';
import { Box, Center, Header, Skeleton, VStack } from '@/universal-components';

export const ContentLoadingContainer = Center.withConfig({ flexGrow: 1, p: '6' });

/**
 * One row or field is drawn for each width, four in all. The widths also serve as React keys, so
 * they must stay different from one another.
 */
const LINE_WIDTHS = ['45%', '62%', '38%', '54%'];

/**
 * With `accessible`, the skeleton is a single element to a screen reader, announced by its label
 * instead of bar by bar.
 */
const Loading = ({ children }: PropsWithChildren) => (
  <VStack space="5" accessible role="progressbar" aria-label={useIntl().formatMessage({ id: 'loading' })}>
    <Skeleton width="70%" height="7" mt="2" />
    {children}
  </VStack>
);

/** In the shape of a heading and the rows of a list. */
export const LoadingView = () => (
  <Loading>
    {LINE_WIDTHS.map((width) => (
      <Box key={width} pt="1" pb="6" borderBottomWidth={1} borderColor="token.border-color-default">
        <Skeleton width={width} height="4" />
      </Box>
    ))}
  </Loading>
);

/** In the shape of a heading and labelled fields. */
export const FormLoadingView = () => (
  <Loading>
    {LINE_WIDTHS.map((width) => (
      <VStack key={width} space="2">
        <Skeleton width={width} height="3" />
        <Skeleton height="12" rounded="2xl" />
      </VStack>
    ))}
  </Loading>
);

/** In the shape of a heading, a paragraph and a button. */
export const TextLoadingView = () => (
  <Loading>
    <Skeleton.Text lines={5} />
    <Skeleton height="12" rounded="full" />
  </Loading>
);

interface ErrorViewProps {
  message: string;
  /**
   * Without it the view shows no button, as for an error that trying again can't mend.
   */
  onRetry?: () => void;
  retryLabel?: MessageId;
}

/**
 * The arrow function around `onRetry` keeps the press event from reaching it as an argument, so a
 * function with optional parameters can be passed directly.
 */
export function ErrorView({ message, onRetry, retryLabel = 'tryAgain' }: ErrorViewProps) {
  const { formatMessage } = useIntl();
  return (
    <ContentLoadingContainer>
      <VStack space="4" alignItems="center">
        <EmptyCup />
        <Header variant="headerThree" textAlign="center" testID="error-message">
          {message}
        </Header>
        {onRetry && (
          <ActionButton onPress={() => onRetry()}>{formatMessage({ id: retryLabel })}</ActionButton>
        )}
      </VStack>
    </ContentLoadingContainer>
  );
}

/** For a page whose content didn't come. */
export const LoadFailedView = (props: Omit<ErrorViewProps, 'message'>) => (
  <ErrorView message={useIntl().formatMessage({ id: 'looksLikeWereExperiencingIssues' })} {...props} />
);
