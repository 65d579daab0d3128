/*
 * Shows credit card statements as one collapsible section per year, with a row per statement
 * inside. The list groups the statements by year, each section sorts its own group by month, and a
 * pressed row asks `useCreditStatements` to fetch that statement's PDF and show it. Fetching the
 * list itself belongs to the screen that passes `statements` in.
 */
import { memo, useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { Accordion, HStack, Icons, List, Pressable, Spinner, Text } from '@/vq-design-system/src';
import type { Statement } from '../../api/table/banking/billing';
import { getLanguage } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';
import {
  formatStatementClosingDate,
  groupAndOrderByYear,
  sortStatementsByMonthDesc,
  type YearGroup,
} from '../model/statementDates';
import { useCreditStatements } from './useCreditStatements';

/**
 * Runs its own instance of the hook, so a busy row shows its spinner without touching its
 * neighbours. The hook's list state stays unused here.
 */
function StatementRow({ statement }: { statement: Statement }) {
  const { language = getLanguage() } = useFsParams('creditStatements');
  const { fetchStatementAndCallView } = useCreditStatements();
  const [open, isOpening] = useBusyAction(() => fetchStatementAndCallView(statement.statementId));
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => open()}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight={52}
    >
      <Text>{formatStatementClosingDate(statement.closingDate, language)}</Text>
      {isOpening ? <Spinner width={24} /> : <Icons.ChevronRight />}
    </Pressable>
  );
}

/**
 * Toggling a section re-renders it with the same statement objects, so memoised rows can skip that
 * render.
 */
export const CreditStatementAccordionListItemComponent = memo(StatementRow);

export function CreditStatementAccordion({
  year,
  statements,
  startsExpanded,
}: YearGroup<Statement> & { startsExpanded: boolean }) {
  // `startsExpanded` is read on the first render only; from then on the section keeps its own
  // state, whatever the prop becomes.
  const [isExpanded, setIsExpanded] = useState(startsExpanded);
  return (
    <Accordion expanded={isExpanded} onChange={setIsExpanded} my="-3">
      <Accordion.Header>
        <HStack alignItems="center" justifyContent="space-between" minHeight={48}>
          <Text variant="headingS">{year}</Text>
          {isExpanded ? <Icons.Minus /> : <Icons.Plus />}
        </HStack>
      </Accordion.Header>
      <Accordion.Content>
        {sortStatementsByMonthDesc([...statements]).map((statement) => (
          <CreditStatementAccordionListItemComponent key={statement.closingDate} statement={statement} />
        ))}
      </Accordion.Content>
    </Accordion>
  );
}

/**
 * Only the first group returned by `groupAndOrderByYear` starts open.
 */
export const CreditStatementList = ({ statements }: { statements: Statement[] }) => (
  <List
    variant="comfortable"
    keylines
    data={groupAndOrderByYear(statements)}
    keyExtractor={({ year }) => String(year)}
    renderItem={({ item, index }) => <CreditStatementAccordion {...item} startsExpanded={index === 0} />}
    _contentContainer={{ py: '4.5' }}
  />
);
