/*
 * Builds the history tab from two pieces: a header with editorial texts, and an accordion with the
 * earned and the expiring points. Each table fetches its own data, so the accordion passes nothing
 * to them.
 */
import { useIntl } from 'react-intl';
import { Accordion, AccordionItem, IconType } from '@/ui/accordion/Accordion';
import { Box } from '@/universal-components';
import { useCustomizableContent } from '../../../customizableContentContext';
import { BackgroundWrapper, SectionDescription, SectionHeader } from '../rewardsParts';
import { EarnedPointsTable, ExpiringPointsTable } from './pointsTables';

export function TransactionHistoryHeader() {
  const { historyPageText, historyPageSubtext, pointsUpdateText } = useCustomizableContent().loyaltyContent;
  return (
    <BackgroundWrapper>
      <SectionHeader>{historyPageText?.locale}</SectionHeader>
      <SectionDescription>{historyPageSubtext?.locale}</SectionDescription>
      <SectionDescription>{pointsUpdateText?.locale}</SectionDescription>
    </BackgroundWrapper>
  );
}

/**
 * Made once outside the component: a wrapper created during a render would be a new component type
 * each time, and React would mount the table inside it again.
 */
const section = { iconType: IconType.ARROW, contentWrapper: Box.withConfig({ mx: '1' }) };

export function TransactionHistory() {
  const { formatMessage } = useIntl();
  return (
    <Accordion px="3" py="4">
      <AccordionItem {...section} title={formatMessage({ id: 'earnedPoints' })}>
        <EarnedPointsTable />
      </AccordionItem>
      <AccordionItem {...section} title={formatMessage({ id: 'expiringPoints' })}>
        <ExpiringPointsTable />
      </AccordionItem>
    </Accordion>
  );
}
