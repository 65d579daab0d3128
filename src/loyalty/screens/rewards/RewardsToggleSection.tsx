/*
 * Lays out the part of the redeem tab where the guest chooses a reward level: a heading and a
 * disclaimer across the full width, then the `RewardsManagement` controls in the narrower centred
 * column.
 */
import { useIntl } from 'react-intl';
import { Box } from '@/universal-components';
import { RewardsManagement } from '../../components/RewardsManagement';
import { BackgroundWrapper, Column, SectionDescription, SectionHeader } from './rewardsParts';

export function RewardsToggleSection() {
  const { formatMessage } = useIntl();
  return (
    <>
      <BackgroundWrapper testID="rewards-management-header" mb={{ md: '4' }}>
        <SectionHeader>{formatMessage({ id: 'chooseMyRewardLevel' })}</SectionHeader>
        <SectionDescription>{formatMessage({ id: 'redeemPointsDisclaimer' })}</SectionDescription>
      </BackgroundWrapper>
      <Column>
        <Box p="4">
          <RewardsManagement />
        </Box>
      </Column>
    </>
  );
}
