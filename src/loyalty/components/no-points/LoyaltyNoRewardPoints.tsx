/*
 * Loads the page for guests without reward points and shows the loader until the content has
 * arrived.
 */
import { Box } from '@/universal-components';
import { useFeaturesLoyaltyNoReward } from '../../loyaltyUiContent';
import { LoyaltyLoader } from '../LoyaltyLoader';
import { EmptyState, type EmptyStateContent } from './EmptyState';

export const FeatureEmptyState = ({ content }: { content: EmptyStateContent }) => (
  <EmptyState content={content} />
);

export function LoyaltyNoRewardPoints() {
  const { data, loading } = useFeaturesLoyaltyNoReward();
  if (loading) {
    return (
      <Box height="full">
        <LoyaltyLoader />
      </Box>
    );
  }
  // When loading ends without data, nothing is rendered, so the surrounding screen must do without
  // this part.
  return data ? (
    <Box flexShrink={1} mt="4" pb="16px">
      <FeatureEmptyState content={data} />
    </Box>
  ) : null;
}
