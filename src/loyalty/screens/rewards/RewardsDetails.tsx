/*
 * Shows the guest's balance with the progress towards the chosen reward, then the loyalty card,
 * the round-up setting and the editorial text about the programme. The text arrives as props,
 * while `Balance` reads the points, the tier and the card from hooks, so a failure there replaces
 * only the balance. Until the content has loaded, a plain box as high as the picture holds its
 * place, which keeps the page from jumping. Steps are numbered by their place in the list, and a
 * missing heading or list is left out.
 */
import { useIntl } from 'react-intl';
import { LoyaltyCardSection } from '@/scan/components/loyalty-card/LoyaltyCardSection';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import Picture from '@/ui/picture/Picture';
import { Box, HStack, Text, VStack } from '@/vq-design-system/src';
import { SkeletonArea } from '@/vq-design-system/src/skeleton/SkeletonArea';
import { blockContentToPlainText } from '../../model/blockContent';
import type { LoyaltyContent } from '../../model/loyaltyRequests';
import { useVqRewardsManagementContext } from '../../rewards/rewardsManagementContext';
import { useTierContentFailure } from '../../rewards/tierQueries';
import { usePoints } from '../../rewards/usePoints';
import { useLoyaltyActiveCard } from '../../useLoyaltyActiveCard';
import { RoundUpSetting } from './RoundUpSetting';
import { Column } from './rewardsParts';

function Balance() {
  const { formatMessage, formatNumber } = useIntl();
  const { isLoading, currentPointsCount: points, currentTierPointsCost: cost, isBankingPoints } = usePoints();
  const reward = useVqRewardsManagementContext().selectedRewardTier?.name?.locale ?? '';
  const { error, loyaltyDetails, refetchActiveCard } = useLoyaltyActiveCard();
  const tiers = useTierContentFailure();
  // Both failures show the same message, but each retry asks again for the part that failed. If
  // both parts failed, the tiers come first, and the card's failure shows once they are there.
  if (tiers.hasFailed) return <LoadFailure messageId="pointsUnavailable" onRetry={tiers.retry} />;
  // Details from an earlier request are still good enough to show, so an error counts only without
  // them.
  if (error && !loyaltyDetails)
    return <LoadFailure messageId="pointsUnavailable" onRetry={refetchActiveCard} />;

  // Never below zero. With a cost of 1200 and 900 points, 300 are missing and the bar is 75% wide;
  // with 1500 points nothing is missing and the bar stops at 100%. A guest who banks points sees
  // no bar, and the text names the cost instead of what is missing.
  const missing = Math.max(cost - points, 0);
  // The balance is rendered while loading too, within the skeleton, and is hidden from screen
  // readers so that unfinished numbers are not read out.
  return (
    <SkeletonArea connect={isLoading}>
      <VStack space="3" testID="points-balance" aria-hidden={isLoading}>
        <HStack space="2" alignItems="baseline">
          <Text variant="display" color="primaryAccent_1">
            {formatNumber(points)}
          </Text>
          <Text variant="labelMd">{formatMessage({ id: 'pointsUnit' }, { points })}</Text>
        </HStack>
        {!isBankingPoints && (
          <Box height="8px" borderRadius="full" bg="secondary_5" overflow="hidden">
            <Box height="100%" width={`${Math.min(points / cost, 1) * 100}%`} bg="primary" />
          </Box>
        )}
        <Text variant="bodyS" color="secondary_1">
          {isBankingPoints
            ? formatMessage({ id: 'pointsBanked' }, { cost })
            : formatMessage({ id: 'pointsToReward' }, { missing, reward })}
        </Text>
      </VStack>
    </SkeletonArea>
  );
}

/** The guest's balance, and how the programme works. */
export const RewardsDetails = ({ content, isLoading }: { content: LoyaltyContent; isLoading: boolean }) => (
  <Column>
    <VStack p="4" space="5">
      <Box bg="surface_2" borderRadius="md" borderWidth={1} borderColor="secondary_5" overflow="hidden">
        {isLoading && !content.detailsHeroImage ? (
          <Box height="190px" bg="secondary_5" />
        ) : (
          <Picture
            image={content.detailsHeroImage?.locale?.app}
            alt={content.detailsHeroImage?.locale?.imageDescription ?? undefined}
            objectFitContain={false}
            width="100%"
            height="190px"
          />
        )}
        <Box p="4">
          <Balance />
        </Box>
      </Box>
      <LoyaltyCardSection />
      <RoundUpSetting />
      {content.detailsStepsHeading && (
        <Text variant="headingMd" accessibilityRole="header">
          {content.detailsStepsHeading.locale}
        </Text>
      )}
      {content.detailsSteps?.map((step, index) => (
        <HStack key={step?._key} space="3">
          <Box size="32px" borderRadius="full" bg="primary" alignItems="center" justifyContent="center">
            <Text variant="labelMd" color="alwaysWhite">
              {index + 1}
            </Text>
          </Box>
          <Box flex={1}>
            <Text variant="labelMd">{step?.title?.locale}</Text>
            <Text variant="bodyS" color="secondary_1">
              {step?.body?.locale}
            </Text>
          </Box>
        </HStack>
      ))}
      <Text variant="bodyXs" color="secondary_1">
        {blockContentToPlainText(content.detailsTerms?.localeRaw)}
      </Text>
    </VStack>
  </Column>
);
