/*
 * Shows a card with the current point balance and a button that opens the redemption sheet at its
 * first step. The same moduleData feeds both the headline here and the steps in the sheet.
 */
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { Button, Card, HStack, Icons, PaymentIcons, Text } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { formatPoints } from '../model/amountTexts';
import { useStatementCreditsSheet } from './useStatementCreditsSheet';

/**
 * When the loyalty points are missing, the headline reads '– points' and not a zero, so that an
 * unknown balance isn't taken for an empty one.
 */
export function StatementCreditsLink({ moduleData }: { moduleData: ModuleData }) {
  const copy = getCopy().statementCredits;
  // No eligibility is passed, because the sheet's first step loads its own.
  const { openStatementCreditsBody } = useStatementCreditsSheet(moduleData);
  return (
    <Card
      p="4"
      width="100%"
      _footerContainer={{ px: '4', py: '3' }}
      footer={
        <HStack space="2" alignItems="center">
          <Icons.StatementCredit />
          <Text variant="bodyS" flex={1}>
            {copy.entrySubText}
          </Text>
        </HStack>
      }
      testID={getTestID('statement-credits-link')}
    >
      <HStack space="2" alignItems="center">
        <PaymentIcons.KelmsRewards />
        <Text variant="labelMd">{copy.kelmsRewards}</Text>
      </HStack>
      <HStack space="2" alignItems="center" justifyContent="space-between" mt="2">
        <Text variant="headingMd" flexShrink={1}>
          {`${formatPoints(moduleData.loyaltyPoints?.currentPointsCount)} points`}
        </Text>
        <Button variant="primary" size="small" onPress={openStatementCreditsBody}>
          {copy.redeem}
        </Button>
      </HStack>
    </Card>
  );
}
