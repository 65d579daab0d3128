/*
 * Shows the guest's points balance in a dark box between two lines of text.
 * `GameplayRewardsPoints` gets the balance from the loyalty card and formats it; the view only
 * lays out the finished strings and can be used with others.
 */
import { useIntl } from 'react-intl';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { Box, VStack } from '@/universal-components';
import { DARK_BRAND_COLOR } from './colors';
import { Content } from './parts';

const Bold = Content.withConfig({ fontWeight: 'bold' });

interface ViewProps {
  headerText: string;
  footerText: string;
  /**
   * Already formatted for the language: 1250 comes in as '1,250' in American English.
   */
  points: string;
}

export const GameplayRewardsPointsView = ({ headerText, footerText, points }: ViewProps) => (
  <VStack space="2" alignItems="center">
    <Bold>{headerText}</Bold>
    <Box px="8" py="3" borderRadius={16} bg={DARK_BRAND_COLOR}>
      <Bold fontSize="5xl" lineHeight="56px" testID="gameplay-points">
        {points}
      </Bold>
    </Box>
    <Bold fontSize="xl">{footerText}</Bold>
  </VStack>
);

export function GameplayRewardsPoints() {
  const { formatMessage, formatNumber } = useIntl();
  const { loyaltyDetails } = useLoyaltyActiveCard();
  return (
    <GameplayRewardsPointsView
      headerText={formatMessage({ id: 'ltldYouHave' })}
      footerText={formatMessage({ id: 'ltldRewardsPoints' })}
      points={formatNumber(loyaltyDetails?.points ?? 0)}
    />
  );
}
