/*
 * Two views for a page that can't be drawn: blocks in the rough shape of a page, and a localized
 * failure message with a way to retry.
 */
import { useLocalization } from '@/core/locale/localizationContext';
import { LoadFailedState } from '@/ui/empty-state/LoadFailedState';
import { Skeleton, VStack } from '@/universal-components';

export const StaticPageSkeleton = () => (
  <VStack width="full" p="4" space="4" testID="static-page-skeleton">
    <Skeleton height="160px" rounded="lg" />
    <Skeleton height="48px" rounded="lg" />
    <Skeleton height="48px" rounded="lg" />
    <Skeleton height="48px" rounded="lg" />
    <Skeleton.Text lines={6} />
  </VStack>
);

/**
 * The caller decides what a retry asks for: StaticPage passes `loadRoutes` when the list of pages
 * failed, and `refetchStaticPage` when one page did.
 */
export function PageLoadFailed({ onRetry }: { onRetry: () => void }) {
  const { getLocalizedStringById } = useLocalization();
  return (
    <LoadFailedState
      heading={getLocalizedStringById('pageLoadFailedHeading')}
      subheading={getLocalizedStringById('pageLoadFailedBody')}
      onRetry={onRetry}
    />
  );
}
